import { beforeEach, expect, it, vi } from "vitest";
import { loadFormModules } from "../testing/loadFormModules";
import { type Field, SimulatedForm, type Values } from "../testing/SimulatedForm";
import { tabEntries } from "../testing/tabEntries";
import type { DraftOptions } from "./keptInput";

beforeEach(() => {
  vi.stubGlobal("document", { cookie: "" });
  vi.stubGlobal("sessionStorage", tabEntries());
  return () => vi.unstubAllGlobals();
});

/** Loads the page; a second call reloads it. */
async function loadPage() {
  vi.resetModules();
  const page = await loadFormModules();
  return {
    ...page,
    /** Opens a form that shows these values; `fields` says which of them are special. */
    open(
      shown: Values,
      options: Partial<DraftOptions> = {},
      fields: Record<string, Field> = {},
      areChoicesLoaded = () => true,
    ) {
      const all = Object.entries(shown).map(([name, value]): [string, Field] => [
        name,
        { start: () => value, ...fields[name] },
      ]);
      return new SimulatedForm(
        page,
        "anna",
        Object.fromEntries(all),
        { policy: "lockUntilKnown", draftKey: "note 1", ...options },
        () => ({ entry: undefined, areChoicesLoaded: areChoicesLoaded() }),
      );
    },
  };
}

const loseResponse = (form: SimulatedForm) => form.save(async () => "lost");

const before = { title: "Kran", text: "Kapie." };

interface Case extends Pick<DraftOptions, "detectsConflicts" | "onlyChanges"> {
  act: (form: SimulatedForm) => unknown;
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
      async act(form) {
        form.type("text", "Leje.");
        await loseResponse(form);
      },
      later: { title: "Inny kran", text: "Już nie." },
      shows: { title: "Kran", text: "Leje." },
    },
  ],
  [
    "nothing is restored if the write has arrived after all",
    {
      async act(form) {
        form.type("text", "Leje.");
        await loseResponse(form);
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
  await act(form);
  form.close();
  const again = open(later, { detectsConflicts, onlyChanges, findSaved: () => hasArrived });
  expect(again.values).toEqual(shows);
  expect(again.conflicts.map(({ name }) => name)).toEqual(conflicts);
});

it("doesn't count restored fields as input if the user never changed them", async () => {
  const { open, hasUnsentWork, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before);
  form.type("text", "Leje.");
  form.close();
  const again = open({ title: "Okno", text: "Kapie." });
  expect(again.values).toEqual({ title: "Kran", text: "Leje." });
  again.type("text", "Kapie.");
  again.close();
  expect(hasUnsentWork()).toBe(false);
});

it("restores a field whose choices load late, without overwriting the field that it sets", async () => {
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  const fields: Record<string, Field> = {
    corrects: {
      offers: (_, areLoaded) => (areLoaded ? ["", "grade 7"] : [""]),
      sets: () => ({ weight: "3" }),
    },
  };
  const stored = { corrects: "", weight: "1" };
  const form = open(stored, {}, fields);
  form.type("corrects", "grade 7");
  form.type("weight", "5");
  form.close();

  let areLoaded = false;
  const again = open(stored, {}, fields, () => areLoaded);
  expect(again.values).toEqual({ corrects: "", weight: "5" });
  areLoaded = true;
  again.renderAndFill();
  expect(again.values).toEqual({ corrects: "grade 7", weight: "5" });
});

it("shows the chosen side of a conflict and keeps what was typed into the other", async () => {
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { detectsConflicts: true });
  form.type("text", "Leje.");
  form.close();
  const again = open({ ...before, text: "Już nie." }, { detectsConflicts: true });
  again.type("text", "Leje, i to jak.");
  again.choose("text", "theirs");
  expect(again.values.text).toBe("Już nie.");
  again.choose("text", "mine");
  expect(again.values.text).toBe("Leje, i to jak.");
});

it("drops unsent input once a list shows it, even if the form's own `findSaved` doesn't find it", async () => {
  const { open, dropSavedInput, hasUnsentWork, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { findSaved: () => false });
  form.type("text", "Leje.");
  await loseResponse(form);
  form.close();
  dropSavedInput("anna", (name) => name === "note 2");
  expect(hasUnsentWork()).toBe(true);
  dropSavedInput("anna", (name) => name === "note 1");
  expect(hasUnsentWork()).toBe(false);
});

it.each<[string, string[] | undefined, boolean]>([
  ["stays unsent if the list has only an equal entry from before", ["1"], true],
  ["counts as sent if the list has another equal entry", ["1", "2"], false],
  ["stays unsent if the list can't be loaded", undefined, true],
])("a new entry whose response was lost %s", async (_why, ids, isUnsent) => {
  const { open, dropSavedInput, hasUnsentWork, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before, { findSaved: () => [{ id: "1" }] });
  form.type("text", "Leje.");
  await loseResponse(form);
  form.close();
  dropSavedInput("anna", () => ids?.map((id) => ({ id })));
  expect(hasUnsentWork()).toBe(isUnsent);
});

it.each<[string, (form: SimulatedForm) => unknown, boolean]>([
  ["is dropped once the list shows it", () => {}, false],
  ["stays if the user has changed it since", (form) => form.type("text", "Cieknie."), true],
])("input whose write must not be repeated %s", async (_why, edit, isUnsent) => {
  const { open, dropSavedInput, hasUnsentWork, abandonWrite, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open(before);
  form.type("text", "Leje.");
  await loseResponse(form);
  abandonWrite("anna", "note 1");
  form.close();
  const again = open(before);
  expect({ isLocked: again.isLocked, ...again.values }).toMatchObject({
    isLocked: false,
    text: "Leje.",
  });
  edit(again);
  again.close();
  expect(hasUnsentWork()).toBe(true);
  dropSavedInput("anna", () => true);
  expect(hasUnsentWork()).toBe(isUnsent);
});

it.each<[string, Partial<DraftOptions>, string, (form: SimulatedForm) => unknown, object]>([
  ["has the typed text", {}, "anna", () => {}, { text: "Leje.", isLocked: false }],
  [
    "is locked if its write was still running",
    {},
    "anna",
    (form) => {
      void form.save(() => new Promise(() => {}));
    },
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
  await act(form);
  // If a reload would lose input, this returns false, and the browser asks the user first.
  expect(first.storeUnsentWork()).toBe(!options.confidential);

  const second = await loadPage();
  second.setTabUser(person);
  const isUnsent = second.hasUnsentWork();
  const again = second.open(before, options);
  expect({ isUnsent, text: again.values.text, isLocked: again.isLocked }).toMatchObject(expected);
});

it("restores input that the client's last version has stored", async () => {
  const stored = {
    fields: [["text", "Leje."]],
    shown: Object.entries({ title: "Kran", text: "Leje." }),
    bases: [["text", "Kapie."]],
  };
  sessionStorage.setItem("vs_user", "anna");
  sessionStorage.setItem("vs_unsent:forms", JSON.stringify([["note 1", stored]]));
  const { open, setTabUser } = await loadPage();
  setTabUser("anna");
  const form = open({ title: "Okno", text: "Już nie." }, { detectsConflicts: true });
  expect(form.values).toEqual({ title: "Okno", text: "Leje." });
  expect(form.conflicts).toMatchObject([{ name: "text", theirs: "Już nie." }]);
});
