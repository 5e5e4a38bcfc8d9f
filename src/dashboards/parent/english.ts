export const english: Record<string, string> = {
  "Pulpit rodzica: {p0}": "Parent’s dashboard: {p0}",
  "Rozmowy dziecka z tutorem AI są prywatne — widzisz postępy, ćwiczenia i misje, nigdy treść rozmów. Dane: dziennik, Codzienna nauka i VeltaQuest · {p0}.":
    "Your child’s chats with the AI tutor are private: you see progress, exercises and missions, never what was said. Data: gradebook, Daily learning and VeltaQuest · {p0}.",
  "Brak połączonego konta dziecka": "No child’s account is linked yet",
  "Poproś sekretariat lub wychowawcę o połączenie Twojego konta z kontem ucznia. Wtedy zobaczysz tu tydzień nauki, osiągnięcia i najbliższe terminy.":
    "Ask the school office or the form tutor to link your account with the pupil’s. You will then see their week of learning, achievements and upcoming dates here.",
  "Napisz do szkoły": "Write to the school",

  "BLISKO SZKOŁY. BLISKO TWOJEGO DZIECKA.": "CLOSE TO SCHOOL. CLOSE TO YOUR CHILD.",
  "Napisz do nauczyciela": "Write to a teacher",
  "Bez przypisanej klasy": "No class yet",
  "Widok pulpitu": "Dashboard view",

  "Ten tydzień": "This week",
  "W ostatnich 4 tygodniach nie ma jeszcze ocen, ćwiczeń ani misji. Gdy nauczyciel wpisze ocenę albo dziecko zacznie ćwiczyć, zobaczysz tu postęp w przedmiotach.":
    "There are no grades, exercises or missions in the last 4 weeks yet. Once a teacher enters a grade or your child starts practising, you will see the progress in each subject here.",
  "Pozostałe przedmioty i ćwiczenia: {p0}": "More subjects and exercises: {p0}",
  "Czas nauki (szac.)": "Learning time (est.)",
  "brak wpisów": "no entries",
  "Zmiana względem poprzednich 7 dni ({p0}). Czas nauki to szacunek: plan misji + 8 min za ćwiczenie.":
    "Change from the previous 7 days ({p0}). Learning time is an estimate: the missions’ planned time + 8 min for each exercise.",
  Dodawanie: "Addition",
  Odejmowanie: "Subtraction",
  Mnożenie: "Multiplication",
  Dzielenie: "Division",
  "Czas na zegarze": "Telling the time",
  Ułamki: "Fractions",

  "Podsumowanie tygodnia": "Weekly summary",
  "Powstaje automatycznie z ocen, frekwencji, ćwiczeń i misji — bez AI i bez oceniania dziecka.":
    "Written automatically from grades, attendance, exercises and missions: no AI involved, and no judging your child.",
  "Pełny raport rozwoju": "Full progress report",
  "Brak zadań, sprawdzianów i wydarzeń w najbliższych 14 dniach.":
    "No assignments, tests or events in the next 14 days.",
  "Konsultacja z nauczycielem": "Parent meeting",
  "Wiadomości od nauczycieli": "Messages from teachers",
  "Brak nieprzeczytanych wiadomości ze szkoły.": "No unread messages from school.",
  "Szybkie sprawy": "Quick links",
  "{p0} do sprawdzenia": "{p0} to check",

  "POĆWICZ RAZEM · {p0} MIN BEZ EKRANU": "PRACTISE TOGETHER · {p0} MIN WITHOUT A SCREEN",
  "Inny pomysł na wspólne chwile bez ekranu — do wyboru według nastroju i czasu.":
    "Another idea for some time together without a screen. Choose what suits your mood and the time you have.",
  "Potrzebne rzeczy": "What you need",
  "Pokaż instrukcję krok po kroku": "Show it step by step",
  "Ukryj instrukcję": "Hide the steps",
  "Pomysł {p0} z {p1}": "Idea {p0} of {p1}",
  "Inny pomysł": "Another idea",
  "Porozmawiajcie:": "Talk about it:",
  "Łatwiej:": "Easier:",
  "Trudniej:": "Harder:",
  "Krótkie zadania, wielkie efekty. Chwal za próbę i wysiłek, nie tylko za wynik.":
    "Little tasks make a big difference. Praise the effort, not just the result.",

  "Ostatnie osiągnięcia": "Latest achievements",
  "{p0} z {p1} {p2} zdobytych · odznaki za wysiłek, bez rankingów i porównań.":
    "{p0} of {p1} {p2} earned · badges for effort, without rankings or comparisons.",

  odznaki: "badges",
  odznak: "badges",

  "Czas nauki (szacunek)": "Learning time (estimate)",
  "Ukończone ćwiczenia": "Exercises done",
  "Ukończone misje": "Missions done",
  "Nowe oceny": "New grades",
  "vs poprzednie 7 dni": "vs the previous 7 days",
  "Ostatnie 7 dni": "Last 7 days",
  "Szacowany czas nauki w VovazEzozer: zaplanowany czas ukończonych misji i 8 minut za każde ukończone ćwiczenie. To nie jest pomiar czasu przed ekranem.":
    "Estimated learning time in VovazEzozer: the planned time of finished missions, and 8 minutes for each finished exercise. It does not measure time in front of a screen.",
  "Co się działo": "What happened",
  "ostatnie 14 dni": "last 14 days",
  "W ostatnich 14 dniach nie było ocen, ćwiczeń ani misji.":
    "No grades, exercises or missions in the last 14 days.",
  Wczoraj: "Yesterday",

  "{p0} XP łącznie · {p1} z {p2} {p3}": "{p0} XP in all · {p1} of {p2} {p3}",
  "XP do kolejnego poziomu": "XP to the next level",
  "{p0} / {p1} XP do kolejnego poziomu. XP przyznawane raz za każdą ukończoną misję.":
    "{p0} / {p1} XP to the next level. XP is awarded once for each finished mission.",
  "Krainy VeltaQuest": "VeltaQuest lands",
  "Las Liczb": "Number Forest",
  "Kraina Słów": "Land of Words",
  "Planeta Wiedzy": "Wonder Planet",
  "Strefa AI": "AI Zone",
  CyberMiasto: "CyberCity",
  "Szkoła nie otworzyła jeszcze żadnej krainy.": "The school has not opened any land yet.",
  Odznaki: "Badges",
  "za wysiłek, nie za ranking": "for effort, not for a ranking",
  "Misje VeltaQuest": "VeltaQuest missions",
  "Bezpieczeństwo w sieci": "Safety online",
  Współpraca: "Working together",
  "{p0} z {p1} zdobytych": "{p0} of {p1} earned",
  "Liczone z prawdziwych prób, misji i oddanych prac — bez rankingów. Ćwiczenia z Codziennej nauki liczone są z ostatnich 60 dni.":
    "Based on real exercises, missions and handed-in work, with no rankings. Exercises from Daily learning are counted over the last 60 days.",
  "Ostatnio ukończone misje": "Recently finished missions",
  "Jeszcze brak ukończonych misji. Pierwsza misja w VeltaQuest zajmuje około 5 minut.":
    "No missions finished yet. The first mission in VeltaQuest takes about 5 minutes.",
};
