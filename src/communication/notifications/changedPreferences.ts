import type { FormReader } from "../../core/forms/formReader";
import { type NotificationPreferences, notificationCategoryIds } from "./notificationPreferences";

/**
 * The preferences after the user's changes. Keys that the form does not show stay as the server
 * sent them.
 */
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
    // If the key is missing, reminders are on. Add it only if the user has changed the setting.
    ...(reminders !== (old.remindersEnabled !== false) && { remindersEnabled: reminders }),
    quietEnabled: checked("quietEnabled"),
    quietFrom: text("quietFrom"),
    quietTo: text("quietTo"),
    categories: [...kept, ...added],
  };
}
