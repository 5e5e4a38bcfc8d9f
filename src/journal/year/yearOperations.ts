import { apiPath } from "../../core/api/apiPath";
import type { FormReader } from "../../core/forms/formReader";
import type { CertificateRegisterEntry, PromotionDecision, SchoolYearCycle } from "./schoolYear";

/**
 * An operation keeps the school year (`cycle`) as the user saw it when the dialog opened, so it
 * never applies to a newer version.
 */
export type YearOperation =
  | { kind: "create" }
  | {
      kind: "decision";
      cycle: SchoolYearCycle;
      pupil: SchoolYearCycle["students"][number];
      existing: PromotionDecision | undefined;
    }
  | { kind: "close" | "reopen" | "certificate"; cycle: SchoolYearCycle }
  | { kind: "void"; cycle: SchoolYearCycle; entry: CertificateRegisterEntry };

interface YearRequest {
  path: string;
  body: object;
  method?: "PUT";
}

/** The request for a completed form. */
export function requestOf(operation: YearOperation, form: FormReader): YearRequest {
  const texts = <Key extends string>(...names: Key[]) =>
    Object.fromEntries(names.map((name) => [name, form.text(name)]));
  if (operation.kind === "create") return { path: "/school-years", body: texts("year") };

  const { id, version } = operation.cycle;
  switch (operation.kind) {
    case "decision":
      return {
        path: apiPath`/school-years/${id}/decision`,
        method: "PUT",
        body: {
          cycleVersion: version,
          version: operation.existing?.version ?? 0,
          studentId: operation.pupil.id,
          ...texts("decision", "reason"),
        },
      };
    case "close":
      return {
        path: apiPath`/school-years/${id}/close`,
        body: {
          version,
          ...texts("councilReference", "reason"),
          acknowledge: form.checked(acknowledgementField(operation.cycle)),
        },
      };
    case "reopen":
      return { path: apiPath`/school-years/${id}/reopen`, body: { version, ...texts("reason") } };
    case "certificate":
      return {
        path: apiPath`/school-years/${id}/certificates`,
        body: {
          version,
          ...texts(
            "studentId",
            "number",
            "templateReference",
            "issueDate",
            "externalDocumentReference",
            "reason",
          ),
          signedExternally: form.checked("signedExternally"),
        },
      };
    case "void":
      return {
        path: apiPath`/school-years/${id}/certificates/${operation.entry.id}/void`,
        body: { version: operation.entry.version, ...texts("reason") },
      };
  }
}

/**
 * The name of the confirmation checkbox. It contains the version, so that a tick restored from
 * unsent input never confirms a newer version.
 */
export const acknowledgementField = ({ version }: Pick<SchoolYearCycle, "version">) =>
  `acknowledge ${version}`;
