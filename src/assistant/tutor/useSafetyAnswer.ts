import { useEffect, useEffectEvent, useSyncExternalStore } from "react";
import { isTabUser, onSessionEnd } from "../../core/api/tabUser";
import { Listeners } from "../../core/Listeners";
import { currentLocale } from "../../core/locale/locale";
import { helpText } from "../callForHelp/helpText";
import { isDistress } from "../callForHelp/isDistress";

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
 *
 * `offerHelp` does the same for a question that got no answer. After a reload, that may be the text
 * in the panel's field.
 */
export function useSafetyAnswer(panel: string, userId: string, text: string) {
  const answer = useSyncExternalStore(changes.listen, () => answers.get(panel) ?? "");
  const setAnswer = (next: string) => {
    // An answer for a user who has signed out must not replace the next user's.
    if (!isTabUser(userId)) return;
    answers.set(panel, next);
    changes.notify();
  };
  const offerHelp = (question: string) => {
    if (isDistress(question)) setAnswer(helpText[currentLocale()]);
  };
  const restore = useEffectEvent(() => {
    if (!answer) offerHelp(text);
  });
  useEffect(() => restore(), []);
  return { answer, setAnswer, offerHelp };
}
