import type { Call } from "../http/call";
import { hashSecretAsync } from "./secrets";

/**
 * For an endpoint's `before`: hashes the new password in this field of the body. The handler checks
 * the body.
 */
export const hashTyped =
  (field: string) =>
  ({ body }: Pick<Call, "body">): Promise<string> => {
    const typed = body[field];
    return hashSecretAsync(typeof typed === "string" ? typed : "");
  };
