import type { Store } from "../store/openStore";
import type { StoredRecord } from "../store/records";
import type { User } from "../store/users";
import { peopleOf } from "./peopleOf";

/**
 * The users for whom an announcement is meant, except its author. An announcement to a class is for
 * its families, and for its staff only if they are the audience.
 */
export function readersOf(
  store: Store,
  { schoolId, classId, ownerId, data }: StoredRecord<"announcements">,
): User[] {
  const { pupils, parents, staff } = peopleOf(store, schoolId, classId);
  const readers = {
    Wszyscy: [...(classId ? [] : staff), ...parents, ...pupils],
    Pracownicy: staff,
    Rodzice: parents,
    Uczniowie: pupils,
  }[data.audience];
  return readers.filter(({ id }) => id !== ownerId);
}
