/**
 * Maps Polish titles, descriptions, notes, field labels and options to English. The Polish text
 * itself is the key, so it must match the source character for character, including „ ” and the
 * long dash; after a rewording a lookup with the new text finds nothing and gives undefined,
 * although the type promises a string. Inflected forms need entries of their own, as końcowa and
 * końcowej both do for "final". Different keys may share a translation: "Porządek zebrania" and
 * "Porządek obrad" both give "Agenda". One key holds one translation, so it has to suit each place
 * that uses that Polish text.
 */
export const english: Record<string, string> = {
  // Minutes
  "Protokół zebrania klasyfikacyjnego rady pedagogicznej":
    "Minutes of the teachers’ council’s meeting on grades",
  "Z zebrania, na którym rada zatwierdza wyniki klasyfikacji i promocji. Ma gotowy porządek, miejsce na przebieg i uchwały.":
    "For the meeting that approves the grades and who moves up. The agenda is ready; you add the discussion and the resolutions.",
  "Uczestnicy zebrania są obowiązani nie ujawniać poruszanych na nim spraw, które mogą naruszać dobra osobiste uczniów lub ich rodziców, a także nauczycieli i innych pracowników szkoły.":
    "Those present must not disclose matters discussed at the meeting that could infringe the personal rights of pupils, their parents, teachers or other staff.",
  "Protokół zebrania plenarnego rady pedagogicznej":
    "Minutes of a general meeting of the teachers’ council",
  "Na każde zebranie ogólne: porządek, przebieg, uchwały oraz ustalenia z osobami odpowiedzialnymi.":
    "For any general meeting: agenda, discussion, resolutions and who does what.",
  "Protokół zebrania szkoleniowego rady pedagogicznej":
    "Minutes of a training meeting of the teachers’ council",
  "Dokumentuje doskonalenie nauczycieli: temat, osobę prowadzącą, najważniejsze treści i wnioski do wdrożenia.":
    "A record of staff training: topic, trainer, main points and what to put into practice.",

  // Resolutions
  "Uchwała rady pedagogicznej w sprawie wyników klasyfikacji i promocji":
    "Teachers’ council resolution on grades and promotion",
  "Zatwierdza wyniki klasyfikacji śródrocznej, rocznej lub końcowej. Zestawienie wyników jest jej załącznikiem.":
    "Approves the mid-year, annual or final grades. A summary of the results is attached.",
  "Uchwała rady pedagogicznej w sprawie zatwierdzenia planu pracy szkoły":
    "Teachers’ council resolution approving the school’s work plan",
  "Rada zatwierdza plan po zaopiniowaniu go przez radę szkoły, jeżeli taka rada działa.":
    "The plan is approved once the school council, where there is one, has given its opinion.",
  "Uchwała rady pedagogicznej w sprawie zgody na egzamin klasyfikacyjny":
    "Teachers’ council resolution on consent to a classification exam",
  "Dla ucznia, którego nie klasyfikowano z powodu nieusprawiedliwionych nieobecności. Rada wyraża zgodę albo jej odmawia.":
    "For a pupil who has no grade because of unexcused absence. The council consents or refuses.",
  "Uchwała rady pedagogicznej w sprawie promocji ucznia, który nie zdał egzaminu poprawkowego":
    "Teachers’ council resolution promoting a pupil who failed a resit",
  "Możliwa raz w ciągu etapu edukacyjnego i tylko przy jednych zajęciach, które są realizowane także w następnej klasie.":
    "Possible once in a key stage, for one subject only, and if that subject continues in the next year.",

  // Meetings
  "Zawiadomienie o zebraniu rady pedagogicznej z porządkiem obrad":
    "Notice of a teachers’ council meeting, with the agenda",
  "Podaje członkom rady termin, miejsce i porządek obrad oraz materiały do przeczytania przed zebraniem.":
    "Tells the members the date, the place and the agenda, and what to read beforehand.",
  "Lista obecności na zebraniu rady pedagogicznej":
    "Attendance list for a teachers’ council meeting",
  "Na podpisy członków rady i zaproszonych gości. Załącznik do protokołu zebrania.":
    "For members and guests to sign. It is attached to the minutes.",
  "Oświadczenie o zachowaniu w tajemnicy spraw poruszanych na zebraniu rady":
    "Confidentiality declaration for teachers’ council meetings",
  "Dla nowego członka rady lub osoby zaproszonej na jej zebranie.":
    "For a new member of the council or a guest at its meeting.",

  // Exams
  "Protokół egzaminu klasyfikacyjnego": "Record of a classification exam",
  "Zawiera wszystko, czego wymaga rozporządzenie. Dołącza się do niego pisemne prace ucznia i informację o odpowiedziach ustnych.":
    "Contains everything that the regulation asks for. The pupil’s written work and a note on the oral answers are attached.",
  "Protokół egzaminu stanowi załącznik do arkusza ocen ucznia.":
    "The record of the exam is attached to the pupil’s record of grades.",
  "Protokół egzaminu poprawkowego": "Record of a resit",
  "Z części pisemnej i ustnej egzaminu albo z zadań praktycznych, z oceną ustaloną przez komisję.":
    "For the written and oral parts or the practical tasks, with the grade set by the panel.",
  "Protokół sprawdzianu wiadomości i umiejętności po zgłoszeniu zastrzeżeń":
    "Record of a test after an objection to a grade",
  "Komisja przeprowadza sprawdzian w ciągu 5 dni od zgłoszenia zastrzeżeń. Ustalona ocena nie może być niższa od wcześniejszej.":
    "The panel holds the test within 5 days of the objection. The new grade can’t be lower than the earlier one.",

  // Reports
  "Protokół spotkania zespołu przedmiotowego lub zadaniowego":
    "Minutes of a department or working group meeting",
  "Krótki zapis spotkania nauczycieli: tematy, ustalenia, terminy i osoby odpowiedzialne.":
    "A short record of a teachers’ meeting: topics, decisions, deadlines and who is responsible.",
  "Sprawozdanie wychowawcy z wyników klasyfikacji oddziału": "Form tutor’s report on class results",
  "Podsumowuje oceny, frekwencję i zachowanie uczniów przed zebraniem klasyfikacyjnym.":
    "Sums up grades, attendance and behaviour for the teachers’ council’s meeting on grades.",

  // Fields of minutes
  "Miejsce zebrania": "Place of the meeting",
  "Liczba obecnych członków rady": "Number of members present",
  "Liczba członków rady": "Number of members",
  Protokolant: "Minutes taken by",
  "Przewodniczący zebrania": "Chair of the meeting",
  Klasyfikacja: "Final grades",
  końcowa: "final",
  "Wyniki klasyfikacji (zestawienie lub podsumowanie)": "Results (table or summary)",
  "Podjęte uchwały": "Resolutions passed",
  "Wnioski do dalszej pracy": "Conclusions for further work",
  "Porządek zebrania": "Agenda",
  "Przebieg zebrania": "Discussion",
  "Ustalenia i odpowiedzialni": "Decisions and who is responsible",
  "Temat szkolenia": "Training topic",
  "Najważniejsze treści": "Main points",
  "Wnioski do wdrożenia": "To be put into practice",

  // Fields of resolutions
  "Głosy „za”": "Votes for",
  "Głosy „przeciw”": "Votes against",
  "Głosy wstrzymujące się": "Abstentions",
  "Przewodniczący rady pedagogicznej": "Chair of the teachers’ council",
  śródrocznej: "mid-year",
  rocznej: "annual",
  końcowej: "final",
  "Zakres uchwały (np. wszystkie oddziały)": "Classes covered (e.g. all classes)",
  "Opinia rady szkoły (data, jeśli dotyczy)": "School council’s opinion (date, if there is one)",
  Rozstrzygnięcie: "Decision",
  "wyraża zgodę": "consents",
  "nie wyraża zgody": "refuses consent",
  "Uzasadnienie (możliwości edukacyjne ucznia)": "Reasons (the pupil’s ability to learn)",

  // Fields of meetings
  "Termin zebrania": "Date of the meeting",
  "Porządek obrad": "Agenda",
  "Materiały do zapoznania się przed zebraniem": "To read before the meeting",
  "Imię i nazwisko": "Full name",
  "Funkcja lub charakter udziału": "Position or reason for attending",

  // Fields of exams
  "Imiona i nazwiska członków komisji": "Full names of the panel members",
  "Zadania egzaminacyjne (pisemne, ustne, praktyczne)": "Exam tasks (written, oral, practical)",
  "Zadania egzaminacyjne": "Exam tasks",
  "Zwięzła informacja o odpowiedziach ustnych lub zadaniu praktycznym":
    "Short note on the oral answers or the practical task",
  "Ustalona ocena klasyfikacyjna": "Grade set",
  "Termin sprawdzianu": "Date of the test",
  "Zadania sprawdzające": "Test tasks",
  "Wynik sprawdzianu": "Test result",
  "Ustalona roczna ocena klasyfikacyjna": "Annual grade set",

  // Fields of reports
  "Nazwa zespołu": "Name of the team",
  Obecni: "Present",
  "Omawiane tematy": "Topics discussed",
  "Ustalenia (zadanie — odpowiedzialny — termin)": "Decisions (task, who is responsible, deadline)",
  "I okres (półrocze)": "first term (half-year)",
  "rok szkolny": "whole school year",
  "Średnia ocen oddziału": "Class average",
  "Frekwencja (%)": "Attendance (%)",
  "Uczniowie nieklasyfikowani lub z ocenami niedostatecznymi (liczba, zajęcia)":
    "Pupils with no grade or a failing one (number, subjects)",
  "Rozkład ocen zachowania": "Behaviour grades (how many of each)",
  "Osiągnięcia oddziału": "Class achievements",
};
