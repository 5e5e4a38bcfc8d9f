import { expect, it, vi } from "vitest";
import { checkNewest } from "./checkNewest";

vi.stubGlobal("window", new EventTarget());

const shown = { name: "SP 1", settings: { year: "2026/2027", phone: "", classIds: ["a"] } };
const changed = (settings: object) => ({ ...shown, settings: { ...shown.settings, ...settings } });

it.each([
  ["nothing has changed", {}, { phone: "22" }, false],
  ["a field that the user has left alone", { year: "2027/2028" }, { phone: "22" }, true],
  ["the same field to another value", { phone: "33" }, { phone: "22" }, true],
  ["a list", { classIds: ["a", "b"] }, { phone: "22" }, true],
  [
    "the same field to the same value, as after a lost response",
    { phone: "22" },
    { phone: "22 " },
    false,
  ],
  ["a value that the form does not send", { logo: "x" }, { phone: "22" }, false],
])("stops a save that would undo a change: %s", (_change, theirs, mine, isStopped) => {
  const check = () => checkNewest({ sent: changed(mine), shown, newest: changed(theirs) });
  if (isStopped) expect(check).toThrow("Ktoś zmienił te dane");
  else expect(check).not.toThrow();
});
