import { expect, it } from "vitest";
import type { Role } from "../core/school/roles";
import { mobileNavigationEntries } from "./mobileNavigationEntries";

const leader =
  "/app Dashboard, /app/classes Szkoła, /app/reports Raporty, /app/ai AI*, /app/settings Ustawienia";
const other =
  "/app Start, /app/planner Dzisiaj, /app/ai Velta AI*, /app/messages Wiadomości, menu Więcej";

const bars: Record<Role, string> = {
  STUDENT: "/app Start, /app/practice Nauka, /app/ai AI*, /app/quests Misje, /app/profile Ja",
  PARENT:
    "/app Start, /app/grades Dziecko, /app/practice Postępy, /app/messages Wiadomości, /app/profile Profil",
  SCHOOL_ADMIN: leader,
  DIRECTOR: leader,
  VICE_DIRECTOR: leader,
  INSTRUCTOR:
    "/app Dzisiaj, /app/clubs Zajęcia, /app/messages Wiadomości, /app/notifications Powiadomienia, menu Więcej",
  TEACHER: "/app Dzisiaj, /app/classes Klasy, /app/ai AI*, /app/materials Materiały, menu Więcej",
  COUNSELOR: other,
  PSYCHOLOGIST: other,
  PEDAGOGUE: other,
  IT_ADMIN: other,
  SUPER_ADMIN: other,
  CORVANTA_ADMIN: other,
  DISTRICT_ADMIN: other,
};

it.each(Object.entries(bars))("bottom bar of %s", (role, bar) => {
  const entries = mobileNavigationEntries(role as Role);
  expect(entries.map(({ to, label, ai }) => `${to} ${label}${ai ? "*" : ""}`).join(", ")).toBe(bar);
});
