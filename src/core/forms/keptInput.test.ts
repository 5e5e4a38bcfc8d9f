import { beforeEach, expect, it, vi } from "vitest";
import type { FieldAccess } from "./fieldAccess";
import type { DraftOptions } from "./keptInput";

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

/** How the fields of a form depend on loaded choices and on each other. */
interface Behaviour {
  isOffered?: (name: string, value: string) => boolean;
  afterFill?: (name: string, values: Map<string, string>) => void;
}

/** Loads the page; a second call reloads it. */
async function loadPage() {
  vi.resetModules();
  const { dropSavedInput, hasUnsentText, abandonWrite } = await import("./keptInput");
  const { FormInput } = await import("./FormInput");
  const { storeUnsentWork } = await import("../api/unsentWork");
  const { setTabUser } = await import("../api/tabUser");

  /** Opens a form with the server's values. */
  function open(
    stored: Record<string, string>,
    options: Partial<DraftOptions> = {},
    { isOffered = () => true, afterFill = () => {} }: Behaviour = {},
  ) {
    const values = new Map(Object.entries(stored));
    const fields: FieldAccess = {
      names: () => [...values.keys()],
      hasSecretFields: () => false,
      value: (name) => values.get(name),
      fill(name, value) {
        if (!isOffered(name, value)) return;
        values.set(name, value);
        input.change(name, value);
        afterFill(name, values);
      },
      conflict: (name, mine) => ({
        name,
        label: name,
        theirText: "",
        mine,
        theirs: values.get(name) ?? "",
      }),
    };
    const input = new FormInput("anna", { draftKey: "note 1", ...options }, true);
    input.attach(fields);
    input.fill(fields);
    return {
      input,
      shown: () => Object.fromEntries(values),
      type(name: string, value: string) {
        input.recordInitialValue(fields, name);
        values.set(name, value);
        input.change(name, value);
        afterFill(name, values);
      },
      /** React has rendered the form again. */
      refill: () => input.fill(fields),
      /** Sends the form. Its response is lost, or has not arrived yet. */
      send(how: "lost" | "running") {
        input.prepareWrite(fields);
        const operation = { requestId: "1", content: "", body: this.shown() };
        input.startWrite(operation, new Promise(() => {}), options.findSaved);
        if (how === "lost") input.keepOperation({ ...operation, unknown: true });
      },
      choose: (name: string, side: "mine" | "theirs") => input.choose(fields, name, side),
    };
  }
  return {
    open,
    dropSavedInput,
    hasUnsentText,
    abandonWrite,
    setTabUser,
    storeUnsentWork,
  };
}

type Page = Awaited<ReturnType<typeof loadPage>>;
type OpenForm = ReturnType<Page["open"]>;

const before = { title: "Kran", text: "Kapie." };

interface Case extends Pick<DraftOptions, "detectsConflicts" | "onlyChanges"> {
  act: (form: OpenForm) => void;
  /** The server's values when the form opens again; unchanged by default. */
  later?: Record<string, string>;
  hasArrived?: boolean;
  shows: Record<string, string>;
  conflicts?: string[];
}

it.each<[string, Case]>([
  [
    "unsent text is restored",
    { act: (form) => form.type("text", "Leje."), shows: { title: "Kran", text: "Leje." } },
  ],
  [
    "unchanged fields are restored, too",
    {
      act: (form) => form.type("text", "Leje."),
      later: { title: "Okno", text: "Kapie." },
      shows: { title: "Kran", text: "Leje." },
    },
  ],
  [
    "with `onlyChanges`, unchanged fields show the server's new values",
    {
      onlyChanges: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Okno", text: "Kapie." },
      shows: { title: "Okno", text: "Leje." },
    },
  ],
  [
    "nothing is restored if the user has typed the old text again",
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
    "with `detectsConflicts`, unchanged fields show the server's new values",
    {
      detectsConflicts: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Kran w łazience", text: "Kapie." },
      shows: { title: "Kran w łazience", text: "Leje." },
    },
  ],
  [
    "a field that the user and a colleague have changed is a conflict",
    {
      detectsConflicts: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Kran", text: "Już nie." },
      shows: { title: "Kran", text: "Leje." },
      conflicts: ["text"],
    },
  ],
  [
    "the same change by the user and a colleague is not a conflict",
    {
      detectsConflicts: true,
      act: (form) => form.type("text", "Leje."),
      later: { title: "Kran", text: "Leje." },
      shows: { title: "Kran", text: "Leje." },
    },
  ],
  [
    "after a lost response, all fields show what was sent",
    {
      detectsConflicts: true,
      act(form) {
        form.type("text", "Leje.");
        form.send("lost");
      },
      later: { title: "Inny kran", text: "Już nie." },
      shows: { title: "Kran", text: "Leje." },
    },
  ],
  [
    "nothing is restored if the write has arrived after all",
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
  const {
    detectsConflicts,
    onlyChanges,
    act,
    later = before,
    hasArrived = false,
    shows,
    conflicts = [],
  } = one;
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { detectsConflicts, onlyChanges });
  act(form);
  form.input.close();
  const again = open(later, { detectsConflicts, onlyChanges, findSaved: () => hasArrived });
  expect(again.shown()).toEqual(shows);
  expect(again.input.conflicts.map(({ name }) => name)).toEqual(conflicts);
});

it("doesn't count restored fields as input if the user never changed them", async () => {
  const { open, hasUnsentText, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before);
  form.type("text", "Leje.");
  form.input.close();
  const again = open({ title: "Okno", text: "Kapie." });
  expect(again.shown()).toEqual({ title: "Kran", text: "Leje." });
  again.type("text", "Kapie.");
  again.input.close();
  expect(hasUnsentText("anna")).toBe(false);
});

it("restores a field whose choices load late, without overwriting the field that it sets", async () => {
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  /** Choosing the grade to correct also sets the weight. */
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

it("shows the chosen side of a conflict and keeps what was typed into the other", async () => {
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { detectsConflicts: true });
  form.type("text", "Leje.");
  form.input.close();
  const again = open({ ...before, text: "Już nie." }, { detectsConflicts: true });
  again.type("text", "Leje, i to jak.");
  again.choose("text", "theirs");
  expect(again.shown().text).toBe("Już nie.");
  again.choose("text", "mine");
  expect(again.shown().text).toBe("Leje, i to jak.");
});

it("drops unsent input once a list shows it, even if the form's own `findSaved` doesn't find it", async () => {
  const { open, dropSavedInput, hasUnsentText, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { findSaved: () => false });
  form.type("text", "Leje.");
  form.send("lost");
  form.input.close();
  dropSavedInput("anna", (name) => name === "note 2");
  expect(hasUnsentText("anna")).toBe(true);
  dropSavedInput("anna", (name) => name === "note 1");
  expect(hasUnsentText("anna")).toBe(false);
});

it.each<[string, string[] | undefined, boolean]>([
  ["stays unsent if the list has only an equal entry from before", ["1"], true],
  ["counts as sent if the list has another equal entry", ["1", "2"], false],
  ["stays unsent if the list can't be loaded", undefined, true],
])("a new entry whose response was lost %s", async (_why, ids, isUnsent) => {
  const { open, dropSavedInput, hasUnsentText, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { findSaved: () => [{ id: "1" }] });
  form.type("text", "Leje.");
  form.send("lost");
  form.input.close();
  dropSavedInput("anna", () => ids?.map((id) => ({ id })));
  expect(hasUnsentText("anna")).toBe(isUnsent);
});

it.each<[string, (form: OpenForm) => void, boolean]>([
  ["is dropped once the list shows it", () => {}, false],
  ["stays if the user has changed it since", (form) => form.type("text", "Cieknie."), true],
])("input whose write must not be repeated %s", async (_why, edit, isUnsent) => {
  const { open, dropSavedInput, hasUnsentText, abandonWrite, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before);
  form.type("text", "Leje.");
  form.send("lost");
  abandonWrite("anna", "note 1");
  form.input.close();
  const again = open(before);
  expect({ isLocked: again.input.isLocked, ...again.shown() }).toMatchObject({
    isLocked: false,
    text: "Leje.",
  });
  edit(again);
  again.input.close();
  expect(hasUnsentText("anna")).toBe(true);
  dropSavedInput("anna", () => true);
  expect(hasUnsentText("anna")).toBe(isUnsent);
});

it.each<[string, Partial<DraftOptions>, string, (form: OpenForm) => void, object]>([
  ["has the typed text", {}, "anna", () => {}, { text: "Leje.", isLocked: false }],
  [
    "is locked if its write was still running",
    {},
    "anna",
    (form) => form.send("running"),
    { text: "Leje.", isLocked: true },
  ],
  [
    "has no unsent text if the user had typed the old text again",
    {},
    "anna",
    (form) => form.type("text", "Kapie."),
    { text: "Kapie.", isUnsent: false },
  ],
  ["has no confidential text", { confidential: true }, "anna", () => {}, { text: "Kapie." }],
  ["has no text of another user", {}, "ewa", () => {}, { text: "Kapie." }],
])("after a reload, a form %s", async (_why, options, person, act, expected) => {
  const first = await loadPage();
  first.setTabUser("anna");
  const form = first.open(before, options);
  form.type("text", "Leje.");
  act(form);
  // If a reload would lose input, this returns false, and the browser asks the user first.
  expect(first.storeUnsentWork()).toBe(!options.confidential);

  const second = await loadPage();
  second.setTabUser(person);
  const isUnsent = second.hasUnsentText(person);
  const again = second.open(before, options);
  expect({ isUnsent, text: again.shown().text, isLocked: again.input.isLocked }).toMatchObject(
    expected,
  );
});
