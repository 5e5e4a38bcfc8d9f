import type { Tone } from "../core/kit/IconChip";
import type { IconName } from "../core/kit/iconRegistry";

export interface StartRole {
  id: string;
  label: string;
  hint: string;
  greeting: string;
  icon: IconName;
  tone: Tone;
}

/**
 * The roles on the phone app's start screen. The selection changes its texts and the sign-in form
 * that opens; permissions come from the account.
 */
export const startRoles: readonly StartRole[] = [
  {
    id: "student",
    label: "Uczeń",
    hint: "Nauka, misje i tutor",
    greeting: "Świetnie, uczeń!",
    icon: "Rocket",
    tone: "blue",
  },
  {
    id: "parent",
    label: "Rodzic",
    hint: "Postępy i kontakt ze szkołą",
    greeting: "Świetnie, rodzic!",
    icon: "HeartHandshake",
    tone: "pink",
  },
  {
    id: "teacher",
    label: "Nauczyciel",
    hint: "Lekcje, dziennik, materiały",
    greeting: "Świetnie, nauczyciel!",
    icon: "GraduationCap",
    tone: "violet",
  },
  {
    id: "director",
    label: "Dyrektor",
    hint: "Cała szkoła w skrócie",
    greeting: "Świetnie, dyrektor!",
    icon: "School",
    tone: "mint",
  },
  {
    id: "instructor",
    label: "Prowadzący zajęcia",
    hint: "Koła, zajęcia dodatkowe",
    greeting: "Świetnie, prowadzący zajęcia!",
    icon: "Presentation",
    tone: "orange",
  },
];
