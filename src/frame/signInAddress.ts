import { tabStorage } from "../core/api/tabStorage";
import { isSignedIn, isTabUser } from "../core/api/tabUser";
import { hasUnsentWork } from "../core/api/unsentWork";
import { stripLocalePrefix } from "../core/locale/locale";
import type { Bootstrap } from "../core/school/bootstrap";

/** The codes of a pupil with unsent text, in case the session ends before the next page load. */
const CODES = "vs_unsent:sign-in-codes";

/**
 * The sign-in address after a session has ended. For a pupil who has unsent text or was on the
 * online exams page, it contains the codes from their sign-in card, so they only type the PIN.
 * Opening the card's link again would lose the text in this tab.
 */
export function signInAddress(bootstrap: Bootstrap | undefined): string {
  const codes = bootstrap ? codesFor(bootstrap) : tabStorage.read(CODES);
  return codes ? `/logowanie?${codes}` : "/logowanie";
}

function codesFor({ school, user }: Bootstrap): string | undefined {
  // After signing out, the next user of this tab may be someone else.
  if (user.role !== "STUDENT" || !isTabUser(user.id)) return undefined;
  const isTakingExam = stripLocalePrefix(location.pathname) === "/app/exams";
  if (!isTakingExam && !hasUnsentWork()) return undefined;
  return String(new URLSearchParams({ school: school.code, student: user.id }));
}

/** Call this once the user is known. Returns the function that ends it. */
export function keepSignInCodes(bootstrap: Bootstrap): () => void {
  tabStorage.remove(CODES);
  const store = () => {
    if (document.visibilityState !== "hidden" || !isSignedIn()) return;
    const codes = codesFor(bootstrap);
    if (codes) tabStorage.write(CODES, codes);
    else tabStorage.remove(CODES);
  };
  // The last event before a page closes, also if a phone discards it later.
  document.addEventListener("visibilitychange", store);
  return () => document.removeEventListener("visibilitychange", store);
}
