import { beforeEach, expect, it, vi } from "vitest";

const keyStore = vi.hoisted(() => ({
  setKeyPrefix: vi.fn(),
  setSynchronize: vi.fn(),
  setDefaultKeychainAccess: vi.fn(),
  get: vi.fn(),
  set: vi.fn(),
  remove: vi.fn(),
}));
vi.mock("@aparajita/capacitor-secure-storage", () => ({
  SecureStorage: keyStore,
  KeychainAccess: { whenUnlockedThisDeviceOnly: "this device, unlocked" },
}));

const hour = 3_600_000;
const send = vi.fn(async (_address: string, _options: RequestInit) => new Response("{}"));
const lastRequest = () => ({
  address: send.mock.lastCall?.[0],
  credentials: send.mock.lastCall?.[1].credentials,
  ...Object.fromEntries(send.mock.lastCall?.[1].headers as Headers),
});

/** The client module, as the phone app starts it. */
async function openPhoneClient() {
  vi.resetModules();
  return { ...(await import("./client")), ...(await import("./session")) };
}

beforeEach(() => {
  vi.resetAllMocks();
  send.mockImplementation(async () => new Response("{}"));
  vi.stubGlobal("Capacitor", { isNativePlatform: () => true, getPlatform: () => "android" });
  vi.stubGlobal("document", { cookie: "" });
  vi.stubGlobal("navigator", { onLine: true });
  vi.stubGlobal("sessionStorage", { getItem: () => null });
  vi.stubGlobal("fetch", send);
  return () => vi.unstubAllGlobals();
});

it("restores the stored sign-in before it sends any request", async () => {
  let respond = (_: unknown) => {};
  keyStore.get.mockReturnValue(
    new Promise((resolve) => {
      respond = resolve;
    }),
  );
  const { apiSend } = await openPhoneClient();
  const request = apiSend("/records/grades", {});
  await vi.waitFor(() => expect(keyStore.get).toHaveBeenCalledWith("session", false));
  expect(keyStore.setKeyPrefix).toHaveBeenCalledWith("vovazezozer_");
  expect(keyStore.setSynchronize).toHaveBeenCalledWith(false);
  expect(keyStore.setDefaultKeychainAccess).toHaveBeenCalledWith("this device, unlocked");
  expect(send).not.toHaveBeenCalled();

  respond({ token: "t", csrf: "c", expires: Date.now() + hour });
  await request;
  expect(lastRequest()).toMatchObject({
    address: "https://app.vovazezozer.example/api/v1/records/grades",
    credentials: "omit",
    authorization: "Bearer t",
    "x-csrf-token": "c",
    "x-vovazezozer-native": "1",
  });
});

it.each([
  ["expired", () => keyStore.get.mockResolvedValue({ token: "t", csrf: "c", expires: 1 })],
  ["absent", () => keyStore.get.mockResolvedValue(null)],
  ["unreadable", () => keyStore.get.mockRejectedValue(new Error("locked"))],
])("starts signed out if the stored sign-in is %s", async (state, arrange) => {
  arrange();
  const { apiFetch } = await openPhoneClient();
  await apiFetch("/bootstrap");
  expect(lastRequest()).not.toHaveProperty("authorization");
  if (state !== "unreadable") expect(keyStore.remove).toHaveBeenCalledWith("session");
});

it("stores a sign-in for 12 hours and removes it at sign-out", async () => {
  const { clearSession, storeSession } = await openPhoneClient();
  const before = Date.now();
  await storeSession({ token: "t", csrf: "c" });
  const [key, entry] = keyStore.set.mock.lastCall ?? [];
  expect([key, entry]).toMatchObject(["session", { token: "t", csrf: "c" }]);
  expect(entry.expires - before).toBeGreaterThanOrEqual(12 * hour);
  expect(entry.expires - Date.now()).toBeLessThanOrEqual(12 * hour);

  keyStore.remove.mockClear();
  await clearSession();
  expect(keyStore.remove).toHaveBeenCalledWith("session");
});

it("signs the user out even if the key store can't remove the sign-in", async () => {
  const { apiFetch, sessionToken, storeSession } = await openPhoneClient();
  await storeSession({ token: "t", csrf: "c" });
  keyStore.remove.mockRejectedValue(new Error("locked"));
  send.mockImplementation(async () => new Response("{}", { status: 401 }));
  await expect(apiFetch("/bootstrap")).rejects.toMatchObject({ status: 401 });
  expect(sessionToken()).toBe("");
});

it("reports a key store that can't save the sign-in", async () => {
  keyStore.set.mockRejectedValue(new Error("Brak miejsca"));
  const { storeSession } = await openPhoneClient();
  await expect(storeSession({ token: "t" })).rejects.toThrow("Telefon nie pozwolił");
});
