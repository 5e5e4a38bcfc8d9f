import { expect, it } from "vitest";
import { changedPreferences } from "./changedPreferences";
import {
  defaultNotificationPreferences,
  type NotificationPreferences,
} from "./notificationPreferences";

/** Fills the form from these preferences and applies the user's changes. */
function change(old: NotificationPreferences, changed: Record<string, boolean | string> = {}) {
  const fields: Record<string, unknown> = {
    ...old,
    remindersEnabled: old.remindersEnabled !== false,
    ...Object.fromEntries(old.categories.map((id) => [id, true])),
    ...changed,
  };
  return changedPreferences(old, {
    checked: (name) => fields[name] === true,
    text: (name) => String(fields[name]),
  });
}

it("changes only what the user has changed, and keeps keys that the form does not show", () => {
  const { remindersEnabled, ...old } = defaultNotificationPreferences;
  const stored = { ...old, revision: 7, digest: "weekly" };
  expect(remindersEnabled).toBe(true);
  expect(change(stored)).toStrictEqual(stored);
  expect(change(stored, { remindersEnabled: false })).toStrictEqual({
    ...stored,
    remindersEnabled: false,
  });
  const changed = change(stored, { quietFrom: "22:00", quietTo: "06:30", quietEnabled: false });
  expect(changed).toStrictEqual({
    ...stored,
    quietFrom: "22:00",
    quietTo: "06:30",
    quietEnabled: false,
  });
});

it("keeps the order of the categories, and adds new ones at the end", () => {
  const old: NotificationPreferences = {
    ...defaultNotificationPreferences,
    categories: ["safety", "journal"],
  };
  expect(change(old, { learning: true }).categories).toEqual(["safety", "journal", "learning"]);
  expect(change(old, { safety: false, school: true }).categories).toEqual(["journal", "school"]);
});
