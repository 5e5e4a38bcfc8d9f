/*
 * Tests `listenToSpeech` against a fake speech plugin whose recordings end only when a test says
 * so. Each call of `listen` adds an entry to `listenCalls`, through which the test delivers a text
 * or an error. This makes it possible to stop one recording, start another and let the first fail
 * late.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { listenToSpeech } from "./speech";

/** A running call of the phone's `listen`. */
interface ListenCall {
  say: (text: string) => void;
  fail: (message: string) => void;
}

const phone = vi.hoisted(() => ({ listen: vi.fn(), cancel: vi.fn() }));
vi.mock("@capacitor/core", () => ({ registerPlugin: () => phone }));

const listenCalls: ListenCall[] = [];

beforeEach(() => {
  listenCalls.length = 0;
  // Cancelling fails by default, so a stop that left this rejection unhandled would make the test
  // run fail.
  phone.cancel.mockReset().mockRejectedValue(new Error("nothing to cancel"));
  phone.listen.mockReset().mockImplementation(
    () =>
      new Promise((resolve, reject) => {
        listenCalls.push({
          say: (text) => resolve({ text }),
          fail: (message) => reject(new Error(message)),
        });
      }),
  );
});

/**
 * The plugin loads asynchronously, so the phone's `listen` starts a little later. This expects
 * exactly one call and therefore suits only the first recording of a test.
 */
const listen = async () => {
  const listening = listenToSpeech();
  await vi.waitFor(() => expect(listenCalls).toHaveLength(1));
  return listening;
};

it("resolves with the spoken text, or undefined if nobody spoke", async () => {
  const spoken = await listen();
  expect(phone.listen).toHaveBeenCalledWith({ offlineOnly: true });
  listenCalls[0]?.say("Otwórz zadania");
  expect(await spoken.said).toBe("Otwórz zadania");
  spoken.stop();
  expect(phone.cancel, "there is nothing left to cancel").not.toHaveBeenCalled();

  const silent = listenToSpeech();
  await vi.waitFor(() => expect(listenCalls).toHaveLength(2));
  listenCalls[1]?.say(" ");
  expect(await silent.said).toBeUndefined();
});

it("ignores a late error after a stop, also while it listens again", async () => {
  const first = await listen();
  first.stop();
  first.stop();
  expect(await first.said).toBeUndefined();
  const second = listenToSpeech();
  await vi.waitFor(() => expect(listenCalls).toHaveLength(2));
  expect(phone.cancel).toHaveBeenCalledTimes(1);
  // The first promise has already resolved with undefined, so this error changes nothing, and the
  // second recording goes on.
  listenCalls[0]?.fail("cancelled");
  listenCalls[1]?.say("Co mam dziś?");
  expect(await second.said).toBe("Co mam dziś?");
});

it("rejects with the phone's reason if it can't listen", async () => {
  const listening = await listen();
  listenCalls[0]?.fail("Brak zgody na mikrofon");
  await expect(listening.said).rejects.toThrow("Brak zgody na mikrofon");
});
