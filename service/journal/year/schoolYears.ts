import { z } from "zod";
import { leadershipRoles } from "../../../src/core/school/roles";
import type { SchoolYearCycle, SchoolYearItem } from "../../../src/journal/year/schoolYear";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { streamText } from "../../http/streamText";
import { schoolYearText } from "../schoolYearText";
import { archiveFilesIn, readArchiveFile } from "./archiveFiles";
import { listOwnCertificates, registerCertificate, voidCertificate } from "./certificates";
import { chooseStatement } from "./chooseStatement";
import { archiveJournal, closeYear, reopenYear } from "./closeYear";
import { createAnnualReportPdf } from "./createAnnualReportPdf";
import { decidePromotion } from "./decidePromotion";
import { rollOver } from "./rollover";
import { showYear } from "./showYear";
import { auditInfo, findYear, yearsIn } from "./yearStore";

/**
 * The end of a school year: checked results, promotion decisions, an archive of all data, the
 * register of issued documents, and the classes of the next year.
 */
export const schoolYears: ApiModule = (api) => {
  api.get("/school-years", listYears);

  api.post(
    "/school-years",
    { activity: "classification", history: inHistory("school-years", "dodano") },
    createYear,
  );

  api.get("/school-years/:id", (call): SchoolYearCycle => {
    call.allow(leadershipRoles);
    return showYear(call, findYear(call));
  });

  api.get("/school-years/:id/my-documents", listOwnCertificates);

  api.get("/school-years/:id/students/:file", createAnnualReportPdf);

  api.put(
    "/school-years/:id/classification",
    { activity: "classification", history: inHistory("school-years", "zmieniono") },
    chooseStatement,
  );

  api.put(
    "/school-years/:id/decision",
    { activity: "classification", history: inHistory("school-years", "zapisano decyzję") },
    decidePromotion,
  );

  api.post(
    "/school-years/:id/close",
    {
      activity: "classification",
      history: inHistory("school-years", "zamknięto rok"),
      before: archiveJournal,
    },
    closeYear,
  );

  api.post(
    "/school-years/:id/reopen",
    { activity: "classification", history: inHistory("school-years", "otwarto rok ponownie") },
    reopenYear,
  );

  api.get("/school-years/:id/archives/:file", (call) => {
    call.allow(leadershipRoles);
    const { store, school, params, http } = call;
    const [id = "", extension] = params.file.split(".");
    const found = archiveFilesIn(store).find(school.id, id);
    if (extension !== "json" || found?.ownerId !== findYear(call).id) throw Refusal.notFound();
    const headers = { "Content-Type": "application/json; charset=utf-8" };
    const file = readArchiveFile(store, school.id, found.data);
    return new Response(streamText(http, file), { headers });
  });

  api.post(
    "/school-years/:id/certificates",
    { activity: "classification", history: inHistory("school-years", "zarejestrowano dokument") },
    registerCertificate,
  );

  api.post(
    "/school-years/:id/certificates/:certificateId/void",
    { activity: "classification", history: inHistory("school-years", "unieważniono dokument") },
    voidCertificate,
  );

  api.post(
    "/school-years/:id/rollover",
    { activity: "classification", history: inHistory("school-years", "utworzono kolejny rok") },
    rollOver,
  );
};

function listYears({ store, school }: Call): { items: SchoolYearItem[] } {
  const items = yearsIn(store)
    .list(school.id)
    .map(({ id, data: { year, status } }) => ({ id, year, status }))
    .sort((one, other) => other.year.localeCompare(one.year));
  return { items };
}

const yearInput = z.strictObject({ year: schoolYearText });

function createYear(call: Call): { id: string } {
  call.allow(leadershipRoles);
  const { store, school, user } = call;
  const { year } = call.read(yearInput);
  const years = yearsIn(store);
  if (years.list(school.id).some(({ data }) => data.year === year)) {
    throw Refusal.field("year", `Rok szkolny ${year} jest już na liście.`);
  }
  const steps = [{ what: "CREATED", about: year, ...auditInfo(call, "") } as const];
  const { id } = years.add(school.id, user.id, { year, status: "OPEN", statements: {}, steps });
  call.reloadScreens();
  return { id };
}
