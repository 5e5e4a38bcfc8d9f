/*
 * Writes the demo's materials, question bank, projects, project work and one club through the
 * `add` of the shared context. Materials and questions come from text lists whose order decides
 * their times, with the first entry the newest. Projects go in before the pupils' work, which
 * stores the value returned for its project.
 */
import type { DemoContext } from "./demoContext";
import { pupilsOf } from "./families";
import { staffIdOf } from "./ids";
import { schoolDaysBefore } from "./schoolDays";
import { bankQuestions } from "./texts/bankQuestions";
import { materialTexts } from "./texts/materials";

/** Adds teaching materials, bank questions, projects with the pupils' work, and a club. */
export function addTeachingRecords(demo: DemoContext): void {
  // Twice as many days as materials is more than enough, since the largest position used below is
  // one and a half times the last index, rounded down.
  const evenings = schoolDaysBefore(demo.today, 2 * materialTexts.length);
  for (const [index, { className, author, status, data }] of materialTexts.entries()) {
    // Rounding down makes the gaps alternate between one and two school days: indexes 0, 1, 2 and
    // 3 take evenings 0, 1, 3 and 4.
    const at = `${evenings[Math.floor(index * 1.5)]} 18:15`;
    demo.add("materials", data.title, { by: author, at, className, status }, data);
  }
  for (const [index, { className, author, data }] of bankQuestions.entries()) {
    // All questions share one evening, and each is a minute older than the one before it: 19:59,
    // 19:58, 19:57. This keeps the order of the list. The minute has two digits as long as the
    // list holds no more than 50 questions.
    const at = `${demo.day(-12)} 19:${59 - index}`;
    demo.add("questionbank", data.prompt, { by: author, at, className }, data);
  }
  addProjects(demo);
  addOlderClub(demo);
}

function addProjects({ add, day, randomFor }: DemoContext): void {
  // One start time serves all three projects, well before the work dated -3.
  const at = `${day(-20)} 13:00`;
  const weather = add(
    "projects",
    "stacja",
    { by: "urszula.paprotka", at, className: "5a" },
    {
      title: "Stacja pogodowa na szkolnym parapecie",
      due: day(18),
      description:
        "Budujemy prostą stację: termometr, deszczomierz i wiatromierz z kubeczków. Przez dwa tygodnie zbieramy dane, a potem pokazujemy je szkole na plakacie.",
      roles: "Konstruktor, mierniczy, kronikarz, prowadzący prezentację",
      milestones: "1. Projekt i materiały\n2. Budowa\n3. Pomiary\n4. Plakat i prezentacja",
    },
  );
  const bridge = add(
    "projects",
    "most",
    { by: "igor.magnesik", at, className: "7b" },
    {
      title: "Most z makaronu",
      due: day(25),
      description:
        "Który most utrzyma najwięcej? Każda grupa projektuje konstrukcję o długości 40 cm i ma do dyspozycji pół kilograma makaronu oraz klej.",
      roles: "Projektant, konstruktor, mierniczy, kronikarz",
      milestones: "1. Szkic i obliczenia\n2. Próba elementów\n3. Budowa\n4. Dzień testów",
    },
  );
  // Nothing refers to this project later, so its result is dropped.
  add(
    "projects",
    "las",
    { by: "urszula.paprotka", at, className: "4a" },
    {
      title: "Mapa drzew wokół szkoły",
      due: day(21),
      description:
        "Rozpoznajemy drzewa po korze i pąkach, zaznaczamy je na planie i dodajemy krótkie opisy.",
      roles: "Tropiciele, kartografowie, ilustratorzy",
      milestones: "1. Spacer z atlasem\n2. Plan terenu\n3. Opisy\n4. Wystawa",
    },
  );

  const updates = [
    ["Konstruktor", "Pierwsza wersja gotowa. Chwieje się, więc dokładamy drugą podporę."],
    ["Kronikarz", "Zdjęcia z dwóch spotkań są opisane. Brakuje daty ostatniego pomiaru."],
    ["Mierniczy", "Pomiary z tego tygodnia wpisane do tabeli, jeden trzeba powtórzyć."],
  ] as const;
  for (const [className, projectId] of [
    ["5a", weather],
    ["7b", bridge],
  ] as const) {
    // Positions 0, 6, 12 and so on hand in work, so most pupils of the class have none.
    for (const pupil of pupilsOf(className).filter((_, index) => index % 6 === 0)) {
      // One draw gives both values, so a role never appears with another role's note.
      const [role, progress] = randomFor(`projekt:${pupil.id}`).pick(updates);
      const updatedAt = `${day(-3)} 16:00`;
      add(
        "projectwork",
        pupil.id,
        { by: pupil.id, at: updatedAt, pupil },
        { projectId, role, progress },
      );
    }
  }
}

/** Adds a club in the old format, without places and a waiting list. */
function addOlderClub({ add, day }: DemoContext): void {
  add(
    "clubs",
    "planszowki",
    { by: "vice_director", at: `${day(-108)} 12:00` },
    {
      title: "Piątek z planszówkami",
      type: "Świetlica",
      day: day(-94),
      start: "14:00",
      end: "16:30",
      description: "Gry, herbata i spokojny początek weekendu dla dzieci czekających na odbiór.",
      teacherId: staffIdOf("urszula.paprotka"),
    },
  );
}
