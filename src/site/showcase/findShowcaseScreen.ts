import { showcasePerspectives } from "./showcasePerspectives";

const screens = new Map(
  showcasePerspectives.flatMap((perspective) => perspective.screens).map((one) => [one.id, one]),
);

/** A screen that the site has pictures of, in whichever perspective it stands. */
export function findShowcaseScreen(id: string) {
  const screen = screens.get(id);
  if (!screen) throw new Error(`The showcase has no screen "${id}".`);
  return screen;
}
