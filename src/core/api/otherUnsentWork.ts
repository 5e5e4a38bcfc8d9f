import { tabStorage } from "./tabStorage";
import { storeUnsentWork } from "./unsentWork";

/**
 * What users enter outside of forms: each storage name, with the key that marks work which nobody
 * has to send any more.
 */
const doneKeys = {
  attendance: "outcome",
  "club-reasons": "",
  "club-roll": "",
  copilot: "",
  documents: "savedIn",
  "exam-answers": "isClosed",
  questions: "",
};

/**
 * Whether any screen has unsent input that is not in a form. Reads the tab's storage, since the code
 * of a screen that has not been open since the last reload is not loaded.
 */
export function hasOtherUnsentWork(): boolean {
  storeUnsentWork();
  return Object.entries(doneKeys).some(([kind, doneKey]) => {
    try {
      const stored: [string, object][] = JSON.parse(tabStorage.read(`vs_unsent:${kind}`) ?? "[]");
      return stored.some(([, content]) => !new Map(Object.entries(content)).get(doneKey));
    } catch {
      // Another version of the client stored it.
      return false;
    }
  });
}
