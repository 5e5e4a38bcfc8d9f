export const english: Record<string, string> = {
  "Zasady i dane Twojej placówki.": "Your school’s details and rules.",
  Placówka: "School",
  "Nazwa szkoły": "School name",
  Adres: "Address",
  Telefon: "Phone",
  "Strona WWW": "Website",
  "Osoba / miejsce wsparcia": "Where to go for help (person or place)",
  "Polityka AI": "AI policy",
  "Włącz AI": "Turn on AI",
  "Zezwalaj na głos": "Allow voice",
  "Zezwalaj na analizę zdjęć": "Allow photo analysis",
  "Minimalny wiek": "Minimum age",
  "Retencja rozmów (dni)": "Keep chats for (days)",
  "Cisza od": "Quiet hours from",
  "Cisza do": "Quiet hours until",
  "Dostawcę i klucz API skonfigurujesz w Velta AI. Zmiana zasad nie publikuje materiałów automatycznie.":
    "Set up the provider and the API key in Velta AI. Changing these rules never publishes materials by itself.",
  "Ustawienia zapisane.": "Settings saved.",

  // AI by age
  "ŚWIADOME ZASADY. WSPÓLNA ODPOWIEDZIALNOŚĆ.": "CLEAR RULES. SHARED RESPONSIBILITY.",
  "AI dopasowane do wieku": "AI to suit each age",
  Wczytywanie: "Loading",
  "Dodatkowe ograniczenia dla kont uczniów, osobno dla każdej funkcji.":
    "Further limits for pupils’ accounts, set separately for each feature.",
  "Zaznaczenie opcji dopuszcza funkcję tylko w tej grupie wieku. Nadal obowiązują główne przełączniki szkoły, minimalny wiek, zgody opiekunów i konfiguracja dostawcy. Te ustawienia nie włączają AI.":
    "A ticked box allows the feature in that age group only. The school’s main switches, the minimum age, guardians’ consents and the provider’s set-up still apply. These settings don’t switch AI on.",
  "Ponów wczytanie polityki": "Load the policy again",
  "Zapisano politykę grup wieku — wersja {p0}.": "Age group policy saved: version {p0}.",
  "Poniżej 6 lat": "Under 6",
  "6–9 lat": "6–9",
  "10–12 lat": "10–12",
  "13–15 lat": "13–15",
  "16–17 lat": "16–17",
  "18 lat i więcej": "18 and over",
  "Korepetytor i rozmowa AI": "AI tutor and chat",
  "Głos i polecenia głosowe": "Voice and voice commands",
  "Analiza zdjęć zadań": "Analysing task photos",
  "Znamy rok urodzenia, nie dokładną datę. Na granicy grup stosujemy bardziej ograniczający zestaw zasad z obu możliwych grup. Brak prawidłowego roku urodzenia blokuje funkcję. Zmiany dotyczą kolejnych żądań; nie obiecujemy zatrzymania rozpoczętego nagrania ani procesu zewnętrznego dostawcy.":
    "We know the year of birth, not the exact date. If a pupil could be in either of two age groups, the stricter rules apply. Without a valid year of birth, the feature is blocked. Changes apply from the next request. A recording or an outside provider’s task that has already started may still continue.",
  "Zapisz zasady wieku": "Save age rules",
  "Wczytaj zapisane zasady": "Load saved rules",
  "Masz niezapisane zmiany.": "You have unsaved changes.",
  "Widok zgodny z zapisaną wersją.": "This is the saved version.",
  "Sprawdź reguły bez danych dziecka": "Try the rules without a child’s data",
  "Podgląd formularza, także przed zapisem. Minimalny zapisany wiek szkoły: {p0} lat. To sprawdzenie samej polityki wieku.":
    "This shows the form as it stands, saved or not. The school’s saved minimum age: {p0}. Only the age policy is checked.",
  "Przykładowy rok urodzenia": "Example year of birth",
  "Sprawdzana funkcja": "Feature to check",
  "Wiek dopuszcza funkcję": "Allowed at this age",
  "Funkcja zablokowana przez wiek": "Blocked by age",
  "Możliwy wiek: {p0}–{p1} lat.": "Possible age: {p0}–{p1}.",
  "Polityka grup wieku wymaga poprawienia przez administratora.":
    "An administrator has to correct the age group policy.",
  "Polityka wieku wymaga poprawienia przez administratora.":
    "An administrator has to correct the age policy.",
  "Administrator lub opiekun musi uzupełnić prawidłowy rok urodzenia przed uruchomieniem tej funkcji.":
    "An administrator or a guardian has to enter a valid year of birth before this feature can be used.",
  "Funkcja jest niedostępna dla tego wieku według polityki szkoły.":
    "The school’s policy doesn’t allow this feature at this age.",
  "Szkoła wyłączyła tę funkcję dla grupy wieku ucznia.":
    "The school has switched this feature off for the pupil’s age group.",
  "Grupa wieku dopuszcza tę funkcję. Nadal obowiązują zasady szkoły, zgody opiekunów i konfiguracja dostawcy.":
    "The age group allows this feature. The school’s rules, guardians’ consents and the provider’s set-up still apply.",
  "Historia zapisanych zasad ({p0})": "History of saved rules ({p0})",
  "Ostatnie 30 zmian. Nowy zapis tworzy kolejną wersję; nie nadpisuje historii. Nie zapisujemy tu danych dzieci.":
    "The last 30 changes. Each save makes a new version and never overwrites an older one. No children’s data is kept here.",
  "Liczba ograniczeń w grupach wieku: {p0}": "Limits across the age groups: {p0}",
  "Nie zapisano jeszcze osobnej polityki wieku. Obowiązują dotychczasowe globalne zasady szkoły.":
    "No separate age policy has been saved yet. The school’s general rules apply.",
};
