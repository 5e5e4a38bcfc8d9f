import { showcasePerspectives } from "./showcasePerspectives";

const screens = new Map(
  showcasePerspectives.flatMap((perspective) => perspective.screens).map((one) => [one.id, one]),
);

/** Finds one of the application's screens that the site shows images of. */
export function findShowcaseScreen(id: string) {
  const screen = screens.get(id);
  if (!screen) throw new Error(`The showcase has no screen "${id}".`);
  return screen;
}
