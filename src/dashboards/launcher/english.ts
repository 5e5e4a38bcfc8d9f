export const english: Record<string, string> = {
  // All features
  "ZAPROJEKTUJ SWÓJ DZIEŃ": "DESIGN YOUR DAY",
  "Wybierz obszar pracy. Przypnij do ośmiu ulubionych skrótów na start.":
    "Choose what to work on. Pin up to eight favourites as shortcuts.",
  "{p0} obszarów": "{p0} areas",
  "1 obszarów": "1 area",
  "Wczytaj ustawienia ponownie": "Load the settings again",
  "Znajdź moduł": "Find a feature",
  "Czego dziś potrzebujesz?": "What do you need today?",
  "Tylko przypięte": "Pinned only",
  Grupa: "Group",
  "Odepnij {p0}": "Unpin {p0}",
  "Przypnij {p0}": "Pin {p0}",
  "Przypnij swoje pierwsze skróty": "Pin your first shortcuts",
  "Nie ma takiego wyniku": "Nothing matches",
  "Zmień filtry lub wybierz inny obszar.": "Change the filters or choose another area.",
  "Pokaż wszystkie możliwości": "Show all features",

  // Shortcuts
  "POD RĘKĄ": "AT HAND",
  "Dostosuj skróty": "Choose shortcuts",

  // The welcome
  "TWOJA PRZESTRZEŃ ·": "YOUR SPACE ·",
  "Poznaj swojego asystenta": "Meet your assistant",
  "Twój wybór. Twoje tempo. Wsparcie Velty.": "Your choice. Your pace. Velta’s support.",
  "Pomysł → materiał → lekcja": "Idea → material → lesson",
  "Pytaj. Sprawdzaj. Odkrywaj.": "Ask. Check. Discover.",
  "Małe kroki.": "Small steps.",
  "Wielkie możliwości.": "Great possibilities.",
  "Ciekawość prowadzi dalej.": "Curiosity leads the way.",
  "Wybierz mały krok, odkryj swój sposób i zobacz, ile już potrafisz.":
    "Take a small step, find your own way and see how much you can already do.",
  "Blisko dziecka. Każdego dnia.": "Close to your child. Every day.",
  "Zaplanuj spokojne dziesięć minut razem. Sprawdź zadania i szkolne wiadomości.":
    "Plan ten quiet minutes together. Check the assignments and news from school.",
  "Twoja szkoła. Wspólny kierunek.": "Your school. A shared direction.",
  "Przejdź od informacji do działania: plan, kadra, komunikacja i zasady w jednym miejscu.":
    "Go from information to action: timetable, staff, communication and rules in one place.",
  "Twoje pomysły. Wyjątkowe lekcje.": "Your ideas. Outstanding lessons.",
  "Zaplanuj zajęcia, dopasuj materiały i zostaw więcej miejsca na rozmowę z uczniami.":
    "Plan your lessons, adapt your materials and leave more room to talk with your pupils.",
  "Jedna przestrzeń. Wiele możliwości.": "One space. Many possibilities.",
  "Wybierz obszar, którym chcesz się dziś zająć. Wszystko w zakresie Twoich uprawnień.":
    "Choose what to work on today. You see everything that your access covers.",
  "Otwórz pracownię": "Open the workshop",
  "Rozpocznij naukę": "Start learning",
  "Wybierz działanie": "Choose what to do",
};
