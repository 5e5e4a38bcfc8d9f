/*
 * Holds the Polish texts shown to the user and chooses one from an error code and an HTTP status.
 * The choice goes from exact to general: an entry in the table of codes, then the first matching
 * row of patterns, then the range of the status. Since the last step covers every number, there is
 * a text for any code, even an unknown one. The tables refer to texts by key, so a text can be
 * reworded without touching them.
 */
import { ownEntry } from "../../core/text/ownEntry";

export const assistantMessages = {
  busy: "Asystent jest teraz zajęty, spróbuj za chwilę.",
  unavailable: "Asystent jest chwilowo niedostępny.",
  quota: "Wykorzystano limit asystenta.",
  timeout: "Asystent nie odpowiedział na czas. Spróbuj ponownie.",
  login: "Zaloguj się, aby korzystać z asystenta.",
  forbidden: "Brak dostępu do asystenta z tej strony.",
  rateLimited: "Zbyt wiele zapytań. Odczekaj chwilę i spróbuj ponownie.",
  invalid: "Nie udało się przetworzyć wiadomości. Sprawdź jej treść i spróbuj ponownie.",
  tooLarge: "Przesłane dane są zbyt duże.",
  voiceDisabled: "Funkcje głosowe są wyłączone w tej aplikacji.",
  network: "Brak połączenia z asystentem. Sprawdź internet i spróbuj ponownie.",
  interrupted: "Połączenie z asystentem zostało przerwane.",
  aborted: "Przerwano.",
  ASSISTANT_DISABLED: "Asystent AI jest wyłączony w tej aplikacji.",
  feedbackThanks: "Dziękujemy za opinię.",
  reportSent: "Zgłoszenie wysłane. Dziękujemy!",
  consentRequired:
    "Aby wysłać zgłoszenie, zaznacz zgodę na przekazanie pytania i odpowiedzi administratorowi.",
  feedbackDisabled: "Oceny odpowiedzi są wyłączone w tej aplikacji.",
  reportsDisabled: "Zgłoszenia problemów są wyłączone w tej aplikacji.",
  feedbackNotFound: "Tej odpowiedzi nie można już ocenić ani zgłosić.",
  feedbackInvalid: "Nie udało się zapisać opinii. Sprawdź dane i spróbuj ponownie.",
  generic: "Wystąpił błąd asystenta. Spróbuj ponownie.",
} as const;

/**
 * Ties the tables below to the texts: a key that doesn't exist there fails to compile.
 */
type MessageKey = keyof typeof assistantMessages;

/** Codes with an exact meaning, which some of the patterns below would also match. */
const codes: Record<string, MessageKey> = {
  RATE_LIMITED: "rateLimited",
  CONSENT_REQUIRED: "consentRequired",
  FEEDBACK_DISABLED: "feedbackDisabled",
  REPORTS_DISABLED: "reportsDisabled",
  REQUEST_NOT_FOUND: "feedbackNotFound",
  JOB_NOT_FOUND: "feedbackNotFound",
  INVALID_REQUEST_ID: "feedbackInvalid",
  INVALID_RATING: "feedbackInvalid",
  INVALID_KIND: "feedbackInvalid",
  INVALID_NOTE: "feedbackInvalid",
  ASSISTANT_DISABLED: "ASSISTANT_DISABLED",
};

/** Patterns of codes, and statuses, with their message. The first match applies. */
const patterns: readonly (readonly [RegExp, readonly number[], MessageKey])[] = [
  [/^(QUOTA|DAILY|MONTHLY|BUDGET|RATE_LIMIT)|_QUOTA|_LIMIT_EXCEEDED$/, [], "quota"],
  [/BUSY|QUEUE_FULL|CAPACITY|OVERLOADED/, [], "busy"],
  [/TIMEOUT/, [504], "timeout"],
  [/^LOGIN_REQUIRED$/, [], "login"],
  [/^FORBIDDEN_ORIGIN$/, [], "forbidden"],
  [/^VOICE_DISABLED$/, [], "voiceDisabled"],
  [/^PAYLOAD_TOO_LARGE$/, [413], "tooLarge"],
  [/^STREAM_INTERRUPTED$/, [], "interrupted"],
  [/^NETWORK$/, [], "network"],
  [/^ABORTED$/, [], "aborted"],
  [
    /UNAVAILABLE|NOT_READY|OFFLINE|DISABLED|UPSTREAM|PROTOCOL|NETWORK|JOB_FAILED/,
    [503, 502, 401, 403],
    "unavailable",
  ],
];

/** The message for an error whose own message can't be shown. */
export function assistantErrorMessage(code: string, status = 0): string {
  // A row matches by its code or by its status, so the order of rows matters. UPSTREAM_TIMEOUT
  // with 502 stops at the timeout row, although the last row would match both its code and its
  // status. LOGIN_REQUIRED with 401 likewise has to meet its own row before the one that lists
  // 401.
  const match = patterns.find(
    ([pattern, statuses]) => pattern.test(code) || statuses.includes(status),
  );
  // RATE_LIMITED shows why the table of codes goes first: the quota pattern starts with RATE_LIMIT
  // and would claim it.
  return assistantMessages[ownEntry(codes, code) ?? match?.[2] ?? ofStatus(status)];
}

function ofStatus(status: number): MessageKey {
  // Reached by codes such as HTTP_429 that match no row. 422 gives "invalid", while 500 and the
  // default 0 give "generic".
  if (status === 429) return "quota";
  return status >= 400 && status < 500 ? "invalid" : "generic";
}
