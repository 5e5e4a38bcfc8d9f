import type { Tone } from "../../core/kit/IconChip";
import type { IconName } from "../../core/kit/iconRegistry";
import { ownEntry } from "../../core/text/ownEntry";

interface SubjectLook {
  icon: IconName;
  tone: Tone;
}

/** The icons of school subjects and of practised skills. */
const parentSubjectIcons: Readonly<Record<string, SubjectLook>> = {
  Matematyka: { icon: "Calculator", tone: "blue" },
  "Język polski": { icon: "BookOpen", tone: "orange" },
  "Język angielski": { icon: "Languages", tone: "violet" },
  "Język niemiecki": { icon: "Languages", tone: "violet" },
  Przyroda: { icon: "Leaf", tone: "mint" },
  Biologia: { icon: "Leaf", tone: "mint" },
  Geografia: { icon: "Globe2", tone: "sky" },
  Historia: { icon: "Landmark", tone: "orange" },
  Informatyka: { icon: "Laptop", tone: "sky" },
  Technika: { icon: "PencilRuler", tone: "sky" },
  Plastyka: { icon: "Palette", tone: "pink" },
  Muzyka: { icon: "AudioLines", tone: "pink" },
  "Edukacja wczesnoszkolna": { icon: "Blocks", tone: "violet" },
  "Bezpieczeństwo cyfrowe": { icon: "ShieldCheck", tone: "violet" },
  WF: { icon: "Footprints", tone: "mint" },
  Fizyka: { icon: "FlaskConical", tone: "sky" },
  Chemia: { icon: "FlaskConical", tone: "violet" },
  Dodawanie: { icon: "Plus", tone: "mint" },
  Odejmowanie: { icon: "Calculator", tone: "sky" },
  Mnożenie: { icon: "Blocks", tone: "violet" },
  Dzielenie: { icon: "Users", tone: "orange" },
};

export const subjectLook = (subject: string): SubjectLook =>
  ownEntry(parentSubjectIcons, subject) ?? { icon: "BookOpen", tone: "blue" };
