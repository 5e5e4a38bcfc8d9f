import { storeUnsentWork } from "../api/unsentWork";
import { Listeners } from "../Listeners";

/**
 * What leaving would do to input: `changed` is lost, `waiting` is there again when the user comes
 * back to it.
 */
export type InputState = "unchanged" | "waiting" | "changed";

/** A place on the screen that holds input. */
export interface Input {
  /** Where it stands: closing a dialog asks only for what is inside. */
  element: () => Element | null;
  state: () => InputState;
  /** The user leaves it behind. */
  drop: () => void;
  /** Asked in place of the usual question, where something else than typed text would be lost. */
  words?: LeaveWords;
}

export interface LeaveWords {
  title: string;
  text: string;
  leave: string;
  stay: string;
}

/** What the user is being asked; the answer goes to whoever wants to leave. */
interface Question {
  /** Nothing on this screen would be lost, but what waits on others. */
  isElsewhere: boolean;
  words?: LeaveWords;
  answer: (leaves: boolean) => void;
}

const inputs = new Set<Input>();
const listeners = new Listeners();
let question: Question | undefined;

/** Guards the input until the answered operation is called. */
export function guardInput(input: Input): () => void {
  inputs.add(input);
  return () => inputs.delete(input);
}

export const hasChangedInput = () => changedInputs(document.documentElement).length > 0;

/** Whether there is any input that the school does not have yet, a lost answer's included. */
export const hasUnsentInput = () => [...inputs].some((input) => input.state() !== "unchanged");

interface Leaving {
  /** By signing out, which drops what waits in the tab's memory too. */
  forGood?: boolean;
  /** Input waits in a form that is not open. */
  waitsElsewhere?: boolean;
}

/**
 * Answers whether the user may leave: at once where nothing would be lost, else when they have
 * chosen. They are asked once; what they have left behind is asked for no more.
 */
export async function mayLeave(
  within: Element = document.documentElement,
  { forGood = false, waitsElsewhere = false }: Leaving = {},
): Promise<boolean> {
  const changed = changedInputs(within, forGood);
  const isElsewhere = !changed.length && waitsElsewhere;
  if (!(changed.length || isElsewhere) || !listeners.size) return true;
  // A second wish to leave while the question is open adds nothing to it.
  if (question) return false;
  const words = changed.find((input) => input.words)?.words;
  const leaves = await new Promise<boolean>((answer) => ask({ isElsewhere, words, answer }));
  ask(undefined);
  if (leaves) for (const input of changed) input.drop();
  return leaves;
}

function changedInputs(within: Element, alsoWaiting = false): Input[] {
  return [...inputs].filter((input) => {
    const element = input.element();
    const state = input.state();
    const isLost = state === "changed" || (alsoWaiting && state === "waiting");
    return isLost && element !== null && within.contains(element);
  });
}

function ask(next: Question | undefined): void {
  question = next;
  listeners.notify();
}

/** For the one component that shows the question. */
export const leaveQuestion = {
  read: () => question,
  follow(listener: () => void): () => void {
    const remove = listeners.listen(listener);
    return () => {
      remove();
      if (!listeners.size) question?.answer(false);
    };
  },
};

// A reload or a closed tab can be stopped by the browser's own question only.
if (typeof window !== "undefined") {
  window.addEventListener("beforeunload", (event) => {
    const isStored = storeUnsentWork();
    if (!isStored || hasUnsentInput()) event.preventDefault();
  });
}
