import { specialistRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import {
  type DevelopmentReport,
  type ReportWeeks,
  reportWeeks,
} from "../../../src/dashboards/development/developmentReport";
import { createTextPdf } from "../../files/createTextPdf";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { rememberChild } from "../../http/lastChosen";
import { Refusal } from "../../http/refusal";
import { developmentReport } from "./developmentReport";
import type { Translate } from "./insightsOf";
import { writeReport } from "./writeReport";

/** A report on a pupil's learning over several weeks, for the pupil, the family and the school. */
export const development: ApiModule = (api) => {
  api.get(
    "/school/student-progress/:id",
    (call): DevelopmentReport => readReport(call, (text) => call.translate(text)),
  );

  api.get("/school/student-progress/:id/report.pdf", (call) => {
    // Printed documents are always in Polish.
    const report = readReport(call, (text) => text);
    const title = `Rozwój ucznia: ${report.student.name}`;
    return createTextPdf({ title, school: call.school.name }, (pdf) => writeReport(pdf, report));
  });
};

const readers = [...teachingStaffRoles, ...specialistRoles, "PARENT", "STUDENT"] as const;

function readReport(call: Call<"id">, translate: Translate) {
  call.allow(readers);
  const weeks = Number(call.query("weeks") || 8);
  if (!isOffered(weeks)) throw Refusal.field("weeks", "Wybierz jedną z podanych wartości.");
  const report = developmentReport(call, call.params.id, weeks, translate);
  rememberChild(call, call.params.id);
  return report;
}

const isOffered = (weeks: number): weeks is ReportWeeks =>
  reportWeeks.some((offered) => offered === weeks);
