/** The names of the categories in the school's activity log. */
export const activityCategoryLabels = {
  materials: "Materiały",
  library: "Biblioteka",
  ai: "Materiały z AI",
  lessons: "Dziennik lekcyjny",
  attendance: "Frekwencja",
  grades: "Oceny",
  assignments: "Zadania",
  submissions: "Prace uczniów",
  message: "Wiadomości",
  announcements: "Ogłoszenia",
  exam: "Sprawdziany",
  assessment: "Sprawdziany",
  consultation: "Konsultacje",
  classification: "Klasyfikacja",
  events: "Kalendarz",
  notes: "Uwagi i pochwały",
  questionbank: "Bank pytań",
  quiz: "Quizy",
  trip: "Wycieczki",
  curriculum: "Rozkłady materiału",
  excuses: "Usprawiedliwienia",
  projects: "Projekty",
  projectwork: "Projekty",
  club: "Zajęcia dodatkowe",
  substitutions: "Zastępstwa",
} as const satisfies Record<string, string>;

/**
 * The order matches the arguments of `plural`: 1 ocena, 2 oceny, 5 ocen. Each entry needs all
 * three forms even where two are the same, as in "wiadomość", "wiadomości", "wiadomości". The
 * record below is keyed by any string, so the type does not reveal that `projectwork`, `club` and
 * `substitutions` have a label but no noun. A reader of the record has to handle a missing entry,
 * and also inherited names such as "constructor", which a plain lookup would find on the prototype
 * of the object. The tests of `teacherLastActivity` expect a general count of actions in both
 * cases.
 */
type Forms = readonly [one: string, few: string, many: string];

/**
 * What users create in a category, in the Polish plural forms. Some categories have no such noun.
 */
export const activityCategoryNouns: Record<string, Forms> = {
  materials: ["materiał", "materiały", "materiałów"],
  library: ["materiał", "materiały", "materiałów"],
  ai: ["materiał z AI", "materiały z AI", "materiałów z AI"],
  lessons: ["wpis lekcji", "wpisy lekcji", "wpisów lekcji"],
  attendance: ["wpis frekwencji", "wpisy frekwencji", "wpisów frekwencji"],
  grades: ["ocena", "oceny", "ocen"],
  assignments: ["zadanie", "zadania", "zadań"],
  submissions: ["sprawdzona praca", "sprawdzone prace", "sprawdzonych prac"],
  message: ["wiadomość", "wiadomości", "wiadomości"],
  announcements: ["ogłoszenie", "ogłoszenia", "ogłoszeń"],
  exam: ["sprawdzian", "sprawdziany", "sprawdzianów"],
  assessment: ["sprawdzian", "sprawdziany", "sprawdzianów"],
  consultation: ["konsultacja", "konsultacje", "konsultacji"],
  classification: ["wpis klasyfikacji", "wpisy klasyfikacji", "wpisów klasyfikacji"],
  events: ["wydarzenie", "wydarzenia", "wydarzeń"],
  notes: ["uwaga lub pochwała", "uwagi lub pochwały", "uwag lub pochwał"],
  questionbank: ["pytanie", "pytania", "pytań"],
  quiz: ["quiz", "quizy", "quizów"],
  trip: ["wycieczka", "wycieczki", "wycieczek"],
  curriculum: ["rozkład materiału", "rozkłady materiału", "rozkładów materiału"],
  excuses: ["usprawiedliwienie", "usprawiedliwienia", "usprawiedliwień"],
  projects: ["projekt", "projekty", "projektów"],
};
