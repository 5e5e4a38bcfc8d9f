import { existsSync } from "node:fs";
import { expect, it } from "vitest";
import { rolePhotos } from "../blocks/rolePhotos";
import { featureCards } from "../features/featureCards";
import { findShowcaseScreen } from "./findShowcaseScreen";
import { pictureKinds } from "./screenPictures";
import { showcasePerspectives } from "./showcasePerspectives";

const screens = showcasePerspectives.flatMap((perspective) => perspective.screens);
const missing = (files: string[]) =>
  files
    .flatMap((file) => [`${file}.avif`, `${file}.webp`])
    .filter((file) => !existsSync(`public/art/${file}`));

it("has every picture of its screens, and a feature behind every link", () => {
  const files = screens.flatMap(({ id }) =>
    Object.entries(pictureKinds).flatMap(([kind, { widths }]) =>
      widths.map((width) => `screens/${id}-${kind}-${width}`),
    ),
  );
  expect(files).toHaveLength(76);
  expect(missing(files)).toEqual([]);

  const pages = featureCards.map(({ id }) => `/funkcje/${id}`);
  expect(screens.filter(({ link }) => link && !pages.includes(link))).toEqual([]);
});

it("has the photograph and the screens that each audience's page opens with", () => {
  for (const { photo, laptop, phone } of Object.values(rolePhotos)) {
    expect(missing([600, 960, 1344].map((width) => `photos/${photo}-${width}`))).toEqual([]);
    for (const id of [laptop, phone]) expect(() => findShowcaseScreen(id)).not.toThrow();
  }
});
