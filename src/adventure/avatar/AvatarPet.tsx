/*
 * Draws a base pet beside the avatar. `AvatarPet` filters out the options that need no drawing
 * here and places the result, while `drawPet` picks the shapes in the pet's own small coordinate
 * system.
 */
import { isAvatarExtraOption } from "./avatarOptions";
import { petTransform } from "./shapes/shapeMakers";

/** Draws a pet of the base options. `AvatarExtraLayer` draws the others. */
export function AvatarPet({ option }: { option: string }) {
  // Both checks must come before `drawPet`, which turns every value it doesn't know into a fox.
  // Without them, an avatar with no pet would get one, and an extra pet would have a fox behind
  // it.
  if (option === "none" || isAvatarExtraOption("pet", option)) return null;
  // One transform on the group moves and scales the whole pet, so the shapes never use the
  // avatar's coordinates.
  return <g transform={petTransform}>{drawPet(option)}</g>;
}

/**
 * The pets are drawn in a square of about 40 by 40 units, with x=20 as the middle. A new pet
 * should keep to that square to come out at the same size and place as the others.
 */
function drawPet(option: string) {
  switch (option) {
    case "cat":
      return (
        <>
          <path
            d="M20 37C10 37 3.5 31 3.5 23C3.5 19 4 10 5.5 4Q6.2 2.4 7.6 3.6L14.5 10Q20 8.8 25.5 10L32.4 3.6Q33.8 2.4 34.5 4C36 10 36.5 19 36.5 23C36.5 31 30 37 20 37Z"
            fill="#8d8f99"
          />
          <path
            d="M9.5 23Q13 18.5 16.5 23M23.5 23Q27 18.5 30.5 23"
            fill="none"
            stroke="#fff"
            strokeWidth="2.2"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <path
            d="M15.5 28.5Q17.8 31.5 20 28.5Q22.2 31.5 24.5 28.5"
            fill="none"
            stroke="#fff"
            strokeWidth="2"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      );
    // The ears are one path with two halves mirrored around x=20, so 12 pairs with 28 and 6.5 with
    // 33.5. They follow the head in order to overlap its edges.
    case "dog":
      return (
        <>
          <path
            d="M20 37.5C11 37.5 5.5 31.5 5.5 22C5.5 11 11 5 20 5C29 5 34.5 11 34.5 22C34.5 31.5 29 37.5 20 37.5Z"
            fill="#c98b55"
          />
          <path
            d="M12 6.5C5 5 1 11 1.5 18C1.8 23 3.5 26 6.5 26C10.5 26 10.5 16 13.5 11ZM28 6.5C35 5 39 11 38.5 18C38.2 23 36.5 26 33.5 26C29.5 26 29.5 16 26.5 11Z"
            fill="#8a5a33"
          />
          <circle cx="14.5" cy="20" r="2.2" fill="#2c2a33" />
          <circle cx="25.5" cy="20" r="2.2" fill="#2c2a33" />
          <path d="M16.8 25.5Q20 24 23.2 25.5Q23 28.8 20 29.2Q17 28.8 16.8 25.5Z" fill="#2c2a33" />
          <path
            d="M20 29V31M16 32Q18.2 33.5 20 31Q21.8 33.5 24 32"
            fill="none"
            stroke="#2c2a33"
            strokeWidth="1.3"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      );
    // The body and beak have a thin stroke in their own fill colour, which rounds their sharp
    // corners.
    case "owl":
      return (
        <>
          <path
            d="M20 38.5C10 38.5 4 32 4 22C4 16 4.5 9 6 4Q10 7.5 14 7.6Q20 6.2 26 7.6Q30 7.5 34 4C35.5 9 36 16 36 22C36 32 30 38.5 20 38.5Z"
            fill="#8a6a4f"
            stroke="#8a6a4f"
            strokeWidth="1"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
          <circle cx="12.8" cy="18" r="7" fill="#fff" />
          <circle cx="27.2" cy="18" r="7" fill="#fff" />
          <circle cx="13.6" cy="18.4" r="3.2" fill="#2c2a33" />
          <circle cx="26.4" cy="18.4" r="3.2" fill="#2c2a33" />
          <path
            d="M17 22.5H23L20 28.5Z"
            fill="#f2a541"
            stroke="#f2a541"
            strokeWidth="1"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      );
    // The fox is both a normal option and the fallback for unknown values, which
    // `StudentAvatar.test.ts` checks. A missing pet is different: `withAvatarDefaults` makes it
    // "none".
    default:
      return (
        <>
          <path
            d="M20 38C11 38 3 30 3 21C3 15 3.5 8 4.5 3.5Q5 1.8 6.6 2.8L14.5 9Q20 7.4 25.5 9L33.4 2.8Q35 1.8 35.5 3.5C36.5 8 37 15 37 21C37 30 29 38 20 38Z"
            fill="#e0763a"
          />
          <path
            d="M3 21.5C9 20 15 23 20 29C25 23 31 20 37 21.5C36.5 30.5 29 38 20 38C11 38 3.5 30.5 3 21.5Z"
            fill="#fff"
          />
          <circle cx="13" cy="20" r="2.1" fill="#2c2a33" />
          <circle cx="27" cy="20" r="2.1" fill="#2c2a33" />
          <path d="M17 29.6Q20 28 23 29.6Q22.6 32.8 20 33.2Q17.4 32.8 17 29.6Z" fill="#2c2a33" />
        </>
      );
  }
}
