import { z } from "zod";
import { uuidString } from "../../../src/core/school/fieldRules";
import { leadershipRoles } from "../../../src/core/school/roles";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { classesOfYear } from "./classesOfYear";
import { annualStatements } from "./readClasses";
import { reasonText, versionNumber } from "./yearInput";
import { findYearAt, saveYearStep } from "./yearStore";

const choiceInput = z.strictObject({
  version: versionNumber,
  classId: uuidString,
  /** The id of the statement, or "" to clear the choice. */
  periodId: uuidString.or(z.literal("")),
  reason: reasonText(),
});

/** Chooses the published annual statement that counts for a class, or clears the choice. */
export function chooseStatement(call: Call<"id">): void {
  call.allow(leadershipRoles);
  const { version, classId, periodId, reason } = call.read(choiceInput);
  const year = findYearAt(call, version, "OPEN");
  const schoolClass = classesOfYear(call, year).find(({ id }) => id === classId);
  if (!schoolClass) throw Refusal.field("classId", "Wybierz klasę z listy.");
  const isOffered = annualStatements(call, year).some(
    ({ id, data }) => id === periodId && data.classId === classId && data.status === "PUBLISHED",
  );
  if (periodId && !isOffered) {
    throw Refusal.field("periodId", "Wybierz opublikowane zestawienie roczne tej klasy.");
  }
  const statements = { ...year.data.statements, [classId]: periodId };
  saveYearStep(call, year, { what: "STATEMENT", about: schoolClass.name, reason }, { statements });
}
