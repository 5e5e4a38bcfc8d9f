import type { Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { ownEntry } from "../../core/text/ownEntry";

const dashboardTones: readonly Tone[] = ["blue", "orange", "violet", "mint", "pink", "sky"];

/** The tone of an item that has none of its own, by its place in its list. */
export const toneAt = (place: number): Tone =>
  dashboardTones[place % dashboardTones.length] ?? "blue";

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

/** How the lesson at a place of the day's plan looks. */
export function lessonLook(subject: string, place: number): { icon: IconName; tone: Tone } {
  const { icon = "BookOpen", tone = toneAt(place) } = ownEntry(subjects, subject) ?? {};
  return { icon, tone };
}
