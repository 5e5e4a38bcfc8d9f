/*
 * Writes the staff's demo records through the context's `add`, in four steps that share the
 * context but no results. Substitutions have their own module, which needs the lessons. Duties are
 * placed on the school days of one week, curricula are built from the texts of each class, and the
 * register comes from a fixed table. The topic list for one of the curricula is computed once,
 * when the module loads.
 */
import { addDays, weekStart } from "../../src/core/time/dates";
import { findTopic } from "../teaching/lessons/schoolTopics";
import type { DemoContext } from "./demoContext";
import { staffIdOf } from "./ids";
import type { DemoLesson } from "./lessons";
import { isSchoolDay } from "./schoolDays";
import { classNames } from "./staff";
import { addSubstitutions } from "./substitutions";
import { curriculumTexts } from "./texts/curricula";
import { topicsOfYear } from "./texts/libraryTopics";
import { teacherOf } from "./timetable";

/** Adds the staff's records: substitutions, duties, curricula and the school office's register. */
export function addStaffRecords(demo: DemoContext, lessons: readonly DemoLesson[]): void {
  addSubstitutions(demo, lessons);
  addDuties(demo);
  addCurricula(demo);
  addRegister(demo);
}

const places = ["Korytarz, parter", "Korytarz, pierwsze piętro", "Boisko i wejście główne"];
const breaks = [
  ["09:40", "09:50"],
  ["10:35", "10:55"],
  ["12:35", "12:45"],
] as const;

function addDuties({ add, day, schoolDay }: DemoContext): void {
  const teachersOnDuty = [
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
  // Duty days are counted from this date and not with `day`, so they stay in the week that
  // contains `schoolDay(0)`.
  const monday = weekStart(schoolDay(0));
  for (let weekday = 0; weekday < 5; weekday++) {
    const dutyDay = addDays(monday, weekday);
    // A day without school gets no duties, which takes nine away from the possible 45. The rota
    // below uses `weekday` itself, so a skipped day doesn't change who is on duty on the others.
    if (!isSchoolDay(dutyDay)) continue;
    for (const [breakIndex, [start, end]] of breaks.entries()) {
      for (const [index, location] of places.entries()) {
        // Within a day, `breakIndex * 3 + index` takes the values 0 to 8, one for each of the nine
        // teachers, so nobody has two duties on the same day. Tuesday's second break in the first
        // place gives 2 + 3 + 0 = 5, the sixth teacher.
        const teacher =
          teachersOnDuty[(weekday * 2 + breakIndex * 3 + index) % teachersOnDuty.length] ??
          "teacher";
        const origin = { by: "vice_director", at: `${day(-3)} 14:00` };
        add("duties", `${weekday}:${start}:${index}`, origin, {
          title: `Przerwa ${start} · ${location}`,
          day: dutyDay,
          start,
          end,
          teacherId: staffIdOf(teacher),
          location,
        });
      }
    }
  }
}

function addCurricula({ add, day }: DemoContext): void {
  for (const className of classNames) {
    for (const { subject, hours, objectives } of curriculumTexts[className]) {
      const by = teacherOf(className, subject)?.key ?? "teacher";
      // Completed hours are 40% of the plan, rounded to a whole number: 64 hours give 25.6, so 26.
      // Where the `&&` yields false, spreading it adds nothing, so the other curricula have no
      // `libraryTopics` property at all.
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
          ...(className === "5a" && subject === "Matematyka" && { libraryTopics }),
        },
      );
    }
  }
}

/**
 * Declared below the function that uses it, which works because `addCurricula` reads it when
 * called, after the module has loaded. A topic that `findTopic` doesn't find gets its id as the
 * title.
 */
const libraryTopics = topicsOfYear.map((id) => ({ id, title: findTopic(id)?.title ?? id }));

function addRegister({ add, day }: DemoContext): void {
  const entries = [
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
  for (const [index, [type, title, content]] of entries.entries()) {
    // The newest entry is from last Friday, and the oldest from the Friday before.
    const registered = day(index < 5 ? -3 - index : -10);
    // Numbering starts at 48 for the newest entry and falls with age, so the sixth gets 043, each
    // with the year of its own date.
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
