import { isPersonHere } from "../core/api/sessionEnd";
import { stripLocalePrefix } from "../core/locale/locale";
import type { Bootstrap } from "../core/school/bootstrap";

/**
 * Where a person signs in once their sign-in has ended. A pupil whose time runs has only the PIN to
 * type: opening the link on their card again would lose the answers that wait in this tab.
 */
export function wayBackIn(record: Bootstrap | undefined): string {
  if (record?.user.role !== "STUDENT" || !isPersonHere(record.user.id)) return "/logowanie";
  if (stripLocalePrefix(location.pathname) !== "/app/exams") return "/logowanie";
  const { school, user } = record;
  return `/logowanie?${new URLSearchParams({ school: school.code, student: user.id })}`;
}
