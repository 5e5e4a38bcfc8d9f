import type { Operation } from "../loading/WriteRunner";
import { type Conflict, type ConflictSide, isUndecided } from "./conflict";
import type { FieldAccess } from "./fieldAccess";
import type { BrowserField } from "./fieldValue";
import {
  type DraftOptions,
  hasChanges,
  isChanged,
  isOnServer,
  type KeptContent,
  keptForms,
} from "./keptInput";

/**
 * The input of one open form. It begins with the unsent input of the last opening.
 *
 * | state           | `#content` has                      | the form                                    |
 * | --------------- | ----------------------------------- | ------------------------------------------- |
 * | typing          | `values` with `before`              | asks before it closes                       |
 * | sending         | `outcome`                           | is locked                                   |
 * | outcome unknown | `operation` with `unknown`          | is locked if `locksWhileUnknown`            |
 * | refused         | `operation` without `unknown`       | shows the error and can be sent again       |
 * | saved           | `values` without `before`           | treats its current values as saved          |
 */
export class FormInput {
  /** The write that was still running when the form opened. */
  readonly outcome: Promise<unknown> | undefined;
  /** The form shows what it sent, and nothing else, until the outcome is known. */
  readonly isLocked: boolean;
  /** The fields into which the user has entered secrets since the last save. */
  readonly secrets = new Set<BrowserField>();
  /** The fields that the user and someone else have both changed. */
  conflicts: readonly Conflict[] = [];
  /** Whether the form changes an existing entry. If not, it is for a new one. */
  readonly #showsStoredData: boolean;
  readonly #content: KeptContent;
  /** The names of the fields that show their values of the last opening, in the form's order. */
  readonly #restored: readonly string[];
  /** Fields in `#restored` that are not filled in yet, with what they show meanwhile. */
  readonly #waiting: Map<string, string | undefined>;
  /** Functions that show values without a browser field; see `useFormValue`. */
  readonly #setters = new Map<string, (value: string) => void>();
  #form: FieldAccess | undefined;

  constructor(
    readonly userId: string,
    readonly options: DraftOptions,
    private readonly locksWhileUnknown = false,
  ) {
    const { draftKey, findSaved, detectsConflicts, onlyChanges, isOneAnswer } = options;
    const found = keptForms.read(userId, draftKey);
    // If React replaces a form, the old one is still mounted and has the newest values.
    found?.read?.();
    const isSaved = found && isOnServer(found, findSaved);
    if (isSaved) keptForms.drop(userId, draftKey);
    const content: KeptContent = (!isSaved && found) || { values: new Map() };
    this.#content = content;
    content.findSaved = findSaved;
    content.confidential = options.confidential;
    this.outcome = content.outcome;
    this.isLocked = Boolean(content.outcome || (content.operation?.unknown && locksWhileUnknown));

    this.#showsStoredData = Boolean(detectsConflicts || onlyChanges);
    const isWhole = this.isLocked || !this.#showsStoredData || (isOneAnswer && hasChanges(content));
    const unsent = [...content.values].filter(([, one]) => isWhole || isChanged(one));
    // If `classes` is kept as one value, skip `classes.0.name`: the order may have changed.
    const lists = unsent.map(([name]) => `${name}.`);
    const restored = unsent.filter(([name]) => !lists.some((list) => name.startsWith(list)));
    content.values = new Map(restored);
    if (isOneAnswer)
      for (const [name, one] of restored) content.values.set(name, { before: one.value, ...one });
    this.#restored = restored.map(([name]) => name);
    this.#waiting = new Map(this.#restored.map((name) => [name, undefined]));
  }

  get operation(): Operation | undefined {
    return this.#content.operation;
  }

  readonly isChanged = () => hasChanges(this.#content);

  /** Whether the server has what the form has sent, although the response was lost. */
  hasArrived = (findSaved: DraftOptions["findSaved"]) => isOnServer(this.#content, findSaved);

  /**
   * Ask this when a locked form has learned the outcome. It still shows all that was sent; after a
   * restart, it shows the server's newest values and what the user has changed.
   */
  get needsRestart(): boolean {
    const staysLocked = this.locksWhileUnknown && this.operation?.unknown;
    return this.#showsStoredData && !staysLocked;
  }

  /** Call this once the form has rendered. From then on its fields can be read at any time. */
  attach(form: FieldAccess): void {
    this.#form = form;
    this.#content.read = this.read;
    this.read();
  }

  /**
   * Notes what the fields show. Call this before the user changes a field, since a change in one
   * may also have changed others.
   */
  readonly read = (): void => {
    const form = this.#form;
    if (!form) return;
    const last = this.#content.values;
    const values: KeptContent["values"] = new Map();
    for (const name of new Set([...form.names(), ...last.keys()])) {
      const one = last.get(name);
      const isHeld = this.#waiting.has(name) || this.#setters.has(name);
      const value = isHeld ? one?.value : form.value(name);
      if (value !== undefined) values.set(name, { ...one, value });
      // The field may come back.
      else if (one?.before !== undefined) values.set(name, one);
    }
    this.#content.values = values;
  };

  /** Call this when the value has changed. */
  change(name: string, value: string): void {
    const { values } = this.#content;
    const last = values.get(name);
    // The form has filled in this value by itself.
    if (last?.value === value) return;
    const before = this.#waiting.get(name) ?? last?.before ?? last?.value ?? "";
    this.#waiting.delete(name);
    // This field may set the ones after it, so what the user has only seen there is out of date.
    for (const next of this.#restored.slice(this.#restored.indexOf(name) + 1))
      if (values.get(next)?.before === undefined) this.#waiting.delete(next);
    values.set(name, { value, before });
    // An earlier write may have arrived, but it doesn't contain this input.
    const { operation } = this.#content;
    this.#content.leftBehind = undefined;
    if (operation && !this.locksWhileUnknown)
      this.#content.operation = { ...operation, unknown: undefined };
    this.#keepIfUnsent();
  }

  /**
   * Registers a value without a browser field. Returns the user's unsent value, if any; `show`
   * shows another one later.
   */
  openValue(
    name: string,
    label: string,
    start: string,
    show: (value: string) => void,
  ): string | undefined {
    this.#setters.set(name, show);
    const { values } = this.#content;
    const kept = values.get(name);
    if (kept?.before === undefined) {
      if (!this.#waiting.has(name)) values.set(name, { value: start });
      return undefined;
    }
    this.#waiting.delete(name);
    this.#compare({ name, label, theirText: "", mine: kept.value, theirs: start });
    return kept.value;
  }

  /**
   * Fills in the unsent input. Call this after each render: some choices load late or depend on
   * another field.
   */
  fill(): void {
    const { values } = this.#content;
    /** Other values were only seen: they may belong to what an earlier field shows. */
    const isSure = (name: string) => this.isLocked || values.get(name)?.before !== undefined;
    let isWaiting = false;
    for (const [index, name] of this.#restored.entries()) {
      const value = values.get(name)?.value;
      if (value === undefined || !this.#waiting.has(name)) continue;
      if (isWaiting && !isSure(name)) continue;
      const conflict = this.#form?.conflict(name, value);
      if (!this.#show(name, value)) {
        // The field does not offer its value, or not yet.
        this.#waiting.set(name, this.#form?.value(name));
        isWaiting = true;
        continue;
      }
      this.#waiting.delete(name);
      if (conflict) this.#compare(conflict);
      // This field may have changed the ones after it, so fill them in again.
      for (const next of this.#restored.slice(index + 1))
        if (isSure(next) && !this.#waiting.has(next))
          this.#show(next, values.get(next)?.value ?? "");
    }
    // Someone else may have saved the same meanwhile.
    this.#dropIfSaved();
  }

  /** Returns whether the form now shows the value. */
  #show(name: string, value: string): boolean {
    const set = this.#setters.get(name);
    if (set) set(value);
    else this.#form?.fill(name, value);
    return set !== undefined || this.#form?.value(name) === value;
  }

  /** Call this when the user's value replaces the server's. */
  #compare(conflict: Conflict): void {
    const { name, mine, theirs } = conflict;
    const { values } = this.#content;
    const one = values.get(name);
    if (this.isLocked || one?.before === undefined) return;
    if (!this.options.detectsConflicts || one.before === theirs || mine === theirs)
      values.set(name, { ...one, before: theirs });
    else this.conflicts = [...this.conflicts.filter((other) => other.name !== name), conflict];
  }

  /** Shows one side of a conflict, which keeps the other, so that the user can switch back. */
  choose(name: string, side: ConflictSide): void {
    const { values } = this.#content;
    const conflict = this.conflicts.find((one) => one.name === name);
    if (!conflict) return;
    const shown = conflict.chosen ?? "mine";
    const typed = values.get(name)?.value ?? conflict[shown];
    const chosen = { ...conflict, [shown]: typed, chosen: side };
    this.conflicts = this.conflicts.map((one) => (one === conflict ? chosen : one));
    // The user has seen the server's value, so it is no conflict when the form opens again.
    const before = isUndecided(conflict) ? conflict.theirs : values.get(name)?.before;
    values.set(name, { value: chosen[side], before });
    this.#show(name, chosen[side]);
    this.#keepIfUnsent();
  }

  /** Call this when a write begins, with the screen's newest `findSaved`. */
  startWrite(
    operation: Operation | undefined,
    outcome: Promise<unknown>,
    findSaved: DraftOptions["findSaved"],
  ): void {
    // The form sends what it shows, without values that were still waiting for their choices.
    if (!this.isLocked) this.#waiting.clear();
    this.read();
    this.#content.findSaved = findSaved;
    if (operation && !operation.unknown) {
      operation.hasSecrets = this.#form?.hasSecretFields();
      // Remember the equal entries that exist already. If the response is lost, another equal entry
      // shows that the write has arrived.
      const found = findSaved ? findSaved(operation.body) : [];
      operation.equals = typeof found === "boolean" ? [] : found?.map(({ id }) => id);
    }
    this.keepOperation(operation, outcome);
  }

  /** Keeps a write that is running, or that may have to be repeated, together with the input. */
  keepOperation(operation: Operation | undefined, outcome?: Promise<unknown>): void {
    this.#content.operation = operation;
    this.#content.outcome = outcome;
    // During a repeated write, a list may have shown that the first one has arrived.
    if (outcome || this.#isKept()) this.#keepIfUnsent();
  }

  /** Call this when the form closes. Only unsent input is kept for the next opening. */
  close(): void {
    this.read();
    this.#form = undefined;
    this.#content.read = undefined;
    this.#dropIfSaved();
  }

  /** Call this when the server has the input, or when the user has discarded it. */
  readonly drop = (): void => {
    const content = this.#content;
    this.#waiting.clear();
    this.read();
    for (const [name, { value }] of content.values) content.values.set(name, { value });
    content.operation = undefined;
    content.leftBehind = undefined;
    content.outcome = undefined;
    this.conflicts = [];
    this.secrets.clear();
    this.#forget();
  };

  #mayHaveArrived = () => Boolean(this.#content.operation?.unknown || this.#content.outcome);

  /** Whether there is anything that the server does not have, or may not have. */
  #isUnsent = () => this.#mayHaveArrived() || this.isChanged();

  #keepIfUnsent(): void {
    if (this.#isUnsent()) keptForms.keep(this.userId, this.options.draftKey, this.#content);
    else this.#forget();
  }

  #dropIfSaved(): void {
    if (!this.#isUnsent()) this.#forget();
  }

  #forget(): void {
    if (this.#isKept()) keptForms.drop(this.userId, this.options.draftKey);
  }

  /** The input of a newer form may have replaced this content. */
  #isKept = () => keptForms.read(this.userId, this.options.draftKey) === this.#content;
}
