import type { FormInput } from "../forms/FormInput";
import type { FieldAccess } from "../forms/fieldAccess";
import type { DraftOptions } from "../forms/keptInput";
import type { Operation, WithRequestId, WritePolicy } from "../loading/WriteRunner";

export type Values = Record<string, string>;

export interface Field {
  /** The default of a new entry; an existing one shows its stored value. */
  start?: (values: Values) => string;
  /** The choices of a select. They may depend on other fields and load late. */
  offers?: (values: Values, areLoaded: boolean) => string[];
  /** `useFormValue` has the value; "hidden" if a hidden input has it, too. */
  heldBy?: "state" | "hidden";
  isCheckbox?: boolean;
  /** Other fields that the form sets when the user changes this one. */
  sets?: (value: string) => Values;
}

export interface Entry {
  id: string;
  version: number;
  values: Values;
}

export interface Body {
  values: Values;
  version?: number;
}

/** The client's modules, as one loaded page has them. */
export type Page = typeof import("../api/apiError") &
  typeof import("../api/sentWrites") &
  typeof import("../forms/FormInput") &
  typeof import("../loading/WriteRunner");

interface FormOptions extends DraftOptions {
  policy: WritePolicy;
  hasPassword?: boolean;
}

/**
 * Runs `FormInput` and `WriteRunner` as `Form` and `useWrite` do, with fields that behave like the
 * browser's. A test takes thousands of steps in it within a second.
 */
export class SimulatedForm {
  values: Values = {};
  /** The server's data that the form shows; undefined for a new entry. */
  entry: Entry | undefined;
  isOpen = true;
  isBusy = false;
  #input!: FormInput;
  readonly #writer;
  /** The user's choices that the fields themselves remember. */
  #chosen: Values = {};

  constructor(
    readonly page: Page,
    readonly user: string,
    readonly fields: Record<string, Field>,
    readonly options: FormOptions,
    /** The data that the client has loaded. */
    readonly data: () => { entry: Entry | undefined; areChoicesLoaded: boolean },
  ) {
    this.#writer = new page.WriteRunner(options.policy);
    this.mount();
  }

  get isLocked(): boolean {
    return this.isBusy || this.#writer.isPending;
  }

  get conflicts() {
    return this.#input.conflicts;
  }

  /** React mounts the form, perhaps in place of an older one. */
  mount(): void {
    const { page, user, fields, options } = this;
    const replaced: FormInput | undefined = this.#input;
    this.entry = structuredClone(this.data().entry);
    const input = new page.FormInput(user, options, options.policy === "lockUntilKnown");
    const chosen: Values = {};
    for (const name in fields) {
      if (!fields[name]?.heldBy) continue;
      const show = (value: string) => {
        chosen[name] = value;
        this.render();
      };
      const start = this.start(name);
      chosen[name] = input.openValue(name, name, start, show) ?? start;
    }
    replaced?.close();
    this.#input = input;
    this.#chosen = chosen;
    this.values = {};
    this.render();
    input.attach(this.#access(input));
    input.fill();
    void this.#followEarlierWrite(input);
  }

  #access(input: FormInput): FieldAccess {
    const value = (name: string) =>
      this.fields[name]?.heldBy === "state" ? undefined : this.values[name];
    return {
      names: () => Object.keys(this.fields).filter((name) => value(name) !== undefined),
      hasSecretFields: () => this.options.hasPassword === true,
      value,
      fill: (name, next) => {
        if (value(name) === next || !this.offers(name, next)) return;
        input.change(name, next);
        this.#set(name, next);
      },
      conflict(name, mine) {
        const theirs = value(name);
        return theirs === undefined ? undefined : { name, label: "", theirText: "", mine, theirs };
      },
    };
  }

  async #followEarlierWrite(input: FormInput): Promise<void> {
    if (input.outcome) {
      this.isBusy = true;
      const isSaved = await input.outcome.then(
        () => true,
        () => false,
      );
      this.isBusy = false;
      if (isSaved) {
        input.drop();
        this.close();
      } else this.#restart(input);
    }
    if (input.operation && this.#input === input) this.#writer.resume(input.operation);
  }

  #restart(input: FormInput): void {
    const isShown = this.isOpen && this.#input === input;
    if (isShown && input.needsRestart) this.mount();
  }

  start(name: string, values = this.values): string {
    return this.entry?.values[name] ?? this.fields[name]?.start?.(values) ?? "";
  }

  #choices(name: string): string[] | undefined {
    const choices = this.fields[name]?.offers?.(this.values, this.data().areChoicesLoaded);
    // A select also offers the stored value.
    return choices && [...choices, ...(this.entry ? [this.start(name)] : [])];
  }

  offers = (name: string, value: string) => this.#choices(name)?.includes(value) ?? true;

  /** A field that the user has not changed follows its default. */
  render(): void {
    for (const name in this.fields) {
      const wanted = [this.#chosen[name], this.start(name), this.values[name]];
      const shown = wanted.find((one) => one !== undefined && this.offers(name, one));
      this.values[name] = shown ?? this.#choices(name)?.[0] ?? "";
    }
  }

  /** More choices have loaded, or the screen has rendered for another reason. */
  renderAndFill(): void {
    this.render();
    this.#input.fill();
  }

  #set(name: string, value: string): void {
    this.#chosen[name] = value;
    this.render();
    const further = this.entry ? undefined : this.fields[name]?.sets?.(value);
    for (const other in further) this.#set(other, further[other] ?? "");
  }

  /** Returns whether the user could do this. */
  type(name: string, value: string): boolean {
    if (this.isLocked || this.values[name] === value || !this.offers(name, value)) return false;
    const input = this.#input;
    input.read();
    // React renders a pressed checkbox before the browser reports the input.
    if (this.fields[name]?.isCheckbox) {
      this.#set(name, value);
      input.fill();
    }
    input.change(name, value);
    this.#set(name, value);
    // The form itself renders again only if others depend on the field.
    if (this.fields[name]?.offers) input.fill();
    return true;
  }

  choose(name: string, side: "mine" | "theirs"): void {
    this.#input.choose(name, side);
  }

  /**
   * Sends the form. `respond` returns the response's status, or why there is none. Returns the
   * status, or 0.
   */
  async save(
    respond: (body: WithRequestId<Body>) => Promise<number | "lost" | "offline">,
  ): Promise<number> {
    const input = this.#input;
    const { ApiError, countSentWrite } = this.page;
    const password = this.options.hasPassword && { password: "hunter2" };
    const outcome = this.#writer.run(
      () => ({ values: { ...this.values }, version: this.entry?.version, ...password }),
      async (body) => {
        const status = await respond(body);
        if (status !== "offline") countSentWrite();
        if (status !== 200) throw new ApiError("", Number(status) || undefined);
      },
    );
    const operation = (): Operation | undefined => this.#writer.operation;
    input.startWrite(operation(), outcome, this.options.findSaved);
    this.isBusy = true;
    const failure = await outcome.then(
      () => undefined,
      (error) => error,
    );
    this.isBusy = false;
    if (!failure) {
      input.drop();
      return 200;
    }
    input.keepOperation(operation());
    if (input.isLocked) this.#restart(input);
    return failure.status ?? 0;
  }

  discard(): void {
    this.#input.drop();
    this.close();
  }

  close(): void {
    this.isOpen = false;
    this.#input.close();
  }
}
