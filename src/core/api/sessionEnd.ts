import { tabStorage } from "./tabStorage";

type Forget = () => void;

const atEveryEnd = new Set<Forget>();
const withThePerson = new Set<Forget>();

/**
 * The user whose data this tab may hold; empty before the first one and after signing out. Kept
 * over a reload, since other entries of the tab are too.
 */
let person = tabStorage.read("vs_user") ?? "";
let isLasting = false;

/**
 * Calls `forget` whenever the sign-in ends, in whatever way: for caches, streams, recordings and
 * timers, which must never reach the next person. Answers the operation that takes it back.
 */
export function onSessionEnd(forget: Forget): () => void {
  atEveryEnd.add(forget);
  return () => atEveryEnd.delete(forget);
}

/**
 * Calls `forget` when the person signs out or another one comes in their place, but not when their
 * sign-in merely runs out: for what they would miss on coming back.
 */
export function onPersonLeft(forget: Forget): () => void {
  withThePerson.add(forget);
  return () => withThePerson.delete(forget);
}

/** Whether the tab's data is this user's: work that ends late must not leave anything to others. */
export const isPersonHere = (userId: string) => userId !== "" && userId === person;

/** Whether a sign-in of the tab's user lasts, as far as the school has told. */
export const isSignedIn = () => isLasting;

/** To be called with the user of each answer about who is signed in, before anything shows them. */
export function personEntered(userId: string): void {
  if (isLasting && userId === person) return;
  if (person && userId !== person) personLeft();
  person = userId;
  isLasting = true;
  // The end of a sign-in empties the storage of someone who comes back, too.
  tabStorage.write("vs_user", userId);
}

/** The user signed out. */
export function personLeft(): void {
  person = "";
  sessionLost();
  runAll(withThePerson);
}

/** The sign-in has ended elsewhere; the same person may come back. */
export function sessionLost(): void {
  isLasting = false;
  runAll(atEveryEnd);
}

function runAll(forgets: Set<Forget>): void {
  for (const forget of [...forgets]) {
    try {
      forget();
    } catch (failure) {
      // One that fails must not keep the others from forgetting.
      reportError(failure);
    }
  }
}
