import { z } from "zod";
import { isoDate, requiredText, uuidString } from "../../../src/core/school/fieldRules";
import { leadershipRoles } from "../../../src/core/school/roles";
import type { CertificateRegisterEntry } from "../../../src/journal/year/schoolYear";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import type { StoredDocument } from "../../store/documents";
import { classesOfYear } from "./classesOfYear";
import { reasonText, versionNumber } from "./yearInput";
import { noticesOfCertificate } from "./yearNotices";
import {
  auditInfo,
  certificatesIn,
  findYear,
  findYearAt,
  type StoredCertificate,
} from "./yearStore";

const certificateInput = z.strictObject({
  version: versionNumber,
  studentId: uuidString,
  number: requiredText(100),
  templateReference: requiredText(160).min(5),
  issueDate: isoDate,
  externalDocumentReference: requiredText(200).min(5),
  reason: reasonText(),
  signedExternally: z.literal(true),
});

const voidInput = z.strictObject({ version: versionNumber, reason: reasonText(20) });

export const showCertificate = ({
  id,
  version,
  data: { studentId, number, templateReference, issueDate, status },
}: StoredDocument<StoredCertificate>): CertificateRegisterEntry => ({
  id,
  studentId,
  number,
  templateReference,
  issueDate,
  status,
  version,
});

/** Registers a document that the school has issued and signed on paper. */
export function registerCertificate(call: Call<"id">): { id: string } {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version, signedExternally: _, reason, ...entry } = call.read(certificateInput);
  const year = findYearAt(call, version, "CLOSED");
  const isOfYear = classesOfYear(call, year).some(({ roster }) =>
    roster.some(({ id }) => id === entry.studentId),
  );
  if (!isOfYear) throw Refusal.field("studentId", "Wybierz ucznia z listy.");
  const certificates = certificatesIn(store);
  // The number of a voided document stays taken, since the paper may still exist.
  const isTaken = certificates
    .list(school.id)
    .some(({ data }) => isSame(data.number, entry.number));
  if (isTaken) throw Refusal.field("number", "Ten numer dokumentu jest już w rejestrze.");
  const certificate = certificates.add(school.id, year.id, {
    ...entry,
    status: "ISSUED",
    ...auditInfo(call, reason),
  });
  notifyAll(call, noticesOfCertificate(store, year.id, certificate.data));
  call.reloadScreens();
  return { id: certificate.id };
}

export function voidCertificate(call: Call<"id" | "certificateId">): void {
  call.allow(leadershipRoles);
  const { store, school, params } = call;
  const { version, reason } = call.read(voidInput);
  const year = findYear(call);
  const certificates = certificatesIn(store);
  const certificate = certificates.find(school.id, params.certificateId);
  if (certificate?.ownerId !== year.id) throw Refusal.notFound();
  if (certificate.data.status === "VOIDED") throw Refusal.stale();
  const voided = {
    ...certificate.data,
    status: "VOIDED",
    voided: auditInfo(call, reason),
  } as const;
  certificates.update(school.id, certificate, voided, version);
  notifyAll(call, noticesOfCertificate(store, year.id, voided));
  call.reloadScreens();
}

/** The documents of the pupil, or of a parent's children. */
export function listOwnCertificates(call: Call<"id">): { items: CertificateRegisterEntry[] } {
  call.allow(["PARENT", "STUDENT"]);
  const { store, school, user } = call;
  const visible = visibleTo(store, user);
  const items = certificatesIn(store)
    .list(school.id, findYear(call).id)
    .filter(({ data }) => visible.hasPupil(data.studentId))
    .map(showCertificate);
  return { items };
}

const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();
