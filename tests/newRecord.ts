import { randomUUID } from "node:crypto";
import type { AnyRecord } from "../service/store/records";
import { demoSignIn, type LocalSchool } from "../tools/localSchool";

/** Adds a record to the demo pupil's class, as if it had been written long ago. */
export function newRecord({ store }: LocalSchool, record: Partial<AnyRecord>): AnyRecord {
  const { people, records } = store;
  const pupil = people.user(demoSignIn.studentId);
  if (!pupil) throw new Error("The demo school has no pupil to sign in.");
  const added: AnyRecord = {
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
  records.save(added, "Test", "");
  return added;
}
