import { ApiError } from "../api/apiError";
import { isObject } from "../isObject";
import { announce } from "../school/schoolEvents";
import { hasSameValues } from "./hasSameValues";

interface SavedData<Stored extends object> {
  /** The data to save. */
  sent: object;
  /** The stored data that the form shows: the loaded object itself, not a copy. */
  shown: Stored;
  /** The data that is stored now. Undefined if it was deleted, which the save itself will report. */
  newest: Stored | undefined;
  /** Returns stored data as the form would send it, if the two differ. */
  bodyOf?: (stored: Stored) => object;
}

/**
 * What this user has sent while the form showed these stored data. The server may have saved it
 * although the response was lost, or the new data may still be loading.
 */
const sentSinceLoaded = new WeakMap<object, object[]>();

/**
 * Call this before saving stored data that has no version: without a live connection, the form may
 * show old values, and saving them would undo someone else's change. Then this throws, and the
 * screens reload: a form with `stored` data shows the new values beside the user's input.
 */
export function checkNewest<Stored extends object>(data: SavedData<Stored>): void {
  const { sent, shown, newest, bodyOf = (stored) => stored } = data;
  const ownBodies = [...(sentSinceLoaded.get(shown) ?? []), sent];
  if (newest && hasUnknownValue(bodyOf(newest), [bodyOf(shown), ...ownBodies], sent)) {
    announce("vs:school");
    throw new ApiError("Ktoś zmienił te dane w międzyczasie. Sprawdź je i zapisz ponownie.");
  }
  sentSinceLoaded.set(shown, ownBodies);
}

/** Whether one of the sent keys now has a value that this user has neither seen nor sent. */
const hasUnknownValue = (newest: object, known: readonly object[], sent: object): boolean =>
  Object.entries(sent).some(([key, value]) =>
    isObject(value)
      ? hasUnknownValue(
          partOf(newest, key),
          known.map((one) => partOf(one, key)),
          value,
        )
      : !known.some((one) => hasSameValues(newest, one, [key])),
  );

function partOf(data: object, key: string): object {
  const part: unknown = Object.entries(data).find(([name]) => name === key)?.[1];
  return isObject(part) ? part : {};
}
