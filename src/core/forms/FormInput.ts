import type { Operation } from "../loading/WriteRunner";
import { Comparison } from "./Comparison";
import type { Clash, ClashSide } from "./clash";
import type { FieldSet } from "./fieldSet";
import type { BrowserField } from "./fieldValue";
import { type Content, isInSchool, type Keeping, keptForms } from "./keptInput";

/**
 * What a user types into one form, from its opening on. It starts with what was left there.
 *
 * | state           | the content holds                  | the form                                |
 * | --------------- | ---------------------------------- | --------------------------------------- |
 * | typing          | `fields` that differ from `starts` | asks before it is left                  |
 * | sending         | `outcome`                          | is locked                               |
 * | outcome unknown | `operation` with `unknown`         | is locked, if the write repeats itself  |
 * | refused         | `operation` without `unknown`      | compares again, if it edits stored data |
 * | arrived         | nothing                            | starts anew                             |
 * | left            | `shown`, too                       | shows it at the next opening            |
 */
export class FormInput {
  /** The write that was under way when the form opened. */
  readonly outcome: Promise<unknown> | undefined;
  /** The form shows what it sent, and nothing else, until the outcome is known. */
  readonly isLocked: boolean;
  /** The fields into which the user has entered secrets since the last save. */
  readonly secrets = new Set<BrowserField>();
  readonly #content: Content;
  readonly #comparison: Comparison;
  /** The fields' values before the user changed them. */
  readonly #starts = new Map<string, string>();
  /** The unsent input of the last opening, in the form's order. */
  readonly #left: Map<string, string>;
  /** The names in `#left` that are not filled in yet. */
  readonly #missing: Set<string>;
  /** Functions that set values without a browser field; see `useFormValue`. */
  readonly #lists = new Map<string, (value: string) => void>();
  #isFilling = false;
  #isTouched = false;

  constructor(
    readonly userId: string,
    readonly keeping: Keeping,
    locks = false,
  ) {
    const { keepAs, hasArrived, edits = false, confidential } = keeping;
    const found = keptForms.read(userId, keepAs);
    // When a form is built anew, the old one is still mounted and has the newest values.
    found?.read?.();
    const isOver = found && isInSchool(found, hasArrived);
    if (isOver) keptForms.drop(userId, keepAs);
    const content: Content = (!isOver && found) || {
      fields: new Map(),
      shown: new Map(),
      bases: new Map(),
    };
    this.#content = content;
    content.hasArrived = hasArrived;
    content.confidential = confidential;
    this.outcome = content.outcome;
    this.isLocked = Boolean(content.outcome || (content.operation?.unknown && locks));
    this.#comparison = new Comparison(content.bases, edits && !this.isLocked);

    // Where stored data are edited, unchanged fields show what others have saved since, unless the
    // write may have arrived.
    const showsAll = !keeping.onlyChanges && !edits;
    const left = new Map([
      ...(showsAll || this.#mayHaveArrived() ? content.shown : []),
      ...content.fields,
    ]);
    // A list that is kept whole holds its own parts, which may stand in other places by now.
    const lists = [...left.keys()].map((name) => `${name}.`);
    this.#left = new Map(
      [...left].filter(([name]) => !lists.some((list) => name.startsWith(list))),
    );
    this.#missing = new Set(this.#left.keys());
  }

  get operation(): Operation | undefined {
    return this.#content.operation;
  }

  /** The fields that the user and someone else have both changed. */
  get clashes() {
    return this.#comparison.clashes;
  }

  readonly isChanged = () =>
    [...this.#content.fields].some(([name, value]) => this.#starts.get(name) !== value);

  /** Call this once the form is there. From then on its fields can be read at any time. */
  attach(form: FieldSet): void {
    this.#content.read = () => this.#read(form);
  }

  /** Call this before the user changes the field. */
  touch(form: FieldSet, name: string): void {
    const value = form.value(name);
    if (value !== undefined && !this.#starts.has(name)) this.#starts.set(name, value);
  }

  change(name: string, value: string): void {
    const { fields, bases } = this.#content;
    if (this.#isFilling) {
      // What the user has only seen is no change.
      if (fields.has(name)) fields.set(name, value);
      else this.#starts.set(name, value);
      return;
    }
    this.#isTouched = true;
    this.#missing.delete(name);
    const start = this.#starts.get(name);
    if (start !== undefined && !bases.has(name)) bases.set(name, start);
    fields.set(name, value);
    // Changed input is no longer what was sent.
    this.#content.leftBehind = undefined;
    this.#store();
  }

  /** Returns the unsent value of a list, if any. `fill` sets another one later. */
  openList(
    name: string,
    label: string,
    start: string,
    fill: (value: string) => void,
  ): string | undefined {
    this.#starts.set(name, start);
    this.#lists.set(name, fill);
    const { fields } = this.#content;
    const value = fields.get(name) ?? this.#left.get(name);
    if (value === undefined || this.#yield(name, value)) return undefined;
    if (!fields.has(name)) this.#starts.set(name, value);
    this.#compare({ name, label, told: "", mine: value, theirs: start });
    return value;
  }

  /**
   * Fills in what was left. Fields whose choices load late, or that depend on another field, follow
   * at a later call.
   */
  fill(form: FieldSet): void {
    const names = [...this.#left.keys()];
    for (const [place, name] of names.entries()) {
      const value = this.#left.get(name);
      if (value === undefined || !this.#missing.has(name)) continue;
      this.touch(form, name);
      if (this.#yield(name, value)) {
        this.#missing.delete(name);
        continue;
      }
      const before = form.value(name);
      const clash = form.clash(name, value);
      this.#fillIn(form, name, value);
      if (form.value(name) !== value) continue;
      this.#missing.delete(name);
      if (clash) this.#compare(clash);
      // One field may set those that follow it, and these were filled in before it.
      if (before !== value && !this.#isTouched && !this.keeping.edits)
        for (const next of names.slice(place + 1)) this.#missing.add(next);
    }
  }

  #fillIn(form: FieldSet, name: string, value: string): void {
    this.#isFilling = true;
    try {
      const fill = this.#lists.get(name);
      if (fill) fill(value);
      else form.fill(name, value);
    } finally {
      this.#isFilling = false;
    }
  }

  /** Shows one side of a clash. */
  choose(form: FieldSet, name: string, side: ClashSide): void {
    const value = this.#comparison.choose(name, side, this.#content.fields.get(name));
    if (value === undefined) return;
    const fill = this.#lists.get(name);
    if (fill) fill(value);
    else form.fill(name, value);
  }

  /** Call this before a write is sent. */
  send(form: FieldSet): void {
    const { bases } = this.#content;
    // The body of the write carries the password, too.
    if (form.asksForPassword()) this.#content.confidential = true;
    this.#read(form);
    for (const [name, value] of this.#content.shown) if (!bases.has(name)) bases.set(name, value);
  }

  /** Call this when a write begins, with what the screen knows by now. */
  start(
    operation: Operation | undefined,
    outcome: Promise<unknown>,
    hasArrived: Keeping["hasArrived"],
  ): void {
    this.#content.hasArrived = hasArrived;
    if (operation && !operation.unknown) {
      const found = hasArrived ? hasArrived(operation.body) : [];
      operation.equals = typeof found === "boolean" ? [] : found?.map(({ id }) => id);
    }
    this.keepOperation(operation, outcome);
  }

  /** A write that is under way, or that may have to be repeated, belongs to the content. */
  keepOperation(operation: Operation | undefined, outcome?: Promise<unknown>): void {
    this.#content.operation = operation;
    this.#content.outcome = outcome;
    if (operation || outcome) this.#keep();
  }

  /** The form closes. Without a change there is nothing to come back to. */
  close(): void {
    this.#content.read?.();
    this.#content.read = undefined;
    if (!this.#waits()) this.drop();
  }

  /** The server has it, or the user has discarded it. */
  readonly drop = (): void => {
    const content = this.#content;
    content.fields.clear();
    content.shown.clear();
    content.operation = undefined;
    content.leftBehind = undefined;
    content.outcome = undefined;
    this.#comparison.clear();
    this.secrets.clear();
    this.#starts.clear();
    this.#left.clear();
    this.#missing.clear();
    const { userId, keeping } = this;
    // Other content may have taken this one's place while it was on its way.
    if (keptForms.read(userId, keeping.keepAs) === content) keptForms.drop(userId, keeping.keepAs);
  };

  /** Takes what all fields show. One field may have changed others since the user typed into them. */
  #read(form: FieldSet): void {
    const { fields, shown } = this.#content;
    const waiting = [...this.#missing].map((name) => [name, this.#left.get(name) ?? ""] as const);
    shown.clear();
    for (const [name, value] of waiting) shown.set(name, value);
    for (const name of form.names()) {
      const value = form.value(name);
      if (value === undefined || this.#missing.has(name)) continue;
      shown.set(name, value);
      if (fields.has(name)) fields.set(name, value);
    }
  }

  #mayHaveArrived = () => Boolean(this.#content.operation?.unknown || this.#content.outcome);

  /** Whether there is anything that the server does not have, or may not have. */
  #waits = () => this.#mayHaveArrived() || this.isChanged();

  #keep(): void {
    keptForms.keep(this.userId, this.keeping.keepAs, this.#content);
  }

  #store(): void {
    if (this.#waits()) this.#keep();
    // Back to the saved values: nothing is unsent.
    else keptForms.drop(this.userId, this.keeping.keepAs);
  }

  #yield(name: string, value: string): boolean {
    const isUnchanged = this.#comparison.isUnchanged(name, value);
    if (isUnchanged) this.#content.fields.delete(name);
    return isUnchanged;
  }

  #compare(clash: Clash): void {
    if (!this.isLocked) this.#comparison.add(clash);
  }
}
