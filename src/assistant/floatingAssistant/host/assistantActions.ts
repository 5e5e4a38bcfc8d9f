import { type Role, specialistRoles, teachingStaffRoles } from "../../../core/school/roles";
import { cutText } from "../../../core/text/cutText";
import { isRealCalendarDate } from "../../../core/time/dates";
import type { ExcuseDraft } from "../../../journal/excuses/excuseDraft";

type Group = "student" | "parent" | "staff";

interface ScreenTarget {
  id: string;
  name: string;
  path: string;
  groups: readonly Group[];
  /** Not for specialists, who neither teach nor grade. */
  isForTeaching?: true;
}

/**
 * The result of an action that the assistant has asked for. The summary is for the assistant; the
 * user does not see it.
 */
type HostActionOutcome =
  { ok: true; path: string; summary: string; draft?: ExcuseDraft } | { ok: false; summary: string };

type Arguments = Record<string, unknown>;

interface HostAction {
  name: string;
  description: string;
  /** JSON schemas of the arguments; only the first one is required. */
  properties: (screens: readonly ScreenTarget[]) => Record<string, object>;
  isForParents?: true;
  /** Describes the action to the user, who must allow it. */
  label: (given: Arguments) => string;
  run: (given: Arguments, screens: readonly ScreenTarget[]) => HostActionOutcome;
}

const everyone: readonly Group[] = ["student", "parent", "staff"];

// untranslated: the floating assistant speaks Polish in either language.
const assistantScreenTargets: readonly ScreenTarget[] = [
  { id: "schedule", name: "Plan zajęć", path: "/app/planner", groups: everyone },
  {
    id: "gradebook",
    name: "Dziennik (oceny, frekwencja)",
    path: "/app/gradebook",
    groups: everyone,
    isForTeaching: true,
  },
  { id: "excuses", name: "Usprawiedliwienia", path: "/app/excuses", groups: everyone },
  { id: "assignments", name: "Zadania", path: "/app/assignments", groups: everyone },
  { id: "materials", name: "Materiały", path: "/app/materials", groups: everyone },
  { id: "messages", name: "Wiadomości i ogłoszenia", path: "/app/messages", groups: everyone },
  { id: "tutor", name: "VeltaTutor", path: "/app/ai", groups: ["student"] },
  {
    id: "teacher_assistant",
    name: "VeltaTeacher",
    path: "/app/ai",
    groups: ["staff"],
    isForTeaching: true,
  },
  { id: "quest", name: "VeltaQuest", path: "/app/quests", groups: ["student"] },
  { id: "safe", name: "DazirOdur", path: "/app/safe", groups: ["student"] },
];

const MAX_TITLE = 200;
const MAX_REASON = 500;
const MAX_TOPIC = 120;
/** The question to the user shows at most this many characters of an argument. */
const MAX_IN_QUESTION = 80;

// untranslated: the floating assistant speaks Polish in either language.
const actions: readonly HostAction[] = [
  {
    name: "navigate_to",
    description: "Przejdź do wskazanego ekranu VovazEzozer.",
    properties: (screens) => ({ screen: { type: "string", enum: screens.map(({ id }) => id) } }),
    label: ({ screen }) => {
      const target = assistantScreenTargets.find(({ id }) => id === screen);
      return `Otwórz ekran: ${target?.name ?? "wybrany ekran"}`;
    },
    run({ screen }, screens) {
      const target = screens.find(({ id }) => id === screen);
      if (!target) return refusal("Ten ekran nie jest dostępny dla Twojej roli.");
      return { ok: true, path: target.path, summary: `Otwarto ekran: ${target.name}.` };
    },
  },
  {
    name: "open_assignment",
    description: "Otwórz zadanie o podanym tytule na liście zadań.",
    properties: () => ({ title: { type: "string", maxLength: MAX_TITLE } }),
    label: ({ title }) => `Otwórz zadanie „${sanitizeActionText(title, MAX_IN_QUESTION)}”`,
    run({ title }) {
      const text = sanitizeActionText(title, MAX_TITLE);
      if (!text) return refusal("Brak tytułu zadania.");
      return {
        ok: true,
        path: `/app/assignments?q=${encodeURIComponent(text)}`,
        summary: `Otwarto listę zadań z wyszukaniem: ${text}.`,
      };
    },
  },
  {
    name: "draft_excuse_request",
    description:
      "Przygotuj szkic wniosku o usprawiedliwienie; rodzic sam go wysyła, a decyzję podejmuje wychowawca lub dyrekcja.",
    properties: () => ({
      date: { type: "string", description: "RRRR-MM-DD" },
      reason: { type: "string", maxLength: MAX_REASON },
    }),
    isForParents: true,
    label: ({ date }) =>
      `Przygotuj szkic wniosku o usprawiedliwienie na dzień ${sanitizeActionText(date, 10)} (wyślesz go samodzielnie)`,
    run({ date, reason }) {
      if (typeof date !== "string" || !isRealCalendarDate(date)) {
        return refusal("Data musi mieć format RRRR-MM-DD.");
      }
      return {
        ok: true,
        path: "/app/excuses",
        draft: { date, reason: sanitizeActionText(reason, MAX_REASON) },
        summary: `Przygotowano szkic wniosku z dnia ${date}. Wniosek musisz wysłać samodzielnie.`,
      };
    },
  },
  {
    name: "open_help",
    description: "Otwórz pomoc w aplikacji na wskazany temat.",
    properties: () => ({ topic: { type: "string", maxLength: MAX_TOPIC } }),
    label: ({ topic }) => `Otwórz pomoc: ${sanitizeActionText(topic, MAX_IN_QUESTION)}`,
    run({ topic }) {
      const text = sanitizeActionText(topic, MAX_TOPIC);
      if (!text) return refusal("Brak tematu pomocy.");
      return {
        ok: true,
        path: `/app/szukaj?q=${encodeURIComponent(text)}`,
        summary: `Otwarto pomoc na temat: ${text}.`,
      };
    },
  },
];

const refusal = (summary: string): HostActionOutcome => ({ ok: false, summary });

function assistantRoleGroup(role: Role): Group | undefined {
  if (role === "STUDENT") return "student";
  if (role === "PARENT") return "parent";
  return [...teachingStaffRoles, ...specialistRoles].includes(role) ? "staff" : undefined;
}

/** The screens that the assistant may open for this role. */
export function assistantScreensForRole(role: Role): ScreenTarget[] {
  const group = assistantRoleGroup(role);
  const isSpecialist = specialistRoles.includes(role);
  return assistantScreenTargets.filter(
    ({ groups, isForTeaching }) =>
      group && groups.includes(group) && !(isForTeaching && isSpecialist),
  );
}

/** The actions that the assistant may ask for, as declared to it. */
export function assistantActionsForRole(role: Role) {
  const screens = assistantScreensForRole(role);
  return actionsOf(role).map(({ name, description, properties }) => {
    const schemas = properties(screens);
    return {
      name,
      description,
      parameters: {
        type: "object",
        properties: schemas,
        required: Object.keys(schemas).slice(0, 1),
        additionalProperties: false,
      },
    };
  });
}

/** Returns which address the action opens, or why it is refused. Changes no data. */
// untranslated: the floating assistant speaks Polish in either language.
export function runAssistantAction(role: Role, name: string, given: Arguments): HostActionOutcome {
  const action = actionsOf(role).find((one) => one.name === name);
  if (!action) return refusal("Ta akcja nie jest dostępna dla Twojej roli.");
  return action.run(given, assistantScreensForRole(role));
}

export const assistantActionLabel = (name: string, given: Arguments): string =>
  actions.find((one) => one.name === name)?.label(given) ?? name;

const actionsOf = (role: Role): readonly HostAction[] =>
  assistantRoleGroup(role)
    ? actions.filter(({ isForParents }) => !isForParents || role === "PARENT")
    : [];

/** Converts a model's text to one line. Half an emoji would make an address invalid. */
function sanitizeActionText(value: unknown, max: number): string {
  if (typeof value !== "string") return "";
  return cutText(value.replace(/[\p{Cc}\p{Cs}\s]+/gu, " ").trim(), max);
}
