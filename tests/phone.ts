import type { Page } from "@playwright/test";
import { demoSignIn, type LocalSchool, type Person } from "../tools/localSchool";

/** Where the phone app looks for the school's server. */
const publicServer = "https://app.vovazezozer.example";

/** The phone's facilities, and what the app may ask of each besides telling it the news. */
const facilities = {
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

/** What the phone answers when it is asked; a text is the message with which it refuses. */
type Answers = Record<string, object | string>;

declare global {
  interface Window {
    phone: {
      answers: Answers;
      asked: string[];
      tell: (event: string, data: object) => void;
    };
  }
}

/**
 * Makes the page the phone app from the next address on: the phone's side of it stands on the
 * window, and the public server is the local school.
 */
export async function startPhone(page: Page, school: LocalSchool, answers: Answers = {}) {
  await page.addInitScript(holdPhone, { facilities, answers });
  await page.route(`${publicServer}/**`, async (route) => {
    const { pathname, search } = new URL(route.request().url());
    // A stream never ends, so it cannot be passed on.
    if (pathname.endsWith("/live")) return route.abort();
    const answer = async () =>
      route.fulfill({ response: await route.fetch({ url: school.address + pathname + search }) });
    // A test that has ended takes the last answers with it; in any other, the page would still wait.
    await answer().catch(() => {});
  });
  return {
    answer: (answers: Answers) =>
      page.evaluate((answers) => void Object.assign(window.phone.answers, answers), answers),
    tell: (event: string, data: object) =>
      page.evaluate(([event, data]) => window.phone.tell(event, data), [event, data] as const),
    pressBack: () =>
      page.evaluate(() => {
        const { canGoBack } = (window as unknown as { navigation: { canGoBack: boolean } })
          .navigation;
        window.phone.tell("backButton", { canGoBack });
      }),
    asked: () => page.evaluate(() => window.phone.asked),
    /** Puts a sign-in into the phone's key store, as if the person had used the app before. */
    async signIn(person: Exclude<Person, "student">) {
      const { schoolCode, email, password } = demoSignIn;
      const answer = await page.request.post(`${school.address}/api/v1/auth/login`, {
        headers: { "X-VovazEzozer-Native": "1" },
        data: { schoolCode, email: email(person), password },
      });
      const entry = { ...(await answer.json()), expires: Date.now() + 3_600_000 };
      await page.goto("/logowanie");
      await page.evaluate(
        (entry) => localStorage.setItem("vovazezozer_session", entry),
        JSON.stringify(entry),
      );
    },
  };
}

/** Runs in the page, ahead of its own scripts. */
function holdPhone({ facilities, answers }: { facilities: object; answers: Answers }) {
  const listeners: [event: string, hear: (data: object) => void][] = [];
  /** A phone keeps the news that starts an app until the app listens. */
  const unheard: [event: string, data: object][] = [];
  const asked: string[] = [];
  window.phone = {
    answers,
    asked,
    tell: (event, data) => {
      const hearers = listeners.filter(([followed]) => followed === event);
      if (!hearers.length) unheard.push([event, data]);
      for (const [, hear] of hearers) hear(data);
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
    PluginHeaders: Object.entries(facilities).map(([name, methods]) => ({
      name,
      methods: [
        ...methods.map((method: string) => ({ name: method, rtype: "promise" })),
        { name: "addListener" },
        { name: "removeListener" },
      ],
    })),
    async nativePromise(_name: string, method: string, options: Options) {
      if (!keyStore[method]) asked.push(method);
      const answer = window.phone.answers[method] ?? {};
      if (typeof answer === "string") throw new Error(answer);
      return keyStore[method] ? keyStore[method](options) : answer;
    },
    nativeCallback(
      _name: string,
      method: string,
      { eventName }: Options,
      hear: (data: object) => void,
    ) {
      if (method === "addListener") {
        listeners.push([eventName, hear]);
        for (const [event, data] of unheard) if (event === eventName) hear(data);
      }
      return Promise.resolve(String(listeners.length));
    },
  };
  Object.assign(window, { androidBridge: {}, Capacitor: runtime });
}
