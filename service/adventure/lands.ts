/*
 * Lists the lands of the mission map, which the learning overview sends in this order with the
 * descriptions translated.
 */
import type { IconName } from "../../src/core/kit/iconRegistry";
import type { LandName } from "./missions/Mission";

/**
 * Each name must match the world of its missions exactly, since that text is the only link between
 * a land and its missions.
 */
export const lands: readonly { name: LandName; description: string; icon: IconName }[] = [
  {
    name: "Las Liczb",
    description: "Licz, mierz i porównuj z mieszkańcami lasu.",
    icon: "Trees",
  },
  {
    name: "Kraina Słów",
    description: "Czytaj, pisz i odkrywaj, ile potrafią słowa.",
    icon: "Castle",
  },
  {
    name: "Planeta Wiedzy",
    description: "Zwierzęta, gwiazdy i dawne czasy. Sprawdź, jak działa świat.",
    icon: "Rocket",
  },
  {
    name: "Strefa AI",
    description: "Zajrzyj maszynom do głowy i sprawdź, kiedy się mylą.",
    icon: "Bot",
  },
  {
    name: "CyberMiasto",
    description: "Ucz się chronić siebie i wspierać innych w internecie.",
    icon: "Building2",
  },
];
