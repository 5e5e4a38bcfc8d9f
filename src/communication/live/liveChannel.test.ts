import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { ApiError } from "../../core/api/apiError";
import { openLiveChannel } from "./liveChannel";

const refresh = 'event: refresh\ndata: {"notifications":3,"notificationCount":9}\n\n';
const heartbeat = ": \n\n";

let page: EventTarget & { visibilityState: string };
let device: EventTarget;
let network: { onLine: boolean };
/** The channel's callbacks, in order. */
let events: string[];
/** How the server responds to the next requests. The last entry is used for all later ones. */
let responses: ("stream" | "silence" | "signed out" | number)[];
let requests: AbortSignal[];
let close: () => void;
let send: (text: string) => void;
let endStream: () => void;

beforeEach(() => {
  vi.useFakeTimers();
  page = Object.assign(new EventTarget(), { visibilityState: "visible" });
  device = new EventTarget();
  network = { onLine: true };
  vi.stubGlobal("document", page);
  vi.stubGlobal("window", device);
  vi.stubGlobal("navigator", network);
  events = [];
  responses = ["stream"];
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
  const response = responses.length > 1 ? responses.shift() : responses[0];
  if (typeof response === "number")
    return Promise.resolve(new Response("{}", { status: response }));
  if (response === "signed out") return Promise.reject(new ApiError("", 401));
  const onAbort = (end: () => void) => signal.addEventListener("abort", end, { once: true });
  if (response === "silence") return new Promise((_, reject) => onAbort(() => reject(new Error())));
  const body = new ReadableStream<Uint8Array>({
    start(stream) {
      let isOpen = true;
      const once = (end: () => void) => () => {
        if (isOpen) end();
        isOpen = false;
      };
      send = (text) => stream.enqueue(new TextEncoder().encode(text));
      endStream = once(() => stream.close());
      onAbort(once(() => stream.error(new Error())));
    },
  });
  return Promise.resolve(new Response(body));
}

async function open() {
  close = openLiveChannel({
    request,
    onState: (state) => events.push(state),
    onRefresh: (counts, isOpening) =>
      events.push(`${isOpening ? "opening" : "refresh"} ${counts?.unread} ${counts?.all}`),
    onExpired: () => events.push("expired"),
  });
  await pass(0);
}

const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
const receive = async (text: string) => {
  send(text);
  await pass(0);
  return events.splice(0);
};
async function change(what: () => void) {
  what();
  await pass(0);
}
const setVisibility = (visibilityState: string) =>
  change(() => {
    page.visibilityState = visibilityState;
    page.dispatchEvent(new Event("visibilitychange"));
  });
const setOnline = (onLine: boolean) =>
  change(() => {
    network.onLine = onLine;
    device.dispatchEvent(new Event(onLine ? "online" : "offline"));
  });

it("reads events that arrive in pieces, and ignores unknown ones", async () => {
  await open();
  expect(events.splice(0)).toEqual(["connecting", "live"]);
  expect(await receive(refresh.slice(0, 30))).toEqual([]);
  expect(await receive(refresh.slice(30))).toEqual(["opening 3 9"]);
  expect(await receive(refresh + heartbeat + refresh)).toEqual(["refresh 3 9", "refresh 3 9"]);
  expect(await receive('event: refresh\ndata: {"notifications":"4"}\n\n')).toEqual(["refresh 4 4"]);
  expect(await receive("event: refresh\ndata: {oops\n\n")).toEqual(["refresh undefined undefined"]);
  expect(await receive("event: refresh\n\n")).toEqual(["refresh undefined undefined"]);
  expect(await receive("data: {}\n\nevent: other\ndata: {}\n\n")).toEqual([]);
  expect(await receive("x".repeat(16_385))).toEqual(["offline"]);
});

it("waits longer before each retry, and briefly again after a successful connection", async () => {
  responses = [500, 502, 500, 500, 500, 500, "stream"];
  await open();
  const delays: number[] = [];
  for (let count = 1; count < 7; count += 1) {
    const start = Date.now();
    while (requests.length === count) await pass(1);
    delays.push((Date.now() - start) / 1000);
  }
  expect(delays).toEqual([2, 4, 8, 16, 30, 30]);
  events = [];
  expect(await receive(refresh)).toEqual(["refresh 3 9"]);
  await change(endStream);
  expect(events.splice(0)).toEqual(["offline"]);
  await pass(2);
  expect(events.splice(0)).toEqual(["connecting", "live"]);
  expect(await receive(refresh), "an event after a lost connection").toEqual(["refresh 3 9"]);
  await change(endStream);
  await pass(3);
  expect(events.splice(0), "not every server sends one").toEqual([
    "offline",
    "connecting",
    "live",
    "refresh undefined undefined",
  ]);
});

it("reconnects when the stream or its request hangs", async () => {
  responses = ["stream", "silence", "stream"];
  await open();
  await pass(24);
  await receive(heartbeat);
  await pass(24);
  expect(events).toEqual([]);
  await pass(2);
  expect(events.splice(0)).toEqual(["offline"]);
  await pass(2);
  expect(events.splice(0)).toEqual(["connecting"]);
  await pass(30);
  expect(events.splice(0)).toEqual(["offline"]);
  await pass(4);
  expect(events.splice(0)).toEqual(["connecting", "live"]);
});

it("connects only while the page is visible and the device is online", async () => {
  await open();
  const [first] = requests;
  await setVisibility("hidden");
  expect(first?.aborted).toBe(true);
  await pass(120);
  expect(requests).toHaveLength(1);

  events = [];
  await setVisibility("visible");
  await setOnline(true);
  await pass(0.25);
  expect(events.splice(0)).toEqual(["connecting", "live"]);
  expect(requests).toHaveLength(2);
  expect(await receive(refresh)).toEqual(["refresh 3 9"]);

  await setOnline(false);
  await pass(120);
  expect(events.splice(0)).toEqual(["offline"]);
  await setVisibility("hidden");
  await setOnline(true);
  await pass(120);
  expect(requests).toHaveLength(2);
  await setVisibility("visible");
  await pass(1);
  close();
  await setOnline(true);
  await pass(120);
  expect(requests.map(({ aborted }) => aborted)).toEqual([true, true, true]);
});

it.each([
  ["the server sends an `expired` event", ["stream"] as const, "event: expired\n\n"],
  ["the user is no longer signed in", ["signed out"] as const, ""],
])("reports the end of the session if %s", async (_why, given, frame) => {
  responses = [...given];
  await open();
  if (frame) await receive(refresh + frame + refresh).then((received) => events.push(...received));
  expect(events.slice(-2)).toEqual(["expired", "offline"]);
});
