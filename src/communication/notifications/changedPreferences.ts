import type { FormReader } from "../../core/forms/formReader";
import { type NotificationPreferences, notificationCategoryIds } from "./notificationPreferences";

/** The preferences as the form leaves them; what it does not show stays as the server sent it. */
export function changedPreferences(
  old: NotificationPreferences,
  { checked, text }: Pick<FormReader, "checked" | "text">,
): NotificationPreferences {
  const reminders = checked("remindersEnabled");
  const kept = old.categories.filter(checked);
  const added = notificationCategoryIds.filter((id) => checked(id) && !kept.includes(id));
  return {
    ...old,
    pushEnabled: checked("pushEnabled"),
    // Missing, they are on; only a change says so aloud.
    ...(reminders !== (old.remindersEnabled !== false) && { remindersEnabled: reminders }),
    quietEnabled: checked("quietEnabled"),
    quietFrom: text("quietFrom"),
    quietTo: text("quietTo"),
    categories: [...kept, ...added],
  };
}
