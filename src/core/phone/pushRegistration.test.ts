/*
 * Tests turning notifications on and renewing them silently, from the permission check to the body
 * sent to the server. One fake object plays all the phone plugins, and a fake API client answers
 * from `server` and records bodies in `sent`. Registering normally triggers the `registration`
 * listener at once, while single tests delay or refuse the token. Each test imports the module
 * anew through `openPush`.
 */
import { beforeEach, expect, it, vi } from "vitest";

type Listener = (event: { value?: string; error?: string }) => void;

/**
 * Vitest moves `vi.mock` calls above the imports, so the object their factories use must be
 * hoisted too.
 */
const phone = vi.hoisted(() => ({
  checkPermissions: vi.fn(),
  requestPermissions: vi.fn(),
  createChannel: vi.fn(),
  register: vi.fn(),
  addListener: vi.fn(),
  configure: vi.fn(),
  getInfo: vi.fn(),
}));
vi.mock("@capacitor/core", () => ({ registerPlugin: () => phone }));
vi.mock("@capacitor/push-notifications", () => ({ PushNotifications: phone }));
vi.mock("@capacitor/app", () => ({ App: phone }));

// These functions read `server` and `sent` only when called, so both may be declared further down.
vi.mock("../api/client", () => ({
  apiJson: async () => server.status,
  apiSend: async (_path: string, body: object) => {
    // The JSON round trip drops keys that are undefined, such as `resume` in a user's request, and
    // keeps a copy of the body.
    sent.push(JSON.parse(JSON.stringify(body)));
    return { linked: server.linked };
  },
}));

/**
 * Holds one listener per event name; removing its handle deletes the entry, so an empty map means
 * that everything was detached.
 */
const listeners = new Map<string, Listener>();
const server = { status: { configured: true, android: { key: "k" } } as object, linked: true };
const sent: object[] = [];

/** The phone's default response to a registration. */
const giveToken = async () => listeners.get("registration")?.({ value: "token" });

/**
 * The platform is read once when its module loads, and a running registration is kept in a module
 * variable. So the modules are reset and the runtime is stubbed before the import.
 */
async function openPush(platform = "android") {
  vi.resetModules();
  vi.stubGlobal("Capacitor", { isNativePlatform: () => true, getPlatform: () => platform });
  return import("./pushRegistration");
}

beforeEach(() => {
  // This also removes the implementations of the mocks, so the defaults below must be set again
  // after it.
  vi.resetAllMocks();
  listeners.clear();
  sent.length = 0;
  Object.assign(server, { status: { configured: true, android: { key: "k" } }, linked: true });
  phone.addListener.mockImplementation(async (event: string, listener: Listener) => {
    listeners.set(event, listener);
    return { remove: async () => listeners.delete(event) };
  });
  phone.checkPermissions.mockResolvedValue({ receive: "granted" });
  phone.requestPermissions.mockResolvedValue({ receive: "granted" });
  phone.configure.mockResolvedValue({ restartRequired: false });
  phone.getInfo.mockResolvedValue({ build: "57" });
  phone.register.mockImplementation(giveToken);
  return () => vi.unstubAllGlobals();
});

it("registers this phone and creates a channel for each notification category", async () => {
  const { enablePush } = await openPush();
  await enablePush();
  expect(phone.configure).toHaveBeenCalledWith({ key: "k" });
  expect(phone.createChannel).toHaveBeenCalledTimes(6);
  expect(sent).toEqual([{ token: "token", platform: "android", appBuild: 57 }]);
  expect(listeners.size, "all listeners are removed").toBe(0);
});

// Each row changes one default, so the other steps still succeed and the expected words point to
// that single obstacle.
it.each([
  [
    "the server has no push service",
    /Administrator nie skonfigurował/,
    () => {
      server.status = { configured: false };
    },
  ],
  ["the app is too old", /Zaktualizuj aplikację/, () => phone.configure.mockRejectedValue("?")],
  [
    "the app must be restarted",
    /uruchom ją ponownie/,
    () => phone.configure.mockResolvedValue({ restartRequired: true }),
  ],
  [
    "the user has not allowed notifications",
    /nie zostały dozwolone/,
    () => {
      phone.checkPermissions.mockResolvedValue({ receive: "denied" });
      phone.requestPermissions.mockResolvedValue({ receive: "denied" });
    },
  ],
  [
    "the server does not link the phone",
    /Nie udało się zarejestrować/,
    () => {
      server.linked = false;
    },
  ],
])(
  "enabling fails with a reason, and a silent renewal returns false, if %s",
  async (_why, words, arrange) => {
    arrange();
    const { enablePush, renewPushRegistration } = await openPush();
    // The renewal must run first: `enablePush` may ask for permission itself, and the next check
    // would then count its call.
    expect(await renewPushRegistration()).toBe(false);
    expect(phone.requestPermissions, "a renewal never asks the user").not.toHaveBeenCalled();
    await expect(enablePush()).rejects.toThrow(words);
  },
);

it("registers once for simultaneous requests, but again if only a silent renewal is running", async () => {
  const { enablePush, renewPushRegistration } = await openPush();
  await Promise.all([enablePush(), enablePush()]);
  expect(sent).toHaveLength(1);

  // This registration brings no token, so the renewal stays open until `giveToken` is called by
  // hand.
  phone.register.mockResolvedValueOnce(undefined);
  const renewal = renewPushRegistration();
  await vi.waitFor(() => expect(phone.register).toHaveBeenCalledTimes(2));
  const request = enablePush();
  const otherRenewal = renewPushRegistration();
  // The two requests at the start asked for permission once each, so the third call belongs to
  // `request`; renewals don't add to the count.
  await vi.waitFor(() => expect(phone.requestPermissions).toHaveBeenCalledTimes(3));
  await giveToken();
  expect(await Promise.all([renewal, otherRenewal, request])).toEqual([true, true, undefined]);
  // The two renewals share one body with `resume`. The user's request waits for them and then
  // sends its own without it.
  expect(sent.slice(1)).toEqual([
    expect.objectContaining({ resume: true }),
    expect.not.objectContaining({ resume: true }),
  ]);
});

it("fails if the system refuses, or doesn't respond for 20 seconds", async () => {
  const { enablePush } = await openPush("ios");
  phone.register.mockImplementationOnce(async () => listeners.get("registrationError")?.({}));
  await expect(enablePush()).rejects.toThrow("Nie udało się zarejestrować powiadomień.");

  vi.useFakeTimers();
  phone.register.mockResolvedValueOnce(undefined);
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when the timeout fires.
  const silent = expect(enablePush()).rejects.toThrow("Nie udało się zarejestrować powiadomień.");
  await vi.advanceTimersByTimeAsync(20_000);
  await silent;
  vi.useRealTimers();
  expect(phone.createChannel, "only Android has channels").not.toHaveBeenCalled();
  expect(phone.configure).not.toHaveBeenCalled();
  expect([listeners.size, sent.length]).toEqual([0, 0]);
});

// A build number must be a whole number above 0 and below 100000000, so both limits are refused.
// The registration still succeeds without it.
it.each(["0", "100000000", "1.5", "beta", ""])("sends no build number for %j", async (build) => {
  phone.getInfo.mockResolvedValue({ build });
  await (await openPush()).enablePush();
  expect(sent).toEqual([{ token: "token", platform: "android" }]);
});
