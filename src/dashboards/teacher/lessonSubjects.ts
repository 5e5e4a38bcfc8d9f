import type { Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { ownEntry } from "../../core/text/ownEntry";

const dashboardTones: readonly Tone[] = ["blue", "orange", "violet", "mint", "pink", "sky"];

/** The colour of an item without its own, by its index in the list. */
export const toneAt = (index: number): Tone =>
  dashboardTones[index % dashboardTones.length] ?? "blue";

const subjects: Record<string, { icon: IconName; tone?: Tone }> = {
  Matematyka: { icon: "Calculator", tone: "blue" },
  "Język polski": { icon: "BookOpen", tone: "orange" },
  "Język angielski": { icon: "Languages", tone: "mint" },
  "Język niemiecki": { icon: "Languages" },
  Przyroda: { icon: "Leaf", tone: "mint" },
  Biologia: { icon: "Leaf" },
  Geografia: { icon: "Globe2" },
  Historia: { icon: "Landmark", tone: "orange" },
  Fizyka: { icon: "FlaskConical" },
  Chemia: { icon: "FlaskConical" },
  Informatyka: { icon: "Laptop", tone: "sky" },
  Plastyka: { icon: "Palette", tone: "pink" },
  Muzyka: { icon: "AudioLines" },
  WF: { icon: "Trophy" },
  "Godzina wychowawcza": { icon: "Users", tone: "violet" },
  "Edukacja wczesnoszkolna": { icon: "Blocks" },
  "Bezpieczeństwo cyfrowe": { icon: "ShieldCheck" },
  Technika: { icon: "PencilRuler" },
};

/** The icon and colour of a lesson in the day's plan. */
export function lessonLook(subject: string, index: number): { icon: IconName; tone: Tone } {
  const { icon = "BookOpen", tone = toneAt(index) } = ownEntry(subjects, subject) ?? {};
  return { icon, tone };
}
