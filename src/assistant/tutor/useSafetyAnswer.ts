import { useSyncExternalStore } from "react";
import { isTabUser, onSessionEnd } from "../../core/api/tabUser";
import { Listeners } from "../../core/Listeners";

/**
 * The last answer in each panel. Never stored on the device, where other users could find it. An
 * object, so that the same text is still a new answer.
 */
const answers = new Map<string, { text: string }>();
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
  const answer = useSyncExternalStore(changes.listen, () => answers.get(panel)?.text ?? "");
  const setAnswer = (next: string) => {
    // An answer for a user who has signed out must not replace the next user's.
    if (!isTabUser(userId)) return;
    answers.set(panel, { text: next });
    changes.notify();
  };
  /** Returns a function that hides the current answer, but not one that arrives in the meantime. */
  const hideLater = () => {
    const current = answers.get(panel);
    return () => {
      if (answers.get(panel) === current) setAnswer("");
    };
  };
  return [answer, setAnswer, hideLater] as const;
}
