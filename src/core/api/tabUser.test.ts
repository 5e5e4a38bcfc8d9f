import { beforeEach, expect, it, vi } from "vitest";

/** A freshly loaded tab in which Anna left a form unsent. */
async function openTab() {
  vi.resetModules();
  const tabUser = await import("./tabUser");
  const { clearSession, expireSession, storeSession } = await import("./session");
  const { unsentWork } = await import("./unsentWork");
  const drafts = unsentWork<string>();
  const forgetCache = vi.fn();
  tabUser.onSessionEnd(forgetCache);
  tabUser.setTabUser("anna");
  drafts.keep("anna", "ticket", "Cieknie kran");
  return { ...tabUser, clearSession, expireSession, storeSession, drafts, forgetCache };
}

let entries: Map<string, string>;

beforeEach(() => {
  entries = new Map();
  vi.stubGlobal("document", { cookie: "" });
  vi.stubGlobal("reportError", vi.fn());
  vi.stubGlobal("sessionStorage", {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => entries.set(key, value),
    removeItem: (key: string) => entries.delete(key),
  });
  return () => vi.unstubAllGlobals();
});

it("keeps unsent work after an expired session, but only for the same user", async () => {
  const tab = await openTab();
  await tab.expireSession();
  expect(tab.forgetCache).toHaveBeenCalledOnce();
  expect(tab.drafts.read("ewa", "ticket")).toBeUndefined();
  tab.setTabUser("anna");
  expect(tab.drafts.read("anna", "ticket")).toBe("Cieknie kran");

  await tab.expireSession();
  tab.setTabUser("ewa");
  tab.drafts.keep("anna", "ticket", "a form of Anna's that closed late");
  tab.setTabUser("anna");
  expect(tab.drafts.read("anna", "ticket")).toBeUndefined();
});

it("removes everything at sign-out, even if a callback fails or a form closes late", async () => {
  const tab = await openTab();
  tab.onSessionEnd(() => {
    throw new Error("a stream that is closed already");
  });
  await tab.clearSession();
  expect(tab.forgetCache).toHaveBeenCalledOnce();
  tab.drafts.keep("anna", "note", "closed after signing out");
  tab.setTabUser("anna");
  expect(tab.drafts.read("anna", "ticket")).toBeUndefined();
  expect(tab.drafts.read("anna", "note")).toBeUndefined();
});
