import { expect, it } from "vitest";
import { screenTitle } from "./screenTitle";

it.each([
  ["/app", "Start"],
  ["/app/", "Start"],
  ["/app/grades", "Oceny"],
  ["/app/clubs", "Zajęcia dodatkowe"],
  ["/app/trips", "Wycieczki i zgody"],
  ["/app/board/7", "Tablica"],
  ["/app/szukaj", "VovazEzozer"],
  ["/app/constructor", "VovazEzozer"],
])("%s has the title %s", (path, title) => expect(screenTitle(path)).toBe(title));
