import { isObject } from "../../core/isObject";
import { assistantErrorMessage, assistantMessages } from "./messages";

/** Every failure of the assistant's API; its message is shown as it stands. */
export class AssistantError extends Error {
  override name = "AssistantError";

  constructor(
    /** That of the answer that failed; 0 where the client itself gave up. */
    readonly status: number,
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** Empty for a failure that is none of the assistant's. */
export const assistantErrorCode = (failure: unknown): string =>
  failure instanceof AssistantError ? failure.code : "";

/** The school no longer knows the conversation: the next question has to begin another one. */
export const isConversationGone = (failure: unknown): boolean =>
  assistantErrorCode(failure).includes("CONVERSATION");

/** The assistant is off for everyone, or for this pupil; the message says why. */
export const isAccessRefused = (failure: unknown): boolean =>
  ["ASSISTANT_DISABLED", "PUPIL_NOT_ALLOWED"].includes(assistantErrorCode(failure));

/** A rating or a report that can't be sent as it is. */
export class AssistantInputError extends Error {
  override name = "AssistantInputError";

  constructor(
    readonly code: string,
    message: string,
  ) {
    super(message);
  }
}

/** For whatever a check has raised before anything was sent. */
export function toAssistantError(error: unknown): AssistantError {
  if (error instanceof AssistantError) return error;
  if (error instanceof AssistantInputError) return new AssistantError(0, error.code, error.message);
  return new AssistantError(0, "INVALID_INPUT", assistantMessages.feedbackInvalid);
}

const CODE = /^[A-Z][A-Z0-9_]{0,79}$/;
const MESSAGE = 300;

/** What the API says of a failure, as far as it can be trusted to be a code and a sentence. */
export const readFailure = ({ code, message }: Record<string, unknown>) => ({
  code: typeof code === "string" && CODE.test(code) ? code : undefined,
  message:
    typeof message === "string" && message.trim() && message.length <= MESSAGE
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
