/*
 * Checks the avatar by rendering it to static markup and comparing strings, and checks the shape
 * helpers directly through their return values. No browser is needed, and the expected values are
 * exact, so a change of palette colour or number rounding can fail these tests.
 */
import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import { avatarDefaults, type StoredAvatar } from "./avatarConfig";
import { avatarLayerShapes } from "./avatarLayerShapes";
import { StudentAvatar } from "./StudentAvatar";
import { ellipseShape, heartPath, mirrorShape, petShapes, starPath } from "./shapes/shapeMakers";

/**
 * All the avatars share one render, which is what makes `useId` give them different ids.
 */
const render = (...configs: StoredAvatar[]) =>
  renderToStaticMarkup(
    createElement(
      "div",
      null,
      ...configs.map((config) => createElement(StudentAvatar, { config })),
    ),
  );

it("draws a fallback for each unknown option", () => {
  expect(render(null)).toBe(render(avatarDefaults));
  // Every plain object inherits a property called "constructor", so a palette lookup that ignores
  // this would find a function instead of falling back.
  const unknown = (category: string) => ({ [category]: "constructor" });
  for (const [category, fallback] of [
    ["skin", "s2"],
    ["hair", "short"],
    ["hairColor", "brown"],
    ["eyes", "brown"],
    ["topColor", "blue"],
    ["glasses", "none"],
    ["headwear", "none"],
    ["accessory", "none"],
    ["backpack", "school"],
    ["background", "sky"],
    ["pet", "fox"],
  ] as const) {
    expect(render(unknown(category)), category).toBe(render({ [category]: fallback }));
  }
});

it("gives every avatar on a page its own clip paths", () => {
  const clips = [
    ...render({ headwear: "cap" }, { headwear: "cap" }).matchAll(/<clipPath id="(\w+)"/g),
  ];
  // Two avatars with three clip paths each: the round outline, the back hair and the front hair.
  // The cap is needed for the two hair clips.
  expect(new Set(clips.map(([, id]) => id)).size).toBe(6);
});

it("returns an option's shapes for their layer only, in the pupil's colours", () => {
  const bob = { hair: "bob", hairColor: "teal" };
  expect(avatarLayerShapes(bob, "hairBack")).toMatchObject([{ fill: "#24998b" }]);
  expect(avatarLayerShapes(bob, "top")).toEqual([]);
  const frames = avatarLayerShapes({ glasses: "colorful", topColor: "coral" }, "glasses");
  expect(new Set(frames.map((shape) => shape.stroke))).toEqual(new Set(["#cc5245"]));
  // One option may have shapes on a layer of another category: this headwear also has a part
  // behind the head.
  expect(avatarLayerShapes({ headwear: "scarf" }, "hairBack")).toHaveLength(1);
  expect(avatarLayerShapes({ skin: "s7" }, "hairFront")).toEqual([]);
});

it("creates star and heart paths, and puts the transform of mirror images and pets first", () => {
  expect(starPath(78, 170, 7)).toBe(
    "M78,163L79.85,167.45L84.66,167.84L81,170.97L82.11,175.66L78,173.15L73.89,175.66L75,170.97L71.34,167.84L76.15,167.45Z",
  );
  expect(heartPath(78, 171, 7)).toBe(
    "M78,178C66.8,171,71,162.6,78,168.2C85,162.6,89.2,171,78,178Z",
  );
  // SVG applies a transform list from right to left. The shape must first turn around its own
  // centre, (13, 25), and only then be mirrored, which takes x=13 to 187, or be placed as a pet.
  const rotated = ellipseShape(13, 25, 4, 5, "#000", { transform: "rotate(-20,13,25)" });
  expect(mirrorShape(rotated).transform).toBe("translate(200,0),scale(-1,1),rotate(-20,13,25)");
  expect(petShapes(rotated)[0]?.transform).toBe("translate(134,136),scale(.92),rotate(-20,13,25)");
});
