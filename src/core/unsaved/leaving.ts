import { storeUnsentWork } from "../api/unsentWork";
import { Listeners } from "../Listeners";

/**
 * What would happen to input if the user left: `changed` would be lost, `restorable` would be there
 * again when they come back.
 */
export type InputState = "unchanged" | "restorable" | "changed";

/** A part of the screen with input. */
export interface Input {
  /** Its element. Closing a dialog asks only about input inside it. */
  element: () => Element | null;
  state: () => InputState;
  /** Called when the user discards the input. */
  drop: () => void;
  /** Replaces the usual question, if something other than typed text would be lost. */
  words?: LeaveWords;
}

export interface LeaveWords {
  title: string;
  text: string;
  leave: string;
  stay: string;
}

/** The open question; `answer` passes the user's decision to the caller. */
interface Question {
  /** Only unsent input of other screens would be lost. */
  isElsewhere: boolean;
  words?: LeaveWords;
  answer: (leaves: boolean) => void;
}

const inputs = new Set<Input>();
const listeners = new Listeners();
let question: Question | undefined;

/** From now on, the user is asked before this input is lost. Returns a function that ends this. */
export function guardInput(input: Input): () => void {
  inputs.add(input);
  return () => inputs.delete(input);
}

export const hasChangedInput = () => changedInputs(document.documentElement).length > 0;

/** Whether any input is unsaved, even if it would be restored. */
export const hasUnsentInput = () => [...inputs].some((input) => input.state() !== "unchanged");

interface Leaving {
  /** Signing out, which also removes unsent input kept in memory. */
  signsOut?: boolean;
  /** A form of another screen has unsent input. */
  hasUnsentElsewhere?: boolean;
}

/**
 * Asks the user before input is lost, and drops it if they discard it. Returns whether to leave.
 */
export async function confirmLeave(
  within: Element = document.documentElement,
  { signsOut = false, hasUnsentElsewhere = false }: Leaving = {},
): Promise<boolean> {
  const changed = changedInputs(within, signsOut);
  const isElsewhere = !changed.length && hasUnsentElsewhere;
  if (!(changed.length || isElsewhere) || !listeners.size) return true;
  // A second attempt to leave while the question is open does nothing.
  if (question) return false;
  const words = changed.find((input) => input.words)?.words;
  const leaves = await new Promise<boolean>((answer) =>
    setQuestion({ isElsewhere, words, answer }),
  );
  setQuestion(undefined);
  if (leaves) for (const input of changed) input.drop();
  return leaves;
}

function changedInputs(within: Element, includesRestorable = false): Input[] {
  return [...inputs].filter((input) => {
    const element = input.element();
    const state = input.state();
    const isLost = state === "changed" || (includesRestorable && state === "restorable");
    return isLost && element !== null && within.contains(element);
  });
}

function setQuestion(next: Question | undefined): void {
  question = next;
  listeners.notify();
}

/** For the component that shows the question. */
export const leaveQuestion = {
  read: () => question,
  subscribe(listener: () => void): () => void {
    const remove = listeners.listen(listener);
    return () => {
      remove();
      if (!listeners.size) question?.answer(false);
    };
  },
};

// Only the browser's own question can stop a reload or the closing of a tab.
if (typeof window !== "undefined") {
  window.addEventListener("beforeunload", (event) => {
    const isStored = storeUnsentWork();
    if (!isStored || hasUnsentInput()) event.preventDefault();
  });
}
