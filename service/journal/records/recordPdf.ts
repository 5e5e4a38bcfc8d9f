import { teachingStaffRoles } from "../../../src/core/school/roles";
import { fieldText, recordFields } from "../../../src/journal/records/recordFields";
import { recordKinds } from "../../../src/journal/records/recordKinds";
import { createTextPdf } from "../../files/createTextPdf";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { isKind, type StoredRecord } from "../../store/records";
import { readRecord } from "./findRecords";
import { visibleData } from "./recordRights";
import { writeMaterial } from "./writeMaterial";

/** Records as PDF files. A material can include its answer key. */
export const recordPdf: ApiModule = (api) => {
  api.get("/export/record/:file", (call) => {
    const [id = "", extension] = call.params.file.split(".");
    if (extension !== "pdf") throw Refusal.notFound();
    const record = readRecord(call, id);
    const withKey = call.query("key") === "1";
    if (withKey) call.allow(teachingStaffRoles);
    const { singular } = recordKinds[record.kind];
    const data = new Map<string, unknown>(
      Object.entries(visibleData(call.user, record.kind, record.data)),
    );
    const title = String(data.get("title") ?? data.get("subject") ?? singular);
    return createTextPdf({ title, school: call.school.name }, (pdf) => {
      if (isKind(record, "materials")) {
        writeMaterial(pdf, record.data, withKey);
        return;
      }
      pdf.field(singular, classAndPupil(call, record));
      for (const field of recordFields[record.kind]) {
        const { key, label, type } = field;
        if (key === "title") continue;
        const value = data.get(key);
        if (type === "teacher") {
          pdf.field(label, call.store.people.user(String(value))?.name ?? "");
        } else if (type === "checkbox") {
          pdf.field(label, value ? "Tak" : "Nie");
        } else {
          pdf.field(label, fieldText(field, value ?? ""));
        }
      }
      if (isKind(record, "curriculum") && record.data.libraryTopics) {
        pdf.heading("Kolejność tematów z biblioteki");
        record.data.libraryTopics.forEach(({ title }, index) => {
          pdf.line(`${index + 1}. ${title}`);
        });
      }
    });
  });
};

function classAndPupil({ store: { people } }: Call, { classId, studentId }: StoredRecord): string {
  const className = people.schoolClass(classId)?.name;
  const pupil = people.user(studentId)?.name;
  return [className && `Klasa ${className}`, pupil].filter(Boolean).join(" · ");
}
