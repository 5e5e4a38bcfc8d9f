import { teachingStaffRoles } from "../../../src/core/school/roles";
import {
  formatSheetNumber,
  MAX_COPIES,
  type SheetDetail,
  type SheetSummary,
} from "../../../src/teaching/sheets/answerSheet";
import type { SheetSetPage } from "../../../src/teaching/sheets/sheetSet";
import { csvFile } from "../../files/csvFile";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { gradeScaleOf } from "../exams/gradeScale";
import { createSheet } from "./createSheet";
import { createSheetPdf, sheetParts } from "./createSheetPdf";
import { correctResult, gradeResult } from "./gradeResult";
import { scanSheet } from "./scanSheet";
import { findSets } from "./sheetSets";
import { findAnswerSheet, mayGrade, resultsOf, visibleSheets } from "./sheetStore";
import { numberedPupils, resultFormatter, showSheet, summarize } from "./showSheet";

/** In bytes: the largest photo that the client sends, plus the form around it. */
const PHOTO_LIMIT = 12_582_912 + 10_000;

/** Tests on paper with an answer sheet, which teachers print, photograph and grade. */
export const answerSheets: ApiModule = (api) => {
  api.get("/paper/sets", (call): SheetSetPage => {
    call.allow(teachingStaffRoles);
    return findSets(call);
  });

  api.get("/paper/sheets", (call): { items: SheetSummary[] } => {
    const classId = call.query("classId");
    const items = visibleSheets(call)
      .filter(({ data }) => !classId || data.classId === classId)
      .map((sheet) => summarize(call, sheet));
    return { items };
  });

  api.post(
    "/paper/sheets",
    { history: inHistory("kartki", "dodano"), activity: "exam" },
    (call) => {
      call.allow(teachingStaffRoles);
      return createSheet(call);
    },
  );

  api.get("/paper/sheets/:id", (call): SheetDetail => {
    const sheet = findAnswerSheet(call, call.params.id);
    return {
      sheet: showSheet(call, sheet),
      roster: numberedPupils(call, sheet.data.classId),
      results: resultsOf(call, sheet.id).map(resultFormatter(call, sheet)),
      gradeScale: gradeScaleOf(call.store, call.school.id).scale,
      canGrade: mayGrade(call, sheet),
    };
  });

  api.get("/paper/sheets/:id/pdf", (call) => {
    const sheet = findAnswerSheet(call, call.params.id);
    const part = sheetParts.find((one) => one === call.query("part")) ?? "all";
    const copies = Math.trunc(Number(call.query("copies"))) || 1;
    return createSheetPdf(showSheet(call, sheet), {
      part,
      copies: Math.max(1, Math.min(copies, MAX_COPIES)),
      school: call.school.name,
    });
  });

  api.get("/paper/sheets/:id/results.csv", resultsFile);
  api.post(
    "/paper/sheets/:id/scan",
    { history: inHistory("kartki", "zmieniono"), activity: "exam", limit: PHOTO_LIMIT },
    scanSheet,
  );
  api.patch(
    "/paper/results/:id",
    { history: inHistory("kartki", "zmieniono"), activity: "exam" },
    correctResult,
  );
  // The client saves the teacher's corrections before each attempt to save the grade, so a repeated
  // request may have a newer version.
  api.post(
    "/paper/results/:id/grade",
    {
      history: inHistory("kartki", "zatwierdzono ocenę"),
      activity: "exam",
      ignoredKeys: ["version"],
    },
    gradeResult,
  );
};

function resultsFile(call: Call<"id">): Response {
  const sheet = findAnswerSheet(call, call.params.id);
  const results = resultsOf(call, sheet.id).map(resultFormatter(call, sheet));
  const head = ["Numer z karty", "Uczeń", "Punkty", "Maksimum", "Procent", "Propozycja", "Status"];
  const rows = results.map((result) => [
    result.studentNumber ?? "",
    result.studentName || call.translate("nie przypisano"),
    formatSheetNumber(result.score),
    formatSheetNumber(result.maxPoints),
    formatSheetNumber(result.percent),
    result.suggestedGrade,
    call.translate(result.status === "GRADED" ? "Ocena zapisana" : "Do zatwierdzenia"),
  ]);
  return csvFile([head.map((label) => call.translate(label)), ...rows]);
}
