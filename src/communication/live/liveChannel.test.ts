import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { openLiveChannel } from "./liveChannel";

const refresh = 'event: refresh\ndata: {"notifications":3,"notificationCount":9}\n\n';
const signOfLife = ": \n\n";

let page: EventTarget & { visibilityState: string };
let device: EventTarget;
let network: { onLine: boolean };
/** The channel's callbacks, in order. */
let told: string[];
/** How the server responds to the next requests. The last entry is used for all later ones. */
let answers: ("stream" | "silence" | number)[];
let requests: AbortSignal[];
let close: () => void;
let say: (text: string) => void;
let hangUp: () => void;

beforeEach(() => {
  vi.useFakeTimers();
  page = Object.assign(new EventTarget(), { visibilityState: "visible" });
  device = new EventTarget();
  network = { onLine: true };
  vi.stubGlobal("document", page);
  vi.stubGlobal("window", device);
  vi.stubGlobal("navigator", network);
  told = [];
  answers = ["stream"];
  requests = [];
});

afterEach(() => {
  close();
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

/** Like `fetch`, it rejects an aborted request, whether or not the response has started. */
function request(signal: AbortSignal): Promise<Response> {
  requests.push(signal);
  const answer = answers.length > 1 ? answers.shift() : answers[0];
  if (typeof answer === "number") return Promise.resolve(new Response("{}", { status: answer }));
  const whenEnded = (end: () => void) => signal.addEventListener("abort", end, { once: true });
  if (answer === "silence") return new Promise((_, reject) => whenEnded(() => reject(new Error())));
  const body = new ReadableStream<Uint8Array>({
    start(stream) {
      let isOpen = true;
      const ending = (end: () => void) => () => {
        if (isOpen) end();
        isOpen = false;
      };
      say = (text) => stream.enqueue(new TextEncoder().encode(text));
      hangUp = ending(() => stream.close());
      whenEnded(ending(() => stream.error(new Error())));
    },
  });
  return Promise.resolve(new Response(body));
}

async function open() {
  close = openLiveChannel({
    request,
    onState: (state) => told.push(state),
    onRefresh: (counts, isOpening) =>
      told.push(`${isOpening ? "opening" : "refresh"} ${counts?.unread} ${counts?.all}`),
    onExpired: () => told.push("expired"),
  });
  await pass(0);
}

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
const hear = async (text: string) => {
  say(text);
  await pass(0);
  return told.splice(0);
};
async function change(what: () => void) {
  what();
  await pass(0);
}
const see = (visibilityState: string) =>
  change(() => {
    page.visibilityState = visibilityState;
    page.dispatchEvent(new Event("visibilitychange"));
  });
const connect = (onLine: boolean) =>
  change(() => {
    network.onLine = onLine;
    device.dispatchEvent(new Event(onLine ? "online" : "offline"));
  });

it("reads frames however they are cut, and passes over what it does not know", async () => {
  await open();
  expect(told.splice(0)).toEqual(["connecting", "live"]);
  expect(await hear(refresh.slice(0, 30))).toEqual([]);
  expect(await hear(refresh.slice(30))).toEqual(["opening 3 9"]);
  expect(await hear(refresh + signOfLife + refresh)).toEqual(["refresh 3 9", "refresh 3 9"]);
  expect(await hear('event: refresh\ndata: {"notifications":"4"}\n\n')).toEqual(["refresh 4 4"]);
  expect(await hear("event: refresh\ndata: {oops\n\n")).toEqual(["refresh undefined undefined"]);
  expect(await hear("event: refresh\n\n")).toEqual(["refresh undefined undefined"]);
  expect(await hear("data: {}\n\nevent: other\ndata: {}\n\n")).toEqual([]);
  expect(await hear("x".repeat(16_385))).toEqual(["offline"]);
});

it("waits longer with each failure, and starts anew once it was connected", async () => {
  answers = [500, 502, 500, 500, 500, 500, "stream"];
  await open();
  const waits: number[] = [];
  for (let count = 1; count < 7; count += 1) {
    const start = Date.now();
    while (requests.length === count) await pass(1);
    waits.push((Date.now() - start) / 1000);
  }
  expect(waits).toEqual([2, 4, 8, 16, 30, 30]);
  told = [];
  expect(await hear(refresh)).toEqual(["refresh 3 9"]);
  await change(hangUp);
  expect(told.splice(0)).toEqual(["offline"]);
  await pass(2);
  expect(told.splice(0)).toEqual(["connecting", "live"]);
  expect(await hear(refresh), "all that was missed counts").toEqual(["refresh 3 9"]);
});

it("notices a network that swallows the connection or the request for it", async () => {
  answers = ["stream", "silence", "stream"];
  await open();
  await pass(24);
  await hear(signOfLife);
  await pass(24);
  expect(told).toEqual([]);
  await pass(2);
  expect(told.splice(0)).toEqual(["offline"]);
  await pass(2);
  expect(told.splice(0)).toEqual(["connecting"]);
  await pass(30);
  expect(told.splice(0)).toEqual(["offline"]);
  await pass(4);
  expect(told.splice(0)).toEqual(["connecting", "live"]);
});

it("connects only while the page is seen and the device is online", async () => {
  await open();
  const [first] = requests;
  await see("hidden");
  expect(first?.aborted).toBe(true);
  await pass(120);
  expect(requests).toHaveLength(1);

  told = [];
  await see("visible");
  await connect(true);
  await pass(0.25);
  expect(told.splice(0)).toEqual(["connecting", "live"]);
  expect(requests).toHaveLength(2);
  expect(await hear(refresh)).toEqual(["refresh 3 9"]);

  await connect(false);
  await pass(120);
  expect(told.splice(0)).toEqual(["offline"]);
  await see("hidden");
  await connect(true);
  await pass(120);
  expect(requests).toHaveLength(2);
  await see("visible");
  await pass(1);
  close();
  await connect(true);
  await pass(120);
  expect(requests.map(({ aborted }) => aborted)).toEqual([true, true, true]);
});

it.each([
  ["the server says so", ["stream"] as const, "event: expired\n\n"],
  ["it ended while nobody listened", [401] as const, ""],
])("tells that the sign-in has ended when %s", async (_why, ways, frame) => {
  answers = [...ways];
  await open();
  if (frame) await hear(refresh + frame + refresh).then((heard) => told.push(...heard));
  expect(told.slice(-2)).toEqual(["expired", "offline"]);
});
