import { isTabUser } from "../core/api/tabUser";
import { stripLocalePrefix } from "../core/locale/locale";
import type { Bootstrap } from "../core/school/bootstrap";

/**
 * The sign-in address after a session has ended. For a pupil who was on the online exams page, it
 * contains the codes from their sign-in card, so they only type the PIN. Opening the card's link
 * again would lose unsent exam answers in this tab.
 */
export function signInAddress(bootstrap: Bootstrap | undefined): string {
  // After signing out, the next user of this tab may be someone else.
  if (bootstrap?.user.role !== "STUDENT" || !isTabUser(bootstrap.user.id)) return "/logowanie";
  if (stripLocalePrefix(location.pathname) !== "/app/exams") return "/logowanie";
  const { school, user } = bootstrap;
  return `/logowanie?${new URLSearchParams({ school: school.code, student: user.id })}`;
}
