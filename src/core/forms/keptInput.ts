import { unsentWork } from "../api/unsentWork";
import type { Operation } from "../loading/WriteRunner";

/**
 * For a change, whether the entry holds it. For a new entry, all entries of the list that are equal to
 * it, or undefined while the list is not loaded: an earlier one may be equal, too.
 */
export type Arrival = boolean | readonly { id: string }[] | undefined;

export interface Keeping {
  /**
   * The name under which the content waits in the tab's memory until the school has it, so that a
   * sign-in that ends or a lost answer takes nothing away. It tells this form, and what it is about,
   * from every other.
   */
  keepAs: string;
  /**
   * It changes what others may change, too. What waited here is then held against what they have
   * written since, and where both changed the same field, the user decides.
   */
  edits?: boolean;
  /**
   * With `edits`, what the server has of it, where the screen loads what others change. Another
   * content builds the form anew: what was typed stays, and is held against it.
   */
  stored?: object;
  /**
   * It shows stored data without `edits`. Only changes are kept then, since what the user has only
   * seen would take the place of newer data. Every other form comes back as its user last saw it.
   */
  onlyChanges?: boolean;
  /** Leaving needs no question, since the content is there again when the form opens again. */
  waits?: boolean;
  /** It never leaves the tab's memory, and a reload asks instead of keeping it. */
  confidential?: boolean;
  /** Finds the body of a write whose answer was lost, even after the form has closed. */
  hasArrived?: (body: object) => Arrival;
  /** The school has what was sent before the form was left and opened again. */
  onArrived?: () => void;
}

export interface Content {
  /** By name, what the user has changed. */
  fields: Map<string, string>;
  /** By name and in the form's order, what all fields showed when they were last read. */
  shown: Map<string, string>;
  /** By name, what the school had in a field that was changed or sent. */
  bases: Map<string, string>;
  operation?: Operation;
  /** A write that may have arrived and is not to be repeated: the user looks for it elsewhere. */
  leftBehind?: Operation;
  /** The write under way: it outlives the form that sent it. */
  outcome?: Promise<unknown>;
  hasArrived?: Keeping["hasArrived"];
  confidential?: boolean;
  /** Brings `fields` and `shown` up to date while the form is open. */
  read?: () => void;
}

interface PackedContent extends Pick<Content, "operation" | "leftBehind"> {
  fields: [string, string][];
  shown: [string, string][];
  bases: [string, string][];
}

export const keptForms = unsentWork<Content>({
  storedAs: "forms",
  pack(content): PackedContent | undefined {
    if (content.confidential) return undefined;
    content.read?.();
    const { fields, shown, bases, operation, leftBehind, outcome } = content;
    return {
      leftBehind,
      fields: [...fields],
      shown: [...shown],
      bases: [...bases],
      // Whoever finds it again won't hear the answer.
      operation: operation && { ...operation, unknown: outcome ? true : operation.unknown },
    };
  },
  unpack: ({ fields, shown, bases, ...operations }: PackedContent) => ({
    fields: new Map(fields),
    shown: new Map(shown),
    bases: new Map(bases),
    ...operations,
  }),
});

/** Whether anything waits under the name of a form. */
export const hasKeptInput = (userId: string, keepAs: string) =>
  keptForms.read(userId, keepAs) !== undefined;

/** Whether any form, open or not, holds text that the school does not have. */
export const hasWaitingInput = (userId: string) =>
  // A decision that may have to be repeated holds none.
  keptForms.names(userId).some((name) => keptForms.read(userId, name)?.fields.size);

/** To be called when a list shows that the form has nothing left to do. */
export const forgetInput = keptForms.drop;

type HasArrived = NonNullable<Keeping["hasArrived"]>;

/** Whether the server has what the last write sent, as far as `hasArrived` can tell. */
export function isInSchool(content: Content, hasArrived?: HasArrived): boolean {
  const operation = content.operation ?? content.leftBehind;
  if (!operation?.unknown) return false;
  const found = hasArrived?.(operation.body);
  if (typeof found !== "object") return found === true;
  const { equals } = operation;
  return equals !== undefined && found.some(({ id }) => !equals.includes(id));
}

/**
 * To be called when a list has loaded: what it shows has arrived after all, and waits no longer. A
 * form that has closed may know only an earlier list, and one found after a reload knows none.
 */
export function forgetArrived(
  userId: string,
  isListed: (name: string, body: object) => Arrival,
): void {
  for (const name of keptForms.names(userId)) {
    const content = keptForms.read(userId, name);
    if (!content) continue;
    const isShown = isInSchool(content, (body) => isListed(name, body));
    if (isShown || isInSchool(content, content.hasArrived)) keptForms.drop(userId, name);
  }
}

/** The id in a form's name that begins with `of`: "new" of `trip new`. */
export const idIn = (name: string, of: string) =>
  name.startsWith(`${of} `) ? name.slice(of.length + 1) : undefined;

/** What was typed for a list's new entries, or into those that it holds, and waits. */
export const waitingForms = {
  changes: keptForms.changes,
  /** By the id in the form's name, whether it may have reached the school. */
  read: (userId: string, of: string) =>
    keptForms.names(userId).flatMap((name) => {
      const id = idIn(name, of);
      const isUnknown = keptForms.read(userId, name)?.operation?.unknown === true;
      return id === undefined ? [] : [{ id, isUnknown }];
    }),
};

/** Fills in a form that is not open yet, in place of what was left in its fields of these names. */
export function leaveInForm(userId: string, keepAs: string, fields: Record<string, string>): void {
  const found = keptForms.read(userId, keepAs);
  const filled = new Map([...(found?.fields ?? []), ...Object.entries(fields)]);
  const { shown = new Map(), bases = new Map() } = found ?? {};
  keptForms.keep(userId, keepAs, { fields: filled, shown, bases });
}

/** To be called when a form closes whose write may have arrived: what was typed waits without it. */
export function leaveWriteBehind(userId: string, keepAs: string): void {
  const content = keptForms.read(userId, keepAs);
  if (!content?.operation) return;
  content.read?.();
  const { operation: leftBehind, read: _, ...typed } = content;
  keptForms.keep(userId, keepAs, { ...typed, leftBehind });
}
