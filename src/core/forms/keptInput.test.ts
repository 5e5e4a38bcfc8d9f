import { beforeEach, expect, it, vi } from "vitest";
import type { FieldSet } from "./fieldSet";
import type { Keeping } from "./keptInput";

let entries: Map<string, string>;

beforeEach(() => {
  entries = new Map();
  vi.stubGlobal("document", { cookie: "" });
  vi.stubGlobal("sessionStorage", {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => entries.set(key, value),
    removeItem: (key: string) => entries.delete(key),
  });
  return () => vi.unstubAllGlobals();
});

/** How the fields of a form depend on what is loaded, and on each other. */
interface Behaviour {
  isOffered?: (name: string, value: string) => boolean;
  afterFill?: (name: string, values: Map<string, string>) => void;
}

/** Loads the page; a second call reloads it. */
async function loadPage() {
  vi.resetModules();
  const { forgetArrived, hasWaitingInput, leaveWriteBehind } = await import("./keptInput");
  const { FormInput } = await import("./FormInput");
  const { storeUnsentWork } = await import("../api/unsentWork");
  const { setTabUser } = await import("../api/tabUser");

  /** Opens a form with the server's values. */
  function open(
    stored: Record<string, string>,
    keeping: Partial<Keeping> = {},
    { isOffered = () => true, afterFill = () => {} }: Behaviour = {},
  ) {
    const values = new Map(Object.entries(stored));
    const fields: FieldSet = {
      names: () => [...values.keys()],
      asksForPassword: () => false,
      value: (name) => values.get(name),
      fill(name, value) {
        if (!isOffered(name, value)) return;
        values.set(name, value);
        input.change(name, value);
        afterFill(name, values);
      },
      clash: (name, mine) => ({
        name,
        label: name,
        told: "",
        mine,
        theirs: values.get(name) ?? "",
      }),
    };
    const input = new FormInput("anna", { keepAs: "note 1", ...keeping }, true);
    input.attach(fields);
    input.fill(fields);
    return {
      input,
      shown: () => Object.fromEntries(values),
      type(name: string, value: string) {
        input.touch(fields, name);
        values.set(name, value);
        input.change(name, value);
        afterFill(name, values);
      },
      /** React has rendered the form again. */
      refill: () => input.fill(fields),
      /** Sends the form; the response is on the way, or lost. */
      send(how: "lost" | "under way") {
        input.send(fields);
        const operation = { requestId: "1", content: "", body: this.shown() };
        input.start(operation, new Promise(() => {}), keeping.hasArrived);
        if (how === "lost") input.keepOperation({ ...operation, unknown: true });
      },
      choose: (name: string, side: "mine" | "theirs") => input.choose(fields, name, side),
    };
  }
  return {
    open,
    forgetArrived,
    hasWaitingInput,
    leaveWriteBehind,
    setTabUser,
    storeUnsentWork,
  };
}

type Page = Awaited<ReturnType<typeof loadPage>>;
type OpenForm = ReturnType<Page["open"]>;

const before = { title: "Kran", text: "Kapie." };

interface Case extends Pick<Keeping, "edits" | "onlyChanges"> {
  act: (form: OpenForm) => void;
  /** The server's values when the form opens again; unchanged by default. */
  later?: Record<string, string>;
  hasArrived?: boolean;
  shows: Record<string, string>;
  clashes?: string[];
}

it.each<[string, Case]>([
  [
    "what was typed is there again",
    { act: (form) => form.type("text", "Leje."), shows: { title: "Kran", text: "Leje." } },
  ],
  [
    "what the user has only seen comes with it",
    {
      act: (form) => form.type("text", "Leje."),
      later: { title: "Okno", text: "Kapie." },
      shows: { title: "Kran", text: "Leje." },
    },
  ],
  [
    "where stored data are shown, only what was changed comes back",
    {
      onlyChanges: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Okno", text: "Kapie." },
      shows: { title: "Okno", text: "Leje." },
    },
  ],
  [
    "what was typed back waits for nobody",
    {
      act(form) {
        form.type("text", "Leje.");
        form.type("text", "Kapie.");
      },
      later: { title: "Kran", text: "Już nie." },
      shows: { title: "Kran", text: "Już nie." },
    },
  ],
  [
    "an edit takes nothing back that others have changed since",
    {
      edits: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Kran w łazience", text: "Kapie." },
      shows: { title: "Kran w łazience", text: "Leje." },
    },
  ],
  [
    "where both have changed the same, the user decides",
    {
      edits: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Kran", text: "Już nie." },
      shows: { title: "Kran", text: "Leje." },
      clashes: ["text"],
    },
  ],
  [
    "what both have written alike needs no decision",
    {
      edits: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Kran", text: "Leje." },
      shows: { title: "Kran", text: "Leje." },
    },
  ],
  [
    "a write whose answer was lost shows all that it sent",
    {
      edits: true,
      act(form) {
        form.type("text", "Leje.");
        form.send("lost");
      },
      later: { title: "Inny kran", text: "Już nie." },
      shows: { title: "Kran", text: "Leje." },
    },
  ],
  [
    "what has arrived after all waits no longer",
    {
      act(form) {
        form.type("text", "Leje.");
        form.send("lost");
      },
      hasArrived: true,
      shows: before,
    },
  ],
])("%s", async (_why, one) => {
  const { edits, onlyChanges, act, later = before, hasArrived = false, shows, clashes = [] } = one;
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { edits, onlyChanges });
  act(form);
  form.input.close();
  const again = open(later, { edits, onlyChanges, hasArrived: () => hasArrived });
  expect(again.shown()).toEqual(shows);
  expect(again.input.clashes.map(({ name }) => name)).toEqual(clashes);
});

it("what was only seen waits for nobody by itself", async () => {
  const { open, hasWaitingInput, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before);
  form.type("text", "Leje.");
  form.input.close();
  const again = open({ title: "Okno", text: "Kapie." });
  expect(again.shown()).toEqual({ title: "Kran", text: "Leje." });
  again.type("text", "Kapie.");
  again.input.close();
  expect(hasWaitingInput("anna")).toBe(false);
});

it("restores a field that another one sets, even where the other one's choices load late", async () => {
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  /** Choosing the corrected grade sets the weight to its own. */
  const setsWeight = (name: string, values: Map<string, string>) => {
    if (name === "corrects") values.set("weight", "3");
  };
  const fields = { corrects: "", weight: "1" };
  const form = open(fields, {}, { afterFill: setsWeight });
  form.type("corrects", "grade 7");
  form.type("weight", "5");
  form.input.close();

  const offered = new Set([""]);
  const isOffered = (name: string, value: string) => name !== "corrects" || offered.has(value);
  const again = open(fields, {}, { afterFill: setsWeight, isOffered });
  expect(again.shown()).toEqual({ corrects: "", weight: "5" });
  offered.add("grade 7");
  again.refill();
  expect(again.shown()).toEqual({ corrects: "grade 7", weight: "5" });
});

it("shows the side of a clash that the user chooses, and keeps what was typed into the other", async () => {
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { edits: true });
  form.type("text", "Leje.");
  form.input.close();
  const again = open({ ...before, text: "Już nie." }, { edits: true });
  again.type("text", "Leje, i to jak.");
  again.choose("text", "theirs");
  expect(again.shown().text).toBe("Już nie.");
  again.choose("text", "mine");
  expect(again.shown().text).toBe("Leje, i to jak.");
});

it("waits no longer once a list shows it, whatever its form knew when it closed", async () => {
  const { open, forgetArrived, hasWaitingInput, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { hasArrived: () => false });
  form.type("text", "Leje.");
  form.send("lost");
  form.input.close();
  forgetArrived("anna", (name) => name === "note 2");
  expect(hasWaitingInput("anna")).toBe(true);
  forgetArrived("anna", (name) => name === "note 1");
  expect(hasWaitingInput("anna")).toBe(false);
});

it.each<[string, string[] | undefined, boolean]>([
  ["an equal one from before", ["1"], true],
  ["its own beside an equal one from before", ["1", "2"], false],
  ["a list that cannot be loaded", undefined, true],
])(
  "a new entry whose answer was lost waits by what the list shows: %s",
  async (_why, ids, waits) => {
    const { open, forgetArrived, hasWaitingInput, setTabUser } = await loadPage();
    setTabUser("anna");
    const form = open(before, { hasArrived: () => [{ id: "1" }] });
    form.type("text", "Leje.");
    form.send("lost");
    form.input.close();
    forgetArrived("anna", () => ids?.map((id) => ({ id })));
    expect(hasWaitingInput("anna")).toBe(waits);
  },
);

it.each<[string, (form: OpenForm) => void, boolean]>([
  ["waits no longer once the list shows what was sent", () => {}, false],
  ["waits on when the user has gone on with it", (form) => form.type("text", "Cieknie."), true],
])("text whose write was left behind %s", async (_why, goOn, waits) => {
  const { open, forgetArrived, hasWaitingInput, leaveWriteBehind, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before);
  form.type("text", "Leje.");
  form.send("lost");
  leaveWriteBehind("anna", "note 1");
  form.input.close();
  const again = open(before);
  expect({ isLocked: again.input.isLocked, ...again.shown() }).toMatchObject({
    isLocked: false,
    text: "Leje.",
  });
  goOn(again);
  again.input.close();
  expect(hasWaitingInput("anna")).toBe(true);
  forgetArrived("anna", () => true);
  expect(hasWaitingInput("anna")).toBe(waits);
});

it.each<[string, Partial<Keeping>, string, (form: OpenForm) => void, object]>([
  ["finds typed text", {}, "anna", () => {}, { text: "Leje.", isLocked: false }],
  [
    "doesn't know what became of a write that was under way",
    {},
    "anna",
    (form) => form.send("under way"),
    { text: "Leje.", isLocked: true },
  ],
  [
    "tells of nothing that was typed back",
    {},
    "anna",
    (form) => form.type("text", "Kapie."),
    { text: "Kapie.", waits: false },
  ],
  ["has nothing confidential", { confidential: true }, "anna", () => {}, { text: "Kapie." }],
  ["has nothing for another person", {}, "ewa", () => {}, { text: "Kapie." }],
])("after a reload, a form %s", async (_why, keeping, person, act, expected) => {
  const first = await loadPage();
  first.setTabUser("anna");
  const form = first.open(before, keeping);
  form.type("text", "Leje.");
  act(form);
  // If a reload would lose something, the user is asked.
  expect(first.storeUnsentWork()).toBe(!keeping.confidential);

  const second = await loadPage();
  second.setTabUser(person);
  const waits = second.hasWaitingInput(person);
  const again = second.open(before, keeping);
  expect({ waits, text: again.shown().text, isLocked: again.input.isLocked }).toMatchObject(
    expected,
  );
});
