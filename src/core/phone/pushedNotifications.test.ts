/*
 * Tests what happens to a push message that arrives or is tapped, and to push tests that wait for
 * confirmation. The real session and API modules run on stubbed browser globals, so `fetchMock`
 * plays the server and `address` decides whether the application counts as open. Notices are
 * observed through `dispatchEvent`, and opened screens through the `go` function passed in.
 */
import { randomUUID } from "node:crypto";
import { beforeEach, expect, it, vi } from "vitest";

vi.mock("@aparajita/capacitor-secure-storage", () => ({}));

const id = randomUUID();
const item = { id, title: "Nowa ocena", body: "Matematyka: 5", link: "/app/grades", readAt: "" };
/**
 * Serves as `location`; tests change its `pathname` to move into or out of the application.
 */
const address = { pathname: "/app/messages" };
const dispatchEvent = vi.fn((event: Event) => event.type);
const fetchMock = vi.fn();

/**
 * The reset empties the queued taps and pending tests. All three modules must be imported after it
 * to share one session module; otherwise `storeSession` would not affect the sign-in that
 * `pushedNotifications` watches.
 */
async function openPhone() {
  vi.resetModules();
  return {
    ...(await import("./pushedNotifications")),
    ...(await import("./pushProbes")),
    ...(await import("../api/session")),
  };
}

const dispatchedEvents = () => dispatchEvent.mock.calls.map(([event]) => event.type);

beforeEach(() => {
  vi.clearAllMocks();
  address.pathname = "/app/messages";
  // Builds a new response for each call, since a response body can be read only once.
  fetchMock.mockImplementation(async () => Response.json({ item }));
  vi.stubGlobal("location", address);
  vi.stubGlobal("window", { dispatchEvent, addEventListener: () => {} });
  vi.stubGlobal("document", { cookie: "vs_csrf=c" });
  vi.stubGlobal("navigator", { onLine: true });
  vi.stubGlobal("sessionStorage", { getItem: () => null });
  vi.stubGlobal("fetch", fetchMock);
  return () => vi.unstubAllGlobals();
});

it("shows the server's texts for a push message, shortened to fit a notice", async () => {
  const { showPushInForeground } = await openPhone();
  // Both texts exceed their limits of 120 and 300 characters, and `HIGH` becomes null because only
  // `URGENT` is passed on.
  const long = { ...item, title: "a".repeat(200), body: "b".repeat(500), priority: "HIGH" };
  fetchMock.mockResolvedValue(Response.json({ item: long }));
  await showPushInForeground(id);
  expect(dispatchedEvents()).toEqual(["vs:notification", "vs:notifications"]);
  expect(dispatchEvent.mock.calls[0]?.[0]).toMatchObject({
    detail: { id, title: "a".repeat(120), body: "b".repeat(300), priority: null, source: "push" },
  });
});

// Each row spoils one property of an item that would otherwise be shown.
it.each([
  ["has been read", { readAt: "2026-10-01T08:00:00Z" }],
  ["has another id", { id: randomUUID() }],
  ["leads out of the application", { link: "https://example.com/app/grades" }],
  ["leads to no screen", { link: "/app" }],
  ["has no text", { body: null }],
])("doesn't show a notification that %s", async (_what, difference) => {
  const { showPushInForeground } = await openPhone();
  fetchMock.mockResolvedValue(Response.json({ item: { ...item, ...difference } }));
  await showPushInForeground(id);
  expect(dispatchedEvents()).toEqual([]);
});

it("shows no notification outside the application, and none of the previous user", async () => {
  const { showPushInForeground, storeSession } = await openPhone();
  address.pathname = "/en/logowanie";
  await showPushInForeground(id);
  expect(fetchMock).not.toHaveBeenCalled();

  address.pathname = "/en/app";
  // The session changes while the request is under way, so the valid item that comes back belongs
  // to an earlier sign-in.
  fetchMock.mockImplementation(async () => {
    await storeSession({ csrf: "next" });
    return Response.json({ item });
  });
  await showPushInForeground(id);
  expect(dispatchedEvents()).toEqual([]);
});

it("opens a tapped notification later if there was no network", async () => {
  const { openNotification, openQueuedNotifications, queuedNotificationTaps, ...phone } =
    await openPhone();
  // Without a token, `openNotification` would queue the tap for that reason alone, and the checks
  // below would prove nothing about the network.
  await phone.storeSession({ csrf: "c", token: "t" });
  const go = vi.fn();
  fetchMock.mockRejectedValueOnce(new TypeError("Failed to fetch"));
  await openNotification(id, go);
  expect([...queuedNotificationTaps]).toEqual([id]);
  // Each id leaves the queue before its notification is loaded, and the call returns without
  // waiting, hence `waitFor`.
  openQueuedNotifications(go);
  await vi.waitFor(() => expect(go).toHaveBeenCalledWith("/app/grades"));
  expect(queuedNotificationTaps.size).toBe(0);

  // An answer with an error status is final; only a request without any response puts the tap
  // back.
  fetchMock.mockResolvedValueOnce(Response.json({}, { status: 404 }));
  await openNotification(id, go);
  expect(queuedNotificationTaps.size, "the server has refused it").toBe(0);
});

it("keeps up to eight taps and twelve push tests until the application is open", async () => {
  const phone = await openPhone();
  address.pathname = "/start";
  const go = vi.fn();
  // Thirteen ids exceed both limits: the last five taps and the last push test are dropped, while
  // earlier entries stay.
  const ids = Array.from({ length: 13 }, () => randomUUID());
  for (const one of ids) {
    await phone.openNotification(one, go);
    await phone.recordPushProbe(one);
  }
  expect(go).toHaveBeenCalledWith("/app");
  expect([...phone.queuedNotificationTaps]).toEqual(ids.slice(0, 8));
  expect([...phone.pendingPushProbes]).toEqual(ids.slice(0, 12));

  address.pathname = "/app";
  fetchMock.mockImplementation(async (path: string) =>
    Response.json({}, { status: path.includes(ids[3] ?? "") ? 500 : 200 }),
  );
  // An invalid id is not added, but the call still tries to confirm the twelve waiting tests; only
  // the one answered with 500 remains.
  await phone.recordPushProbe("not an id");
  expect([...phone.pendingPushProbes], "a failed confirmation stays pending").toEqual([ids[3]]);
});
