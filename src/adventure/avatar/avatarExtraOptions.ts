import type { AvatarCategory } from "./avatarConfig";
import type { AvatarOption } from "./avatarOptions";

/**
 * Shown after the base options. `AvatarExtraLayer` draws them from `avatarExtraShapes`, and their
 * colours are in `avatarPalettes`.
 */
export const avatarExtraOptions: Record<AvatarCategory, AvatarOption[]> = {
  skin: [
    { id: "s6", label: "Porcelanowa" },
    { id: "s7", label: "Bardzo ciemna" },
  ],
  hair: [
    { id: "bob", label: "Bob" },
    { id: "braids", label: "Warkocze" },
    { id: "afro", label: "Afro" },
    { id: "puffs", label: "Puszyste kucyki" },
    { id: "spiky", label: "Nastroszone" },
    { id: "wavy", label: "Długie falowane" },
    { id: "topknot", label: "Kok na czubku" },
  ],
  hairColor: [
    { id: "honey", label: "Miodowe" },
    { id: "auburn", label: "Miedziane" },
    { id: "platinum", label: "Platynowe" },
    { id: "ash", label: "Popielate" },
    { id: "blue", label: "Niebieskie pasemka", unlock: { level: 2 } },
    { id: "pink", label: "Różowe pasemka", unlock: { level: 3 } },
    { id: "teal", label: "Morskie pasemka", unlock: { badge: "7-dni" } },
  ],
  eyes: [
    { id: "hazel", label: "Orzechowe" },
    { id: "amber", label: "Bursztynowe" },
    { id: "darkbrown", label: "Ciemnobrązowe" },
    { id: "greyblue", label: "Szaroniebieskie" },
  ],
  glasses: [
    { id: "oval", label: "Owalne" },
    { id: "half", label: "Półoprawki" },
    { id: "sun", label: "Przeciwsłoneczne" },
    { id: "colorful", label: "Kolorowe oprawki" },
    { id: "heart", label: "Serduszka", unlock: { level: 3 } },
  ],
  top: [
    { id: "dress", label: "Sukienka" },
    { id: "overalls", label: "Ogrodniczki" },
    { id: "vest", label: "Kamizelka" },
    { id: "sport", label: "Strój sportowy" },
    { id: "stripes", label: "Koszulka w paski" },
    { id: "labcoat", label: "Fartuch badacza", unlock: { badge: "odkrywca" } },
    { id: "hero", label: "Strój bohatera", unlock: { level: 4 } },
  ],
  topColor: [
    { id: "green", label: "Zielony" },
    { id: "orange", label: "Pomarańczowy" },
    { id: "pink", label: "Różowy" },
    { id: "red", label: "Czerwony" },
    { id: "teal", label: "Morski" },
    { id: "grey", label: "Szary" },
    { id: "graphite", label: "Grafitowy" },
  ],
  headwear: [
    { id: "bow", label: "Kokarda" },
    { id: "headband", label: "Opaska" },
    { id: "flowers", label: "Wianek z kwiatów" },
    { id: "helmet", label: "Kask rowerowy" },
    { id: "scarf", label: "Chusta" },
    { id: "explorer", label: "Kapelusz odkrywcy", unlock: { badge: "odkrywca" } },
    { id: "beret", label: "Beret artysty", unlock: { badge: "kreatywny-umysl" } },
    { id: "graduate", label: "Biret absolwenta", unlock: { level: 5 } },
  ],
  backpack: [
    { id: "rainbow", label: "Tęczowy" },
    { id: "forest", label: "Plecak leśnika" },
    { id: "stars", label: "Plecak z gwiazdkami", unlock: { badge: "wytrwaly" } },
    { id: "rocket", label: "Plecak rakieta", unlock: { level: 3 } },
  ],
  pet: [
    { id: "rabbit", label: "Królik" },
    { id: "hamster", label: "Chomik" },
    { id: "turtle", label: "Żółw" },
    { id: "fishbowl", label: "Rybka w akwarium" },
    { id: "parrot", label: "Papuga", unlock: { level: 2 } },
    { id: "hedgehog", label: "Jeż", unlock: { badge: "7-dni" } },
    { id: "panda", label: "Panda", unlock: { level: 4 } },
    { id: "robot", label: "Robocik", unlock: { badge: "bezpieczny-internauta" } },
  ],
  background: [
    { id: "meadow", label: "Łąka" },
    { id: "beach", label: "Plaża" },
    { id: "snow", label: "Zimowy las" },
    { id: "mountains", label: "Góry" },
    { id: "classroom", label: "Klasa" },
    { id: "library", label: "Biblioteka", unlock: { badge: "mistrz-czytania" } },
    { id: "night", label: "Nocne niebo", unlock: { level: 3 } },
    { id: "lab", label: "Laboratorium", unlock: { level: 4 } },
  ],
  accessory: [
    { id: "bowtie", label: "Muszka" },
    { id: "book", label: "Ulubiona książka" },
    { id: "starpin", label: "Przypinka z gwiazdą" },
    { id: "pencil", label: "Ołówek za uchem" },
    { id: "magnifier", label: "Lupa", unlock: { level: 2 } },
    { id: "heartpin", label: "Przypinka z serduszkiem", unlock: { badge: "kreatywny-umysl" } },
    { id: "trophy", label: "Puchar samodzielności", unlock: { badge: "samodzielny" } },
  ],
};
