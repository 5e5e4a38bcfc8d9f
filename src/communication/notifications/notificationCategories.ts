import type { IconName } from "../../core/kit/iconRegistry";
import type { NotificationCategory } from "../../core/school/bootstrap";
import { ownEntry } from "../../core/text/ownEntry";

interface CategoryLook {
  label: string;
  icon: IconName;
  tone: "violet" | "blue" | "pink" | "mint" | "orange" | "navy";
}

/** The label, icon and colour of each category. */
export const notificationCategories: Record<NotificationCategory, CategoryLook> = {
  learning: { label: "Nauka i zadania", icon: "NotebookPen", tone: "violet" },
  journal: { label: "Oceny i frekwencja", icon: "GraduationCap", tone: "blue" },
  messages: { label: "Wiadomości", icon: "MessagesSquare", tone: "pink" },
  calendar: { label: "Plan i wydarzenia", icon: "CalendarDays", tone: "mint" },
  school: { label: "Życie szkoły", icon: "School", tone: "orange" },
  safety: { label: "Wymaga uwagi", icon: "ShieldCheck", tone: "navy" },
};

/** The look of a notification. Unknown categories look like `school`. */
export const categoryLook = (category: string): CategoryLook =>
  ownEntry(notificationCategories, category) ?? notificationCategories.school;
