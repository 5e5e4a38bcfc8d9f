import { beforeEach, expect, it, vi } from "vitest";
import { tabEntries } from "../testing/tabEntries";

async function loadPage() {
  vi.resetModules();
  return { ...(await import("./tabUser")), ...(await import("./session")) };
}

/** A freshly loaded tab in which Anna left a form unsent. */
async function openTab() {
  const { clearSession, expireSession, storeSession, ...tabUser } = await loadPage();
  const { unsentWork } = await import("./unsentWork");
  const drafts = unsentWork<string>();
  const forgetCache = vi.fn();
  tabUser.onSessionEnd(forgetCache);
  tabUser.setTabUser("anna");
  drafts.keep("anna", "ticket", "Cieknie kran");
  return { ...tabUser, clearSession, expireSession, storeSession, drafts, forgetCache };
}

beforeEach(() => {
  vi.stubGlobal("document", { cookie: "" });
  vi.stubGlobal("reportError", vi.fn());
  vi.stubGlobal("sessionStorage", tabEntries());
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

it("keeps unsent work if the session has ended before its screen opens after a reload", async () => {
  /** The screen's code loads when it opens. */
  const openScreen = async () => {
    const { unsentWork } = await import("./unsentWork");
    return unsentWork<string>({ storedAs: "tickets", isUnsent: (text) => text !== "" });
  };
  const wouldReloadKeepAll = async () => (await import("./unsentWork")).storeUnsentWork();
  const hasUnsentWork = async () => (await import("./unsentWork")).hasUnsentWork();
  const first = await loadPage();
  first.setTabUser("anna");
  const typed = await openScreen();
  typed.keep("anna", "empty ticket", "");
  expect(await hasUnsentWork()).toBe(false);
  typed.keep("anna", "ticket", "Cieknie kran");
  expect(await wouldReloadKeepAll()).toBe(true);

  const second = await loadPage();
  // The first request and the live updates report the end of the session.
  await second.expireSession();
  await second.expireSession();
  expect(JSON.stringify(sessionStorage)).not.toContain("kran");
  // The browser asks before another reload.
  expect(await wouldReloadKeepAll()).toBe(false);
  second.setTabUser("anna");

  const third = await loadPage();
  third.setTabUser("anna");
  expect(await hasUnsentWork(), "of a screen whose code is not loaded").toBe(true);
  expect((await openScreen()).read("anna", "ticket")).toBe("Cieknie kran");
  await third.expireSession();
  third.setTabUser("ewa");
  expect(JSON.stringify(sessionStorage)).not.toContain("kran");
});
