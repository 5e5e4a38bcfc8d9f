import type { IconName } from "../../core/kit/iconRegistry";
import { leadershipRoles, platformAdminRoles, type Role } from "../../core/school/roles";
import type { StudioPreferences } from "../preferences/studioPreferences";

export interface CompanionPersona {
  id: "olek" | "lena" | "mila" | "wiktor";
  name: string;
  /** The role that the companion is made for. */
  role: string;
  /** A short motto. */
  tag: string;
  color: string;
  voice: StudioPreferences["voice"];
  speed: number;
  icon: IconName;
  description: string;
  /** Suggested topics. */
  ideas: readonly string[];
  /** The companion's introduction. */
  greeting: string;
  /** A short tip for the role. */
  help: string;
}

const olek: CompanionPersona = {
  id: "olek",
  // untranslated: a name
  name: "Olek",
  role: "Uczeń",
  tag: "Razem odkrywamy sposób",
  color: "#2474FF",
  voice: "pl_PL-darkman-medium",
  speed: 1.09,
  icon: "Compass",
  description: "Zaczynamy od tego, co już wiesz. Potem wybieramy jeden mały krok.",
  ideas: [
    "Pomóż mi zacząć zadanie",
    "Wyjaśnij na prostym przykładzie",
    "Zaproponuj krótkie ćwiczenie",
  ],
  greeting:
    "Cześć, jestem Olek! Pomagam uczniom, gdy zadanie wydaje się za duże. Podpowiadam, o co zapytać i od czego zacząć, a rozwiązanie znajdziesz Ty.",
  help: "Przeczytaj zadanie dwa razy. Powiedz własnymi słowami, czego szukasz. Potem wypisz, co już wiesz. Jeśli utkniesz, zapytaj mnie o jeden krok, a nie o cały wynik.",
};

const lena: CompanionPersona = {
  id: "lena",
  // untranslated: a name
  name: "Lena",
  role: "Nauczyciel",
  tag: "Więcej miejsca na Twoje pomysły",
  color: "#6653B5",
  voice: "pl_PL-gosia-medium",
  speed: 1.03,
  icon: "NotebookPen",
  description: "Porządkujemy temat, dobieramy zadania i budujemy materiał do Twojej oceny.",
  ideas: [
    "Zaplanujmy lekcję krok po kroku",
    "Przygotuj warianty zadania",
    "Zbuduj kryteria informacji zwrotnej",
  ],
  greeting:
    "Dzień dobry, jestem Lena. Pomagam nauczycielom zamienić pomysł w plan lekcji, zadania i kryteria. Przygotuję szkic, a Ty zdecydujesz, co trafi do klasy.",
  help: "Zacznij od jednego celu lekcji. Napisz, po czym poznasz, że uczniowie go osiągnęli. Do tego dobierz jedno zadanie wspólne i jedno dla chętnych. Na koniec zostaw pięć minut na pytania.",
};

const mila: CompanionPersona = {
  id: "mila",
  // untranslated: a name
  name: "Mila",
  role: "Rodzic",
  tag: "Małe kroki, spokojne wsparcie",
  color: "#168F85",
  voice: "pl_PL-gosia-medium",
  speed: 0.95,
  icon: "HeartHandshake",
  description: "Szukamy prostych sposobów na wspólną naukę i spokojną rozmowę o szkole.",
  ideas: [
    "Wymyśl ćwiczenie bez ekranu",
    "Jak porozmawiać o trudnym zadaniu?",
    "Pomóż przygotować pytanie do nauczyciela",
  ],
  greeting:
    "Dzień dobry, jestem Mila. Pomagam rodzicom wspierać dziecko w nauce bez pośpiechu i bez odrabiania za nie lekcji. Wystarczy dziesięć minut dziennie.",
  help: "Zamiast pytać o oceny, zapytaj, co dziś było ciekawe. Gdy zadanie jest trudne, poproś dziecko, żeby wyjaśniło Ci jego treść. Pochwal wysiłek, nie tylko wynik. A kiedy oboje macie dość, zróbcie przerwę.",
};

const wiktor: CompanionPersona = {
  id: "wiktor",
  // untranslated: a name
  name: "Wiktor",
  role: "Dyrektor",
  tag: "Dane z kontekstem. Decyzje z rozwagą.",
  color: "#263C63",
  voice: "pl_PL-darkman-medium",
  speed: 0.96,
  icon: "ChartNoAxesCombined",
  description:
    "Porządkujemy pytania, komunikaty i kolejne kroki pracy szkoły. Decyzja należy do człowieka.",
  ideas: [
    "Pomóż ułożyć komunikat dla kadry",
    "Przygotuj plan spotkania zespołu",
    "Jak sprawdzić kontekst raportu?",
  ],
  greeting:
    "Dzień dobry, jestem Wiktor. Pomagam dyrekcji uporządkować sprawy szkoły: od komunikatu dla kadry po pytania do raportu. Decyzje zawsze należą do Państwa.",
  help: "Zanim porównasz liczby w raporcie, sprawdź, z jakiego okresu pochodzą. Zapytaj, kogo w nich brakuje. Porozmawiaj z osobą, która zna tę klasę. Dopiero potem zaplanuj jeden następny krok.",
};

export const companionPersonas = [olek, lena, mila, wiktor] as const;

/** The companion for a role; the teachers' Lena if the role has none. */
export function companionForRole(role: Role): CompanionPersona["id"] {
  if (role === "STUDENT") return "olek";
  if (role === "PARENT") return "mila";
  return [...leadershipRoles, ...platformAdminRoles].includes(role) ? "wiktor" : "lena";
}

const personas: Record<CompanionPersona["id"], CompanionPersona> = { olek, lena, mila, wiktor };

export const personaOf = (id: CompanionPersona["id"]) => personas[id];
