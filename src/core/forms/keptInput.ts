import { unsentWork } from "../api/unsentWork";
import type { Operation } from "../loading/WriteRunner";
import { type Clash, type ClashSide, isUndecided } from "./clash";
import type { FieldSet } from "./fieldSet";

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
  /** Leaving needs no question, since the content is there again when the form opens again. */
  waits?: boolean;
  /** It never leaves the tab's memory, and a reload asks instead of keeping it. */
  confidential?: boolean;
  /**
   * Whether the school has the body of a write whose answer was lost. It may be asked after the form
   * has closed, and then has to know what the school has by that time.
   */
  hasArrived?: (body: object) => boolean;
  /** The school has what was sent before the form was left and opened again. */
  onArrived?: () => void;
}

interface Content {
  /** By name, what the user has changed. */
  fields: Map<string, string>;
  /** By name, all that the last write was sent with. */
  sent: Map<string, string>;
  /** By name, what the school had in a field that was changed or sent. */
  bases: Map<string, string>;
  operation?: Operation;
  /** A write that may have arrived and is not to be repeated: the user looks for it elsewhere. */
  leftBehind?: Operation;
  /** The write under way: it outlives the form that sent it. */
  outcome?: Promise<unknown>;
  hasArrived?: Keeping["hasArrived"];
  confidential?: boolean;
}

export type KeptInput = ReturnType<typeof openInput>;

interface PackedContent extends Pick<Content, "operation" | "leftBehind"> {
  fields: [string, string][];
  sent: [string, string][];
  bases: [string, string][];
}

const kept = unsentWork<Content>({
  storedAs: "forms",
  pack({ fields, sent, bases, outcome, confidential, ...content }): PackedContent | undefined {
    if (confidential) return undefined;
    const { operation, leftBehind } = content;
    return {
      leftBehind,
      fields: [...fields],
      sent: [...sent],
      bases: [...bases],
      // Whoever finds it again won't hear the answer.
      operation: operation && { ...operation, unknown: outcome ? true : operation.unknown },
    };
  },
  unpack: ({ fields, sent, bases, ...operations }: PackedContent) => ({
    fields: new Map(fields),
    sent: new Map(sent),
    bases: new Map(bases),
    ...operations,
  }),
});

/** Whether anything waits under the name of a form. */
export const hasKeptInput = (userId: string, keepAs: string) =>
  kept.read(userId, keepAs) !== undefined;

/** Whether any form, open or not, holds text that the school does not have. */
export const hasWaitingInput = (userId: string) =>
  // A decision that may have to be repeated holds none.
  kept.names(userId).some((name) => kept.read(userId, name)?.fields.size);

/** To be called when a list shows that the form has nothing left to do. */
export const forgetInput = kept.drop;

type HasArrived = NonNullable<Keeping["hasArrived"]>;

function isInSchool(content: Content, hasArrived?: HasArrived): boolean {
  const operation = content.operation ?? content.leftBehind;
  return operation?.unknown === true && hasArrived?.(operation.body) === true;
}

/**
 * To be called when a list has loaded: what it shows has arrived after all, and waits no longer. A
 * form that has closed may know only an earlier list, and one found after a reload knows none.
 */
export function forgetArrived(
  userId: string,
  isListed: (name: string, body: object) => boolean,
): void {
  for (const name of kept.names(userId)) {
    const content = kept.read(userId, name);
    const hasArrived = (body: object) =>
      isListed(name, body) || content?.hasArrived?.(body) === true;
    if (content && isInSchool(content, hasArrived)) kept.drop(userId, name);
  }
}

/** The id in a form's name that begins with `of`: "new" of `trip new`. */
export const idIn = (name: string, of: string) =>
  name.startsWith(`${of} `) ? name.slice(of.length + 1) : undefined;

/** What was typed for a list's new entries, or into those that it holds, and waits. */
export const waitingForms = {
  changes: kept.changes,
  /** By the id in the form's name, whether it may have reached the school. */
  read: (userId: string, of: string) =>
    kept.names(userId).flatMap((name) => {
      const id = idIn(name, of);
      const isUnknown = kept.read(userId, name)?.operation?.unknown === true;
      return id === undefined ? [] : [{ id, isUnknown }];
    }),
};

/** Fills in a form that is not open yet, in place of what was left in its fields of these names. */
export function leaveInForm(userId: string, keepAs: string, fields: Record<string, string>): void {
  const { fields: found = [], bases = new Map() } = kept.read(userId, keepAs) ?? {};
  const filled = new Map([...found, ...Object.entries(fields)]);
  kept.keep(userId, keepAs, { fields: filled, sent: new Map(), bases });
}

/** To be called when a form closes whose write may have arrived: what was typed waits without it. */
export function leaveWriteBehind(userId: string, keepAs: string): void {
  const content = kept.read(userId, keepAs);
  if (!content?.operation) return;
  const { operation: leftBehind, ...typed } = content;
  kept.keep(userId, keepAs, { ...typed, sent: new Map(), leftBehind });
}

/** What a user types into one form, from its opening on; it starts with what was left there. */
export function openInput(userId: string, keeping: Keeping, locks = false) {
  const { keepAs, hasArrived, edits, confidential } = keeping;
  const found = kept.read(userId, keepAs);
  const isOver = found && isInSchool(found, hasArrived);
  if (isOver) kept.drop(userId, keepAs);
  const content: Content = (!isOver && found) || {
    fields: new Map(),
    sent: new Map(),
    bases: new Map(),
  };
  content.hasArrived = hasArrived;
  content.confidential = confidential;
  const { bases } = content;
  // Only a write that may have arrived shows all that it sent: in any other form this would undo
  // what others have changed since.
  const mayHaveArrived = content.operation?.unknown || content.outcome;
  const left = new Map(mayHaveArrived ? content.sent : content.fields);
  /** It shows what it sent, and nothing else, until the outcome is known. */
  const isLocked = Boolean(content.outcome || (content.operation?.unknown && locks));
  const isHeldAgainst = edits && !isLocked;
  let clashes: readonly Clash[] = [];
  /** What fields held before the user came. */
  const starts = new Map<string, string>();
  /** By name, how to fill in what no field of the browser holds. */
  const lists = new Map<string, (value: string) => void>();
  // A list that is kept whole holds its own parts, which may stand in other places by now.
  const leftLists = [...left.keys()].map((name) => `${name}.`);
  const missing = new Map(
    [...left].filter(([name]) => !leftLists.some((list) => name.startsWith(list))),
  );

  function change(name: string, value: string): void {
    const start = starts.get(name);
    if (start !== undefined && !bases.has(name)) bases.set(name, start);
    missing.delete(name);
    content.fields.set(name, value);
    // This was not in what was sent.
    content.leftBehind = undefined;
    // Nobody is to be told that something waits where all is as it was.
    if (waits()) kept.keep(userId, keepAs, content);
    else kept.drop(userId, keepAs);
  }

  const isChanged = () => [...content.fields].some(([name, value]) => starts.get(name) !== value);

  /** Whether there is anything that the school does not have, or may not have. */
  const waits = () => Boolean(content.operation?.unknown || content.outcome) || isChanged();

  /** What was sent as the school had it is no change: whatever stands there now may stay. */
  function yieldUnchanged(name: string, value: string): boolean {
    const isUnchanged = isHeldAgainst === true && bases.get(name) === value;
    if (isUnchanged) content.fields.delete(name);
    return isUnchanged;
  }

  /** Called when what was left takes the place of what the school has. */
  function compare(clash: Clash): void {
    if (isLocked) return;
    const { name, mine, theirs } = clash;
    const base = bases.get(name) ?? theirs;
    if (!isHeldAgainst || base === theirs || mine === theirs) bases.set(name, theirs);
    else clashes = [...clashes, clash];
  }

  return {
    /** As it was left at the last opening. */
    operation: () => content.operation,
    outcome: content.outcome,
    isLocked,
    isChanged,
    change,
    /** Answers what was left of a list; `fill` shows another one. */
    openList(name: string, label: string, start: string, fill: (value: string) => void) {
      starts.set(name, start);
      lists.set(name, fill);
      const value = left.get(name);
      if (value === undefined || yieldUnchanged(name, value)) return undefined;
      compare({ name, label, told: "", mine: value, theirs: start });
      return value;
    },
    /** To be called before the user changes the field. */
    touch(form: FieldSet, name: string) {
      const value = form.value(name);
      if (value !== undefined && !starts.has(name)) starts.set(name, value);
    },
    /** To be called before a write is sent. */
    send(form: FieldSet) {
      // The body of the write carries the password, too.
      if (form.asksForPassword()) content.confidential = true;
      content.sent = new Map(content.fields);
      for (const name of form.names()) {
        const value = form.value(name);
        if (value === undefined) continue;
        content.sent.set(name, value);
        if (!bases.has(name)) bases.set(name, value);
      }
    },
    /** Fills in what was left; fields that wait for choices or for another field follow later. */
    fill(form: FieldSet) {
      for (const [name, value] of missing) {
        this.touch(form, name);
        if (yieldUnchanged(name, value)) {
          missing.delete(name);
          continue;
        }
        const clash = form.clash(name, value);
        form.fill(name, value);
        if (form.value(name) !== value) continue;
        missing.delete(name);
        if (clash) compare(clash);
      }
    },
    /** Where the user and someone else have changed the same. */
    clashes: () => clashes,
    /** Shows one side of a clash; what was typed into the other waits there. */
    choose(form: FieldSet, name: string, side: ClashSide) {
      const clash = clashes.find((one) => one.name === name);
      if (!clash) return;
      const shown = clash.chosen ?? "mine";
      const chosen = { ...clash, [shown]: content.fields.get(name) ?? clash[shown], chosen: side };
      clashes = clashes.map((one) => (one === clash ? chosen : one));
      if (isUndecided(clash)) bases.set(name, clash.theirs);
      const fill = lists.get(name);
      if (fill) fill(chosen[side]);
      else form.fill(name, chosen[side]);
    },
    /** The form closes: what is as it was before waits for nobody. */
    close() {
      if (!waits()) this.drop();
    },
    /** The school has it, or the user has left it behind. */
    drop() {
      content.fields.clear();
      content.sent.clear();
      content.operation = undefined;
      content.leftBehind = undefined;
      content.outcome = undefined;
      bases.clear();
      starts.clear();
      left.clear();
      missing.clear();
      clashes = [];
      // Other content may have taken this one's place while it was on its way.
      if (kept.read(userId, keepAs) === content) kept.drop(userId, keepAs);
    },
    /** A write that is under way, or that may have to be repeated, belongs to the content. */
    keepOperation(operation: Operation | undefined, outcome?: Promise<unknown>) {
      content.operation = operation;
      content.outcome = outcome;
      if (operation || outcome) kept.keep(userId, keepAs, content);
    },
  };
}
