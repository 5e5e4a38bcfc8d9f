/*
 * Answers the request for the PDF report. It fixes the 30 days that end today in Warsaw, picks a
 * title and a writer by the user's role, and lets that writer fill the document below the line
 * with the dates. The writers share one signature, so the route needn't know which report it
 * makes.
 */
import { isFamily, leadershipRoles, teachingStaffRoles } from "../../../src/core/school/roles";
import { formatDay, warsawToday } from "../../../src/core/time/dates";
import { createTextPdf, type TextPdf } from "../../files/createTextPdf";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { type Period, periodEndingOn } from "../figures";
import { writeClasses } from "./writeClasses";
import { writePupils } from "./writePupils";
import { writeSchool } from "./writeSchool";

/**
 * A PDF report on the last 30 days. Depending on the user's role, it is about the school, classes
 * or children.
 */
export const reportPdf: ApiModule = (api) => {
  api.get("/export/report.pdf", (call) => {
    const month = periodEndingOn(warsawToday(), 30);
    const { title, write } = reportFor(call);
    return createTextPdf({ title, school: call.school.name }, (pdf) => {
      pdf.line(`Od ${longDay(month.from)} do ${longDay(month.to)}`);
      write(call, pdf, month);
    });
  });
};

interface Report {
  title: string;
  write: (call: Call, pdf: TextPdf, month: Period) => void;
}

/**
 * The order of the checks matters: a leadership role gets the school report before any other list
 * is looked at, and a role that matches neither check falls through to the class report.
 */
function reportFor({ user }: Call): Report {
  if (leadershipRoles.includes(user.role)) {
    return { title: "Raport miesięczny szkoły", write: writeSchool };
  }
  if (isFamily(user.role)) return { title: "Postępy w ostatnich 30 dniach", write: writePupils };
  const title = teachingStaffRoles.includes(user.role) ? "Raport moich klas" : "Raport klas";
  return { title, write: writeClasses };
}

const longDay = (day: string) => formatDay(day, { day: "numeric", month: "long", year: "numeric" });
