/*
 * Turns one library plan into a lesson of the kind that the teacher has chosen. The list of kinds
 * supplies ids and labels, a table supplies five times and five activities for each kind, and the
 * adapting function lays both over the plan's own steps. A new topic has no entry in the table,
 * because its plan is used as it is. The activities are written without naming a topic, so they
 * fit any plan.
 */
import type { Lesson } from "../../../journal/records/recordRules";
import type { LessonPlan } from "../../lessonPlans/LessonPlan";

/** The kind of lesson, as saved with each lesson that was planned from the library. */
export type LessonModeId = NonNullable<Lesson["preparationMode"]>;

/** The kinds of lesson that a plan can become, in the order of the choices. */
export const lessonPreparationModes: readonly { id: LessonModeId; label: string }[] = [
  { id: "INTRODUCTION", label: "Nowy temat" },
  { id: "PRACTICE", label: "Ćwiczenia" },
  { id: "REVIEW", label: "Powtórka" },
  { id: "PROJECT", label: "Projekt" },
  { id: "ASSESSMENT", label: "Diagnoza" },
];

/** The label of a kind of lesson that the server has sent; undefined if it is unknown. */
export const lessonModeLabel = (mode: string): string | undefined =>
  lessonPreparationModes.find(({ id }) => id === mode)?.label;

/**
 * The tuples have exactly five places, so the compiler rejects a kind with a step too few or too
 * many. In each kind the minutes add up to 45, for example 5 + 8 + 20 + 7 + 5 for practice; keep
 * that sum when changing a time.
 */
interface ModeSteps {
  /** One entry for each step of the plan. */
  minutes: readonly [number, number, number, number, number];
  /**
   * Matched to the minutes by position: the third text belongs to the third time. Each text also
   * serves as a key in english.ts, so change both together.
   */
  activities: readonly [string, string, string, string, string];
}

/** A lesson on a new topic uses the plan unchanged. */
const lessonModeSteps: Record<Exclude<LessonModeId, "INTRODUCTION">, ModeSteps> = {
  PRACTICE: {
    minutes: [5, 8, 20, 7, 5],
    activities: [
      "Przypomnij cel i poproś o jeden przykład zastosowania. Ustal z klasą, po czym poznacie samodzielne rozwiązanie.",
      "Rozwiążcie razem pierwsze zadanie z karty pracy. Zamiast podawać wynik, pytaj o następny krok.",
      "Uczniowie pracują samodzielnie, potem w parach porównują sposoby. Liczbę zadań dopasuj do tempa; cel zostaje wspólny.",
      "Wybierz dwa różne sposoby rozwiązania. Omów typowy błąd, nie zdradzając, czyj był.",
      "Każdy zapisuje regułę i pytanie, które mu jeszcze zostało. Na tej podstawie wybierz dalszą pracę.",
    ],
  },
  REVIEW: {
    minutes: [5, 10, 15, 10, 5],
    activities: [
      "Zbierz skojarzenia z tematem, bez oceniania. Uczniowie zaznaczają, czego są pewni, a co wymaga powtórki.",
      "Zbudujcie mapę pojęć wokół trzech słów kluczowych. Powiązania między nimi wyjaśnijcie własnymi przykładami.",
      "Rozdziel zadania z karty pracy między pary. Każda para opisuje swój sposób i mówi, kiedy można go użyć.",
      "Wykorzystaj kartkówkę na wybranym poziomie. Najpierw podaj kryteria i czas, a po próbie omów trudne miejsca.",
      "Każdy wybiera jedną umiejętność do utrwalenia. Zamiast powtarzać cały zakres, umówcie się na krótkie ćwiczenie.",
    ],
  },
  PROJECT: {
    minutes: [5, 7, 20, 8, 5],
    activities: [
      "Uzgodnij z klasą, co powstanie: plakat, model z papieru, instrukcja albo krótkie wystąpienie. Wybierzcie cel, który zdążycie osiągnąć.",
      "Zapiszcie kryteria, role, dostępne materiały i plan pracy. Nie używajcie narzędzi, które wymagają nadzoru, jeśli nikt go nie przygotował.",
      "Zespoły pracują nad swoim dziełem. Pytaj o uzasadnienia i użycie pojęć, notuj, jak uczniowie współpracują i rozumują.",
      "Każdy zespół pokazuje efekt i odnosi go do kryteriów. Inny zespół daje jedną konkretną wskazówkę, co poprawić.",
      "Zapiszcie, co się udało, a co trzeba zmienić. Oceniaj proces według zapowiedzianych kryteriów, bez rankingu uczniów.",
    ],
  },
  ASSESSMENT: {
    minutes: [5, 5, 20, 10, 5],
    activities: [
      "Wyjaśnij cel diagnozy i zakres umiejętności. Ustal, czy próba jest bez oceny, a po jej rozpoczęciu nie zmieniaj zasad.",
      "Pokaż zadania, czas i sposób zaznaczania odpowiedzi. Przykład techniczny weź spoza ocenianego zestawu.",
      "Uczniowie samodzielnie rozwiązują wybrane zadania gotowego zestawu, z ustalonymi wcześniej dostosowaniami.",
      "Zbierz odpowiedzi. Zadania zamknięte porównaj z kluczem nauczyciela, a otwarte oceń według kryteriów po przeczytaniu toku rozumowania.",
      "Zaplanuj informację zwrotną: co uczeń już umie, nad czym popracuje i jaki jest następny krok. O ocenie decydujesz Ty.",
    ],
  },
};

/** Adapts a plan from the library to the kind of lesson that the teacher has chosen. */
export function adaptLessonToMode(plan: LessonPlan, mode: LessonModeId): LessonPlan {
  // Returns the very same object and not a copy, so callers must not modify the result. The early
  // return also narrows the type of the mode, without which the lookup in the table below would
  // not compile.
  if (mode === "INTRODUCTION") return plan;
  const label = lessonModeLabel(mode);
  // The table's type demands an entry for each kind, but nothing demands one in the list of
  // labels. A kind added to the type and forgotten in the list stops here, before “undefined” can
  // get into a title.
  if (!label) throw new Error("Unknown lesson mode");
  const { minutes, activities } = lessonModeSteps[mode];
  // Makes a new plan and new steps, but shares the other arrays, such as the goals, with the
  // library's plan. A review changes the third step to 15 minutes and to the third review
  // activity, while its phase stays. Steps after the fifth keep their own time and text; a shorter
  // plan uses only the first entries. The plan's total minutes are copied, not added up again.
  // Adapt the library's plan each time, since adapting a result again would add a second label to
  // its title.
  return {
    ...plan,
    title: `${plan.title} · ${label}`,
    flow: plan.flow.map((step, index) => ({
      ...step,
      minutes: minutes[index] ?? step.minutes,
      activity: activities[index] ?? step.activity,
    })),
  };
}
