import { apiPath } from "../../core/api/apiPath";
import type { FormReader } from "../../core/forms/formReader";
import type { NetworkOperator, SharingInvitation } from "./networks";
import type { NetworkChange } from "./useNetworkChange";

/** The open dialog and the item that it changes. */
export type NetworkDialogSubject =
  | { type: "create" }
  | { type: "invite" }
  | { type: "new-operator" }
  | { type: "decision"; invitation: SharingInvitation }
  /** Changes an operator's access. Without an operator, the dialog asks who should get access. */
  | { type: "operator"; operator?: NetworkOperator };

export const dialogTitles: Record<NetworkDialogSubject["type"], string> = {
  create: "Nowa organizacja edukacyjna",
  invite: "Zaproszenie szkoły",
  decision: "Decyzja szkoły o udostępnianiu",
  operator: "Imienny dostęp do sieci",
  "new-operator": "Nowe konto organu prowadzącego",
};

/** Builds the request from a dialog's fields. */
export function changeOf(
  subject: NetworkDialogSubject,
  form: FormReader,
  { organizationId, testOnly }: { organizationId: string; testOnly: boolean },
): NetworkChange {
  const reason = form.text("reason");
  const acknowledge = form.checked("acknowledge");
  switch (subject.type) {
    case "create":
      return {
        path: "/organizations",
        body: { name: form.text("name"), isTest: testOnly || form.checked("isTest") },
      };
    case "invite":
      return {
        path: apiPath`/organizations/${organizationId}/schools`,
        body: { schoolId: form.text("schoolId"), reason },
      };
    case "decision": {
      const { invitation } = subject;
      return {
        path: apiPath`/organizations/${invitation.organizationId}/school-decision`,
        body: { version: invitation.version, status: form.text("status"), reason, acknowledge },
      };
    }
    case "new-operator":
      return {
        path: apiPath`/organizations/${organizationId}/operator-accounts`,
        body: {
          schoolId: form.text("schoolId"),
          name: form.text("name"),
          email: form.text("email"),
          password: form.text("password"),
          reason,
          acknowledge,
        },
      };
    case "operator": {
      const { id = form.text("userId"), version = 0 } = subject.operator ?? {};
      return {
        path: apiPath`/organizations/${organizationId}/operators/${id}`,
        method: "PUT",
        body: { version, active: form.checked("active"), reason },
      };
    }
  }
}
