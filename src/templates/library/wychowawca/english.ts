/**
 * Maps the Polish texts of this folder's templates to English, with the Polish text itself as the
 * key. Keys are titles, descriptions, field labels and the options of the "Etap" choice; document
 * bodies and search keywords have no entries. A key has to equal its source character for
 * character, including dashes and the ellipsis: "klasy I–III" with a plain hyphen would be a
 * different key. The type accepts any string, so the compiler does not notice when a template text
 * changes and its key does not. A text shared by several templates needs one entry, since an
 * object holds each key once.
 */
export const english: Record<string, string> = {
  // Letters
  "Informacja o przewidywanej niedostatecznej ocenie rocznej":
    "Warning of a predicted failing annual grade",
  "Uprzedza rodziców w terminie i formie określonych w statucie. Mówi, co trzeba uzupełnić i jak szkoła w tym pomoże.":
    "Warns parents in the time and form that the school’s statute sets. Says what to catch up on and how the school will help.",
  "Informacja o zagrożeniu nieklasyfikowaniem": "Warning of no grade because of absence",
  "Ostrzega, że nieobecności mogą przekroczyć połowę czasu zajęć i uniemożliwić ustalenie oceny.":
    "Warns that absence may exceed half of the lessons, so that no grade can be given.",
  "Informacja o przewidywanych rocznych ocenach klasyfikacyjnych":
    "Letter on predicted annual grades",
  "Wykaz przewidywanych ocen z zajęć i oceny zachowania. Rodzice otrzymują go w terminie określonym w statucie.":
    "A list of the predicted subject grades and the behaviour grade. Parents receive it by the date set in the school’s statute.",
  "Informacja o niskiej frekwencji ucznia": "Letter about a pupil’s low attendance",
  "Podaje liczbę opuszczonych godzin i zaprasza rodziców, aby wspólnie zadbać o regularną obecność.":
    "Gives the hours missed and asks parents to work with the school on regular attendance.",
  "Zaproszenie rodzica na rozmowę do szkoły": "Invitation to a meeting with a parent",
  "Uprzejme zaproszenie z celem spotkania i terminem, który można zmienić.":
    "A friendly invitation, with the purpose and a date that can be changed.",
  "List gratulacyjny dla rodziców": "Letter of congratulation to parents",
  "Dziękuje rodzicom za wychowanie dziecka i gratuluje jego osiągnięć lub postawy.":
    "Thanks parents for bringing up their child and celebrates the child’s achievements or attitude.",

  // Start of the year
  "Informacja o wymaganiach edukacyjnych i sposobach sprawdzania osiągnięć":
    "Information on grading requirements and assessment",
  "Nauczyciel przekazuje ją uczniom i rodzicom na początku roku szkolnego.":
    "The subject teacher gives it to pupils and parents at the start of the school year.",
  "Informacja wychowawcy o zasadach oceniania zachowania":
    "The form tutor’s information on behaviour grades",
  "Na początek roku szkolnego: kryteria oceniania i droga do oceny wyższej niż przewidywana.":
    "For the start of the school year: the criteria, and how to earn a higher grade than predicted.",
  "Plan pracy wychowawcy klasy": "Form tutor’s plan for the year",
  "Zgodny z programem wychowawczo-profilaktycznym szkoły: cele, działania, terminy i współpraca z rodzicami.":
    "In line with the school’s pastoral and prevention programme: aims, activities, dates and work with parents.",
  "Tematyka godzin wychowawczych na rok szkolny": "Form time topics for the school year",
  "Propozycje tematów i celów na każdy miesiąc, do dopasowania do etapu edukacyjnego i potrzeb klasy.":
    "A topic and an aim for every month, to be adapted to the key stage and the needs of the class.",
  "Kontrakt klasowy": "Class agreement",
  "Zasady, które klasa ustala wspólnie, także to, jak się docenia i co robi po ich złamaniu. Podpisują go uczniowie i wychowawca.":
    "Rules that the class makes together, with how to praise and what to do when a rule is broken. Pupils and the form tutor sign it.",

  // Meetings
  "Notatka z zebrania z rodzicami": "Notes from a parents’ meeting",
  "Omówione tematy, ustalenia i wynik wyborów, na przykład do rady oddziałowej.":
    "Topics, decisions and the result of elections, for example to the class parents’ council.",
  "Lista obecności rodziców na zebraniu": "Attendance list for a parents’ meeting",
  "Do podpisania na zebraniu klasowym lub podczas konsultacji.":
    "To be signed at a class meeting or an individual parent meeting.",
  "Notatka z rozmowy z rodzicem": "Notes from a conversation with a parent",
  "Notatka służbowa do dokumentacji wychowawcy: temat rozmowy, ustalenia i termin kolejnego kontaktu.":
    "For the form tutor’s records: what was discussed, what was agreed and when to speak again.",

  // During the year
  "Wniosek wychowawcy o nagrodę dla ucznia": "Form tutor’s nomination of a pupil for an award",
  "Do dyrektora szkoły, o nagrodę lub wyróżnienie przewidziane w statucie.":
    "To the head teacher, for an award or distinction that the school’s statute provides.",
  "Informacja dla rodziców o zastosowaniu kary statutowej":
    "Letter to parents about a disciplinary penalty",
  "Podaje rodzaj kary, przepis statutu, opis zachowania i tryb odwołania.":
    "Gives the penalty, the provision of the statute, the facts and how to appeal.",
  "Harmonogram zebrań i konsultacji z rodzicami":
    "Schedule of class meetings and individual parent meetings",
  "Terminy spotkań na cały rok szkolny. Rodzice otrzymują go na pierwszym zebraniu.":
    "The dates for the whole school year. Parents receive it at the first meeting.",
  "Informacja dla rodziców o zdarzeniu w szkole": "Letter to parents about an incident at school",
  "Rzeczowo opisuje zdarzenie z udziałem ucznia i działania szkoły oraz proponuje spotkanie.":
    "States the facts of an incident involving the pupil and what the school did, and offers a meeting.",

  // Fields of letters
  "Zakres materiału lub umiejętności do uzupełnienia": "Topics or skills to catch up on",
  "Proponowane wsparcie (konsultacje, zadania)": "Support offered (extra help, tasks)",
  "Obecność na zajęciach (%)": "Attendance (%)",
  "Przewidywane oceny (zajęcia — ocena)": "Predicted grades (subject, grade)",
  "Przewidywana ocena zachowania": "Predicted behaviour grade",
  "Liczba godzin nieobecności (w tym nieusprawiedliwionych)":
    "Hours missed (and how many of them unexcused)",
  "Rodzice (np. Państwo …)": "Parents (e.g. Państwo …)",
  "Osiągnięcia i postawa ucznia": "The pupil’s achievements and attitude",

  // Fields of the start of the year
  "Wymagania edukacyjne na poszczególne oceny": "Requirements for each grade",
  "Sposoby sprawdzania osiągnięć": "How achievement is assessed",
  "Warunki i tryb uzyskania wyższej niż przewidywana oceny rocznej":
    "How to earn a higher annual grade than predicted",
  "Warunki i sposób oraz kryteria oceniania zachowania": "How behaviour is graded",
  "Warunki i tryb uzyskania wyższej niż przewidywana oceny zachowania":
    "How to earn a higher behaviour grade than predicted",
  "Wnioski z diagnozy potrzeb klasy": "What the class needs",
  "Cele wychowawcze na rok szkolny": "Pastoral aims for the school year",
  "Działania (działanie — termin — odpowiedzialni)":
    "Activities (activity, date, who is responsible)",
  "Współpraca z rodzicami": "Work with parents",
  "Sposób oceny efektów": "How results will be reviewed",
  Etap: "Key stage",
  "klasy I–III": "classes 1–3",
  "klasy IV–VI": "classes 4–6",
  "klasy VII–VIII": "classes 7–8",
  "szkoła ponadpodstawowa": "secondary school",
  "Nasze zasady": "Our rules",
  "Jak się doceniamy": "How we praise one another",
  "Co robimy, gdy zasada zostanie złamana": "What we do when a rule is broken",

  // Fields of meetings
  "Liczba obecnych rodziców": "Number of parents present",
  "Omówione tematy": "Topics discussed",
  "Skład rady oddziałowej (jeśli wybierano)": "Members of the class parents’ council (if elected)",
  "Uczestnicy rozmowy": "Who took part",
  "Ustalenia i zobowiązania stron": "What was agreed, and who will do what",
  "Termin kolejnego kontaktu": "Next contact on",

  // Fields of the year’s letters
  "Rodzaj nagrody (zgodnie ze statutem)": "Award (as named in the statute)",
  "Rodzaj kary": "Penalty",
  "Przepis statutu": "Provision of the statute",
  "Opis zachowania (fakty)": "What happened (facts)",
  "Tryb odwołania według statutu": "How to appeal, according to the statute",
  "Terminy (data — rodzaj spotkania — godzina)": "Dates (date, kind of meeting, time)",
  "Stałe godziny konsultacji nauczycieli": "Regular hours when teachers can see parents",
  "Data i opis zdarzenia (fakty)": "Date and description of the incident (facts)",
  "Działania podjęte przez szkołę": "What the school did",
};
