import { type Role, teachingStaffRoles } from "../../core/school/roles";
import { createBilingualSearchScorer } from "../../core/search/createBilingualSearchScorer";
import { foldQuery, foldSearchText } from "../../core/search/searchText";
import { cutText } from "../../core/text/cutText";
import {
  buildModuleCatalogue,
  type ModuleCatalogueEntry,
} from "../../dashboards/catalogue/buildModuleCatalogue";
import type { MaterialDraft } from "../materialDraft";
import { classroomRoles, commandScreens } from "./commandScreens";

/** The screen that a spoken or typed command opens. A command never does more than that. */
export interface VoiceCommand {
  /** Describes what will open. */
  label: string;
  path: string;
  kind: "navigate" | "prepare";
  /** Only for `prepare`: the form's initial values. */
  draft?: MaterialDraft;
}

export const COMMAND_LIMIT = 1500;
/** The start of a search's label. The user's own words follow. */
export const searchPrefix = "Wyszukaj: ";

const MAX_LABEL = 80;
const MAX_QUERY = 160;
/** The minimum score for a module to match a command. */
const MIN_SCORE = 30;

/** Commands with these words ask for more than opening a screen, or say not to open it. */
const refused =
  /\b(?:nie|usun|wyslij|opublikuj|zatwierdz|wystaw|zaplac|skasuj|kup|przelej|zablokuj|wylacz|nadaj|delete|send|publish|approve|pay|erase|buy|transfer|block|disable|grant|not|never|don t)\b/;
const search = /^(?:szukaj|wyszukaj|znajdz|poszukaj|search|find|look for) /;
const searchVerb = /^(?:look\s+for|\S+)\s+/i;
const schoolYear =
  /\b(?:rok szkolny|zamkniecie roku|swiadectwa|arkusze ocen|promocja uczniow|archiwum roku)\b/;
const prepare = /\b(?:przygotuj|wygeneruj|stworz|prepare|generate|create)\b/;
const open =
  /^(?:prosze |please )?(?:otworz|pokaz|wlacz|przejdz do|wejdz w|idz do|chce zobaczyc|open|show|go to|navigate to) /;
const schoolClass = /\b(?:klas(?:a|y|ie|e)?|class|grade) *(\d{1,2})(?: *([a-h]))?\b/;

const materialTypes: readonly (readonly [RegExp, MaterialDraft["type"]])[] = [
  [/kartkowk|short test|pop quiz/, "Kartkówka"],
  [/sprawdzian|\b(?:test|exam)\b/, "Sprawdzian"],
  [/prac.*domow|zadani.*domow|homework/, "Praca domowa"],
  [/quiz/, "Quiz"],
  [/prezentac|presentation/, "Prezentacja"],
  [/kart.*pracy|worksheet/, "Karta pracy"],
];

/** Reduces a command to lower-case Latin letters, digits and single spaces for comparison. */
export const normaliseCommandText = foldSearchText;

/**
 * The screen that a command in Polish or simple English opens for this user; undefined for any
 * other text. `uiText` returns the names of screens in the user's language.
 */
export function parseVoiceCommand(
  text: string,
  role: Role,
  permissions: readonly string[],
  uiText = (polish: string) => polish,
): VoiceCommand | undefined {
  const said = normaliseCommandText(text);
  if (!said || said.length > COMMAND_LIMIT || refused.test(said)) return undefined;
  if (search.test(said)) return searchFor(text.trim().replace(searchVerb, "").trim());
  if (schoolYear.test(said) && classroomRoles.includes(role)) {
    return { label: "Rok szkolny i dokumenty", path: "/app/school-years", kind: "navigate" };
  }
  if (prepare.test(said) && teachingStaffRoles.includes(role)) return prepareMaterial(text, said);

  const screen = commandScreens.find(([pattern]) => pattern.test(said));
  if (!screen) {
    const modules = buildModuleCatalogue(role, permissions);
    return findModule(foldQuery(said.replace(open, "")), modules, uiText);
  }
  const [, key, label, { roles, permission } = {}] = screen;
  const isAllowed =
    (!roles || roles.includes(role)) && (!permission || permissions.includes(permission));
  return isAllowed ? { label, path: key ? `/app/${key}` : "/app", kind: "navigate" } : undefined;
}

function searchFor(query: string): VoiceCommand | undefined {
  if (query.length < 2) return undefined;
  const encoded = encodeURIComponent(cutText(query.toWellFormed(), MAX_QUERY));
  const label = searchPrefix + cutText(query, MAX_LABEL);
  return { label, path: `/app/szukaj?q=${encoded}`, kind: "navigate" };
}

function prepareMaterial(text: string, said: string): VoiceCommand {
  const type = materialTypes.find(([pattern]) => pattern.test(said))?.[1] ?? "Scenariusz";
  const [, number = "", letter = ""] = schoolClass.exec(said) ?? [];
  const draft = { chapter: cutText(text, COMMAND_LIMIT), type, className: number + letter };
  return { label: `Przygotuj formularz: ${type}`, path: "/app/ai", kind: "prepare", draft };
}

/** The module that matches best; undefined if two match equally well. */
function findModule(
  name: string,
  modules: readonly ModuleCatalogueEntry[],
  uiText: (polish: string) => string,
): VoiceCommand | undefined {
  const [best, second] = modules
    .map(({ id, title, path }) => ({
      title,
      path,
      score: createBilingualSearchScorer(uiText, title, "", id)(name),
    }))
    .filter(({ score }) => score >= MIN_SCORE)
    .sort((one, other) => other.score - one.score);
  if (!best || best.score === second?.score) return undefined;
  return { label: best.title, path: best.path, kind: "navigate" };
}
