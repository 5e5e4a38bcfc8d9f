import { expect, it } from "vitest";
import { findScreen } from "./findScreen";
import type { LazyScreen } from "./lazyScreen";

const screen = (): LazyScreen => Object.assign(() => null, { load: async () => {} });
const screens = { gradebook: screen(), "wiedza/:slug": screen(), "app/*": screen() };

it.each([
  ["gradebook", screens.gradebook],
  ["gradebook/", screens.gradebook],
  ["gradebook/7", undefined],
  ["wiedza/rok-szkolny", screens["wiedza/:slug"]],
  ["wiedza", undefined],
  ["app", screens["app/*"]],
  ["app/trips/7", screens["app/*"]],
  ["application", undefined],
])("finds the screen for %s", (path, found) => expect(findScreen(screens, path)).toBe(found));
