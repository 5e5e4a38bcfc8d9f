import { useSyncExternalStore } from "react";
import { isTabUser, onSessionEnd } from "../../core/api/tabUser";
import { Listeners } from "../../core/Listeners";

/** The last answer in each panel. Never stored on the device, where other users could find it. */
const answers = new Map<string, string>();
const changes = new Listeners();

onSessionEnd(() => {
  answers.clear();
  changes.notify();
});

/**
 * The answer that tells the user where to find help, if the server has flagged a message because
 * they may need an adult. Kept outside the panel: the answer may arrive after the panel has closed,
 * and the server doesn't save it.
 */
export function useSafetyAnswer(panel: string, userId: string) {
  const answer = useSyncExternalStore(changes.listen, () => answers.get(panel) ?? "");
  const setAnswer = (next: string) => {
    // An answer for a user who has signed out must not replace the next user's.
    if (!isTabUser(userId)) return;
    answers.set(panel, next);
    changes.notify();
  };
  return [answer, setAnswer] as const;
}
