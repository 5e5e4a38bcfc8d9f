import { ApiError } from "../api/apiError";
import { isObject } from "../isObject";
import { announce } from "../school/schoolEvents";
import { hasSameValues } from "./hasSameValues";

interface SavedData {
  /** The data to save. */
  sent: object;
  /** The stored data that the form shows. */
  shown: object;
  /** The data that is stored now. Undefined if it was deleted, which the save itself will report. */
  newest: object | undefined;
}

/**
 * Call this before saving stored data that has no version: without a live connection, the form may
 * show old values, and saving them would undo someone else's change. Then this throws, and the
 * screens reload: a form with `stored` data shows the new values beside the user's input. After the
 * save, reload the shown data, or the next save would mistake this one for someone else's.
 */
export function checkNewest({ sent, shown, newest }: SavedData): void {
  if (!newest || !undoesChange(sent, shown, newest)) return;
  announce("vs:school");
  throw new ApiError("Ktoś zmienił te dane w międzyczasie. Sprawdź je i zapisz ponownie.");
}

/**
 * Whether saving would replace a value that has changed since the form was opened. If the server
 * already has the sent value, it would not: the user's own save may have arrived without a response.
 */
const undoesChange = (sent: object, shown: object, newest: object): boolean =>
  Object.entries(sent).some(([key, value]) =>
    isObject(value)
      ? undoesChange(value, partOf(shown, key), partOf(newest, key))
      : !hasSameValues(newest, shown, [key]) && !hasSameValues(newest, sent, [key]),
  );

function partOf(data: object, key: string): object {
  const part: unknown = Object.entries(data).find(([name]) => name === key)?.[1];
  return isObject(part) ? part : {};
}
