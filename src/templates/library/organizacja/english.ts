/**
 * Maps Polish template texts to English, with the full Polish string as the key. The keys repeat
 * titles, descriptions, field labels and choices character for character, so editing a label in
 * notices.ts, even its punctuation or long dash, means editing the key here too. For instance, the
 * title "Ogłoszenie o rekrutacji do szkoły" gives "Admissions notice". A text without a key, such
 * as the label "Dzień", yields undefined from this table although the type says string. One key
 * serves every template that uses the same text, so its English must fit all of them. Body texts
 * and keywords of the notices are not keyed here.
 */
export const english: Record<string, string> = {
  // Rules
  "Regulamin świetlicy szkolnej": "After-school care rules",
  "Kto może korzystać ze świetlicy, kiedy jest czynna, jak odbiera się dziecko oraz jakie prawa i obowiązki mają uczestnicy.":
    "Who may come, when it is open, how children are collected, and the rights and duties of those who attend.",
  "Regulamin biblioteki szkolnej": "School library rules",
  "Ile książek i na jak długo można wypożyczyć, kiedy się je oddaje i co zrobić, gdy książka się zgubi lub zniszczy.":
    "How many books can be borrowed and for how long, when to return them, and what to do about a lost or damaged one.",
  "Zasady korzystania z telefonów komórkowych i urządzeń elektronicznych":
    "Rules on mobile phones and electronic devices",
  "Od 1 września 2026 r. statut określa warunki korzystania z telefonów w szkole albo zakaz. Ten dokument przedstawia je uczniom i rodzicom.":
    "From 1 September 2026 the school’s statute sets the conditions for using phones at school, or bans them. This document explains them to pupils and parents.",
  "Warunki korzystania przez uczniów z telefonów komórkowych i innych urządzeń elektronicznych na terenie szkoły albo zakaz korzystania z nich określa statut.":
    "The school’s statute sets the conditions for pupils’ use of mobile phones and other electronic devices at school, or bans it.",
  "Regulamin pracowni przedmiotowej": "Rules for a specialist classroom",
  "Bezpieczna praca w pracowni komputerowej, chemicznej, fizycznej lub technicznej.":
    "Working safely in a computer room, a science laboratory or a workshop.",

  // Procedures
  "Procedura postępowania w przypadku nieodebrania dziecka ze szkoły":
    "Procedure for a child who is not collected",
  "Co robi nauczyciel krok po kroku, gdy nikt nie przychodzi po dziecko po lekcjach lub po zajęciach w świetlicy.":
    "What the teacher does, step by step, when nobody comes for a child after lessons or after-school care.",
  "Procedura postępowania w razie wypadku ucznia": "Procedure for a pupil’s accident",
  "Pierwsza pomoc, zabezpieczenie miejsca, zawiadomienia i dokumentacja, których wymaga rozporządzenie o bezpieczeństwie w szkołach.":
    "First aid, securing the site, who must be told and what must be written down, as the school safety regulation requires.",
  "Instrukcja i harmonogram próbnej ewakuacji": "Evacuation drill: instructions and timetable",
  "Sygnał alarmowy, drogi ewakuacyjne, miejsce zbiórki i zadania nauczycieli podczas ćwiczeń.":
    "The alarm signal, the routes, the assembly point and what teachers do during the drill.",

  // Schedules and plans
  "Harmonogram sprawdzianów i prac klasowych": "Test timetable",
  "Plan sprawdzianów jednej klasy na tydzień lub miesiąc, w granicach, które określa statut.":
    "One class’s tests for a week or a month, within the limits of the school’s statute.",
  "Harmonogram dyżurów nauczycieli": "Break duty rota",
  "Tabela dyżurów na przerwach, którą dołącza się do zarządzenia dyrektora w sprawie dyżurów.":
    "The table of break duties that goes with the head teacher’s order on break duty.",
  "Plan pracy szkoły — konspekt": "School work plan: outline",
  "Układ planu na cały rok: priorytety, zadania dydaktyczne, wychowawcze i opiekuńcze, terminy i osoby odpowiedzialne.":
    "The structure of the plan for the year: priorities, teaching, pastoral and care tasks, dates and who is responsible.",
  "Plan pracy szkoły zatwierdza rada pedagogiczna po zaopiniowaniu przez radę szkoły, jeżeli rada szkoły działa.":
    "The teachers’ council approves the plan after the school council, where there is one, has given its opinion.",
  "Program wychowawczo-profilaktyczny — konspekt": "Pastoral and prevention programme: outline",
  "Układ programu opartego na corocznej diagnozie potrzeb oraz czynników chroniących i czynników ryzyka, także w korzystaniu z technologii.":
    "The structure of a programme based on the yearly review of needs, protective factors and risks, the use of technology included.",
  "Program uchwala rada rodziców w porozumieniu z radą pedagogiczną.":
    "The parents’ council adopts the programme in agreement with the teachers’ council.",

  // Notices
  "Ogłoszenie dla społeczności szkolnej": "Notice to the school community",
  "Na każdą okazję: tytuł, najważniejsza informacja, szczegóły i kontakt.":
    "For any occasion: a title, the main message, details and a contact.",
  "Komunikat o zmianie organizacji zajęć": "Notice of a change to the school day",
  "Gdy lekcje są skrócone, zaczynają się o innej godzinie, odbywają się poza szkołą albo dzień jest wolny.":
    "For shortened lessons, changed hours, lessons away from school or a day off.",
  "Ogłoszenie o rekrutacji do szkoły": "Admissions notice",
  "Terminy, dokumenty i dni otwarte dla kandydatów i ich rodziców. Daty wynikają z harmonogramu organu prowadzącego.":
    "Dates, documents and open days for applicants and their parents. The dates follow the school authority’s timetable.",

  // Fields of rules and procedures
  "Godziny pracy świetlicy": "After-school care opening hours",
  "Kontakt ze świetlicą": "After-school care contact",
  "Postanowienia dodatkowe": "Further rules",
  "Godziny pracy biblioteki": "Library opening hours",
  "Liczba książek do wypożyczenia jednocześnie": "Number of books on loan at a time",
  "Okres wypożyczenia": "Loan period",
  "Przyjęta zasada": "The rule in force",
  "zakaz korzystania z telefonów w czasie zajęć i przerw": "no phones during lessons and breaks",
  "korzystanie wyłącznie za zgodą nauczyciela do celów edukacyjnych":
    "only for learning and with the teacher’s permission",
  "korzystanie w wyznaczonych miejscach i czasie": "only in set places and at set times",
  "Sposób przechowywania urządzeń": "How devices are stored",
  "Kontakt z rodzicem w pilnej sprawie": "How to reach a parent urgently",
  "Wyjątki (np. zalecenia zdrowotne)": "Exceptions (e.g. medical advice)",
  "Postępowanie przy naruszeniu zasad": "What happens when the rules are broken",
  "Nazwa pracowni": "Name of the room",
  "Opiekun pracowni": "Teacher in charge of the room",
  "Szczególne zasady bezpieczeństwa w tej pracowni": "Special safety rules for this room",
  "Czas oczekiwania przed powiadomieniem dyrekcji (min)":
    "Waiting time before the head is told (minutes)",
  "Kogo powiadamia się w dalszej kolejności": "Who is told next",
  "Osoba odpowiedzialna za rejestr wypadków": "Person in charge of the accident register",
  "Ważne numery telefonów (pielęgniarka, sekretariat)":
    "Important phone numbers (nurse, school office)",
  "Termin ćwiczeń": "Date of the drill",
  "Sygnał alarmowy": "Alarm signal",
  "Miejsce zbiórki": "Assembly point",
  "Koordynator ewakuacji": "Evacuation coordinator",

  // Fields of schedules, plans and notices
  "Limit sprawdzianów (zgodnie ze statutem)": "Limit on tests (as in the statute)",
  "Priorytety i kierunki pracy": "Priorities and aims",
  "Zadania dydaktyczne": "Teaching",
  "Zadania wychowawcze i profilaktyczne": "Pastoral care and prevention",
  "Zadania opiekuńcze i bezpieczeństwo": "Care and safety",
  "Współpraca z rodzicami i środowiskiem": "Work with parents and the community",
  "Wnioski z diagnozy (czynniki chroniące i czynniki ryzyka)":
    "Findings of the review (protective factors and risks)",
  "Cele wychowawcze i profilaktyczne": "Pastoral and prevention aims",
  "Działania dla uczniów, nauczycieli i rodziców": "Activities for pupils, teachers and parents",
  "Sposób ewaluacji": "How it will be evaluated",
  "Tytuł ogłoszenia": "Title of the notice",
  "Najważniejsza informacja": "Main message",
  Szczegóły: "Details",
  "Kontakt w sprawie ogłoszenia": "Contact for questions",
  "Na czym polega zmiana": "What will change",
  "Opieka świetlicowa": "After-school care",
  "Terminy rekrutacji (według harmonogramu)": "Admission dates (as in the timetable)",
  "Wymagane dokumenty": "Documents needed",
  "Dni otwarte": "Open days",
  "Kontakt z sekretariatem": "School office contact",
};
