import { z } from "zod";
import { requiredText, uuidString } from "../../src/core/school/fieldRules";
import { recordKinds } from "../../src/journal/records/recordKinds";
import { attendanceStatuses } from "../../src/journal/records/recordOptions";
import { notifyAll } from "../communication/notify";
import { inHistory } from "../history";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { visibleTo } from "../rights";
import { isKind, type StoredRecord } from "../store/records";
import { excuseNewAbsence, isCovered } from "./excuseAbsences";
import { addRecord, changeRecord } from "./records/changeRecord";
import { readRecord } from "./records/findRecords";
import { noticesOfChange } from "./records/notices/noticesOfChange";
import { noticesOfNewRecord } from "./records/notices/noticesOfNewRecord";

const bulkInput = z.strictObject({
  lessonId: uuidString,
  items: z
    .array(
      z.strictObject({
        studentId: uuidString,
        status: z.enum(attendanceStatuses),
        minutes: z.number().int().min(0).max(180),
        version: z.number().int().nullable(),
      }),
    )
    .min(1)
    .max(200),
  reason: requiredText(500).min(3),
});

/** Saves the attendance of a whole class at one lesson. If one row fails, none is saved. */
export const attendance: ApiModule = (api) => {
  api.post(
    "/attendance/bulk",
    { history: inHistory("attendance", "dodano"), activity: "attendance" },
    (call) => {
      call.allow(recordKinds.attendance.write);
      const { lessonId, items, reason } = call.read(bulkInput);
      const lesson = readRecord(call, lessonId);
      if (!isKind(lesson, "lessons")) throw Refusal.notFound();
      checkPupils(call, lesson, items);

      const entries = call.store.records
        .listOf(call.school.id, "attendance", "class", [lesson.classId])
        .filter(({ data }) => data.lessonId === lessonId);
      for (const { studentId, status, version, ...item } of items) {
        const minutes = status === "Spóźniony" ? item.minutes : 0;
        const entry = entries.find((candidate) => candidate.studentId === studentId);
        // Already stored, so this isn't a conflict: the client may repeat a list after a lost
        // response.
        if (entry?.data.status === status && entry.data.minutes === minutes) continue;
        if ((entry?.version ?? null) !== version) {
          // This absence is stored, too, but an accepted excuse has changed it since.
          const isExcused = entry?.data.status === "Usprawiedliwiony" && isCovered(call, entry);
          if (isExcused && status === "Nieobecny") continue;
          throw changedMeanwhile();
        }
        if (!entry) {
          const { classId, data } = lesson;
          const common = { kind: "attendance", classId, studentId, reason } as const;
          const presence = { lessonId, day: data.day, status, minutes, note: "" };
          const added = addRecord(call, { ...common, data: presence });
          notifyAll(call, noticesOfNewRecord(call.store, added));
          excuseNewAbsence(call, added);
        } else {
          const data = { ...entry.data, day: lesson.data.day, status, minutes };
          const changed = changeRecord(call, entry, { version: entry.version, reason, data });
          const stored = excuseNewAbsence(call, changed, entry);
          notifyAll(call, noticesOfChange(call.store, stored, entry));
        }
      }
    },
  );
};

function checkPupils(
  { store, user }: Call,
  { classId }: StoredRecord,
  items: readonly { studentId: string }[],
): void {
  const visible = visibleTo(store, user);
  const ids = new Set(items.map(({ studentId }) => studentId));
  const areOfClass = [...ids].every((id) => visible.hasPupilOf(classId, id));
  if (ids.size !== items.length || !areOfClass) {
    throw new Refusal(400, "Lista nie zgadza się z uczniami tej klasy.", "INVALID_DATA");
  }
}

const changedMeanwhile = () =>
  new Refusal(
    409,
    "Ktoś zapisał już obecność na tej lekcji. Wczytaj aktualną listę i sprawdź ją.",
    "CONFLICT",
  );
