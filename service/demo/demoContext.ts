import { addDays, warsawMoment, weekStart } from "../../src/core/time/dates";
import type { RecordKindKey } from "../../src/journal/records/recordKinds";
import type { AnyRecord, StoredData } from "../store/records";
import type { DemoPupil } from "./families";
import { classIdOf, demoSchoolId, staffIdOf } from "./ids";
import { schoolDayFrom, schoolDaysBefore } from "./schoolDays";
import { demoId, SeededRandom } from "./seeded";
import type { DemoClassName } from "./staff";

interface Origin {
  /** The key of a staff member, or the id of a parent or pupil. */
  by: string;
  /** The time in Warsaw: "2026-10-05 08:00". */
  at: string;
  className?: DemoClassName;
  pupil?: DemoPupil;
  status?: string;
}

export interface DemoRecord extends AnyRecord {
  data: StoredData<RecordKindKey>;
}

export type DemoContext = ReturnType<typeof createDemoContext>;

/**
 * The dates, random numbers and records of the demo school for a moment in Warsaw, such as
 * "2026-10-05 08:00". Ids and random numbers depend only on names, so the same moment always gives
 * the same school.
 */
export function createDemoContext(now: string) {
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
      // Only ids contain a hyphen.
      ownerId: by.includes("-") ? by : staffIdOf(by),
      status,
      version: 1,
      createdAt: timestampOf(at > now ? now : at),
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
    /** The day this many days after this week's Monday. Negative numbers are for earlier weeks. */
    day: (fromMonday: number) => addDays(monday, fromMonday),
    /** Like `day`, but returns the next school day if that day is off. */
    schoolDay: (fromMonday: number) => schoolDayFrom(addDays(monday, fromMonday)),
    /** One of the last five school days before this week. 1 is the latest. */
    earlierSchoolDay: (back: 1 | 2 | 3 | 4 | 5) => earlier[back - 1] ?? monday,
    randomFor: (name: string) => new SeededRandom(name),
  };
}

/** Converts a time in Warsaw to a timestamp. */
export const timestampOf = (at: string) => warsawMoment(at).toISOString();
