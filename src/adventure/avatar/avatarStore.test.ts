/*
 * Tests how the avatar store handles loads and saves that overlap. Each mocked request waits in
 * `requests`, in the order of sending, until the test answers it, so a later request can return
 * first. The details of dispatched events are collected in `events`.
 */
import { beforeEach, expect, it, vi } from "vitest";

const requests: { respond: (body: object) => void }[] = [];
vi.mock("../../core/api/client", () => {
  const send = () => new Promise((respond) => requests.push({ respond }));
  return { apiJson: send, apiSend: send };
});

/** Imports the module again, as a newly loaded page does. */
async function openTab() {
  // The store keeps the pupil in a module variable, which would otherwise carry over from one test
  // to the next.
  vi.resetModules();
  requests.length = 0;
  // Imported after the reset, so that `endSession` belongs to the same module instance with which
  // the new store registers its handler.
  const { endSession } = await import("../../core/api/tabUser");
  return { ...(await import("./avatarStore")), signOut: endSession };
}

const events: unknown[] = [];
beforeEach(() => {
  events.length = 0;
  vi.stubGlobal("window", { dispatchEvent: (event: CustomEvent) => events.push(event.detail) });
  // Vitest runs the returned function after each test.
  return () => vi.unstubAllGlobals();
});

const [bob, afro] = [{ hair: "bob" }, { hair: "afro" }];

it("keeps a saved avatar if an older load returns after the save", async () => {
  const tab = await openTab();
  const loading = tab.loadAvatar();
  const saving = tab.saveAvatar(bob, 4);
  requests[1]?.respond({ revision: 5 });
  expect(await saving).toBe(5);
  requests[0]?.respond({ config: afro });
  expect(await loading).toEqual(bob);
  expect(tab.knownAvatar()).toEqual(bob);
  expect(events).toEqual([bob]);
});

// The save gets revision 5, so a loaded revision 6 replaces its avatar and a loaded revision 4
// does not.
it.each([
  ["a change from another device", 6, afro],
  ["a response that is older than the last save", 4, bob],
])("keeps the newer avatar after the editor has loaded %s", async (_what, revision, newer) => {
  const tab = await openTab();
  const opening = tab.loadAvatarProfile(new AbortController().signal);
  const saving = tab.saveAvatar(bob, 4);
  requests[1]?.respond({ revision: 5 });
  await saving;
  requests[0]?.respond({ config: afro, revision });
  await opening;
  expect(tab.knownAvatar()).toEqual(newer);
});

it("ignores responses that arrive after the pupil has signed out", async () => {
  const tab = await openTab();
  const [loading, saving] = [tab.loadAvatar(), tab.saveAvatar(bob, 4)];
  tab.signOut();
  requests[0]?.respond({ config: afro });
  requests[1]?.respond({ revision: 5 });
  expect(await loading).toBeUndefined();
  await saving;
  expect(tab.knownAvatar()).toBeUndefined();
  expect(events).toEqual([]);
});
