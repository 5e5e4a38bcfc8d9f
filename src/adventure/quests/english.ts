/**
 * Maps the Polish texts of the quest screens to English, with the Polish wording itself as the
 * key. A key has to match its source text exactly, punctuation included, so rewording a
 * component's text means changing its key here too. `{p0}`, `{p1}` and so on stand for the
 * inserted values in their order in the Polish sentence: the map's `${name}: ${done} z ${total}`
 * becomes `{p0}: {p1} z {p2}`. Each translation has to keep its key's placeholders. Polish has
 * three plural forms, so `misje` and `misji` both become "missions". A text without an entry gives
 * `undefined`, although the type says `string`.
 */
export const english: Record<string, string> = {
  "UCZ SIĘ. ODKRYWAJ. ROŚNIJ.": "LEARN. EXPLORE. GROW.",
  "Twoje małe kroki prowadzą do wielkich odkryć.": "Your small steps lead to great discoveries.",
  "DAZIRODUR · MĄDRE WYBORY W SIECI": "DAZIRODUR · SMART CHOICES ONLINE",
  "Witaj w CyberMieście": "Welcome to CyberCity",
  "Krótkie historie o bezpieczeństwie w internecie. Wybieraj mądrze i zbieraj odkrycia.":
    "Short stories about staying safe online. Choose wisely and collect discoveries.",
  "Misja ukończona! +{p0} XP": "Mission complete! +{p0} XP",

  // Level
  "Twój poziom": "Your level",
  "Poziom {p0}": "Level {p0}",
  "{p0} {p1}. Każda próba to postęp.": "{p0} {p1}. Every try is a step forward.",
  "ukończona misja": "mission completed",
  "ukończone misje": "missions completed",
  "ukończonych misji": "missions completed",
  "Gotowi na przygodę? Pierwsza misja czeka na mapie.":
    "Ready for an adventure? Your first mission is waiting on the map.",
  "Punkty XP do kolejnego poziomu": "XP to the next level",
  misja: "mission",
  misje: "missions",
  misji: "missions",
  "{p0} z {p1} krain odkrytych": "{p0} of {p1} lands explored",
  odznaka: "badge",
  odznaki: "badges",
  odznak: "badges",

  // The map
  "Mapa krain VeltaQuest. Wybierz krainę, aby zobaczyć jej misje.":
    "Map of the VeltaQuest lands. Choose a land to see its missions.",
  "Strefa AI": "AI Zone",
  "{p0}: {p1} z {p2} misji ukończonych, {p3}%": "{p0}: {p1} of {p2} missions completed, {p3}%",
  "{p0}: {p1} z {p2} misji ukończonych, {p3}%. Tutaj kontynuujesz przygodę":
    "{p0}: {p1} of {p2} missions completed, {p3}%. Your adventure goes on here",
  "{p0}: jeszcze bez misji": "{p0}: no missions yet",
  "{p0}/{p1} misji": "{p0}/{p1} missions",
  Niedostępne: "Not available",

  // A land
  CYBERMIASTO: "CYBERCITY",
  "Mądre wybory w cyfrowym świecie": "Smart choices in a digital world",
  "O każdej dziwnej wiadomości możesz powiedzieć dorosłemu.":
    "If a message seems odd, you can always tell a grown-up.",
  "{p0} z {p1} misji ukończonych": "{p0} of {p1} missions completed",
  "Postęp w krainie {p0}": "Progress: {p0}",
  "Temat bezpieczeństwa": "Safety topic",
  "Wszystkie tematy": "All topics",
  "MISJE DLA KLASY {p0}": "MISSIONS FOR CLASS {p0}",
  "MISJE NAJBLIŻEJ TWOJEJ KLASY": "MISSIONS CLOSEST TO YOUR CLASS",
  "Pozostałe misje w tej krainie": "Other missions in this land",
  "Pokaż pozostałe misje ({p0})": "Show the other missions ({p0})",
  "Brak misji w tym temacie": "No missions on this topic",
  "Wybierz inny temat albo pokaż wszystkie misje.": "Choose another topic, or show all missions.",
  "Ta kraina jest jeszcze zamknięta": "This land is still closed",
  "Misje pojawią się, gdy szkoła włączy ten moduł.":
    "Missions will appear once the school switches this part on.",

  // A mission
  "{p0}. {p1}. {p2} minut, {p3} XP": "{p0}. {p1}. {p2} minutes, {p3} XP",
  Ukończona: "Completed",
  "Następna misja": "Next mission",
  Następna: "Next",
  "Do odkrycia": "To explore",
  "Kl.": "Class",
  "Do odznaki": "Towards a badge",
  "Liczy się do odznaki: {p0}": "Counts towards the badge: {p0}",
  "Krok {p0} z {p1}": "Step {p0} of {p1}",
  "Wybierz odpowiedź": "Choose an answer",
  "Podgląd dla dorosłych. Postępy są zapisywane na koncie ucznia.":
    "A preview for adults. Progress is saved on the pupil’s own account.",
  "Spróbujmy jeszcze raz": "Let’s try again",
  "Dobrze pomyślane!": "Good thinking!",
  "Następny krok": "Next step",
  "Zakończ misję": "Finish the mission",
  "To odkrycie jest już Twoje!": "This discovery is yours!",
  "Możesz opowiedzieć komuś, czego się nauczyłeś. Zrób krótką przerwę, zanim wyruszysz dalej.":
    "You can tell someone what you have learnt. Take a short break before you set off again.",
  "Wróć do mapy": "Back to the map",

  // Badges
  "TWOJE ODKRYCIA": "YOUR DISCOVERIES",
  "Odznaki za wysiłek, nie za ranking": "Badges for effort, not ranking",
  "Kolejne odznaki": "More badges",
  "· {p0} z {p1} zdobytych": "· {p0} of {p1} earned",
  "Nie ma rankingu ani zakupów za prawdziwe pieniądze. XP zdobywasz raz za ukończenie każdej misji.":
    "There is no ranking, and nothing to buy with real money. You earn XP once for each mission you finish.",
  Wytrwały: "Steadfast",
  CyberStrażnik: "Cyber guardian",
  Zdobyto: "Earned",
  "Przed Tobą": "Coming up",
};
