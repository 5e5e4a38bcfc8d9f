export const english: Record<string, string> = {
  "Otwórz wyszukiwanie": "Open search",
  "Szukaj w swojej szkole…": "Search your school…",
  "Znajdź w VovazEzozer": "Find in VovazEzozer",
  Wyszukiwanie: "Search",
  "Znajdź funkcję, klasę, ucznia lub tytuł wpisu. Działa bez AI, rozumie polskie znaki, aliasy i drobne literówki.":
    "Find a feature, a class, a pupil or an entry by its title. It works without AI and forgives small typing errors.",
  "Szukaj w VovazEzozer": "Search VovazEzozer",
  "Np. praca domowa, obecność, klasa 4b…": "E.g. homework, attendance, class 4b…",
  "Wyczyść wyszukiwanie": "Clear search",
  "Rodzaj wyników": "Type of result",
  Wszystko: "All results",
  Funkcje: "Features",
  Klasy: "Classes",
  Wpisy: "Entries",
  "Szukam dostępnych wpisów…": "Searching the entries you can see…",
  wynik: "result",
  wyniki: "results",
  wyników: "results",
  "Zawęź zapytanie. Wpisy obejmują ostatnie 1500 rekordów.":
    "Narrow your search. Only the latest 1,500 records are searched.",
  "Funkcje i dane już wczytane pozostają dostępne. Zmień zapytanie, aby ponowić wyszukiwanie wpisów.":
    "You can still use features and anything already loaded. Change your search to look for entries again.",
  "Brak pasujących wyników": "No matches",
  "Spróbuj krótszej nazwy albo wybierz inną kategorię. Wyniki obejmują tylko dane, do których masz dostęp.":
    "Try a shorter name or another category. Results cover only what you have access to.",
  "Pokaż funkcje": "Show features",
  "Połączenia i klucze AI": "AI connections and keys",
  "Tavenor, OpenAI i Claude": "Tavenor, OpenAI and Claude",
  "Plan i tematy zajęć": "Timetable and lesson topics",
  "Dostępne wpisy ucznia": "The pupil’s entries that you can see",
};
