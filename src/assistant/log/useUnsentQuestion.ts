import { type Dispatch, type SetStateAction, useSyncExternalStore } from "react";
import { storeUnsentWork, unsentWork } from "../../core/api/unsentWork";
import { useSchool } from "../../core/school/SchoolContext";

interface Question {
  text: string;
  /** Questions that are waiting for their answers. */
  sent?: readonly string[];
}

const joined = (...texts: string[]) => texts.filter(Boolean).join("\n");

const questions = unsentWork<Question>({
  storedAs: "questions",
  // After a reload, an answer can't be received any more: offer its question again.
  pack: ({ text, sent = [] }): Question => ({ text: joined(...sent, text) }),
});

/**
 * The question that the user has typed in a panel but not sent. It is still there when the panel is
 * opened again, even after a new sign-in, so leaving the screen needs no warning.
 *
 * `waitFor` takes a sent question out of the field, so that the user does not send it again when
 * they come back before the answer. If there is none, the question returns to the field, before the
 * text that was typed meanwhile.
 *
 * Both functions also work after the panel was closed.
 */
export function useUnsentQuestion(panel: string) {
  const { id } = useSchool().b.user;
  const read = () => questions.read(id, panel) ?? { text: "" };
  const text = useSyncExternalStore(questions.changes.subscribe, () => read().text);

  function change(next: Question) {
    const { text, sent = [] } = { ...read(), ...next };
    if (text || sent.length) questions.keep(id, panel, { text, sent });
    else questions.drop(id, panel);
  }

  const setText: Dispatch<SetStateAction<string>> = (next) =>
    change({ text: typeof next === "function" ? next(read().text) : next });

  async function waitFor<Answer>(question: string, answer: Promise<Answer>): Promise<Answer> {
    change({ text: "", sent: [...(read().sent ?? []), question] });
    const others = () => read().sent?.filter((one) => one !== question);
    try {
      const received = await answer;
      change({ text: read().text, sent: others() });
      // Otherwise, a reload could bring the answered question back.
      storeUnsentWork();
      return received;
    } catch (failure) {
      change({ text: joined(question, read().text), sent: others() });
      throw failure;
    }
  }

  return { text, setText, waitFor };
}
