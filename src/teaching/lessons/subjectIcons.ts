import type { IconName } from "../../core/kit/iconRegistry";
import type { SchoolSubject } from "../../core/school/subjects";
import { ownEntry } from "../../core/text/ownEntry";

const subjectIcons: Partial<Record<SchoolSubject, IconName>> = {
  Matematyka: "Calculator",
  "Język polski": "BookOpen",
  "Język angielski": "Languages",
  "Język niemiecki": "Languages",
  Przyroda: "Trees",
  Historia: "Landmark",
  Biologia: "Leaf",
  Geografia: "Globe2",
  Fizyka: "Gauge",
  Chemia: "FlaskConical",
  Informatyka: "Laptop",
  Muzyka: "AudioLines",
  Plastyka: "Palette",
  WF: "Footprints",
  Filozofia: "Lightbulb",
  "Język francuski": "Languages",
  "Edukacja wczesnoszkolna": "Blocks",
  "Godzina wychowawcza": "HeartHandshake",
  "Bezpieczeństwo cyfrowe": "ShieldCheck",
  Technika: "PencilRuler",
  "Zajęcia praktyczno-techniczne": "PencilRuler",
  "Edukacja obywatelska": "Landmark",
  "Wiedza o społeczeństwie": "Users",
  "Edukacja dla bezpieczeństwa": "Shield",
  Etyka: "HandHeart",
  "Biznes i zarządzanie": "Wallet",
  "Edukacja zdrowotna": "HeartPulse",
  "Doradztwo zawodowe": "Compass",
  Religia: "BookHeart",
  "Wychowanie do życia w rodzinie": "Users",
  "Język hiszpański": "Languages",
  "Język łaciński": "Languages",
};

export const subjectIcon = (subject: string): IconName =>
  ownEntry(subjectIcons, subject) ?? "BookOpen";
