import { clearTabUser } from "../../core/api/tabUser";
import { hasUnsentText } from "../../core/forms/keptInput";
import { currentLocale, localePath } from "../../core/locale/locale";
import { confirmLeave } from "../../core/unsaved/leaving";
import { endAllSignInSessions } from "./accountRequests";

/**
 * Ends all sessions of the user, including this one, unless the user wants to keep unsent input.
 */
export async function signOutEverywhere(userId: string): Promise<void> {
  const hasUnsentElsewhere = hasUnsentText(userId);
  if (!(await confirmLeave(undefined, { signsOut: true, hasUnsentElsewhere }))) return;
  await endAllSignInSessions();
  clearTabUser();
  location.assign(localePath("/logowanie", currentLocale()));
}
