/**
 * Maps the Polish texts of the descriptive assessments, letter for letter, to their English. Keys
 * with {p0} and {p1} are patterns for texts assembled in code: in a sheet's title, {p0} is the
 * area in lower case and {p1} the wording of the level, and both parts have entries of their own.
 * That is why "edukacja muzyczna" and the like stand apart from the capitalised field labels.
 * Rewording a Polish text, even its dash or full stop, means changing its key here too, or the
 * English no longer applies. The sentences of the sheets belong to document bodies and have no
 * entries.
 */
export const english: Record<string, string> = {
  // Sentences to pick from
  "Ocena opisowa: {p0} — uczeń {p1}": "Descriptive assessment: {p0} — the pupil {p1}",
  "Gotowe sformułowania do opisowej oceny klasyfikacyjnej w klasach I–III ({p0}). Wybierz i dopasuj zdania do ucznia.":
    "Ready-made sentences for descriptive assessment in classes 1–3 ({p0}). Choose the ones that fit and adapt them to the pupil.",
  "Ocena opisowa uwzględnia poziom i postępy ucznia oraz wskazuje jego potrzeby rozwojowe i edukacyjne.":
    "A descriptive assessment covers the pupil’s level and progress and says what the pupil needs in order to develop and learn.",
  "osiąga wymagania w pełni": "fully meets expectations",
  "osiąga wymagania": "meets expectations",
  "potrzebuje wsparcia": "needs support",
  "edukacja polonistyczna": "Polish language",
  "edukacja matematyczna": "maths",
  "edukacja przyrodnicza": "nature and science",
  "edukacja społeczna": "social education",
  "edukacja plastyczna": "art",
  "edukacja techniczna": "design and technology",
  "edukacja muzyczna": "music",
  "edukacja informatyczna": "computing",
  "język obcy nowożytny": "modern foreign language",
  zachowanie: "behaviour",

  // Reports
  "Śródroczna lub roczna ocena opisowa — pełny szablon":
    "Mid-year or annual descriptive assessment — full form",
  "Cała ocena ucznia klasy I–III na jednym druku: osiągnięcia we wszystkich obszarach edukacji, ocena zachowania i potrzeby rozwojowe.":
    "The whole assessment of a pupil in classes 1–3 on one form: achievement in every area of learning, behaviour and needs.",
  "Krótka informacja dla rodzica o postępach dziecka (klasy I–III)":
    "Short note to a parent on a child’s progress (classes 1–3)",
  "Życzliwa i konkretna: co dziecku wychodzi, nad czym pracuje i jak pomóc mu w domu.":
    "Friendly and to the point: what is going well, what the child is working on and how to help at home.",

  // Fields
  "Indywidualne obserwacje nauczyciela": "The teacher’s own observations",
  "Edukacja polonistyczna": "Polish language",
  "Edukacja matematyczna": "Maths",
  "Edukacja przyrodnicza": "Nature and science",
  "Edukacja społeczna": "Social education",
  "Edukacja plastyczna i muzyczna": "Art and music",
  "Edukacja techniczna i informatyczna": "Design, technology and computing",
  "Wychowanie fizyczne": "PE",
  "Język obcy nowożytny": "Modern foreign language",
  "Potrzeby rozwojowe i edukacyjne, mocne strony": "Strengths and needs",
  "Co dziecku dobrze wychodzi": "What is going well",
  "Nad czym teraz pracujemy": "What we are working on",
  "Jak można pomóc w domu": "How to help at home",
};
