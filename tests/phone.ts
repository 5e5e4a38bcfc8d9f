import type { Page } from "@playwright/test";
import { demoSignIn, type LocalSchool, type Person } from "../tools/localSchool";

/** The server address that is built into the phone app. */
const publicServer = "https://app.vovazezozer.example";

/** The phone's plugins, with the methods that the app may call besides adding listeners. */
const plugins = {
  SecureStorage: ["internalGetItem", "internalSetItem", "internalRemoveItem"],
  App: ["getInfo", "minimizeApp"],
  Network: [],
  PushNotifications: ["checkPermissions", "requestPermissions", "createChannel", "register"],
  VeltaFirebase: ["configure"],
  VeltaSpeech: ["capabilities", "listen", "cancel", "requestPolishModel"],
  Camera: ["getPhoto"],
  Filesystem: ["writeFile", "deleteFile"],
  Share: ["share"],
};

/** The result of each plugin method. If it is a text, the call fails with it as error message. */
type PluginResults = Record<string, object | string>;

declare global {
  interface Window {
    phone: {
      results: PluginResults;
      calls: string[];
      emit: (event: string, data: object) => void;
    };
  }
}

/**
 * Makes the page behave as the phone app from the next page load on: a fake phone is on `window`,
 * and requests to the public server go to the local one.
 */
export async function startPhone(page: Page, school: LocalSchool, results: PluginResults = {}) {
  await page.addInitScript(fakePhone, { plugins, results });
  await page.route(`${publicServer}/**`, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    // The live stream never ends, so it can't be forwarded.
    if (pathname.endsWith("/live")) return route.abort();
    const forward = async () =>
      route.fulfill({ response: await route.fetch({ url: school.address + pathname + search }) });
    // At the end of a test, the last responses can't be delivered any more. Any other failure still
    // makes the test fail, as the page never receives its response.
    await forward().catch(() => {});
  });
  return {
    setResults: (results: PluginResults) =>
      page.evaluate((results) => void Object.assign(window.phone.results, results), results),
    emit: (event: string, data: object) =>
      page.evaluate(([event, data]) => window.phone.emit(event, data), [event, data] as const),
    pressBack: () =>
      page.evaluate(() => {
        const { canGoBack } = (window as unknown as { navigation: { canGoBack: boolean } })
          .navigation;
        window.phone.emit("backButton", { canGoBack });
      }),
    calls: () => page.evaluate(() => window.phone.calls),
    /** Saves a session in the phone's key store, as if the person had used the app before. */
    async signIn(person: Exclude<Person, "student">) {
      const { schoolCode, email, password } = demoSignIn;
      const response = await page.request.post(`${school.address}/api/v1/auth/login`, {
        headers: { "X-VovazEzozer-Native": "1" },
        data: { schoolCode, email: email(person), password },
      });
      const session = { ...(await response.json()), expires: Date.now() + 3_600_000 };
      await page.goto("/logowanie");
      await page.evaluate(
        (session) => localStorage.setItem("vovazezozer_session", session),
        JSON.stringify(session),
      );
    },
  };
}

/** Runs in the page, before its own scripts. */
function fakePhone({ plugins, results }: { plugins: object; results: PluginResults }) {
  const listeners: [event: string, listen: (data: object) => void][] = [];
  /** A phone keeps the events that start an app until the app listens. */
  const pendingEvents: [event: string, data: object][] = [];
  const calls: string[] = [];
  window.phone = {
    results,
    calls,
    emit: (event, data) => {
      const matching = listeners.filter(([followed]) => followed === event);
      if (!matching.length) pendingEvents.push([event, data]);
      for (const [, listen] of matching) listen(data);
    },
  };

  type Options = { prefixedKey: string; data: string; eventName: string };
  const keyStore: Record<string, (options: Options) => object | undefined> = {
    internalGetItem: ({ prefixedKey }) => ({ data: localStorage.getItem(prefixedKey) }),
    internalSetItem: ({ prefixedKey, data }) => void localStorage.setItem(prefixedKey, data),
    internalRemoveItem: ({ prefixedKey }) => {
      localStorage.removeItem(prefixedKey);
      return { success: true };
    },
  };

  const runtime = {
    isNativePlatform: () => true,
    getPlatform: () => "android",
    PluginHeaders: Object.entries(plugins).map(([name, methods]) => ({
      name,
      methods: [
        ...methods.map((method: string) => ({ name: method, rtype: "promise" })),
        { name: "addListener" },
        { name: "removeListener" },
      ],
    })),
    async nativePromise(_name: string, method: string, options: Options) {
      if (!keyStore[method]) calls.push(method);
      const result = window.phone.results[method] ?? {};
      if (typeof result === "string") throw new Error(result);
      return keyStore[method] ? keyStore[method](options) : result;
    },
    nativeCallback(
      _name: string,
      method: string,
      { eventName }: Options,
      listen: (data: object) => void,
    ) {
      if (method === "addListener") {
        listeners.push([eventName, listen]);
        for (const [event, data] of pendingEvents) if (event === eventName) listen(data);
      }
      return Promise.resolve(String(listeners.length));
    },
  };
  Object.assign(window, { androidBridge: {}, Capacitor: runtime });
}
