import { randomUUID } from "node:crypto";
import type { AnyRecord } from "../service/store/records";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";

/** Saves a record and returns it. By default it is an old lesson of the demo pupil's class. */
export function newRecord({ store }: LocalSchool, record: Partial<AnyRecord>): AnyRecord {
  const { people, records } = store;
  const pupil = people.user(demoSignIn.studentId);
  if (!pupil) throw new Error("The demo school has no pupil to sign in.");
  const saved: AnyRecord = {
    id: randomUUID(),
    schoolId: pupil.schoolId,
    kind: "lessons",
    classId: people.classIdsByUser(pupil.schoolId).get(pupil.id)?.[0] ?? "",
    studentId: "",
    ownerId: pupil.id,
    status: "ACTIVE",
    version: 1,
    createdAt: "2026-01-01T08:00:00.000Z",
    archived: false,
    data: {},
    ...record,
  };
  records.save(saved, "Test", "");
  return saved;
}
