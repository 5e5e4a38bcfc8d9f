/*
 * Adds the demo records about individual pupils and the requests that people send to the school.
 * Pupils come from the class lists and the families, often by a fixed position, and each record
 * goes to `add` with an origin that says who wrote it and when. The origin also carries `pupil`
 * for the child concerned, or `status` for how far a request has got. Positions that a class list
 * doesn't fill are skipped, so shorter lists yield fewer records and no errors.
 */
import { isAbsent } from "./attendance";
import type { DemoContext } from "./demoContext";
import { type DemoPupil, demoFamilies, pupilsOf } from "./families";
import { reportedAnswerId } from "./reportedAnswer";
import { schoolDaysBefore } from "./schoolDays";

/** Adds praise, warnings, consents, requests for help, specialists' records and safety reports. */
export function addSupportRecords(demo: DemoContext): void {
  addNotes(demo);
  addConsents(demo);
  addTickets(demo);
  addConfidential(demo);
}

/**
 * Each pair is a title and a description, in the order in which `addNotes` unpacks them.
 */
const praise = [
  ["Pomoc koledze", "Cierpliwe wytłumaczenie zadania osobie, która była nieobecna. Dziękuję!"],
  ["Pomysł na projekt", "Ciekawa propozycja doświadczenia, którą przyjęła cała grupa."],
  ["Wzorowy dyżur", "Sala przygotowana przed każdą lekcją przez cały tydzień."],
  ["Udział w konkursie", "Odważna i dobrze przygotowana recytacja w konkursie szkolnym."],
] as const;
const information = [
  ["Brak stroju na WF", "Trzeci raz z rzędu. Proszę o przypomnienie w domu."],
  ["Zeszyt do uzupełnienia", "Po chorobie brakuje notatek z dwóch lekcji. Skany są u wychowawcy."],
] as const;
/**
 * Used in two ways: one warning may be drawn at random for a chosen pupil, and the whole list
 * goes, in this order, to a single pupil in 7b. Its length also sets how many school days
 * `addNotes` asks for.
 */
const warnings = [
  [
    "Telefon na lekcji",
    "Gra podczas pracy w grupie. Umówiliśmy się, że telefon zostaje w plecaku.",
  ],
  [
    "Spóźnienie po dużej przerwie",
    "Powrót do sali po dziesięciu minutach. Uzgodniliśmy, że pierwszy dzwonek to znak do wyjścia.",
  ],
  ["Rozmowy w czasie sprawdzianu", "Po upomnieniu spokój. Porozmawiamy o tym na konsultacjach."],
] as const;

/**
 * Combines one fixed praise, a series of warnings for one pupil, and drawn notes for pupils spread
 * over the three classes. Each of the three has its own pattern of names, so they don't clash when
 * the same pupil gets more than one kind.
 */
function addNotes(demo: DemoContext): void {
  const { add, monday, earlierSchoolDay, randomFor } = demo;
  const addNote = (pupil: DemoPupil, by: string, back: 3 | 4 | 5) => {
    const day = earlierSchoolDay(back);
    // A pupil who was away can't have earned a note that day, so the note is dropped and not moved
    // to another day.
    if (isAbsent(demo, pupil, day)) return;
    const random = randomFor(`note:${pupil.id}`);
    // Praise fills two of the four places, so with an even draw half of the notes are praise.
    // Drawing a pair keeps each type together with its own texts.
    const [type, texts] = random.pick([
      ["Pochwała", praise],
      ["Pochwała", praise],
      ["Informacja", information],
      ["Uwaga", warnings],
    ] as const);
    const [title, description] = random.pick(texts);
    const origin = { by, at: `${day} 14:50`, pupil };
    add("notes", pupil.id, origin, { title, type, description, day });
  };
  // The first pupil is split off for a fixed praise, so the drawn notes for 5a start with the
  // second pupil.
  const [first, ...others] = pupilsOf("5a");
  if (first) {
    add(
      "notes",
      `${first.id}:pochwala`,
      { by: "teacher", at: `${earlierSchoolDay(1)} 13:40`, pupil: first },
      {
        title: "Świetne wyjaśnienie przy tablicy",
        type: "Pochwała",
        description: "Zadanie o ułamkach rozwiązane dwoma sposobami i spokojnie omówione z klasą.",
        day: earlierSchoolDay(1),
      },
    );
  }
  // The tenth pupil of the class also passes the `index % 4 === 1` filter below and may get a
  // drawn note as well.
  const restless = pupilsOf("7b")[9];
  if (restless) {
    // Five school days for each warning, 15 for three, reach beyond the highest index used below,
    // which is 11.
    const earlierDays = schoolDaysBefore(monday, 5 * warnings.length);
    for (const [index, [title, description]] of warnings.entries()) {
      // Takes the entries 1, 6 and 11, so the warnings lie five school days apart. `monday` is the
      // fallback if the list is shorter.
      const day = earlierDays[1 + 5 * index] ?? monday;
      const origin = { by: "daniel.mgielka", at: `${day} 12:50`, pupil: restless };
      add("notes", `restless:${index}`, origin, { title, type: "Uwaga", description, day });
    }
  }
  // `others` lacks the first pupil, so index 0, 4 and 8 are the second, sixth and tenth pupils of
  // 5a.
  for (const pupil of others.filter((_, index) => index % 4 === 0)) addNote(pupil, "teacher", 4);
  // Index 2, 7 and 12 are the third, eighth and thirteenth pupils. Each class has its form tutor
  // as the author and its own distance in school days, so the notes of the three classes don't all
  // fall on one day.
  for (const pupil of pupilsOf("4a").filter((_, index) => index % 5 === 2)) {
    addNote(pupil, "joanna.wierszyk", 3);
  }
  for (const pupil of pupilsOf("7b").filter((_, index) => index % 4 === 1)) {
    addNote(pupil, "daniel.mgielka", 5);
  }
}

/** The number is the share of families that give the consent. */
const consents = [
  ["Wizerunek", 0.8, "Zdjęcia z zajęć i uroczystości na stronie internetowej szkoły."],
  ["AI Tutor", 0.9, "Rozmowy z Veltą, asystentem AI, który w nauce pyta i podpowiada."],
  [
    "Asystent AI — informacja o modelach",
    0.9,
    "Pytania do asystenta, który odpowiada na każdym ekranie.",
  ],
  ["Głos", 0.85, "Zadawanie Velcie pytań głosem, a nie tylko na piśmie."],
  ["Analiza zdjęć", 0.85, "Pokazywanie Velcie zdjęć zadań, bez osób i danych osobowych."],
] as const;

/**
 * Gives each child one record for each consent type, written by the parent. A parent of two
 * children therefore has ten.
 */
function addConsents({ add, day, randomFor }: DemoContext): void {
  for (const { parent, children } of demoFamilies) {
    for (const pupil of children) {
      const origin = { by: parent.id, at: `${day(-70)} 19:00`, pupil };
      // `share` matters for pupils without an e-mail address; for the others, `||` settles
      // `accepted` before anything is drawn.
      for (const [type, share, description] of consents) {
        // Names both the record and the random generator. It includes the type and the pupil, so
        // siblings get separate records and each answer is drawn under its own name.
        const name = `${type.toLowerCase()}:${pupil.id}`;
        add("consents", name, origin, {
          type,
          version: "1.0",
          // The demo pupil has all consents, so that visitors can try everything.
          accepted: pupil.email !== "" || randomFor(name).happens(share),
          legalBasis: "Dobrowolna zgoda opiekuna. Można ją cofnąć w każdej chwili.",
          description,
        });
      }
    }
  }
}

/**
 * The two tickets from staff are added in every case. The parent's needs a first family, and the
 * pupil's also needs a child in it. Together they show the states OPEN, IN_PROGRESS and RESOLVED.
 */
function addTickets({ add, day }: DemoContext): void {
  add(
    "tickets",
    "projektor",
    { by: "teacher", at: `${day(-3)} 09:45`, status: "IN_PROGRESS" },
    {
      title: "Projektor w sali 16 gaśnie po kilku minutach",
      category: "Problem",
      content:
        "Po około pięciu minutach obraz znika, a dioda miga na pomarańczowo. Pomaga dopiero wyłączenie z prądu.",
    },
  );
  const [family] = demoFamilies;
  if (family) {
    add(
      "tickets",
      "rodzic",
      { by: family.parent.id, at: `${day(-6)} 20:10`, status: "RESOLVED" },
      {
        title: "Jak dodać drugie dziecko do konta?",
        category: "Pytanie",
        content: "Córka i syn chodzą do dwóch różnych klas. Czy zobaczę oboje na jednym koncie?",
      },
    );
    const pupil = family.children[0];
    if (pupil) {
      add(
        "tickets",
        "uczen",
        { by: pupil.id, at: `${day(-1)} 16:20`, status: "OPEN" },
        {
          title: "Pomysł: więcej stojaków na rowery",
          category: "Sugestia",
          content: "Rano brakuje miejsca. Czy przy boisku mogłyby stanąć jeszcze dwa stojaki?",
        },
      );
    }
  }
  add(
    "tickets",
    "drukarka",
    { by: "school_admin", at: `${day(-3)} 11:30`, status: "OPEN" },
    {
      title: "Drukarka w sekretariacie nie widzi sieci",
      category: "Problem",
      content: "Od rana zgłasza brak połączenia. Pilne, bo drukujemy zaświadczenia.",
    },
  );
}

/**
 * Adds specialists' records and safety reports. A specialist's record has the pupil concerned in
 * its origin, while a safety report has just its sender in `by`, who may be a pupil, a parent or a
 * member of staff.
 */
function addConfidential({ add, day, earlierSchoolDay }: DemoContext): void {
  // The gaps skip positions: `second` is index 1 and `fourth` is index 3.
  const [, second, , fourth] = pupilsOf("5a");
  const older = pupilsOf("7b")[4];
  // Both pupils must exist, or neither of these two records is added.
  if (second && older) {
    // `day` in the data repeats the date in `at`, so both calls of `earlierSchoolDay` need the
    // same argument. The other specialists' records follow the same rule.
    add(
      "specialist",
      "rozmowa",
      { by: "psychologist", at: `${earlierSchoolDay(3)} 12:40`, pupil: second },
      {
        title: "Rozmowa o stresie przed sprawdzianami",
        day: earlierSchoolDay(3),
        duration: 40,
        supportType: "Psycholog",
        content:
          "Ustaliliśmy plan: krótkie powtórki przez cztery dni, ćwiczenie oddechowe przed wejściem do sali i możliwość rozpoczęcia od dowolnego zadania. Kolejne spotkanie za dwa tygodnie.",
      },
    );
    add(
      "specialist",
      "doradztwo",
      { by: "counselor", at: `${earlierSchoolDay(1)} 13:35`, pupil: older },
      {
        title: "Wybór szkoły: mocne strony i zainteresowania",
        day: earlierSchoolDay(1),
        duration: 45,
        supportType: "Konsultacja",
        content:
          "Zainteresowania: mechanika, rysunek techniczny. Do porównania trzy technika w okolicy. Rodzice zaproszeni na następne spotkanie.",
      },
    );
  }
  if (fourth) {
    add(
      "specialist",
      "wyrownawcze",
      { by: "pedagogue", at: `${earlierSchoolDay(2)} 14:30`, pupil: fourth },
      {
        title: "Czytanie ze zrozumieniem, spotkanie 6",
        day: earlierSchoolDay(2),
        duration: 30,
        supportType: "Zajęcia wyrównawcze",
        content:
          "Tekst czytany w krótkich częściach. Coraz lepiej idzie zadawanie pytań do akapitu.",
      },
    );
    // The pupil from the record above is the sender here, so the id goes into `by` and the origin
    // has no `pupil`.
    add(
      "safety",
      "przezywanie",
      { by: fourth.id, at: `${day(-4)} 17:05`, status: "IN_PROGRESS" },
      {
        title: "Proszę o rozmowę",
        category: "BULLYING",
        content:
          "Na przerwach kilka osób przezywa kogoś z młodszej klasy. Boję się powiedzieć to przy wszystkich.",
        resolution: "Pedagog rozmawia z klasą i dyżuruje na dużej przerwie.",
      },
    );
  }
  const [family] = demoFamilies;
  // Optional chaining covers a missing family and a missing first child in one test, so the three
  // reports inside can use both without further checks.
  if (family?.children[0]) {
    // `sourceAiAnswer` ties the report to the AI answer that has this id. It is the one safety
    // report here with such a link.
    add(
      "safety",
      "odpowiedz",
      { by: family.parent.id, at: `${day(-4)} 19:25`, status: "OPEN" },
      {
        title: "Zgłoszona odpowiedź AI",
        category: "OTHER_RISK",
        content: "Velta podpowiada wymówkę zamiast pomocy w zadaniu.",
        resolution: "",
        sourceAiAnswer: reportedAnswerId,
      },
    );
    add(
      "safety",
      "przejscie",
      { by: family.parent.id, at: `${day(-3)} 08:20`, status: "RESOLVED" },
      {
        title: "Samochody nie zwalniają przed szkołą",
        category: "OTHER_RISK",
        content: "Rano przy przejściu dzieci muszą uskakiwać. Wczoraj było naprawdę blisko.",
        resolution:
          "Od jutra przy przejściu stoi pracownik szkoły, a gmina zamontuje próg zwalniający.",
      },
    );
    add(
      "safety",
      "nieznajomy",
      { by: family.children[0].id, at: `${day(-3)} 17:45`, status: "IN_PROGRESS" },
      {
        title: "Ktoś obcy pisze do mnie w grze",
        category: "OTHER_RISK",
        content: "Pyta, gdzie mieszkam i do której szkoły chodzę. Nic nie odpisałem.",
        resolution: "Pedagog rozmawia z uczniem i rodzicami. Konto zostało zgłoszone.",
      },
    );
  }
  // The last two reports come from staff and need no family or class list, so they are added even
  // when the blocks above are skipped.
  add(
    "safety",
    "dostawy",
    { by: "teacher", at: `${day(-3)} 11:05`, status: "IN_PROGRESS" },
    {
      title: "Samochód dostawczy na boisku w czasie przerwy",
      category: "OTHER_RISK",
      content: "Dostawa do stołówki wjeżdża między bawiące się dzieci. Dziś już drugi raz.",
      resolution: "Ustalamy z dostawcą inną godzinę.",
    },
  );
  add(
    "safety",
    "schody",
    { by: "filip.sprezynka", at: `${day(-3)} 10:40`, status: "OPEN" },
    {
      title: "Popychanie na schodach przy sali gimnastycznej",
      category: "OTHER_RISK",
      content: "Po WF robi się tam tłok i ktoś może spaść. Proszę o dyżur na dole schodów.",
      resolution: "",
    },
  );
}
