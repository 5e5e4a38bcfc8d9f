import { beforeEach, expect, it, vi } from "vitest";
import { recordSound } from "./recordSound";

const track = { stop: vi.fn() };
let permit: (answer: "yes" | "no") => void;
let chunk: string;

/** A recorder that delivers data once a second and when it stops. */
class Recorder extends EventTarget {
  static isTypeSupported = (type: string) => type === "audio/mp4";
  state = "inactive";
  readonly mimeType: string;
  #clock: ReturnType<typeof setInterval> | undefined;

  constructor(_stream: unknown, { mimeType = "" }) {
    super();
    this.mimeType = mimeType;
  }

  #deliver() {
    this.dispatchEvent(Object.assign(new Event("dataavailable"), { data: new Blob([chunk]) }));
  }

  start(interval: number) {
    this.state = "recording";
    this.#clock = setInterval(() => this.#deliver(), interval);
  }

  stop() {
    this.state = "inactive";
    clearInterval(this.#clock);
    this.#deliver();
    this.dispatchEvent(new Event("stop"));
  }
}

beforeEach(() => {
  chunk = "a";
  track.stop.mockClear();
  vi.useFakeTimers();
  vi.stubGlobal("MediaRecorder", Recorder);
  vi.stubGlobal("navigator", {
    mediaDevices: {
      getUserMedia: () =>
        new Promise((resolve, reject) => {
          permit = (answer) =>
            answer === "yes" ? resolve({ getTracks: () => [track] }) : reject(new Error());
        }),
    },
  });
  return () => {
    vi.useRealTimers();
    vi.unstubAllGlobals();
  };
});

const start = (maxBytes = 1000) =>
  recordSound({ types: ["audio/webm", "audio/mp4"], maxBytes, onStart() {} });
const wait = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);

it.each<[string, (recording: ReturnType<typeof start>) => Promise<unknown>, number | undefined]>([
  ["lasts until the user stops it", async ({ stop }) => wait(2500).then(stop), 3],
  ["stops by itself after a minute", () => wait(60_000), 61],
  ["has no sound if it is discarded", async ({ discard }) => wait(2500).then(discard), undefined],
])("a recording %s", async (_why, act, size) => {
  const recording = start();
  permit("yes");
  await act(recording);
  expect((await recording.sound)?.size).toBe(size);
  expect(track.stop).toHaveBeenCalledOnce();
});

it("stops once it is too large", async () => {
  chunk = "a".repeat(600);
  const recording = start();
  permit("yes");
  await wait(2000);
  const sound = await recording.sound;
  expect(sound?.type).toBe("audio/mp4");
  expect(sound?.size).toBeGreaterThan(1000);
});

it.each(["stop", "discard"] as const)("closes a microphone opened after %s", async (method) => {
  const recording = start();
  recording[method]();
  // The recording ends without waiting for the microphone.
  expect(await recording.sound).toBeUndefined();
  permit("yes");
  await wait(0);
  expect(track.stop).toHaveBeenCalledOnce();
});

it("rejects with the reason if it can't record", async () => {
  const recording = start();
  permit("no");
  await expect(recording.sound).rejects.toMatchObject({ reason: "refused" });
  vi.stubGlobal("MediaRecorder", undefined);
  await expect(start().sound).rejects.toMatchObject({ reason: "unsupported" });
});
