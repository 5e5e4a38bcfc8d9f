/*
 * Fills the demo school with records of staff work by passing each one to the composer's `add`
 * with a kind, a name, an origin and the data. The exported function runs four steps in turn, and
 * no step reads what another has added. Substitutions depend on the given lessons, and curricula
 * on the class texts and the timetable, while duties and the register come from fixed tables.
 * Dates are offsets given to `day`, where 0 is a Monday and -3 the Friday before it.
 */
import type { Composer } from "./composer";
import { staffIdOf } from "./ids";
import type { DemoLesson } from "./lessons";
import { classNames } from "./staff";
import { curriculumTexts } from "./texts/curricula";
import { teacherOf } from "./timetable";

/** What staff keep for their own work: substitutions, duties, curricula and the register. */
export function addStaffLife(demo: Composer, lessons: readonly DemoLesson[]): void {
  addSubstitutions(demo, lessons);
  addDuties(demo);
  addCurricula(demo);
  addRegister(demo);
}

/**
 * Looks up two lessons on Thursday, `day(3)`, and adds a record for each one found. Without a
 * matching lesson on that day the record is left out, because `lessonId` would have nothing to
 * point to.
 */
function addSubstitutions({ add, day }: Composer, lessons: readonly DemoLesson[]): void {
  const at = `${day(-3)} 15:10`;
  const find = (className: string, subject: string, on: string) =>
    lessons.find((l) => l.className === className && l.subject === subject && l.day === on);

  const history = find("5a", "Historia", day(3));
  if (history) {
    add(
      "substitutions",
      "historia",
      { by: "vice_director", at, className: "5a" },
      {
        lessonId: history.id,
        teacherId: staffIdOf("urszula.paprotka"),
        room: "16",
        reason: "Nauczyciel historii prowadzi w tym czasie konkurs. Czytamy teksty źródłowe.",
        cancelled: false,
      },
    );
  }
  const german = find("7b", "Język niemiecki", day(3));
  if (german) {
    // A cancelled lesson has no substitute, so `teacherId` keeps the lesson's own teacher.
    add(
      "substitutions",
      "niemiecki",
      { by: "vice_director", at, className: "7b" },
      {
        lessonId: german.id,
        teacherId: staffIdOf(german.teacher.key),
        room: "",
        reason: "Lekcja odwołana. Uczniowie mogą pracować w bibliotece.",
        cancelled: true,
      },
    );
  }
}

const places = ["Korytarz, parter", "Korytarz, pierwsze piętro", "Boisko i wejście główne"];
const breaks = [
  ["09:40", "09:50"],
  ["10:35", "10:55"],
  ["12:35", "12:45"],
] as const;

function addDuties({ add, day }: Composer): void {
  const keepers = [
    "teacher",
    "joanna.wierszyk",
    "daniel.mgielka",
    "urszula.paprotka",
    "jan.grodek",
    "filip.sprezynka",
    "olga.trybik",
    "zofia.nutka",
    "igor.magnesik",
  ];
  for (let weekday = 0; weekday < 5; weekday++) {
    for (const [hour, [start, end]] of breaks.entries()) {
      for (const [place, location] of places.entries()) {
        // `hour * 3 + place` runs from 0 to 8, so the nine duties of a day go to nine different
        // keepers, and `weekday * 2` shifts the rota by two from one day to the next. Friday's
        // last duty gives 8 + 6 + 2 = 16, and 16 % 9 = 7, the eighth keeper. With fewer than nine
        // keepers, someone would get two duties on one day.
        const keeper = keepers[(weekday * 2 + hour * 3 + place) % keepers.length] ?? "teacher";
        const origin = { by: "vice_director", at: `${day(-3)} 14:00` };
        add("duties", `${weekday}:${start}:${place}`, origin, {
          title: `Przerwa ${start}`,
          day: day(weekday),
          start,
          end,
          teacherId: staffIdOf(keeper),
          location,
        });
      }
    }
  }
}

function addCurricula({ add, day }: Composer): void {
  for (const className of classNames) {
    for (const { subject, hours, objectives } of curriculumTexts[className]) {
      // A subject for which `teacherOf` finds nobody is credited to the demo teacher.
      const by = teacherOf(className, subject)?.key ?? "teacher";
      add(
        "curriculum",
        `${className}:${subject}`,
        { by, at: `${day(-80)} 10:00`, className },
        {
          title: `${subject}, klasa ${className}`,
          subject,
          objectives,
          hours,
          completedHours: Math.round(hours * 0.4),
        },
      );
    }
  }
}

function addRegister({ add, day }: Composer): void {
  const cases = [
    [
      "Zaświadczenie",
      "Zaświadczenie o uczęszczaniu do szkoły",
      "Wydane rodzicowi na potrzeby ubezpieczenia.",
    ],
    [
      "Legitymacja",
      "Duplikat legitymacji",
      "Zgubiona w autobusie. Wniosek i zdjęcie przyjęte, odbiór w piątek.",
    ],
    [
      "Rekrutacja",
      "Pytanie o miejsce w klasie czwartej",
      "Rodzina przeprowadza się w przyszłym miesiącu. Umówiona wizyta u pani dyrektor.",
    ],
    [
      "Przeniesienie",
      "Przekazanie dokumentów ucznia",
      "Komplet dokumentów wysłany do nowej szkoły za potwierdzeniem odbioru.",
    ],
    [
      "Korespondencja",
      "Zaproszenie na dzień otwarty biblioteki",
      "Przekazane wychowawcom. Termin odpowiedzi mija w przyszłym tygodniu.",
    ],
    [
      "Inne",
      "Wypożyczenie sali gimnastycznej",
      "Zgoda na sobotni turniej. Klucze odbiera organizator.",
    ],
  ] as const;
  for (const [index, [type, title, content]] of cases.entries()) {
    // Monday to Friday of last week, and the Friday before.
    const registered = day(index < 5 ? -3 - index : -10);
    // Numbers fall as entries get older: index 0 gets 048 and index 5 gets 043. The year is cut
    // from the entry's own date, so entries on either side of New Year get different years.
    add(
      "register",
      title,
      { by: "school_admin", at: `${registered} 11:20` },
      {
        title,
        number: `SP/${String(48 - index).padStart(3, "0")}/${registered.slice(0, 4)}`,
        type,
        day: registered,
        content,
      },
    );
  }
}
