import type { Operation } from "../loading/WriteRunner";
import { Comparison } from "./Comparison";
import type { Conflict, ConflictSide } from "./conflict";
import type { FieldAccess } from "./fieldAccess";
import type { BrowserField } from "./fieldValue";
import { type DraftOptions, isOnServer, type KeptForm, keptForms } from "./keptInput";

/**
 * The input of one open form. It begins with the unsent input of the last opening.
 *
 * | state           | `#content` has                      | the form                                    |
 * | --------------- | ----------------------------------- | ------------------------------------------- |
 * | typing          | the changed `fields`                | asks before it closes                       |
 * | sending         | `outcome`                           | is locked                                   |
 * | outcome unknown | `operation` with `unknown`          | is locked if `locksWhileUnknown`            |
 * | refused         | `operation` without `unknown`       | shows the error and can be sent again       |
 * | saved           | nothing                             | treats its current values as saved          |
 * | closed          | all values in `shown`, too          | shows the unsent input when it opens again  |
 */
export class FormInput {
  /** The write that was still running when the form opened. */
  readonly outcome: Promise<unknown> | undefined;
  /** The form shows what it sent, and nothing else, until the outcome is known. */
  readonly isLocked: boolean;
  /** The fields into which the user has entered secrets since the last save. */
  readonly secrets = new Set<BrowserField>();
  readonly #content: KeptForm;
  readonly #comparison: Comparison;
  /** The fields' values before the user changed them. */
  readonly #initialValues = new Map<string, string>();
  /** The unsent input of the last opening, in the form's order. */
  readonly #restored: Map<string, string>;
  /** The names in `#restored` that are not filled in yet. */
  readonly #unfilled: Set<string>;
  /** Functions that set values without a browser field; see `useFormValue`. */
  readonly #setters = new Map<string, (value: string) => void>();
  #isFilling = false;
  #hasUserInput = false;

  constructor(
    readonly userId: string,
    readonly options: DraftOptions,
    locksWhileUnknown = false,
  ) {
    const { draftKey, findSaved, detectsConflicts = false, confidential } = options;
    const found = keptForms.read(userId, draftKey);
    // If React replaces a form, the old one is still mounted and has the newest values.
    found?.read?.();
    const isSaved = found && isOnServer(found, findSaved);
    if (isSaved) keptForms.drop(userId, draftKey);
    const content: KeptForm = (!isSaved && found) || {
      fields: new Map(),
      shown: new Map(),
      bases: new Map(),
    };
    this.#content = content;
    content.findSaved = findSaved;
    content.confidential = confidential;
    this.outcome = content.outcome;
    this.isLocked = Boolean(content.outcome || (content.operation?.unknown && locksWhileUnknown));
    this.#comparison = new Comparison(content.bases, detectsConflicts && !this.isLocked);

    // With `onlyChanges` or `detectsConflicts`, unchanged fields show the server's newest values.
    // But if a write may have arrived, all fields show their last values from this form.
    const restoresAll = !options.onlyChanges && !detectsConflicts;
    const unsent = new Map([
      ...(restoresAll || this.#mayHaveArrived() ? content.shown : []),
      ...content.fields,
    ]);
    // If `classes` is kept as one value, skip `classes.0.name`: the order may have changed.
    const lists = [...unsent.keys()].map((name) => `${name}.`);
    this.#restored = new Map(
      [...unsent].filter(([name]) => !lists.some((list) => name.startsWith(list))),
    );
    this.#unfilled = new Set(this.#restored.keys());
  }

  get operation(): Operation | undefined {
    return this.#content.operation;
  }

  /** The fields that the user and someone else have both changed. */
  get conflicts() {
    return this.#comparison.conflicts;
  }

  readonly isChanged = () =>
    [...this.#content.fields].some(([name, value]) => this.#initialValues.get(name) !== value);

  /** Call this once the form has rendered. From then on its fields can be read at any time. */
  attach(form: FieldAccess): void {
    this.#content.read = () => this.#read(form);
  }

  /** Call this before the user changes the field. */
  recordInitialValue(form: FieldAccess, name: string): void {
    const value = form.value(name);
    if (value !== undefined && !this.#initialValues.has(name)) this.#initialValues.set(name, value);
  }

  change(name: string, value: string): void {
    const { fields, bases } = this.#content;
    if (this.#isFilling) {
      // A restored value that the user never changed doesn't count as input.
      if (fields.has(name)) fields.set(name, value);
      else this.#initialValues.set(name, value);
      return;
    }
    this.#hasUserInput = true;
    this.#unfilled.delete(name);
    const start = this.#initialValues.get(name);
    if (start !== undefined && !bases.has(name)) bases.set(name, start);
    fields.set(name, value);
    // `leftBehind` is an earlier write that may have arrived. It doesn't contain this input.
    this.#content.leftBehind = undefined;
    this.#saveIfUnsent();
  }

  /**
   * Registers a value without a browser field. Returns its unsent value, if any; `fill` sets
   * another one later.
   */
  openValue(
    name: string,
    label: string,
    start: string,
    fill: (value: string) => void,
  ): string | undefined {
    this.#initialValues.set(name, start);
    this.#setters.set(name, fill);
    const { fields } = this.#content;
    const value = fields.get(name) ?? this.#restored.get(name);
    if (value === undefined || this.#takesServerValue(name, value)) return undefined;
    if (!fields.has(name)) this.#initialValues.set(name, value);
    this.#compare({ name, label, theirText: "", mine: value, theirs: start });
    return value;
  }

  /**
   * Fills in the unsent input. Call this after each render: some choices load late or depend on
   * another field.
   */
  fill(form: FieldAccess): void {
    const names = [...this.#restored.keys()];
    for (const [index, name] of names.entries()) {
      const value = this.#restored.get(name);
      if (value === undefined || !this.#unfilled.has(name)) continue;
      this.recordInitialValue(form, name);
      if (this.#takesServerValue(name, value)) {
        this.#unfilled.delete(name);
        continue;
      }
      const before = form.value(name);
      const conflict = form.conflict(name, value);
      this.#fillField(form, name, value);
      if (form.value(name) !== value) continue;
      this.#unfilled.delete(name);
      if (conflict) this.#compare(conflict);
      // This field may have changed the ones after it, so fill them in again.
      if (before !== value && !this.#hasUserInput && !this.options.detectsConflicts)
        for (const next of names.slice(index + 1)) this.#unfilled.add(next);
    }
  }

  #fillField(form: FieldAccess, name: string, value: string): void {
    this.#isFilling = true;
    try {
      const fill = this.#setters.get(name);
      if (fill) fill(value);
      else form.fill(name, value);
    } finally {
      this.#isFilling = false;
    }
  }

  /** Shows one side of a conflict. */
  choose(form: FieldAccess, name: string, side: ConflictSide): void {
    const value = this.#comparison.choose(name, side, this.#content.fields.get(name));
    if (value === undefined) return;
    const fill = this.#setters.get(name);
    if (fill) fill(value);
    else form.fill(name, value);
  }

  /** Call this before a write is sent. */
  prepareWrite(form: FieldAccess): void {
    const { bases } = this.#content;
    // The body of the write may contain a secret, so it must not be stored.
    if (form.hasSecretFields()) this.#content.confidential = true;
    this.#read(form);
    for (const [name, value] of this.#content.shown) if (!bases.has(name)) bases.set(name, value);
  }

  /** Call this when a write begins, with the screen's newest `findSaved`. */
  startWrite(
    operation: Operation | undefined,
    outcome: Promise<unknown>,
    findSaved: DraftOptions["findSaved"],
  ): void {
    this.#content.findSaved = findSaved;
    if (operation && !operation.unknown) {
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
    if (operation || outcome) this.#save();
  }

  /** Call this when the form closes. Only unsent input is kept for the next opening. */
  close(): void {
    this.#content.read?.();
    this.#content.read = undefined;
    if (!this.#isUnsent()) this.drop();
  }

  /** Call this when the server has the input, or when the user has discarded it. */
  readonly drop = (): void => {
    const content = this.#content;
    content.fields.clear();
    content.shown.clear();
    content.operation = undefined;
    content.leftBehind = undefined;
    content.outcome = undefined;
    this.#comparison.clear();
    this.secrets.clear();
    this.#initialValues.clear();
    this.#restored.clear();
    this.#unfilled.clear();
    const { userId, options } = this;
    // The input of a newer form may have replaced this content during the write.
    if (keptForms.read(userId, options.draftKey) === content)
      keptForms.drop(userId, options.draftKey);
  };

  /** Reads all fields, since a change in one may have changed others. */
  #read(form: FieldAccess): void {
    const { fields, shown } = this.#content;
    const unfilled = [...this.#unfilled].map(
      (name) => [name, this.#restored.get(name) ?? ""] as const,
    );
    shown.clear();
    for (const [name, value] of unfilled) shown.set(name, value);
    for (const name of form.names()) {
      const value = form.value(name);
      if (value === undefined || this.#unfilled.has(name)) continue;
      shown.set(name, value);
      if (fields.has(name)) fields.set(name, value);
    }
  }

  #mayHaveArrived = () => Boolean(this.#content.operation?.unknown || this.#content.outcome);

  /** Whether there is anything that the server does not have, or may not have. */
  #isUnsent = () => this.#mayHaveArrived() || this.isChanged();

  #save(): void {
    keptForms.keep(this.userId, this.options.draftKey, this.#content);
  }

  #saveIfUnsent(): void {
    if (this.#isUnsent()) this.#save();
    // Back to the saved values: nothing is unsent.
    else keptForms.drop(this.userId, this.options.draftKey);
  }

  #takesServerValue(name: string, value: string): boolean {
    const isUnchanged = this.#comparison.isUnchanged(name, value);
    if (isUnchanged) this.#content.fields.delete(name);
    return isUnchanged;
  }

  #compare(conflict: Conflict): void {
    if (!this.isLocked) this.#comparison.add(conflict);
  }
}
