export const english: Record<string, string> = {
  // The week
  "Lekcje, zmiany i terminy w jednym miejscu.": "Lessons, changes and deadlines in one place.",
  "Dodaj cykl lekcji": "Add a lesson series",
  "DOBRZE ZAPLANOWANY DZIEŃ": "A WELL-PLANNED DAY",
  "Więcej przestrzeni na naukę.": "More room for learning.",
  "Zastępstwa i odwołania od razu uwzględnione w planie Twojej klasy.":
    "Cover lessons and cancellations appear in your class’s timetable at once.",
  "Ilustracja uporządkowanego planu z kolorowymi kartami zajęć":
    "Illustration of a tidy timetable with colourful lesson cards",
  "Poprzedni tydzień": "Previous week",
  "Następny tydzień": "Next week",
  "Tydzień od": "Week from",
  "Wszystkie moje klasy": "All my classes",
  "Moje lekcje": "My lessons",
  Dziś: "Today",
  "Dzień wolny od zajęć": "No lessons",
  "Brak wpisów": "Nothing planned",
  "Odwołane:": "Cancelled:",
  "· {p0} pkt": "· {p0} marks",
  "· 1 pkt": "· 1 mark",
  "Lekcja odwołana": "Lesson cancelled",
  "Zastępstwo / zmiana sali": "Cover / room change",
  "Edytuj zmianę": "Edit change",
  "Termin zadania": "Assignment due",
  "otwarty od {p0}": "open from {p0}",
  "otwarty do {p0}": "open until {p0}",
  "otwarty cały dzień": "open all day",
  "· sprawdzian online": "· online test",
  "· sprawdzian oddany": "· test handed in",
  "Otwórz zadania": "Open assignments",
  "Otwórz kalendarz": "Open calendar",
  "Plan pokazuje opublikowane wpisy organizacyjne szkoły. „Moje lekcje” filtruje prowadzącego, a terminy zadań i wydarzeń pozostają widoczne dla wybranych klas.":
    "The timetable shows what the school has published. “My lessons” filters by teacher; assignment deadlines and events stay visible for the chosen classes.",

  // A series of lessons
  "Cykl lekcji": "Lesson series",
  "Najpierw sprawdź daty i kolizje. Zapis obejmie wszystkie lekcje razem.":
    "Check the dates and clashes first. All lessons are saved together.",
  "Temat cyklu": "Topic of the series",
  "Od dnia": "From",
  "Do dnia (maks. 90 dni)": "To (90 days at most)",
  "Od godziny": "Starts at",
  "Do godziny": "Ends at",
  "Dni tygodnia": "Weekdays",
  "Pomiń daty (np. 2026-11-11, 2026-11-12)": "Skip these dates (e.g. 2026-11-11, 2026-11-12)",
  "Daty świąt, wycieczek lub przerw": "Dates of holidays, trips or breaks",
  "Sprawdź podgląd cyklu": "Preview the series",
  "{p0} lekcji · {p1} kolizji": "Lessons: {p0} · clashes: {p1}",
  "{p0} · kolizja": "{p0} · clash",
  "{p0} · wolne": "{p0} · free",
  "Klasa ma wtedy lekcję:": "The class has a lesson then:",
  "Ten nauczyciel ma wtedy lekcję:": "This teacher has a lesson then:",
  "Ta sala jest wtedy zajęta:": "This room is taken then:",
  "Wolne od zajęć": "No lessons",
  "Pomiń dni z kolizją": "Leave out clashes",
  "Pomiń dni wolne od zajęć": "Leave out days off",
  "Zapisz cały cykl": "Save the whole series",
  "Zapisano {p0} lekcji.": "Lessons saved: {p0}.",
  "Lekcje mogły już trafić do planu. Ponowienie niczego nie podwoi.":
    "The lessons may already be in the timetable. Trying again won’t add them twice.",
  "Sprawdź plan bez ponawiania": "Check the timetable without trying again",
  "Lekcje mogły już trafić do planu. Ponów tę samą operację albo sprawdź plan.":
    "The lessons may already be in the timetable. Try the same operation again, or check the timetable.",

  // A change of one lesson
  "Zmiana: {p0}": "Change: {p0}",
  "Informacja o zmianie": "Note about the change",
  "Odwołaj lekcję": "Cancel the lesson",
  "Prowadzący musi mieć dostęp do klasy. Przypisania zmienisz w panelu kont i uprawnień.":
    "The teacher needs access to the class. You can change assignments under Accounts and access.",
  "Plan został zaktualizowany.": "The timetable has been updated.",
};
