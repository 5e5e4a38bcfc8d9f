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
  /** The fields belong together: once one is changed, all count as the user's values. */
  isOneAnswer?: boolean;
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
  /**
   * The form can't be sent without a class. Users who have none yet find their input again when they
   * have created one. A text is the error for those who can't create one themselves.
   */
  needsClass?: boolean | string;
  /** The input is kept in memory only, and the browser asks before a reload. */
  confidential?: boolean;
  /**
   * Looks for the sent body in the server's data, after a write whose response was lost. Also
   * called after the form has closed.
   */
  findSaved?: (body: object) => SavedMatch;
  /** If the user closes and reopens the form during a write: called when that write succeeds. */
  onEarlierWriteDone?: () => void;
  /**
   * Called when `findSaved` finds the sent body while the form is still open. Without this, the
   * form stays as it is until the user repeats the write.
   */
  onFoundSaved?: () => void;
}

/** The last known value of one field. */
export interface KeptValue {
  value: string;
  /** Only if the user has changed the field: its value before that. */
  before?: string;
}

/** What is kept of one form: its unsent input and the state of its write. */
export interface KeptContent {
  /** All fields by name, in the form's order. */
  values: Map<string, KeptValue>;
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
  /** Brings `values` up to date while the form is open. */
  read?: () => void;
}

interface PackedForm extends Pick<KeptContent, "operation" | "leftBehind"> {
  values: [string, KeptValue][];
}

/** What a tab has stored that was open during the last update of the client. */
interface EarlierForm extends Pick<KeptContent, "operation" | "leftBehind"> {
  /** The changed fields. */
  fields: [string, string][];
  /** All fields. */
  shown: [string, string][];
  /** The server's values of the changed fields. */
  bases: [string, string][];
}

export const isChanged = ({ value, before }: KeptValue) => before !== undefined && value !== before;

/** Whether the user has changed any field. */
export const hasChanges = ({ values }: KeptContent) => [...values.values()].some(isChanged);

export const keptForms = unsentWork<KeptContent>({
  storedAs: "forms",
  // A pending write of a form without fields, such as a confirmation, has no text to lose.
  isUnsent: hasChanges,
  pack(content): PackedForm | undefined {
    content.read?.();
    const { values, operation, leftBehind, outcome, confidential } = content;
    if (confidential || operation?.hasSecrets || leftBehind?.hasSecrets) return undefined;
    return {
      leftBehind,
      values: [...values],
      // After a reload, the response can't be received any more.
      operation: operation && { ...operation, unknown: outcome ? true : operation.unknown },
    };
  },
  unpack(packed: PackedForm | EarlierForm): KeptContent | undefined {
    const values = new Map("values" in packed ? packed.values : valuesOf(packed));
    const { operation, leftBehind } = packed;
    const isUnsent = hasChanges({ values }) || operation?.unknown;
    return isUnsent ? { values, operation, leftBehind } : undefined;
  },
});

function valuesOf({ fields, shown, bases }: EarlierForm): [string, KeptValue][] {
  const before = new Map(bases);
  return [
    ...shown.map(([name, value]): [string, KeptValue] => [name, { value }]),
    ...fields.map(([name, value]): [string, KeptValue] => [
      name,
      { value, before: before.get(name) ?? "" },
    ]),
  ];
}

/** Whether a form has unsent input. */
export const hasKeptInput = (userId: string, draftKey: string) =>
  keptForms.read(userId, draftKey) !== undefined;

/** Call this once the list shows that the server has the form's content. */
export const dropInput = keptForms.drop;

type FindSaved = NonNullable<DraftOptions["findSaved"]>;

/** Whether the server has what the last write sent, as far as `findSaved` can tell. */
export function isOnServer(content: KeptContent, findSaved?: FindSaved): boolean {
  const operation = content.operation ?? content.leftBehind;
  // The response to a running write will tell.
  if (!operation?.unknown || content.outcome) return false;
  const found = findSaved?.(operation.body);
  if (typeof found !== "object") return found === true;
  // An equal entry that did not exist before the write must be the one that it created.
  const { equals } = operation;
  return equals !== undefined && found.some(({ id }) => !equals.includes(id));
}

/**
 * Call this when a list has loaded. It removes unsent input that has arrived according to this
 * list: the closed form may know only an older list, or none after a reload. Returns the draft keys
 * of the removed input.
 */
export function dropSavedInput(
  userId: string,
  isListed: (draftKey: string, body: object) => SavedMatch,
): string[] {
  const saved = keptForms.keys(userId).filter((draftKey) => {
    const content = keptForms.read(userId, draftKey);
    if (!content) return false;
    const isInList = isOnServer(content, (body) => isListed(draftKey, body));
    return isInList || isOnServer(content, content.findSaved);
  });
  for (const draftKey of saved) keptForms.drop(userId, draftKey);
  return saved;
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
  const values = new Map(keptForms.read(userId, draftKey)?.values);
  for (const [name, value] of Object.entries(fields)) values.set(name, { value, before: "" });
  keptForms.keep(userId, draftKey, { values });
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
