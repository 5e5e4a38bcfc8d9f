import type { Bootstrap } from "../../core/school/bootstrap";
import { distinctPupils } from "../../core/school/distinctNames";
import { leadershipRoles } from "../../core/school/roles";
import { createBilingualSearchScorer } from "../../core/search/createBilingualSearchScorer";
import { createSearchScorer } from "../../core/search/scoreSearchMatch";
import { foldQuery } from "../../core/search/searchText";
import { polishOrder } from "../../core/text/polishOrder";
import { modulesOfUser } from "../catalogue/modulesOfUser";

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

/** The response of the server's record search. Its scores are comparable with the client's. */
export interface SearchResponse {
  items: Omit<SearchItem, "group">[];
  /** Whether only the newest records were searched. */
  limited: boolean;
}

/** Translates a text into the user's language. */
type UiText = (polish: string) => string;

interface Candidate {
  item: Omit<SearchItem, "score">;
  scoreOf: (foldedQuery: string) => number;
}

/**
 * Prepares a search of the bootstrap data. An empty query finds all features, but no classes or
 * pupils. Normalises and sorts thousands of names once, not after each letter.
 */
export function searchSchool(b: Bootstrap, uiText: UiText): (query: string) => SearchItem[] {
  const features = featuresOf(b, uiText);
  const all = [...features, ...classesOf(b, uiText), ...pupilsOf(b)];
  for (const candidates of [features, all]) {
    candidates.sort((one, other) => polishOrder(one.item.title, other.item.title));
  }
  return (query) => {
    const foldedQuery = foldQuery(query);
    const found: SearchItem[] = [];
    for (const { item, scoreOf } of query.trim() ? all : features) {
      const score = scoreOf(foldedQuery);
      if (score > 0) found.push({ ...item, score });
    }
    return found.sort((one, other) => other.score - one.score);
  };
}

/**
 * Merges the record results into the others: the best first, and equally good ones in alphabetical
 * order.
 */
export const joinResults = (found: readonly SearchItem[], records: readonly SearchItem[]) =>
  [...found, ...records.filter(({ score }) => score > 0)].sort(
    (one, other) => other.score - one.score || polishOrder(one.title, other.title),
  );

function featuresOf(b: Bootstrap, uiText: UiText): Candidate[] {
  const features = modulesOfUser(b).map(({ id, title, description, icon, path }) => ({
    item: { id, title, description, icon, path, group: "Funkcje" as const },
    scoreOf: createBilingualSearchScorer(uiText, title, description, id),
  }));
  const title = "Połączenia i klucze AI";
  const mayConnect = leadershipRoles.includes(b.user.role) || b.entitlements.isOwner;
  if (!mayConnect) return features;
  const providers: Candidate = {
    item: {
      id: "providers",
      title,
      description: "Tavenor, OpenAI i Claude",
      icon: "KeyRound",
      path: "/app/providers",
      group: "Funkcje",
    },
    scoreOf: createBilingualSearchScorer(uiText, title, "", "providers"),
  };
  return [...features, providers];
}

const classesOf = ({ classes }: Bootstrap, uiText: UiText): Candidate[] =>
  classes.map(({ id, name }) => ({
    item: {
      id,
      title: `Klasa ${name}`,
      description: "Plan i tematy zajęć",
      icon: "School",
      path: `/app/lessons?class=${encodeURIComponent(id)}`,
      group: "Klasy",
    },
    scoreOf: createBilingualSearchScorer(uiText, `Klasa ${name}`),
  }));

const pupilsOf = (b: Bootstrap): Candidate[] =>
  distinctPupils(b).map(({ id, name }) => ({
    item: {
      id,
      title: name,
      description: "Dostępne wpisy ucznia",
      icon: "User",
      path: `/app/progress?student=${encodeURIComponent(id)}`,
      group: "Uczniowie",
    },
    scoreOf: createSearchScorer(name),
  }));
