import { randomUUID } from "node:crypto";
import { demoSchoolId } from "../demo/ids";
import {
  publicationsIn,
  type Snapshot,
  statementsIn,
} from "../journal/classification/statementStore";
import type { Store } from "../store/openStore";

/** Publishes the annual grades of each class of the demo school: one for each pupil. */
export function publishAnnualResults(store: Store): void {
  const { people } = store;
  const classIds = people.classIdsByUser(demoSchoolId);
  const pupils = people.usersOf(demoSchoolId).filter(({ role }) => role === "STUDENT");
  for (const { id: classId, name: className, year } of people.classesOf(demoSchoolId)) {
    const subject = { id: randomUUID(), name: "Matematyka", mode: "NUMERIC" } as const;
    const roster = pupils
      .filter(({ id }) => classIds.get(id)?.includes(classId))
      .map(({ id, name }) => ({ id, name }));
    const term = {
      title: `Klasyfikacja roczna ${className}`,
      className,
      year,
      type: "ANNUAL",
      from: `${year.slice(0, 4)}-09-01`,
      to: `${year.slice(5)}-06-30`,
    } as const;
    const statement = statementsIn(store).add(demoSchoolId, "", {
      ...term,
      classId,
      status: "PUBLISHED",
      subjects: [{ ...subject, teacherId: "" }],
      roster,
      steps: [],
    });
    const result = { ...subject, result: "GRADE", value: "4", description: "" } as const;
    const snapshot: Snapshot = {
      ...term,
      school: "Szkoła",
      sequence: 1,
      publishedAt: new Date().toISOString(),
      councilReference: "Uchwała 9",
      students: roster.map((pupil) => ({ ...pupil, subjects: [result] })),
    };
    publicationsIn(store).add(demoSchoolId, statement.id, snapshot);
  }
}
