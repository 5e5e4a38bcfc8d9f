import fc from "fast-check";
import { expect, it, vi } from "vitest";
import { loadFormModules } from "../testing/loadFormModules";
import {
  type Body,
  type Entry,
  type Field,
  SimulatedForm,
  type Values,
} from "../testing/SimulatedForm";
import { tabEntries } from "../testing/tabEntries";

const weights: Values = { "": "1", s1: "3", s2: "4" };

/** The fields of every form, with values that people type or choose. */
const fields: Record<string, Field & { typed: string[] }> = {
  class: { start: () => "1a", offers: () => ["1a", "1b"], typed: ["1a", "1b"] },
  pupil: {
    offers: (values) => ["", `${values.class} Ala`, `${values.class} Jan`],
    typed: ["", "1a Ala", "1b Ala", "1a Jan"],
  },
  teacher: { start: (values) => `teacher of ${values.class}`, typed: ["x", "teacher of 1a"] },
  public: { start: () => "false", isCheckbox: true, typed: ["false", "true"] },
  pupils: { start: () => "[]", heldBy: "hidden", typed: ["[]", "[1]", "[2]"] },
  questions: { start: () => "[]", heldBy: "state", typed: ["[]", "[1]", "[2]"] },
  set: {
    offers: (_, areLoaded) => (areLoaded ? ["", "s1", "s2"] : [""]),
    sets: (set) => ({ weight: weights[set] ?? "" }),
    typed: ["", "s1", "s2"],
  },
  task: {
    offers: ({ set }, areLoaded) => (areLoaded && set ? ["", `${set} a`, `${set} b`] : [""]),
    typed: ["", "s1 a", "s1 b", "s2 a"],
  },
  weight: { start: ({ set = "" }) => weights[set] ?? "", typed: ["1", "3", "5"] },
  title: { start: ({ set }) => (set ? `title of ${set}` : ""), typed: ["", "x", "y"] },
};
const names = Object.keys(fields);

/** One form of each kind. All but the new entry show stored data. */
const forms: Record<string, Omit<SimulatedForm["options"], "draftKey">> = {
  entry: { policy: "lockUntilKnown", detectsConflicts: true },
  "with a password": { policy: "lockUntilKnown", detectsConflicts: true, hasPassword: true },
  "stays editable": { policy: "requestIdPerContent", detectsConflicts: true },
  decision: { policy: "requestIdPerContent", detectsConflicts: true, isOneAnswer: true },
  "without questions": { policy: "requestIdPerContent", onlyChanges: true },
  new: { policy: "lockUntilKnown" },
};
const subjects = Object.keys(forms);

/** What happens to a write. After the last three, the person doesn't know it. */
const outcomes = ["saved", "refused", "offline", "lost", "saved, response lost"];
const changes = names.flatMap((name) => fields[name]?.typed.map((value) => [name, value]) ?? []);

type Step = [act: Act, ...details: string[]];
type Act = Exclude<keyof Walk, "check">;

/** What people do and what happens to them. Every line is equally likely. */
const steps: Step[][] = [
  subjects.map((subject) => ["open", subject]),
  subjects.map((subject) => ["open", subject]),
  changes.map(([name = "", value = ""]) => ["type", name, value]),
  changes.map(([name = "", value = ""]) => ["type", name, value]),
  changes.map(([name = "", value = ""]) => ["type", name, value]),
  changes.map(([name = "", value = ""]) => ["colleagueSaves", name, value]),
  changes.map(([name = "", value = ""]) => ["colleagueSaves", name, value, "and the data reloads"]),
  outcomes.map((outcome) => ["save", outcome]),
  [["save"], ...outcomes.map((outcome): Step => ["learnOutcome", outcome])],
  [["colleagueContradicts"]],
  [["choose", "mine"], ["choose", "theirs"], ["reloadData"]],
  [["close"], ["close"], ["leaveToCheck"]],
  [["loadChoices"], ["loadChoices"], ["discard"]],
  [["reloadPage"], ["reloadPage", "without a session"], ["endSession"]],
  [["signIn", "anna"], ["signIn", "ewa"], ["signOut"]],
];

/** Loads the page; another call reloads it. */
async function loadPage(hasSession: boolean) {
  vi.resetModules();
  const session = await import("../api/session");
  // The server's response may come before the code of the forms.
  if (!hasSession) await session.expireSession();
  return { ...session, ...(await loadFormModules()) };
}

const isEqual = (one: Values, other: Values) => names.every((name) => one[name] === other[name]);

/** What a person remembers of one form. */
interface Memory {
  /** The fields that they have changed, with the value that they saw before. */
  typed: Map<string, { value: string; before: string }>;
  /** What they have sent, while they don't know whether it has arrived. */
  sent?: Sent;
}

interface Sent {
  values: Values;
  /** How many equal entries they had seen in the list before. */
  equal: number;
  isRunning: boolean;
  /** The person has left the form, to look for the entry in the list. */
  isLeft: boolean;
}

/** Takes the steps, and compares the screen with what the person expects. */
class Walk {
  readonly #school: Entry[] = subjects
    .filter((subject) => subject !== "new")
    .map((id) => ({
      id,
      version: 1,
      values: Object.fromEntries(names.map((name) => [name, fields[name]?.typed[0] ?? ""])),
    }));
  /** The entries that the client has loaded. */
  #listed = structuredClone(this.#school);
  readonly #carriedOut = new Set<string>();
  #areChoicesLoaded = true;
  #page;
  #user = "anna";
  #isSignedIn = true;
  #memories = new Map<string, Memory>();
  /** The form that the person has opened last. */
  #subject = "entry";
  #form: SimulatedForm | undefined;
  /** The typed values that the open form has shown. Others still wait for their choices. */
  readonly #seen = new Set<string>();
  /** Ends the running write. */
  #respond: ((outcome: string) => Promise<void>) | undefined;

  constructor(page: Awaited<ReturnType<typeof loadPage>>) {
    this.#page = page;
    page.setTabUser(this.#user);
  }

  async open(subject: string) {
    if (this.#form) return;
    if (!this.#isSignedIn) this.signIn(this.#user);
    this.#readList();
    this.#seeStored(subject);
    this.#subject = subject;
    const options = {
      ...forms[subject],
      draftKey: subject,
      findSaved: (body: object) => this.#findSaved(subject, body),
    } as SimulatedForm["options"];
    const data = () => ({
      entry: this.#listed.find(({ id }) => id === subject),
      areChoicesLoaded: this.#areChoicesLoaded,
    });
    this.#form = new SimulatedForm(this.#page, this.#user, fields, options, data);
    this.#lookAt(this.#form);
  }

  async type(name: string, value: string) {
    if (!this.#form) await this.open(this.#subject);
    const form = this.#form;
    const before = form?.values[name] ?? "";
    if (!form?.type(name, value)) return;
    const memory = this.#memoryOf(this.#subject);
    const { typed } = memory;
    // If they have not seen their earlier value again, they have now changed the server's.
    const earlier = this.#seen.has(name) ? typed.get(name) : undefined;
    typed.set(name, { value, before: earlier?.before ?? before });
    // The person sees which other fields the form sets.
    for (const other in fields[name]?.sets?.(value)) {
      const one = typed.get(other);
      if (one) one.value = form.values[other] ?? "";
    }
    // What has been sent does not contain this change.
    memory.sent = undefined;
  }

  async colleagueSaves(name: string, value: string, andReloads = "") {
    const subject = this.#form && this.#subject !== "new" ? this.#subject : "entry";
    const entry = this.#school.find(({ id }) => id === subject);
    if (!entry || entry.values[name] === value) return;
    entry.values = { ...entry.values, [name]: value };
    entry.version += 1;
    if (andReloads) this.reloadData();
  }

  /** A colleague saves another value in the field that the person has changed last. */
  async colleagueContradicts() {
    const [name = "", mine] = [...this.#memoryOf(this.#subject).typed].at(-1) ?? [];
    const value = fields[name]?.typed.findLast((one) => one !== mine?.value);
    if (value !== undefined) await this.colleagueSaves(name, value, "and the data reloads");
  }

  /** The client loads the server's newest data. */
  reloadData() {
    this.#listed = structuredClone(this.#school);
    const form = this.#form;
    const entry = this.#listed.find(({ id }) => id === this.#subject);
    if (!form) this.#readList();
    else if (entry?.version !== form.entry?.version && forms[this.#subject]?.detectsConflicts) {
      this.#rememberForm();
      this.#readList();
      // The server has it after all, and the person leaves the locked form.
      if (form.isLocked && !this.#memoryOf(this.#subject).sent) {
        this.#form = undefined;
        form.close();
        return;
      }
      this.#seeStored(this.#subject);
      form.mount();
    }
  }

  /** Sends the form. Without an outcome, the write is still running afterwards. */
  async save(outcome = "") {
    if (!this.#form) await this.open(this.#subject);
    const form = this.#form;
    if (!form || this.#respond || form.isBusy) return;
    if (form.conflicts.some(({ chosen }) => !chosen)) return;
    this.#send(form);
    if (outcome) await this.learnOutcome(outcome);
  }

  async learnOutcome(outcome: string) {
    await this.#respond?.(outcome);
  }

  choose(side: string) {
    const form = this.#form;
    const [conflict] = form?.conflicts ?? [];
    if (!form || !conflict || form.isLocked) return;
    const { name, chosen } = conflict;
    const theirs = form.start(name);
    form.choose(name, side === "mine" ? "mine" : "theirs");
    const value = form.values[name] ?? "";
    if (side === "theirs" && !chosen) expect(value).toBe(theirs);
    this.#memoryOf(this.#subject).typed.set(name, { value, before: theirs });
  }

  close() {
    this.#rememberForm();
    this.#form?.close();
    this.#form = undefined;
    this.#readList();
  }

  /** The outcome is unknown, and the person looks for the entry in the list. */
  leaveToCheck() {
    const { sent } = this.#memoryOf(this.#subject);
    if (!this.#form || !sent || sent.isRunning) return;
    this.#page.abandonWrite(this.#user, this.#subject);
    sent.isLeft = true;
    this.close();
    this.reloadData();
  }

  discard() {
    const form = this.#form;
    if (!form || form.isBusy) return;
    this.#memories.delete(this.#subject);
    this.#form = undefined;
    form.discard();
  }

  loadChoices() {
    this.#areChoicesLoaded = Boolean(this.#form) || !this.#areChoicesLoaded;
    this.#form?.renderAndFill();
  }

  async reloadPage(withoutSession = "") {
    this.#rememberForm();
    this.#form = undefined;
    // Otherwise, the browser asks before anything is lost.
    if (!this.#page.storeUnsentWork()) {
      if (this.#isSignedIn) this.#memories.delete("with a password");
      else this.#memories.clear();
    }
    this.#respond = undefined;
    for (const { sent } of this.#memories.values()) if (sent) sent.isRunning = false;
    this.#isSignedIn &&= !withoutSession;
    this.#page = await loadPage(this.#isSignedIn);
    if (this.#isSignedIn) this.#page.setTabUser(this.#user);
  }

  async endSession() {
    this.#rememberForm();
    await this.#page.expireSession();
    this.#form?.close();
    this.#form = undefined;
    this.#isSignedIn = false;
  }

  signIn(user: string) {
    if (this.#isSignedIn) return;
    if (this.#user !== user) this.#memories.clear();
    this.#user = user;
    this.#page.setTabUser(user);
    this.#isSignedIn = true;
  }

  async signOut() {
    if (!this.#isSignedIn) return;
    this.#memories.clear();
    await this.#page.clearSession();
    this.#form?.close();
    this.#form = undefined;
    this.#isSignedIn = false;
  }

  #memoryOf(subject: string): Memory {
    const memory = this.#memories.get(subject) ?? { typed: new Map() };
    this.#memories.set(subject, memory);
    return memory;
  }

  /** Whether the form shows what was sent, and nothing else. */
  #isLocked(subject: string): boolean {
    const { sent } = this.#memoryOf(subject);
    if (!sent || sent.isLeft) return false;
    return sent.isRunning || forms[subject]?.policy === "lockUntilKnown";
  }

  #findSaved(subject: string, body: object) {
    const { values } = body as Body;
    const equal = this.#listed.filter((entry) => isEqual(entry.values, values));
    return subject === "new"
      ? equal.filter(({ id }) => id.startsWith("new"))
      : equal.some(({ id }) => id === subject);
  }

  /** The list shows what has arrived after all. */
  #readList() {
    for (const [subject, { sent }] of this.#memories) {
      if (!sent || sent.isRunning) continue;
      const found = this.#findSaved(subject, sent);
      if (found === true || (found && found.length > sent.equal)) this.#memories.delete(subject);
    }
    this.#page.dropSavedInput(this.#user, (subject, body) => this.#findSaved(subject, body));
  }

  /** The form shows the server's newest values, where the person has typed no others. */
  #seeStored(subject: string) {
    const entry = this.#listed.find(({ id }) => id === subject);
    const { typed } = this.#memoryOf(subject);
    this.#seen.clear();
    if (!entry || this.#isLocked(subject)) return;
    const { isOneAnswer, detectsConflicts } = forms[subject] ?? {};
    for (const [name, one] of typed) {
      const stored = entry.values[name] ?? "";
      const isChanged = one.value !== one.before || isOneAnswer;
      if (!isChanged || one.value === stored) typed.delete(name);
      else if (!detectsConflicts) one.before = stored;
    }
  }

  #lookAt(form: SimulatedForm) {
    const { typed } = this.#memoryOf(this.#subject);
    for (const [name, { value }] of typed) if (form.values[name] === value) this.#seen.add(name);
  }

  /** The person remembers the form as it looked when they left it. */
  #rememberForm() {
    const form = this.#form;
    const { typed } = this.#memoryOf(this.#subject);
    if (!form || this.#isLocked(this.#subject)) return;
    for (const [name, one] of typed) {
      if (!this.#seen.has(name)) continue;
      one.value = form.values[name] ?? "";
      // It follows the fields before it again.
      if (!form.entry && one.value === form.start(name)) typed.delete(name);
    }
    if ([...typed.values()].every(({ value, before }) => value === before)) typed.clear();
    this.#completeAnswer(form.values);
  }

  /** Where the fields make one answer together, all belong to the person once one is changed. */
  #completeAnswer(values: Values) {
    const { typed } = this.#memoryOf(this.#subject);
    if (!typed.size || !forms[this.#subject]?.isOneAnswer) return;
    for (const name of names)
      if (!typed.has(name))
        typed.set(name, { value: values[name] ?? "", before: values[name] ?? "" });
  }

  #send(form: SimulatedForm) {
    const subject = this.#subject;
    const user = this.#user;
    const memory = this.#memoryOf(subject);
    const earlier = memory.sent;
    const repeated = this.#isLocked(subject) ? earlier : undefined;
    const values = repeated?.values ?? { ...form.values };
    for (const [name, one] of memory.typed) one.value = values[name] ?? "";
    this.#completeAnswer(values);
    const found = this.#findSaved(subject, { values });
    const equal = typeof found === "boolean" ? 0 : found.length;
    const sent: Sent = repeated ?? { values, equal, isRunning: true, isLeft: false };
    sent.isRunning = true;
    memory.sent = sent;

    let learn = (_outcome: string) => {};
    const outcome = new Promise<string>((resolve) => {
      learn = resolve;
    });
    const status = form.save(async (body) => {
      const how = await outcome;
      if (how === "offline" || how === "lost") return how;
      const isKnown = this.#carriedOut.has(body.requestId);
      if (how === "refused" && !isKnown) return 400;
      const result = isKnown ? 200 : this.#write(subject, body, memory);
      return how === "saved" ? result : "lost";
    });
    this.#respond = async (how) => {
      this.#respond = undefined;
      sent.isRunning = false;
      learn(how);
      const result = await status;
      await new Promise((resolve) => setImmediate(resolve));
      if (result === 200) this.#listed = structuredClone(this.#school);
      if (!this.#form) this.#readList();
      if (this.#user !== user || this.#memories.get(subject)?.sent !== sent) return;
      if (result === 200) {
        this.#memories.delete(subject);
        if (this.#form === form) form.close();
      } else if (result > 0 || (how === "offline" && !repeated)) {
        memory.sent = repeated ? undefined : earlier;
        const isReplaced = this.#form !== form || repeated;
        if (isReplaced && this.#form && this.#subject === subject) this.#seeStored(subject);
      }
      if (!this.#form?.isOpen) this.#form = undefined;
    };
  }

  /** The server carries out a write. Returns the status. */
  #write(subject: string, body: Body & { requestId: string }, { typed, sent }: Memory): number {
    const { values, version, requestId } = body;
    const entry = this.#school.find(({ id }) => id === subject);
    if (entry && entry.version !== version) return 409;
    expect(values, "the server gets what the person saw").toEqual(sent?.values);
    for (const name of entry ? names : [])
      if (entry?.values[name] !== values[name])
        expect(typed.get(name)?.value, `only what was typed changes: ${name}`).toBe(values[name]);
    this.#carriedOut.add(requestId);
    if (entry) Object.assign(entry, { values, version: entry.version + 1 });
    else this.#school.push({ id: `new ${this.#school.length}`, version: 1, values });
    return 200;
  }

  check() {
    expect(JSON.stringify(sessionStorage)).not.toContain("hunter2");
    const form = this.#form;
    const memories = [...this.#memories.values()];
    if (!form) {
      const hasNothing = memories.every(({ typed, sent }) => !sent && !typed.size);
      if (this.#isSignedIn && hasNothing)
        expect(this.#page.keptForms.keys(this.#user), "nothing is left").toEqual([]);
      return;
    }
    this.#lookAt(form);
    const { typed, sent } = this.#memoryOf(this.#subject);
    if (!this.#areChoicesLoaded) return;
    const isLocked = this.#isLocked(this.#subject);
    const shows: Values = {};
    const questions: string[] = [];
    for (const name of names) {
      const start = form.start(name, shows);
      const { value = start, before = start } = typed.get(name) ?? {};
      const wanted = (isLocked ? sent?.values[name] : value) ?? "";
      shows[name] = form.offers(name, wanted) ? wanted : (form.values[name] ?? "");
      if (!isLocked && forms[this.#subject]?.detectsConflicts)
        if (before !== start && shows[name] !== start) questions.push(name);
    }
    expect(form.values, "the form shows").toEqual(shows);
    const asked = form.conflicts.filter(
      ({ name, theirs, chosen }) => !chosen && form.values[name] !== theirs,
    );
    expect(asked.map(({ name }) => name).sort(), "questions").toEqual(questions.sort());
  }
}

it("keeps what people type, wherever they go", async () => {
  const step = fc.oneof(...steps.map((line) => fc.constantFrom(...line)));
  const path = fc.array(step, { maxLength: 40, size: "max" });
  // To take more walks: `RUNS=10000 SEED=2 npx vitest run formWalk`.
  const { RUNS = 300, SEED = 1 } = process.env;
  await fc.assert(
    fc.asyncProperty(path, async (path) => {
      vi.stubGlobal("document", { cookie: "" });
      vi.stubGlobal("sessionStorage", tabEntries());
      const walk = new Walk(await loadPage(true));
      for (const [act, ...details] of path) {
        await (walk[act] as (...details: string[]) => unknown).apply(walk, details);
        await new Promise((resolve) => setImmediate(resolve));
        walk.check();
      }
    }),
    { numRuns: Number(RUNS), seed: Number(SEED) },
  );
}, 900_000);
