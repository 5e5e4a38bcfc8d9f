import { expect, it } from "vitest";
import type { AssistantActionDefinition, AssistantStore } from "./pageActions";
import { actionCallLabel, actionDeclarations, registerAction } from "./pageActions";
import { collectPageContext, compactContext } from "./pageContext";
import { restoreHistory } from "./storedConversation";

const id = "0b8f2b0e-6a3c-4f1e-9d55-0a4c7c2f9e11";
const long = (length: number) => "a".repeat(length);

it.each<[string, unknown, object]>([
  ["that fits is unchanged", { route: "/app", n: 1, no: null }, { route: "/app", n: 1, no: null }],
  ["that is not an object is wrapped in one", "oceny", { value: "oceny" }],
  ["has long texts cut", { a: long(5000) }, { a: `${long(2000)}…` }],
  [
    "loses values that JSON can't represent",
    { a: Number.NaN, b: () => 1, c: undefined, d: 10n, [long(100)]: 1 },
    { a: null, d: null, [long(80)]: 1 },
  ],
  [
    "has long lists cut if it is too large",
    { rows: Array(60).fill(long(300)), deep: [[[[[[1]]]]]] },
    { rows: Array(10).fill(`${long(120)}…`), deep: [[["[…]"]]] },
  ],
])("page context %s", (_what, value, expected) => expect(compactContext(value)).toEqual(expected));

it("keeps an excerpt full of quotation marks within the limit", () => {
  const marks = '"'.repeat(100);
  const rows = Object.fromEntries(Array.from({ length: 40 }, (_, row) => [row + long(70), marks]));
  const context = compactContext({ ...Array(10).fill(rows) });
  expect(context).toHaveProperty("truncated", true);
  const { length } = JSON.stringify(context);
  expect(length).toBeLessThanOrEqual(6000);
  expect(length).toBeGreaterThan(5900);
});

it("accepts a page context that refers to itself", async () => {
  const page: Record<string, unknown> = { route: "/app/grades" };
  page.page = page;
  expect(await collectPageContext(async () => page)).toMatchObject({ route: "/app/grades" });
});

it("restores the last 40 messages, without invalid fields", () => {
  const entries = Array.from({ length: 45 }, (_, n) => ({ role: "user", text: `${n}` }));
  const restored = restoreHistory([...entries, { role: "error", text: "?" }, { role: "user" }]);
  expect([restored.length, restored[0]]).toEqual([40, { role: "user", text: "5" }]);

  const response = { role: "assistant", text: "Tak.", rating: 1, reported: "yes" };
  expect(
    restoreHistory([
      { ...response, requestId: "1", cloud: "elsewhere" },
      { ...response, requestId: id.toUpperCase(), cloud: "openai" },
      { ...response, role: "note", requestId: id },
    ]),
  ).toEqual([
    { role: "assistant", text: "Tak." },
    { role: "assistant", text: "Tak.", cloud: "openai", requestId: id, rating: 1 },
    { role: "note", text: "Tak." },
  ]);
});

it("accepts up to 24 actions, and replaces one that is registered again", () => {
  const store: AssistantStore = { context: null, actions: new Map() };
  const handler = () => "";
  for (let n = 0; n < 24; n++) registerAction(store, `a${n}`, { handler });
  expect(() => registerAction(store, "next", { handler })).toThrow(RangeError);
  expect(() => registerAction(store, "1st", { handler })).toThrow(TypeError);
  registerAction(store, "a0", { handler, description: long(600) });
  expect(actionDeclarations(store)[0]).toEqual({
    name: "a0",
    description: long(500),
    parameters: { type: "object", properties: {} },
  });
});

it.each<[string, Record<string, unknown>, AssistantActionDefinition["label"], string]>([
  ["its own label", { id: 1 }, ({ id }) => ` Otwórz ${id} `, "Otwórz 1"],
  ["no label", {}, undefined, "open"],
  [
    "a label that fails",
    { title: "Ułamki", day: 2, done: true, by: null, ids: [1, 2] },
    () => {
      throw new Error();
    },
    "open (title: „Ułamki”, day: 2, done: true, by: brak, ids: [1,2])",
  ],
  ["long arguments", { a: long(70) }, () => " ", `open (a: „${long(60)}…”)`],
])("describes an action with %s to the user", (_what, given, label, expected) => {
  const call = { id: "1", name: "open", arguments: given };
  expect(actionCallLabel(call, { handler: () => "", label })).toBe(expected);
});
