import type { Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";

interface Look {
  icon: IconName;
  tone: Tone;
}

/** The first entry that matches the link counts. */
const looks: readonly (readonly [fragments: readonly string[], look: Look])[] = [
  [["/messages"], { icon: "MessagesSquare", tone: "mint" }],
  [["/excuses"], { icon: "FileCheck", tone: "orange" }],
  [["/substitutions", "/planner"], { icon: "Repeat2", tone: "orange" }],
  [["/materials", "/library"], { icon: "Files", tone: "violet" }],
  [["/review", "/submissions", "/assignments"], { icon: "NotebookPen", tone: "violet" }],
  [["/tickets"], { icon: "LifeBuoy", tone: "sky" }],
  [["/trips", "/events"], { icon: "CalendarDays", tone: "blue" }],
];

export const notificationLinkIcon = (link = ""): Look =>
  looks.find(([fragments]) => fragments.some((fragment) => link.includes(fragment)))?.[1] ?? {
    icon: "Bell",
    tone: "blue",
  };
