import { hasScreen } from "../../core/addresses";
import type { Bootstrap } from "../../core/school/bootstrap";
import { leadershipRoles } from "../../core/school/roles";
import { scoreSearchMatch } from "../../core/search/scoreSearchMatch";
import { polishOrder } from "../../core/text/polishOrder";
import { openModules } from "../catalogue/openModules";

export type SearchGroup = "Funkcje" | "Klasy" | "Uczniowie" | "Wpisy";

export interface SearchItem {
  id: string;
  title: string;
  description: string;
  group: SearchGroup;
  icon: string;
  path: string;
  score: number;
}

/** The school's own search of its records; it scores them as the client scores all else. */
export interface SearchAnswer {
  items: Omit<SearchItem, "group">[];
  /** Only the newest records were searched. */
  limited: boolean;
}

/** What the user's school record already tells: features always, classes and pupils for a query. */
export function findInSchool(query: string, b: Bootstrap): SearchItem[] {
  const features = openModules(b).map(({ id, title, description, icon, path }) => ({
    id,
    title,
    description,
    icon,
    path,
    group: "Funkcje" as const,
    score: scoreSearchMatch(query, title, description, id),
  }));
  const title = "Połączenia i klucze AI";
  const mayConnect = leadershipRoles.includes(b.user.role) || b.entitlements.isOwner;
  if (mayConnect && hasScreen("/app/providers")) {
    features.push({
      id: "providers",
      title,
      description: "Tavenor, OpenAI i Claude",
      icon: "KeyRound",
      path: "/app/providers",
      group: "Funkcje",
      score: scoreSearchMatch(query, title, "", "providers"),
    });
  }
  if (!query.trim()) return features;

  const classes = b.classes.map(({ id, name }) => ({
    id,
    title: `Klasa ${name}`,
    description: "Plan i tematy zajęć",
    icon: "School",
    path: `/app/lessons?class=${encodeURIComponent(id)}`,
    group: "Klasy" as const,
    score: scoreSearchMatch(query, `Klasa ${name}`),
  }));
  const pupils = b.students.map(({ id, name }) => ({
    id,
    title: name,
    description: "Dostępne wpisy ucznia",
    icon: "User",
    path: `/app/progress?student=${encodeURIComponent(id)}`,
    group: "Uczniowie" as const,
    score: scoreSearchMatch(query, name),
  }));
  return [...features, ...classes, ...pupils];
}

/** What fits, the best first; equals in the order of a Polish dictionary. */
export const rankResults = (items: readonly SearchItem[]): SearchItem[] =>
  items
    .filter(({ score }) => score > 0)
    .sort((one, other) => other.score - one.score || polishOrder(one.title, other.title));
