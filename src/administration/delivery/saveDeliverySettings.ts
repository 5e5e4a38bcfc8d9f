import { ApiError } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import type { FormReader } from "../../core/forms/formReader";
import { ownEntry } from "../../core/text/ownEntry";
import { type DeliveryChange, smtpSecurityChoices } from "./deliverySettings";
import { readSmallTextFile } from "./readSmallTextFile";

/** Sends the form's values. Reads the fields before any `await`: they may change later. */
export async function saveDeliverySettings(version: number, form: FormReader): Promise<void> {
  const security = form.text("smtp.security");
  const smtp: DeliveryChange["smtp"] = {
    enabled: form.checked("smtp.enabled"),
    host: form.text("smtp.host"),
    port: Number(form.text("smtp.port")),
    security: smtpSecurityChoices.find(({ value }) => value === security)?.value ?? "starttls",
    user: form.text("smtp.user"),
    // An empty field keeps the saved value.
    password: form.text("smtp.password") || undefined,
    removePassword: form.checked("smtp.removePassword"),
    from: form.text("smtp.from"),
    fromName: form.text("smtp.fromName"),
  };
  const push = {
    enabled: form.checked("push.enabled"),
    removeKey: form.checked("push.removeKey"),
  };
  const [serviceAccount, androidConfig] = await Promise.all(
    ["push.serviceAccount", "push.androidConfig"].map((name) => {
      const file = form.file(name);
      return file && readSmallTextFile(file);
    }),
  );
  const change: DeliveryChange = {
    version,
    smtp,
    push: { ...push, serviceAccount, androidConfig },
  };
  await withFileErrors(apiSend("/platform/delivery", change, "PUT"));
}

/** For a file that it can't use, the server returns only a code and no field. */
const fieldOfErrorCode: Record<string, string> = {
  PUSH_KEY_INVALID: "push.serviceAccount",
  PUSH_APP_CONFIG_INVALID: "push.androidConfig",
};

export async function withFileErrors<Result>(request: Promise<Result>): Promise<Result> {
  try {
    return await request;
  } catch (failure) {
    if (!(failure instanceof ApiError)) throw failure;
    const { message, status, code = "", issues = [] } = failure;
    const path = ownEntry(fieldOfErrorCode, code);
    throw path ? new ApiError(message, status, code, [...issues, { path, message }]) : failure;
  }
}
