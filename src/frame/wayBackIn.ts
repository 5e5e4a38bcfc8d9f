import { isPersonHere } from "../core/api/sessionEnd";
import { stripLocalePrefix } from "../core/locale/locale";
import type { Bootstrap } from "../core/school/bootstrap";

/**
 * The sign-in address after a session has ended. For a pupil it contains the code from their card,
 * so only the PIN is missing: opening the card's link again would lose unsent test answers in this
 * tab.
 */
export function wayBackIn(record: Bootstrap | undefined): string {
  if (record?.user.role !== "STUDENT" || !isPersonHere(record.user.id)) return "/logowanie";
  if (stripLocalePrefix(location.pathname) !== "/app/exams") return "/logowanie";
  const { school, user } = record;
  return `/logowanie?${new URLSearchParams({ school: school.code, student: user.id })}`;
}
