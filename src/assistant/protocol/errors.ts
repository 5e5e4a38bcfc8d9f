import { isObject } from "../../core/isObject";
import { assistantErrorMessage, assistantMessages } from "./messages";

/** Any error of the assistant's API, with a message for the user. */
export class AssistantError extends Error {
  override name = "AssistantError";

  constructor(
    /** An HTTP status; 0 if the request could not be sent or was stopped. */
    readonly status: number,
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** The code of an `AssistantError`; empty for any other error. */
export const assistantErrorCode = (failure: unknown): string =>
  failure instanceof AssistantError ? failure.code : "";

/** The server no longer has the conversation, so the next question must start a new one. */
export const isConversationGone = (failure: unknown): boolean =>
  assistantErrorCode(failure).includes("CONVERSATION");

/** The assistant is off for everyone or for this pupil; the message gives the reason. */
export const isAccessRefused = (failure: unknown): boolean =>
  ["ASSISTANT_DISABLED", "PUPIL_NOT_ALLOWED"].includes(assistantErrorCode(failure));

/** A rating or a report with invalid data. */
export class AssistantInputError extends Error {
  override name = "AssistantInputError";

  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** Converts an error that was thrown before anything was sent. */
export function toAssistantError(error: unknown): AssistantError {
  if (error instanceof AssistantError) return error;
  if (error instanceof AssistantInputError) return new AssistantError(0, error.code, error.message);
  return new AssistantError(0, "INVALID_INPUT", assistantMessages.feedbackInvalid);
}

const CODE = /^[A-Z][A-Z0-9_]{0,79}$/;
const MAX_MESSAGE = 300;

/** The code and message of an API error, if they are valid. */
export const readFailure = ({ code, message }: Record<string, unknown>) => ({
  code: typeof code === "string" && CODE.test(code) ? code : undefined,
  message:
    typeof message === "string" && message.trim() && message.length <= MAX_MESSAGE
      ? message
      : undefined,
});

export async function assistantErrorFromResponse(response: Response): Promise<AssistantError> {
  const { status } = response;
  const body: unknown = await response.json().catch(() => undefined);
  const failure = isObject(body) && isObject(body.error) ? readFailure(body.error) : undefined;
  const code = failure?.code ?? `HTTP_${status}`;
  return new AssistantError(status, code, failure?.message ?? assistantErrorMessage(code, status));
}
