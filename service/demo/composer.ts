import { addDays, warsawMoment, weekStart } from "../../src/core/time/dates";
import type { RecordKindKey } from "../../src/journal/records/recordKinds";
import type { AnyRecord, StoredData } from "../store/records";
import type { DemoPupil } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { schoolDayFrom, schoolDaysBefore } from "./schoolDays";
import { Chance, demoId } from "./seeded";
import type { ClassName } from "./staff";

interface Origin {
  /** The staff key of the author, or the id of a parent or pupil. */
  by: string;
  /** The school's day and hour, as "2026-10-05 08:00". */
  at: string;
  className?: ClassName;
  pupil?: DemoPupil;
  status?: string;
}

export interface DemoRecord extends AnyRecord {
  data: StoredData<RecordKindKey>;
}

export type Composer = ReturnType<typeof createComposer>;

/**
 * Collects the records of the demo school as it stands at one moment, a day and hour of the school
 * such as "2026-10-05 08:00". Names decide ids and choices, so the same moment always gives the
 * same school.
 */
export function createComposer(now: string) {
  const records: DemoRecord[] = [];
  const today = now.slice(0, 10);
  const monday = weekStart(today);
  const earlier = schoolDaysBefore(monday, 5);

  function add<Kind extends RecordKindKey>(
    kind: Kind,
    name: string,
    { by, at, className, pupil, status = "ACTIVE" }: Origin,
    data: StoredData<Kind>,
  ): string {
    const id = demoId(`${kind}:${name}`);
    const classOfRecord = className ?? pupil?.className;
    records.push({
      id,
      schoolId: demoSchoolId,
      kind,
      classId: classOfRecord ? classIdOf(classOfRecord) : "",
      studentId: pupil?.id ?? "",
      ownerId: by.includes("-") ? by : staffIdOf(by),
      status,
      version: 1,
      createdAt: momentOf(at > now ? now : at),
      archived: false,
      data,
    });
    return id;
  }

  return {
    now,
    today,
    monday,
    isSecondTerm: today.slice(5) >= "02" && today.slice(5) < "09",
    records,
    add,
    /** A day of this week, from 0 for Monday; beyond it, of the weeks around. */
    day: (fromMonday: number) => addDays(monday, fromMonday),
    /** That day, or the next one with classes. */
    schoolDay: (fromMonday: number) => schoolDayFrom(addDays(monday, fromMonday)),
    /** The last days with classes before this week, from 1 for the very last to 5. */
    earlierSchoolDay: (back: 1 | 2 | 3 | 4 | 5) => earlier[back - 1] ?? monday,
    chance: (name: string) => new Chance(name),
  };
}

/** When the school's clocks show that day and hour. */
export const momentOf = (at: string) => warsawMoment(at).toISOString();
