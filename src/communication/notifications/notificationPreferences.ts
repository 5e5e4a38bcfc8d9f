import type { NotificationCategory } from "../../core/school/bootstrap";

export interface NotificationPreferences {
  /** Must be sent back unchanged: the server rejects changes to an older revision. */
  revision: number;
  pushEnabled: boolean;
  /** If missing, reminders are on. */
  remindersEnabled?: boolean;
  quietEnabled: boolean;
  /** In Polish time. If the end is before the start, the quiet hours last past midnight. */
  quietFrom: string;
  quietTo: string;
  /** The categories that send push notifications. */
  categories: NotificationCategory[];
}

export interface PreferencesResponse {
  preferences: NotificationPreferences;
  /** Whether the server can send push notifications. */
  pushConfigured: boolean;
}

/** All categories, in the order of the choices. */
export const notificationCategoryIds = [
  "learning",
  "journal",
  "messages",
  "calendar",
  "school",
  "safety",
] as const satisfies readonly NotificationCategory[];

export const defaultNotificationPreferences: NotificationPreferences = {
  revision: 0,
  pushEnabled: true,
  remindersEnabled: true,
  quietEnabled: true,
  quietFrom: "20:00",
  quietTo: "07:00",
  categories: [...notificationCategoryIds],
};
