import type { NotificationCategory } from "../../core/school/bootstrap";

export interface NotificationPreferences {
  /** Goes back as it came: a change of an older revision is refused. */
  revision: number;
  pushEnabled: boolean;
  /** On when missing. */
  remindersEnabled?: boolean;
  quietEnabled: boolean;
  /** Polish time; hours that end before they start run over midnight. */
  quietFrom: string;
  quietTo: string;
  /** What may reach the phone. */
  categories: NotificationCategory[];
}

export interface PreferencesAnswer {
  preferences: NotificationPreferences;
  /** The server can send messages to phones. */
  pushConfigured: boolean;
}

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
