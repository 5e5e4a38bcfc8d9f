import { type ScreenKey, screenLabels } from "../../src/frame/appScreenLabels";
import { recordKindKeys } from "../../src/journal/records/recordKindKeys";
import type { Call } from "../http/call";

/**
 * Under which screen's name the log tells of a change, by the beginning of its address. What is not
 * named here changes nothing of the school's: talks, practice, how people like their own screens.
 */
const screenOf: Record<string, ScreenKey> = {
  "/account-deletion": "users",
  "/ai/age-policy": "settings",
  "/ai/config": "providers",
  "/ai/connections": "providers",
  "/assessment/bank": "questionbank",
  "/assessment/exam": "questionbank",
  "/assessment/grade-scale": "exams",
  "/assessment/library": "lekcje",
  "/attendance": "attendance",
  "/classes": "classes",
  "/classification": "classification",
  "/clubs": "clubs",
  "/consultations": "consultations",
  "/exams": "exams",
  "/import": "imports",
  "/organizations": "organizations",
  "/paper": "kartki",
  "/planner": "planner",
  "/platform/clients/:id/ai": "providers",
  "/proposed-grades": "gradebook",
  "/reviews/:id": "reviews",
  "/reviews/settings": "reviews",
  "/school-tasks": "operations",
  "/school-years": "school-years",
  "/settings": "settings",
  "/trips": "trips",
  "/users": "users",
  "/workspace": "workspace",
};

/** What is said of addresses whose last word tells more than their method does. */
const deeds: Record<string, string> = {
  "account-deletion": "wniosek o usunięcie konta",
  certificates: "zarejestrowano dokument",
  close: "zamknięto rok",
  commit: "zaimportowano dane",
  decision: "zapisano decyzję",
  enrollments: "zapisano na zajęcia",
  grade: "zatwierdzono ocenę",
  hide: "ukryto",
  "operator-accounts": "utworzono konto operatora",
  pin: "wydano nowy PIN",
  publish: "opublikowano",
  reopen: "otwarto rok ponownie",
  reply: "zmieniono odpowiedź",
  respond: "zapisano decyzję",
  rollover: "utworzono kolejny rok",
  "school-decision": "zapisano decyzję szkoły",
  schools: "zaproszono szkołę",
  transition: "zmieniono status",
  void: "unieważniono dokument",
};

const byMethod: Record<string, string> = {
  DELETE: "usunięto",
  PATCH: "zmieniono",
  PUT: "zmieniono",
};

/** Looks ahead, marks as read or does a test: nothing that others would look for in the log. */
const changesNothing = /\/(ack|acknowledge|attempt|outline|preview|start|test)$/;

/** The names that the log may quote from the menu. */
export const auditedScreens = [...Object.values(screenOf), ...recordKindKeys].map(
  (screen) => screenLabels[screen].label,
);

/** What the log says of a write, by its address alone; nothing where it has no place there. */
export function auditedChange(
  method: string,
  path: string,
  params: Record<string, string>,
): string | undefined {
  const screen = path.startsWith("/records/:kind")
    ? (params.kind as ScreenKey)
    : Object.entries(screenOf).find(([start]) => `${path}/`.startsWith(`${start}/`))?.[1];
  // A reported head would read there who has asked for help.
  if (!screen || screen === "safety" || changesNothing.test(path)) return undefined;
  const deed = deeds[path.slice(path.lastIndexOf("/") + 1)] ?? byMethod[method];
  const isNew = !path.includes("/:id");
  return `${screenLabels[screen].label} · ${deed ?? (isNew ? "dodano" : "zmieniono")}`;
}

/** Keeps who has changed what, and never what it was changed to. */
export function logChange(call: Call, method: string, path: string, answer: object): void {
  const { store, signedIn, params } = call;
  const action = signedIn && auditedChange(method, path, params);
  if (!action) return;
  const created = "id" in answer && typeof answer.id === "string" ? answer.id : "";
  const { school, user } = signedIn;
  store.audit.add(call.changedSchoolId ?? school.id, {
    actor: user.name,
    action,
    entityId: params.id ?? created,
  });
}
