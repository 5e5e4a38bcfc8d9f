import type {
  CertificateRegisterEntry,
  PromotionDecision,
  SchoolYearArchive,
  SchoolYearStatus,
} from "../../../src/journal/year/schoolYear";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";

/** Who did something, when, and why, as evidence for later. */
export interface AuditInfo {
  at: string;
  actor: string;
  reason: string;
}

interface YearStep extends AuditInfo {
  what: "CREATED" | "STATEMENT" | "CLOSED" | "REOPENED" | "ROLLOVER";
  /**
   * The class whose statement was chosen, the council's resolution, or a school year. Empty if the
   * year was reopened.
   */
  about: string;
}

interface StoredYear {
  year: string;
  status: SchoolYearStatus;
  /** By class id: the id of the chosen statement of final grades. */
  statements: Record<string, string>;
  steps: YearStep[];
}

export type YearDocument = StoredDocument<StoredYear>;

/**
 * Decisions about pupils don't raise the year's version, so that several leaders can save them at
 * the same time.
 */
export const yearsIn = (store: Store) => store.collection<StoredYear>("schoolYears");

interface DecisionState extends Pick<PromotionDecision, "decision" | "reason">, AuditInfo {
  /** The digest of the results behind the decision. Empty if none were published. */
  results: string;
}

interface StoredDecision extends DecisionState {
  studentId: string;
  earlier: readonly DecisionState[];
}

/** The owner of decisions, certificates and archives is the year, not a user. */
export const decisionsIn = (store: Store) => store.collection<StoredDecision>("promotionDecisions");

export const decisionId = (yearId: string, studentId: string) => `${yearId}:${studentId}`;

export interface StoredCertificate
  extends Omit<CertificateRegisterEntry, "id" | "version">,
    AuditInfo {
  externalDocumentReference: string;
  voided?: AuditInfo;
}

export const certificatesIn = (store: Store) =>
  store.collection<StoredCertificate>("schoolCertificates");

export interface YearClass {
  id: string;
  name: string;
  grade: number;
  teacherId: string;
  /** In the order of the class register. */
  roster: { id: string; name: string }[];
}

interface StoredArchive extends Omit<SchoolYearArchive, "id"> {
  /** The classes and pupils when the year was closed, including those who left the school later. */
  classes: YearClass[];
}

/** Archives are only added, never changed. */
export const archivesIn = (store: Store) => store.collection<StoredArchive>("schoolYearArchives");

export function findYear({ store, school, params }: Call<"id">): YearDocument {
  const year = yearsIn(store).find(school.id, params.id);
  if (!year) throw Refusal.notFound();
  return year;
}

/**
 * Finds the year. Rejects the request if the year has changed since the user saw it, or is not in
 * the required state.
 */
export function findYearAt(
  call: Call<"id">,
  version: number,
  status: SchoolYearStatus,
): YearDocument {
  const year = findYear(call);
  if (year.version !== version) throw Refusal.stale();
  if (year.data.status !== status) {
    throw status === "OPEN"
      ? new Refusal(409, "Ten rok jest zamknięty. Najpierw otwórz korektę.", "YEAR_CLOSED")
      : new Refusal(409, "Najpierw zamknij ten rok.", "YEAR_OPEN");
  }
  return year;
}

export const auditInfo = ({ user }: Call, reason: string): AuditInfo => ({
  at: new Date().toISOString(),
  actor: user.name,
  reason,
});

/** Saves the next version of the year, and records who changed it and why. */
export function saveYearStep(
  call: Call,
  year: YearDocument,
  { reason, ...step }: Pick<YearStep, "what" | "about" | "reason">,
  change: Partial<StoredYear> = {},
): YearDocument {
  call.reloadScreens();
  const steps = [...year.data.steps, { ...step, ...auditInfo(call, reason) }];
  return yearsIn(call.store).update(call.school.id, year, { ...year.data, ...change, steps });
}
