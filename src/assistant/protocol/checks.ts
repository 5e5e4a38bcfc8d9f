/*
 * Turns untyped values into ratings, reports and action calls that callers can use with full
 * types. Ratings and reports first pass through objectOf, then throw an AssistantInputError at the
 * first field that fails, so the order of the checks decides which code and message come out.
 * Action calls follow another rule: an invalid one gives undefined instead of an error, so one bad
 * call doesn't end the turn that contained it.
 */
import { isObject } from "../../core/isObject";
import { isUuid } from "../../core/text/uuid";
import { AssistantInputError } from "./errors";
import { assistantLimits } from "./limits";
import { assistantMessages } from "./messages";

export const assistantReportKinds = ["wrong", "unsafe", "other"] as const;

export type AssistantReportKind = (typeof assistantReportKinds)[number];

interface AssistantRating {
  requestId: string;
  rating: 1 | -1;
}

interface AssistantReport {
  requestId: string;
  kind: AssistantReportKind;
  includeText: true;
  note?: string;
}

/** An action that the assistant asks the page to run. */
export interface AssistantActionCall {
  id: string;
  name: string;
  arguments: Record<string, unknown>;
}

/**
 * One letter, then at most 63 letters, digits or underscores: a name of 64 characters passes and
 * one of 65 fails.
 */
export const actionNamePattern = /^[a-zA-Z][a-zA-Z0-9_]{0,63}$/;

/**
 * Ids are put in lower case so that the same id in capitals gives an equal string.
 */
function validateAnswerRequestId(value: unknown): string {
  if (isUuid(value)) return value.toLowerCase();
  throw new AssistantInputError("INVALID_REQUEST_ID", "Nieprawidłowy identyfikator odpowiedzi.");
}

export function validateAssistantRating(input: unknown): AssistantRating {
  const { requestId, rating } = objectOf(input);
  const id = validateAnswerRequestId(requestId);
  if (rating === 1 || rating === -1) return { requestId: id, rating };
  throw new AssistantInputError("INVALID_RATING", "Ocena musi mieć wartość 1 albo -1.");
}

export function validateAssistantReport(input: unknown): AssistantReport {
  const { requestId, kind, note, includeText } = objectOf(input);
  // Check consent first: without it the other fields don't matter.
  if (includeText !== true) {
    throw new AssistantInputError("CONSENT_REQUIRED", assistantMessages.consentRequired);
  }
  const id = validateAnswerRequestId(requestId);
  // Returning the constant found, not the input, narrows the type from unknown to
  // AssistantReportKind.
  const known = assistantReportKinds.find((one) => one === kind);
  if (!known) throw new AssistantInputError("INVALID_KIND", "Nieprawidłowy rodzaj zgłoszenia.");
  const text = noteOf(note);
  // A missing or blank note arrives here as an empty string. Spreading that adds no key, so the
  // result has no note at all.
  return { requestId: id, kind: known, includeText, ...(text && { note: text }) };
}

/** Returns undefined for an invalid call, which is ignored. */
export function validateActionCall(value: unknown): AssistantActionCall | undefined {
  if (!isObject(value)) return undefined;
  const { id, name, arguments: given } = value;
  const isCall =
    typeof id === "string" &&
    typeof name === "string" &&
    actionNamePattern.test(name) &&
    isObject(given);
  return isCall ? { id, name, arguments: given } : undefined;
}

function objectOf(input: unknown): Record<string, unknown> {
  if (isObject(input)) return input;
  throw new AssistantInputError("INVALID_INPUT", "Nieprawidłowe zapytanie.");
}

function noteOf(note: unknown): string {
  const text = note ?? "";
  // The length is measured before trimming, so 501 blanks are refused although nothing would
  // remain of them.
  if (typeof text === "string" && text.length <= assistantLimits.reportNote) return text.trim();
  throw new AssistantInputError(
    "INVALID_NOTE",
    `Opis może mieć najwyżej ${assistantLimits.reportNote} znaków.`,
  );
}
