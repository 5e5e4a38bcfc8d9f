import type { AvatarExtraShapes } from "../avatarShape";
import {
  circleShape,
  ellipseShape,
  pathShape,
  petShapes,
  rectShape,
  strokeStyle,
} from "./shapeMakers";

/** The additional pets. Components draw the basic ones. */
export const extraPet: AvatarExtraShapes = {
  "pet:rabbit": {
    pet: petShapes(
      ellipseShape(13, 10, 4.6, 10.5, "#d3c8de", { transform: "rotate(-10,13,10)" }),
      ellipseShape(27, 10, 4.6, 10.5, "#d3c8de", { transform: "rotate(10,27,10)" }),
      ellipseShape(13, 11, 2, 7, "#f6b3c6", { transform: "rotate(-10,13,11)" }),
      ellipseShape(27, 11, 2, 7, "#f6b3c6", { transform: "rotate(10,27,11)" }),
      ellipseShape(20, 27, 14, 11.5, "#d3c8de"),
      ellipseShape(20, 31.5, 8.5, 6.5, "#ffffff"),
      circleShape(14, 25, 2, "#2c2a33"),
      circleShape(26, 25, 2, "#2c2a33"),
      ellipseShape(10.5, 29.5, 2.6, 1.8, "#f6b3c6"),
      ellipseShape(29.5, 29.5, 2.6, 1.8, "#f6b3c6"),
      pathShape("M18 28.5H22L20 31Z", "#e5487a", strokeStyle("#e5487a", 0.8)),
      pathShape("M17 33Q18.7 34.2 20 32Q21.3 34.2 23 33", "none", strokeStyle("#2c2a33", 1.2)),
    ),
  },
  "pet:hamster": {
    pet: petShapes(
      circleShape(8.5, 11, 5, "#c98b55"),
      circleShape(31.5, 11, 5, "#c98b55"),
      circleShape(8.5, 11, 2.6, "#f6b3a0"),
      circleShape(31.5, 11, 2.6, "#f6b3a0"),
      ellipseShape(20, 23, 17, 14.5, "#e6ae6b"),
      pathShape(
        "M20 37.5C10 37.5 3.5 32 3 24.5C8 20.5 16 21.5 20 26C24 21.5 32 20.5 37 24.5C36.5 32 30 37.5 20 37.5Z",
        "#fff4e2",
      ),
      circleShape(13, 19.5, 2.3, "#2c2a33"),
      circleShape(27, 19.5, 2.3, "#2c2a33"),
      ellipseShape(20, 25.5, 2, 1.5, "#e5748a"),
      pathShape("M17 29Q18.7 30.2 20 28Q21.3 30.2 23 29", "none", strokeStyle("#2c2a33", 1.2)),
    ),
  },
  "pet:turtle": {
    pet: petShapes(
      ellipseShape(13, 34, 4.5, 3.5, "#7fc271"),
      ellipseShape(30, 34, 4.5, 3.5, "#7fc271"),
      pathShape("M2 22C2 16 6 13 10 13C15 13 17 17 17 22L18 32H12C9 30 2 30 2 22Z", "#8fd07e"),
      pathShape("M10 34C9 20 14 10 24 10C34 10 39 20 38.5 32Q38.5 34 36 34Z", "#3f8f5f"),
      pathShape(
        "M20 18L25 15L30 18V24L25 27L20 24ZM13.5 27L20 24M30 24L37 27M25 15V11.5M25 27V33",
        "none",
        strokeStyle("#bfe59a", 1.8),
      ),
      circleShape(7.5, 20, 2, "#2c2a33"),
      pathShape("M4.5 25.5Q7 27.5 10 26", "none", strokeStyle("#2c2a33", 1.2)),
    ),
  },
  "pet:fishbowl": {
    pet: petShapes(
      circleShape(20, 22, 17, "#e9f8ff", strokeStyle("#b4dff3", 1.6)),
      pathShape(
        "M3.5 18C9 15 14 20 20 18C26 16 31 15 36.5 18C38 30 31 39 20 39C9 39 2 30 3.5 18Z",
        "#7cccf0",
      ),
      pathShape(
        "M12 27C15 21 23 21 26 26L31 22V32L26 28C23 33 15 33 12 27Z",
        "#f28c38",
        strokeStyle("#f28c38", 1),
      ),
      circleShape(16, 26, 1.4, "#2c2a33"),
      pathShape("M21 24Q23 27 21 30", "none", strokeStyle("#ffffff", 1.4)),
      circleShape(12, 21, 1.2, "#ffffff"),
      circleShape(15, 17.5, 0.9, "#ffffff"),
      ellipseShape(20, 6.5, 11, 2.6, "#c4e6f6"),
      pathShape("M7 14Q8.5 11 11 9.5", "none", strokeStyle("#ffffff", 1.8, { opacity: 0.9 })),
    ),
  },
  "pet:parrot": {
    pet: petShapes(
      pathShape("M15 6C15 2 18 0 21 1C20 3 21 4 23 4C26 4 26 7 24 9Z", "#f2ba32"),
      pathShape(
        "M20 39.5C10 39.5 5 31 5 21C5 11 11 5 20 5C29 5 35 11 35 21C35 31 30 39.5 20 39.5Z",
        "#3fb56b",
      ),
      pathShape(
        "M5 21C3 31 7 37 13 39C14 32 12 25 5 21ZM35 21C37 31 33 37 27 39C26 32 28 25 35 21Z",
        "#ef6b5c",
      ),
      ellipseShape(13, 17, 5.4, 5.8, "#ffffff"),
      ellipseShape(27, 17, 5.4, 5.8, "#ffffff"),
      circleShape(14, 17, 2.1, "#2c2a33"),
      circleShape(26, 17, 2.1, "#2c2a33"),
      pathShape(
        "M15.5 18C15.5 14.5 24.5 14.5 24.5 18C24.5 23 22 26.5 20 28C18 26.5 15.5 23 15.5 18Z",
        "#f2a541",
      ),
    ),
  },
  "pet:hedgehog": {
    pet: petShapes(
      pathShape(
        "M20 3L24 7L29.5 4.5L31 10L37 10.5L35.5 16L39.5 20L35.5 24L38 29.5L32.5 30.5C30 36 25 38 20 38C15 38 10 36 7.5 30.5L2 29.5L4.5 24L.5 20L4.5 16L3 10.5L9 10L10.5 4.5L16 7Z",
        "#7d5c46",
        strokeStyle("#7d5c46", 1.4),
      ),
      circleShape(9.5, 18, 3.4, "#d9a877"),
      circleShape(30.5, 18, 3.4, "#d9a877"),
      pathShape(
        "M20 14C29 14 32 21 32 27C32 34 27 38 20 38C13 38 8 34 8 27C8 21 11 14 20 14Z",
        "#f3d6ad",
      ),
      circleShape(14.5, 24.5, 2.1, "#2c2a33"),
      circleShape(25.5, 24.5, 2.1, "#2c2a33"),
      ellipseShape(20, 29.5, 2.8, 2.2, "#2c2a33"),
      pathShape("M17 34Q20 36 23 34", "none", strokeStyle("#2c2a33", 1.2)),
      ellipseShape(11.5, 29.5, 2, 1.4, "#f2a08a"),
      ellipseShape(28.5, 29.5, 2, 1.4, "#f2a08a"),
    ),
  },
  "pet:panda": {
    pet: petShapes(
      circleShape(7.5, 9.5, 5.5, "#2c2a33"),
      circleShape(32.5, 9.5, 5.5, "#2c2a33"),
      ellipseShape(20, 23, 17, 14.5, "#ffffff", strokeStyle("#dde0ec", 1.2)),
      ellipseShape(13, 25, 4, 5.2, "#2c2a33", { transform: "rotate(-20,13,25)" }),
      ellipseShape(27, 25, 4, 5.2, "#2c2a33", { transform: "rotate(20,27,25)" }),
      circleShape(13.8, 23.6, 1.4, "#ffffff"),
      circleShape(26.2, 23.6, 1.4, "#ffffff"),
      ellipseShape(20, 28.5, 2.4, 1.7, "#2c2a33"),
      pathShape("M17 32Q18.7 33.2 20 31.2Q21.3 33.2 23 32", "none", strokeStyle("#2c2a33", 1.2)),
    ),
  },
  "pet:robot": {
    pet: petShapes(
      pathShape("M20 8V4", "none", strokeStyle("#b9bdea", 2.4)),
      circleShape(20, 3.4, 2.8, "#35c8f5"),
      rectShape(1, 17, 6, 12, "#5b7bff", { rx: 3 }),
      rectShape(33, 17, 6, 12, "#8b5cff", { rx: 3 }),
      rectShape(4, 8, 32, 29, "#f7f7ff", strokeStyle("#c3c7f0", 1.4, { rx: 13 })),
      rectShape(8, 14, 24, 16, "#131b46", { rx: 8 }),
      ellipseShape(15, 21, 2.2, 3.2, "#5cecff"),
      ellipseShape(25, 21, 2.2, 3.2, "#5cecff"),
      pathShape("M18 26Q20 27.5 22 26", "none", strokeStyle("#5cecff", 1.4)),
    ),
  },
};
