import { clearTabUser } from "../../core/api/tabUser";
import { hasUnsentWork } from "../../core/api/unsentWork";
import { currentLocale, localePath } from "../../core/locale/locale";
import { confirmLeave } from "../../core/unsaved/leaving";
import { endAllSignInSessions } from "./accountRequests";

/**
 * Ends all sessions of the user, including this one, unless the user wants to keep unsent input.
 */
export async function signOutEverywhere(): Promise<void> {
  const hasUnsentElsewhere = hasUnsentWork();
  if (!(await confirmLeave(undefined, { signsOut: true, hasUnsentElsewhere }))) return;
  await endAllSignInSessions();
  clearTabUser();
  location.assign(localePath("/logowanie", currentLocale()));
}
