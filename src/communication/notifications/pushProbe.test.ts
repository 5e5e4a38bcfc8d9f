import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { keepPushProbe, readPushProbe } from "./pushProbe";

const id = "0b0c2f6e-8a5f-4c11-9d2e-2f3a4b5c6d7e";
const entries = new Map<string, string>();

beforeEach(() => {
  entries.clear();
  vi.useFakeTimers();
  vi.stubGlobal("sessionStorage", {
    getItem: (key: string) => entries.get(key) ?? null,
    setItem: (key: string, value: string) => entries.set(key, value),
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it("remembers for ten minutes that a user is testing push notifications", () => {
  keepPushProbe("ewa", id);
  expect(readPushProbe("ola")).toBeUndefined();
  vi.advanceTimersByTime(599_999);
  expect(readPushProbe("ewa")).toBe(id);
  vi.advanceTimersByTime(1);
  expect(readPushProbe("ewa")).toBeUndefined();
});

it.each([
  ["an ID in capitals", JSON.stringify({ id: id.toUpperCase(), at: Date.now() })],
  ["an ID that is too long", JSON.stringify({ id: `${id}0`, at: Date.now() })],
  ["no time", JSON.stringify({ id })],
  ["invalid JSON", "{"],
  ["null", "null"],
])("ignores an entry with %s", (_what, entry) => {
  entries.set("vs_push_probe:ewa", entry);
  expect(readPushProbe("ewa")).toBeUndefined();
});
