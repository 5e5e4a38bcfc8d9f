import { leadershipRoles } from "../../../src/core/school/roles";
import { statementSteps } from "../../../src/journal/classification/classificationStatement";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { snapshotOf } from "./publications";
import { findStatement } from "./readStatements";
import { decisionInput } from "./statementInput";
import { noticesOfPublication, noticesOfReturn, noticesOfReview } from "./statementNotices";
import {
  countMissing,
  currentEntries,
  publicationsIn,
  type StatementDocument,
  saveStatementStep,
} from "./statementStore";

/**
 * Changes the status of a statement, which contains the final grades of a class. Publishing stores
 * a snapshot of them.
 */
export function decideStatement(call: Call<"id">): void {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version, status, reason, councilReference } = call.read(decisionInput);
  const statement = findStatement(call);
  if (version !== statement.version) throw Refusal.stale();
  if (!statementSteps[statement.data.status].some(({ to }) => to === status)) {
    throw new Refusal(409, "Zestawienie jest już na innym etapie. Odśwież dane.", "TRANSITION");
  }
  if (status !== "DRAFT") checkComplete(call, statement);

  const decided = saveStatementStep(call, statement, { status }, { reason, councilReference });
  if (status === "REVIEW") notifyAll(call, noticesOfReview(store, school.id, decided));
  if (status === "DRAFT") notifyAll(call, noticesOfReturn(decided, reason));
  if (status === "PUBLISHED") {
    const publications = publicationsIn(store);
    const entries = currentEntries(store, school.id, decided);
    const snapshot = snapshotOf(school.name, decided.data, entries, {
      sequence: publications.list(school.id, statement.id).length + 1,
      publishedAt: decided.updatedAt,
      councilReference,
    });
    publications.add(school.id, statement.id, snapshot);
    notifyAll(call, noticesOfPublication(store, decided, snapshot));
  }
}

function checkComplete({ store, school }: Call, statement: StatementDocument): void {
  const missing = countMissing(statement, currentEntries(store, school.id, statement));
  if (missing) {
    throw new Refusal(409, `Liczba brakujących potwierdzeń: ${missing}.`, "INCOMPLETE");
  }
  if (!statement.data.roster.length) {
    throw new Refusal(
      409,
      "Zestawienie nie ma uczniów. Pobierz aktualny skład klasy.",
      "INCOMPLETE",
    );
  }
}
