import { hasOtherUnsentWork } from "../api/otherUnsentWork";
import { unsentWork } from "../api/unsentWork";
import type { Operation } from "../loading/WriteRunner";

/**
 * What the server's data says about a sent form. For a change: whether it was saved. For a new
 * entry: all entries with the same content, since an older one may have it, too. Undefined while
 * the data loads.
 */
export type SavedMatch = boolean | readonly { id: string }[] | undefined;

export interface DraftOptions {
  /**
   * The key under which unsent input is kept after the form has closed or the session has ended. It
   * must identify the form and the item that it edits.
   */
  draftKey: string;
  /**
   * The form changes data that others may change, too. When it opens again, unsent input is
   * compared with the server's newest values; where both sides changed a field, the user decides.
   */
  detectsConflicts?: boolean;
  /**
   * With `detectsConflicts`: the stored data that the form shows. When it changes, React replaces
   * the form, which keeps the user's input and looks for conflicts.
   */
  stored?: object;
  /**
   * For a form that shows stored data without `detectsConflicts`: only changes are kept, since old
   * values would replace newer data. Every other form comes back as the user last saw it.
   */
  onlyChanges?: boolean;
  /**
   * Closing the form doesn't ask about unsent input, since it is there again at the next opening.
   */
  closesSilently?: boolean;
  /** The input is kept in memory only, and the browser asks before a reload. */
  confidential?: boolean;
  /**
   * Looks for the sent body in the server's data, after a write whose response was lost. Also
   * called after the form has closed.
   */
  findSaved?: (body: object) => SavedMatch;
  /** If the user closes and reopens the form during a write: called when that write succeeds. */
  onFoundSaved?: () => void;
}

/** What is kept of one form: its unsent input and the state of its write. */
export interface KeptForm {
  /** The fields that the user changed, by name. */
  fields: Map<string, string>;
  /** The last known values of all fields, by name and in the form's order. */
  shown: Map<string, string>;
  /** The server's value of each changed or sent field, by name. */
  bases: Map<string, string>;
  operation?: Operation;
  /**
   * A write that may have arrived but must not be repeated, since the user checks the result
   * elsewhere.
   */
  leftBehind?: Operation;
  /** The running write, which outlives its form. */
  outcome?: Promise<unknown>;
  findSaved?: DraftOptions["findSaved"];
  confidential?: boolean;
  /** Brings `fields` and `shown` up to date while the form is open. */
  read?: () => void;
}

interface PackedForm extends Pick<KeptForm, "operation" | "leftBehind"> {
  fields: [string, string][];
  shown: [string, string][];
  bases: [string, string][];
}

export const keptForms = unsentWork<KeptForm>({
  storedAs: "forms",
  pack(content): PackedForm | undefined {
    if (content.confidential) return undefined;
    content.read?.();
    const { fields, shown, bases, operation, leftBehind, outcome } = content;
    return {
      leftBehind,
      fields: [...fields],
      shown: [...shown],
      bases: [...bases],
      // After a reload, the response can't be received any more.
      operation: operation && { ...operation, unknown: outcome ? true : operation.unknown },
    };
  },
  unpack: ({ fields, shown, bases, ...operations }: PackedForm) => ({
    fields: new Map(fields),
    shown: new Map(shown),
    bases: new Map(bases),
    ...operations,
  }),
});

/** Whether a form has unsent input. */
export const hasKeptInput = (userId: string, draftKey: string) =>
  keptForms.read(userId, draftKey) !== undefined;

/** Whether any form or other input, on this screen or another one, is unsent. */
export const hasUnsentText = (userId: string) =>
  hasOtherUnsentWork() ||
  // Don't count pending writes of forms without fields, such as a confirmation.
  keptForms.keys(userId).some((draftKey) => keptForms.read(userId, draftKey)?.fields.size);

/** Call this once the list shows that the server has the form's content. */
export const dropInput = keptForms.drop;

type FindSaved = NonNullable<DraftOptions["findSaved"]>;

/** Whether the server has what the last write sent, as far as `findSaved` can tell. */
export function isOnServer(content: KeptForm, findSaved?: FindSaved): boolean {
  const operation = content.operation ?? content.leftBehind;
  if (!operation?.unknown) return false;
  const found = findSaved?.(operation.body);
  if (typeof found !== "object") return found === true;
  // An equal entry that did not exist before the write must be the one that it created.
  const { equals } = operation;
  return equals !== undefined && found.some(({ id }) => !equals.includes(id));
}

/**
 * Call this when a list has loaded. It removes unsent input that has arrived according to this
 * list: the closed form may know only an older list, or none after a reload.
 */
export function dropSavedInput(
  userId: string,
  isListed: (draftKey: string, body: object) => SavedMatch,
): void {
  for (const draftKey of keptForms.keys(userId)) {
    const content = keptForms.read(userId, draftKey);
    if (!content) continue;
    const isInList = isOnServer(content, (body) => isListed(draftKey, body));
    if (isInList || isOnServer(content, content.findSaved)) keptForms.drop(userId, draftKey);
  }
}

/** The second part of a draft key, if `of` is the first: "new" for `trip new` and `of` "trip". */
export const idInDraftKey = (draftKey: string, of: string) =>
  draftKey.startsWith(`${of} `) ? draftKey.slice(of.length + 1) : undefined;

/** Unsent input for new entries of a list, and for existing ones. */
export const unsentForms = {
  changes: keptForms.changes,
  /** The ids in the forms' draft keys, and whether the last write may have arrived. */
  read: (userId: string, of: string) =>
    keptForms.keys(userId).flatMap((draftKey) => {
      const id = idInDraftKey(draftKey, of);
      const isUnknown = keptForms.read(userId, draftKey)?.operation?.unknown === true;
      return id === undefined ? [] : [{ id, isUnknown }];
    }),
};

/** Fills in fields of a form that is not open yet. Its other fields keep their unsent input. */
export function prefillForm(
  userId: string,
  draftKey: string,
  fields: Record<string, string>,
): void {
  const found = keptForms.read(userId, draftKey);
  const filled = new Map([...(found?.fields ?? []), ...Object.entries(fields)]);
  const { shown = new Map(), bases = new Map() } = found ?? {};
  keptForms.keep(userId, draftKey, { fields: filled, shown, bases });
}

/**
 * Call this when a form closes whose write may have arrived: the input stays, the write is not
 * repeated.
 */
export function abandonWrite(userId: string, draftKey: string): void {
  const content = keptForms.read(userId, draftKey);
  if (!content?.operation) return;
  content.read?.();
  const { operation: leftBehind, read: _, ...typed } = content;
  keptForms.keep(userId, draftKey, { ...typed, leftBehind });
}
