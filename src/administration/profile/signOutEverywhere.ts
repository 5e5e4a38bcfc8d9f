import { personLeft } from "../../core/api/sessionEnd";
import { hasWaitingInput } from "../../core/forms/keptInput";
import { currentLocale, localePath } from "../../core/locale/locale";
import { mayLeave } from "../../core/unsaved/leaving";
import { endAllDevices } from "./accountRequests";

/** Ends every sign-in of the user, this one included, unless they want to keep what they typed. */
export async function signOutEverywhere(userId: string): Promise<void> {
  const waitsElsewhere = hasWaitingInput(userId);
  if (!(await mayLeave(undefined, { forGood: true, waitsElsewhere }))) return;
  await endAllDevices();
  personLeft();
  location.assign(localePath("/logowanie", currentLocale()));
}
