/*
 * Hands the demo school's fixed announcements, events and documents to the context's `add`, each
 * as a kind, a short name, the author with the time of entry, and the content. Nothing is kept or
 * returned here. Times are counted from the demo's current day, so the texts speak of weekdays or
 * "next week" and not of calendar dates. The names differ within each kind, and a record for a
 * single class also carries its className.
 */
import type { DemoContext } from "./demoContext";

/** Adds announcements, calendar events and the school's documents. */
export function addSharedRecords(demo: DemoContext): void {
  addAnnouncements(demo);
  addEvents(demo);
  addDocuments(demo);
}

/**
 * Together the announcements cover parents, staff, pupils and everyone. Those marked "Ważny" also
 * ask for an acknowledgement, and those marked "Zwykły" don't.
 */
function addAnnouncements({ add, day }: DemoContext): void {
  // The text names 17:30, which is the start of the class meetings in addEvents. Change both
  // together.
  add(
    "announcements",
    "zebrania",
    { by: "director", at: `${day(0)} 07:50` },
    {
      title: "Zebrania z rodzicami w przyszłym tygodniu",
      content:
        "Szanowni Rodzice,\n\nzapraszamy na spotkania z wychowawcami: w przyszłym tygodniu, w środę o 17:30, w salach klas. Porozmawiamy o postępach dzieci i o planach na najbliższe miesiące. Nauczyciele przedmiotów będą dostępni do 19:00 w pokojach na pierwszym piętrze.\n\nProsimy o potwierdzenie przeczytania.",
      audience: "Rodzice",
      priority: "Ważny",
      requireAck: true,
    },
  );
  add(
    "announcements",
    "kiermasz",
    { by: "vice_director", at: `${day(-3)} 10:15` },
    {
      title: "Kiermasz książek: przynieś jedną, zabierz inną",
      content:
        "Od poniedziałku przez cały tydzień w bibliotece czeka stolik wymiany. Przynieś książkę, którą już znasz, i wybierz nową. Szczególnie poszukujemy komiksów i książek o zwierzętach. Dziękujemy samorządowi uczniowskiemu za pomysł!",
      audience: "Wszyscy",
      priority: "Zwykły",
      requireAck: false,
    },
  );
  add(
    "announcements",
    "rada",
    { by: "director", at: `${day(-3)} 08:30` },
    {
      title: "Rada pedagogiczna w czwartek o 15:00",
      content:
        "Spotykamy się w sali 16. Porządek: wyniki klas, plan wycieczek, podział dyżurów. Materiały leżą w dokumentach szkoły.",
      audience: "Pracownicy",
      priority: "Ważny",
      requireAck: true,
    },
  );
  // Prepares parents for the 5a meeting that addEvents creates under the same "teacher" account.
  // The text ends with a signature, so another author in `by` needs another signature too.
  add(
    "announcements",
    "klasa",
    { by: "teacher", at: `${day(-3)} 15:20`, className: "5a" },
    {
      title: "5a: o czym porozmawiamy na zebraniu",
      content:
        "Dzień dobry,\n\nna zebraniu omówimy postępy klasy, wyjazd do Muzeum Zabawek i pomysł na wspólne popołudnie z planszówkami. Jeśli chcą Państwo dodać swój temat, proszę o wiadomość. Bardzo proszę też o potwierdzenie przeczytania, żebym wiedziała, do kogo jeszcze zadzwonić.\n\nMarta Poranek",
      audience: "Rodzice",
      priority: "Ważny",
      requireAck: true,
    },
  );
  add(
    "announcements",
    "stroje",
    { by: "teacher", at: `${day(-1)} 17:40`, className: "5a" },
    {
      title: "5a: w piątek przynosimy kolorowe kartki",
      content:
        "Na godzinie wychowawczej przygotujemy dekoracje klasy. Proszę o kolorowe kartki, klej i nożyczki z zaokrąglonymi końcami. Kto ma w domu stare gazety, może je dołożyć.",
      audience: "Wszyscy",
      priority: "Zwykły",
      requireAck: false,
    },
  );
  // The text tells pupils whom to sign up with, and that is the author in `by`. The two have to
  // change together.
  add(
    "announcements",
    "konkurs",
    { by: "igor.magnesik", at: `${day(0)} 07:40`, className: "7b" },
    {
      title: "Konkurs fizyczny: zapisy do końca tygodnia",
      content:
        "Pierwszy etap odbędzie się w naszej szkole i potrwa godzinę. Przykładowe zadania są w materiałach klasy. Zapisujemy się u pana Igora Magnesika po lekcji.",
      audience: "Uczniowie",
      priority: "Zwykły",
      requireAck: false,
    },
  );
}

/**
 * An event has two dates: schoolDay gives the day on which it takes place, and day gives the time
 * at which it was entered.
 */
function addEvents({ add, day, schoolDay }: DemoContext): void {
  // Values for an event without consent, cost or return time. They are spread first in each event,
  // so a field given there would win, though none of the events below overrides one.
  const eventDefaults = {
    consentRequired: false,
    consentDeadline: "",
    returnDay: "",
    returnTime: "",
    cost: 0,
    organizerPhone: "",
  };
  // Ten days back, for all events. The grading rules in addDocuments promise at least a week's
  // notice of a test, and this date keeps that promise.
  const planned = `${day(-10)} 14:00`;

  // `as const` keeps each pair a tuple of literal values. Without it, the class and the author
  // would both widen to plain strings.
  for (const [className, by] of [
    ["4a", "joanna.wierszyk"],
    ["5a", "teacher"],
    ["7b", "daniel.mgielka"],
  ] as const) {
    // The class is part of the name, because the loop adds one such meeting per class. All of them
    // fall on the same day, since schoolDay gets the same 9 each time.
    add(
      "events",
      `zebranie:${className}`,
      { by, at: planned, className },
      {
        ...eventDefaults,
        title: `Zebranie z rodzicami klasy ${className}`,
        day: schoolDay(9),
        start: "17:30",
        type: "Zebranie",
        description: "Postępy w nauce, wycieczka i sprawy klasy. Około godziny.",
        location: "Sala klasy",
      },
    );
  }
  // The description sends pupils to a worksheet and a quiz in the class materials, so it depends
  // on what those contain.
  add(
    "events",
    "sprawdzian:5a",
    { by: "teacher", at: planned, className: "5a" },
    {
      ...eventDefaults,
      title: "Sprawdzian: działania na ułamkach",
      day: schoolDay(7),
      start: "09:50",
      type: "Sprawdzian",
      description:
        "Dodawanie, odejmowanie i zadania tekstowe. Powtórka: karta pracy i quiz w materiałach.",
      location: "Sala 16",
    },
  );
  add(
    "events",
    "kartkowka:4a",
    { by: "joanna.wierszyk", at: planned, className: "4a" },
    {
      ...eventDefaults,
      title: "Kartkówka: „ó” i „u”",
      day: schoolDay(3),
      start: "10:55",
      type: "Kartkówka",
      description: "Dziesięć wyrazów z zeszytu i jedno zdanie.",
      location: "Sala 14",
    },
  );
  // schoolDay(9) is also the day of the 7b parents' meeting. The test is at 08:00 and the meeting
  // at 17:30, so they don't overlap.
  add(
    "events",
    "sprawdzian:7b",
    { by: "igor.magnesik", at: planned, className: "7b" },
    {
      ...eventDefaults,
      title: "Sprawdzian: ruch i prędkość",
      day: schoolDay(9),
      start: "08:00",
      type: "Sprawdzian",
      description: "Zamiana jednostek, wykresy i dwa zadania rachunkowe. Kalkulator dozwolony.",
      location: "Sala 21",
    },
  );
  // Entered for 4a alone, although the text gives pupils of 7b a part in it. It shares room 21
  // with the 7b test but not the day: 4 here, 9 there.
  add(
    "events",
    "dzien-nauki:4a",
    { by: "urszula.paprotka", at: planned, className: "4a" },
    {
      ...eventDefaults,
      title: "Dzień eksperymentów",
      day: schoolDay(4),
      start: "09:50",
      type: "Wydarzenie",
      description: "Pięć stolików, pięć doświadczeń. Uczniowie 7b będą naszymi przewodnikami.",
      location: "Sala 21 i korytarz na parterze",
    },
  );
}

/**
 * Documents carry no className, and only the audience tells whom they are for: staff for the one
 * on substitutions, everyone for the others.
 */
function addDocuments({ add, day }: DemoContext): void {
  // Sixty days back, so that the documents are older than the announcements and event entries
  // above.
  const since = `${day(-60)} 09:00`;
  // Point 5 says that parents learn of predicted grades in the journal, and addPredictedGrades
  // adds examples of these. Keep the rules in step with the demo data.
  add(
    "documents",
    "ocenianie",
    { by: "director", at: since },
    {
      title: "Zasady oceniania w pigułce",
      type: "Regulamin",
      audience: "Wszyscy",
      content:
        "1. Każdej ocenie towarzyszy informacja zwrotna: co już działa i jaki jest następny krok.\n2. Sprawdzian zapowiadamy co najmniej tydzień wcześniej. W tygodniu mogą być najwyżej dwa.\n3. Ocenę ze sprawdzianu można poprawić w ciągu dwóch tygodni. W dzienniku zostają obie oceny.\n4. Oceny śródroczną i roczną ustala nauczyciel; średnia jest tylko pomocą.\n5. O przewidywanych ocenach informujemy rodziców w dzienniku.",
    },
  );
  add(
    "documents",
    "ewakuacja",
    { by: "vice_director", at: since },
    {
      title: "Co robimy, gdy zabrzmi alarm",
      type: "Procedura",
      audience: "Wszyscy",
      content:
        "Trzy długie dzwonki oznaczają ewakuację.\n1. Zostaw rzeczy i ustaw się w parze.\n2. Idź za nauczycielem najbliższym oznaczonym wyjściem.\n3. Zbiórka: boisko, przy numerze swojej sali.\n4. Nauczyciel sprawdza listę i zgłasza brakujące osoby dyrekcji.\nDo budynku wracamy dopiero po odwołaniu alarmu.",
    },
  );
  add(
    "documents",
    "zastepstwa",
    { by: "vice_director", at: since },
    {
      title: "Jak zgłosić nieobecność i zastępstwo",
      type: "Procedura",
      audience: "Pracownicy",
      content:
        "Nieobecność zgłaszamy wicedyrektorowi do 7:15, a planowaną trzy dni wcześniej. Temat i ćwiczenia na zastępstwo zapisujemy w notatkach lekcji. Osoba zastępująca sprawdza obecność jak na własnej lekcji.",
    },
  );
  // A form to copy out. The dotted gaps belong to the text, and no code here fills them in.
  add(
    "documents",
    "zwolnienie",
    { by: "school_admin", at: since },
    {
      title: "Wzór: prośba o wcześniejsze wyjście ucznia",
      type: "Wzór",
      audience: "Wszyscy",
      content:
        "Proszę o zwolnienie mojego dziecka …………… z klasy …… w dniu …………… od godziny …….\nDziecko odbierze …………… / wróci samodzielnie, za co biorę odpowiedzialność.\nData i podpis rodzica: ……………",
    },
  );
}
