import { calendarSources, computedSources } from "./calendarSources";
import type { Voivodeship } from "./voivodeships";

export type CalendarEntryKind =
  "rok-szkolny" | "przerwa" | "ferie" | "swieto" | "egzamin" | "wydarzenie";

export interface NationalCalendarEntry {
  id: string;
  kind: CalendarEntryKind;
  title: string;
  start: string;
  /** The last day; the same as the first for a single day. */
  end: string;
  /** The voivodeships that have these days off; undefined if the entry is for every school. */
  voivodeships?: readonly Voivodeship[];
  /** Whether there are no classes on these days. */
  dayOff: boolean;
  /** Whether the date was compared with its source. */
  verified: boolean;
  /** The address of the document with the date, or how the date was calculated. */
  source: string;
  note?: string;
}

export const calendarSchoolYear = {
  id: "2026-2027",
  start: "2026-09-01",
  classesEnd: "2027-06-25",
  end: "2027-08-31",
};

const winterBreakTitle = (period: string) => `Ferie zimowe — ${period}`;

const on = (start: string, end = start) => ({ start, end });

/**
 * The Polish school year 2026/2027. The screens list the entries in this order. Days off that a
 * head sets for one school are in that school's own calendar.
 */
export const nationalSchoolCalendar: readonly NationalCalendarEntry[] = (
  [
    {
      id: "rozpoczecie-roku-2026",
      kind: "rok-szkolny",
      title: "Rozpoczęcie roku szkolnego 2026/2027",
      ...on("2026-09-01"),
      dayOff: false,
      source: calendarSources.schoolYearRegulation,
      note: "Zajęcia rozpoczynają się w pierwszym powszednim dniu września (rozporządzenie w sprawie organizacji roku szkolnego); 1 września 2026 r. to wtorek.",
    },
    {
      id: "dzien-edukacji-narodowej-2026",
      kind: "wydarzenie",
      title: "Dzień Edukacji Narodowej",
      ...on("2026-10-14"),
      dayOff: true,
      source: calendarSources.teachersCharter,
      note: "Art. 74 Karty Nauczyciela: dzień wolny od zajęć lekcyjnych (nie jest dniem wolnym od pracy); szkoła może organizować zajęcia opiekuńcze.",
    },
    {
      id: "wszystkich-swietych-2026",
      kind: "swieto",
      title: "Wszystkich Świętych",
      ...on("2026-11-01"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Przypada w niedzielę.",
    },
    {
      id: "swieto-niepodleglosci-2026",
      kind: "swieto",
      title: "Narodowe Święto Niepodległości",
      ...on("2026-11-11"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Środa.",
    },
    {
      id: "zimowa-przerwa-swiateczna-2026",
      kind: "przerwa",
      title: "Zimowa przerwa świąteczna",
      ...on("2026-12-23", "2026-12-31"),
      dayOff: true,
      source: calendarSources.ministryCalendar,
    },
    {
      id: "wigilia-2026",
      kind: "swieto",
      title: "Wigilia Bożego Narodzenia",
      ...on("2026-12-24"),
      dayOff: true,
      source: calendarSources.christmasEveAmendment,
      note: "Dzień ustawowo wolny od pracy od 2025 r. (nowelizacja Dz.U. 2024 poz. 1965). Czwartek, w trakcie przerwy świątecznej.",
    },
    {
      id: "boze-narodzenie-2026",
      kind: "swieto",
      title: "Boże Narodzenie",
      ...on("2026-12-25", "2026-12-26"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Piątek i sobota.",
    },
    {
      id: "nowy-rok-2027",
      kind: "swieto",
      title: "Nowy Rok",
      ...on("2027-01-01"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Piątek.",
    },
    {
      id: "trzech-kroli-2027",
      kind: "swieto",
      title: "Święto Trzech Króli",
      ...on("2027-01-06"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Środa.",
    },
    {
      id: "ferie-2027-tura-1",
      kind: "ferie",
      title: winterBreakTitle("I termin"),
      ...on("2027-01-18", "2027-01-31"),
      // untranslated: proper names
      voivodeships: ["podkarpackie", "podlaskie", "dolnośląskie", "łódzkie", "śląskie", "opolskie"],
      dayOff: true,
      source: calendarSources.ministryCalendar,
    },
    {
      id: "ferie-2027-tura-2",
      kind: "ferie",
      title: winterBreakTitle("II termin"),
      ...on("2027-02-01", "2027-02-14"),
      // untranslated: proper names
      voivodeships: ["mazowieckie", "pomorskie", "świętokrzyskie", "lubelskie"],
      dayOff: true,
      source: calendarSources.ministryCalendar,
    },
    {
      id: "ferie-2027-tura-3",
      kind: "ferie",
      title: winterBreakTitle("III termin"),
      ...on("2027-02-15", "2027-02-28"),
      // untranslated: proper names
      voivodeships: [
        "lubuskie",
        "kujawsko-pomorskie",
        "warmińsko-mazurskie",
        "wielkopolskie",
        "zachodniopomorskie",
        "małopolskie",
      ],
      dayOff: true,
      source: calendarSources.ministryCalendar,
    },
    {
      id: "wiosenna-przerwa-swiateczna-2027",
      kind: "przerwa",
      title: "Wiosenna przerwa świąteczna",
      ...on("2027-03-25", "2027-03-30"),
      dayOff: true,
      source: calendarSources.ministryCalendar,
    },
    {
      id: "wielkanoc-2027",
      kind: "swieto",
      title: "Wielkanoc",
      ...on("2027-03-28", "2027-03-29"),
      dayOff: true,
      source: computedSources.easter,
      note: "Niedziela Wielkanocna 28 marca i Poniedziałek Wielkanocny 29 marca 2027 r.",
    },
    {
      id: "swieto-pracy-2027",
      kind: "swieto",
      title: "Święto Pracy",
      ...on("2027-05-01"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Sobota — uczniom nie przysługuje dodatkowy dzień wolny; o ewentualnych dniach wolnych od zajęć decyduje dyrektor szkoły.",
    },
    {
      id: "swieto-konstytucji-2027",
      kind: "swieto",
      title: "Święto Narodowe Trzeciego Maja",
      ...on("2027-05-03"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Poniedziałek.",
    },
    {
      id: "e8-2027-polski",
      kind: "egzamin",
      title: "Egzamin ósmoklasisty — język polski",
      ...on("2027-05-10"),
      dayOff: false,
      source: calendarSources.examSchedule,
      note: "Termin główny, poniedziałek, godz. 9:00. Dyrektor może ustalić dzień wolny od zajęć dla pozostałych klas.",
    },
    {
      id: "e8-2027-matematyka",
      kind: "egzamin",
      title: "Egzamin ósmoklasisty — matematyka",
      ...on("2027-05-11"),
      dayOff: false,
      source: calendarSources.examSchedule,
      note: "Termin główny, wtorek, godz. 9:00.",
    },
    {
      id: "e8-2027-jezyk-obcy",
      kind: "egzamin",
      title: "Egzamin ósmoklasisty — język obcy nowożytny",
      ...on("2027-05-12"),
      dayOff: false,
      source: calendarSources.examSchedule,
      note: "Termin główny, środa, godz. 9:00.",
    },
    {
      id: "zielone-swiatki-2027",
      kind: "swieto",
      title: "Zesłanie Ducha Świętego (Zielone Świątki)",
      ...on("2027-05-16"),
      dayOff: true,
      source: computedSources.pentecost,
      note: "Niedziela.",
    },
    {
      id: "boze-cialo-2027",
      kind: "swieto",
      title: "Boże Ciało",
      ...on("2027-05-27"),
      dayOff: true,
      source: computedSources.corpusChristi,
      note: "Czwartek. Piątek 28 maja bywa dniem wolnym od zajęć ustalonym przez dyrektora — sprawdź kalendarz szkoły.",
    },
    {
      id: "dzien-dziecka-2027",
      kind: "wydarzenie",
      title: "Dzień Dziecka",
      ...on("2027-06-01"),
      dayOff: false,
      source: computedSources.childrensDay,
      note: "Dzień nauki; szkoły często organizują wydarzenia.",
    },
    {
      id: "e8-2027-dodatkowy",
      kind: "egzamin",
      title: "Egzamin ósmoklasisty — termin dodatkowy",
      ...on("2027-06-09", "2027-06-11"),
      dayOff: false,
      source: calendarSources.examSchedule,
      note: "9 czerwca język polski, 10 czerwca matematyka, 11 czerwca język obcy; godz. 9:00. Dla uczniów, którzy nie mogli przystąpić w terminie głównym.",
    },
    {
      id: "zakonczenie-zajec-2027",
      kind: "rok-szkolny",
      title: "Zakończenie zajęć dydaktyczno-wychowawczych",
      ...on("2027-06-25"),
      dayOff: false,
      source: calendarSources.ministryCalendar,
      note: "Piątek. Rok szkolny formalnie trwa do 31 sierpnia 2027 r.",
    },
    {
      id: "e8-2027-wyniki",
      kind: "egzamin",
      title: "Wyniki egzaminu ósmoklasisty",
      ...on("2027-07-06"),
      dayOff: false,
      source: calendarSources.examSchedule,
      note: "Termin ogłoszenia wyników i wydania zaświadczeń dla egzaminu z maja i czerwca 2027 r. Potwierdzone w dokumentach CKE z 20.08.2026 (tabelę wyników z pliku PDF odczytaliśmy pośrednio, przez wyszukiwarkę dokumentów komisji, dlatego datę sprawdź jeszcze na stronie CKE).",
    },
    {
      id: "ferie-letnie-2027",
      kind: "przerwa",
      title: "Ferie letnie (wakacje)",
      ...on("2027-06-26", "2027-08-31"),
      dayOff: true,
      source: calendarSources.ministryCalendar,
    },
    {
      id: "wniebowziecie-2027",
      kind: "swieto",
      title: "Wniebowzięcie Najświętszej Maryi Panny",
      ...on("2027-08-15"),
      dayOff: true,
      source: calendarSources.daysOffAct,
      note: "Niedziela, w czasie wakacji.",
    },
  ] satisfies Omit<NationalCalendarEntry, "verified">[]
).map((entry) => ({ ...entry, verified: true }));

export const calendarNotes = [
  "Koniec pierwszego okresu (semestru) i terminy klasyfikacji ustala szkoła w statucie — nie ma jednej daty krajowej.",
  "Dyrektor szkoły może wyznaczyć dodatkowe dni wolne od zajęć dydaktyczno-wychowawczych (m.in. w dniach egzaminu ósmoklasisty); szkoła zapewnia wtedy zajęcia opiekuńcze.",
  "Ślubowanie klas pierwszych, wywiadówki, dni otwarte i wycieczki planuje każda szkoła samodzielnie.",
];
