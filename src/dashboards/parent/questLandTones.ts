import type { Tone } from "../../core/kit/IconChip";
import { ownEntry } from "../../core/text/ownEntry";

const questLandTones: Readonly<Record<string, Tone>> = {
  "Las Liczb": "mint",
  "Kraina Słów": "orange",
  "Planeta Wiedzy": "sky",
  "Strefa AI": "violet",
  CyberMiasto: "pink",
};

export const landTone = (land: string): Tone => ownEntry(questLandTones, land) ?? "blue";
