import type { AvatarCategory } from "./avatarConfig";
import type { AvatarOption } from "./avatarOptions";

/** The options of the avatar editor, except those in `avatarExtraOptions`. */
export const avatarBaseOptions: Record<AvatarCategory, { label: string; options: AvatarOption[] }> =
  {
    skin: {
      label: "Twarz",
      options: [
        { id: "s1", label: "Jasna" },
        { id: "s2", label: "Pszeniczna" },
        { id: "s3", label: "Oliwkowa" },
        { id: "s4", label: "Ciepła brązowa" },
        { id: "s5", label: "Ciemna" },
      ],
    },
    hair: {
      label: "Włosy",
      options: [
        { id: "short", label: "Krótkie" },
        { id: "side", label: "Z grzywką" },
        { id: "curly", label: "Kręcone" },
        { id: "long", label: "Długie" },
        { id: "ponytail", label: "Kucyk" },
        { id: "buns", label: "Dwa koczki", unlock: { level: 2 } },
        { id: "buzz", label: "Bardzo krótkie" },
      ],
    },
    hairColor: {
      label: "Kolor włosów",
      options: [
        { id: "black", label: "Czarne" },
        { id: "brown", label: "Brązowe" },
        { id: "chestnut", label: "Kasztanowe" },
        { id: "blond", label: "Blond" },
        { id: "red", label: "Rude" },
        { id: "violet", label: "Fioletowe pasemka", unlock: { badge: "kreatywny-umysl" } },
      ],
    },
    eyes: {
      label: "Oczy",
      options: [
        { id: "brown", label: "Brązowe" },
        { id: "blue", label: "Niebieskie" },
        { id: "green", label: "Zielone" },
        { id: "grey", label: "Szare" },
      ],
    },
    glasses: {
      label: "Okulary",
      options: [
        { id: "none", label: "Bez okularów" },
        { id: "round", label: "Okrągłe" },
        { id: "square", label: "Prostokątne" },
        { id: "star", label: "Gwiezdne", unlock: { badge: "odkrywca" } },
      ],
    },
    top: {
      label: "Ubranie",
      options: [
        { id: "tshirt", label: "Koszulka" },
        { id: "hoodie", label: "Bluza z kapturem" },
        { id: "sweater", label: "Sweter" },
        { id: "jacket", label: "Kurtka odkrywcy", unlock: { level: 2 } },
        { id: "space", label: "Kombinezon astronauty", unlock: { level: 3 } },
      ],
    },
    topColor: {
      label: "Kolor ubrania",
      options: [
        { id: "navy", label: "Granatowy" },
        { id: "blue", label: "Niebieski" },
        { id: "mint", label: "Miętowy" },
        { id: "coral", label: "Koralowy" },
        { id: "yellow", label: "Słoneczny" },
        { id: "violet", label: "Fioletowy" },
      ],
    },
    headwear: {
      label: "Nakrycie głowy",
      options: [
        { id: "none", label: "Brak" },
        { id: "cap", label: "Czapka z daszkiem" },
        { id: "beanie", label: "Czapka zimowa" },
        { id: "headphones", label: "Słuchawki", unlock: { badge: "wytrwaly" } },
        { id: "crown", label: "Korona czytelnika", unlock: { badge: "mistrz-czytania" } },
      ],
    },
    backpack: {
      label: "Plecak",
      options: [
        { id: "none", label: "Bez plecaka" },
        { id: "school", label: "Szkolny" },
        { id: "astronaut", label: "Plecak astronauty", unlock: { level: 2 } },
        {
          id: "shield",
          label: "Plecak ZevurUzeradure",
          unlock: { badge: "bezpieczny-internauta" },
        },
      ],
    },
    pet: {
      label: "Zwierzak",
      options: [
        { id: "none", label: "Brak" },
        { id: "cat", label: "Kot" },
        { id: "dog", label: "Pies" },
        { id: "owl", label: "Sowa", unlock: { badge: "odkrywca" } },
        { id: "fox", label: "Lis", unlock: { badge: "7-dni" } },
      ],
    },
    background: {
      label: "Tło",
      options: [
        { id: "sky", label: "Niebo" },
        { id: "forest", label: "Las Liczb" },
        { id: "castle", label: "Kraina Słów", unlock: { badge: "mistrz-czytania" } },
        { id: "planet", label: "Planeta Wiedzy", unlock: { level: 2 } },
        { id: "city", label: "CyberMiasto", unlock: { badge: "bezpieczny-internauta" } },
      ],
    },
    accessory: {
      label: "Dodatki",
      options: [
        { id: "none", label: "Brak" },
        { id: "scarf", label: "Szalik" },
        { id: "medal", label: "Medal wytrwałości", unlock: { badge: "samodzielny" } },
        { id: "badge", label: "Przypinka VovazEzozer" },
      ],
    },
  };
