import type { StudioPreferences } from "./studioPreferences";

interface StudioAvatar {
  id: StudioPreferences["avatar"];
  name: string;
  tag: string;
  description: string;
  /** Without an image the mascot is shown. */
  image?: string;
  tone: "blue" | "violet" | "mint";
}

const velta: StudioAvatar = {
  id: "velta",
  name: "Velta",
  tag: "Przyjazny odkrywca",
  description: "Spokojnie wyjaśnia i zachęca do własnego kroku.",
  tone: "blue",
};

export const studioAvatars: readonly StudioAvatar[] = [
  velta,
  {
    id: "maja",
    // untranslated: a name
    name: "Maja",
    tag: "Cierpliwa przewodniczka",
    description: "Wirtualna postać z realistycznym portretem. Uporządkujmy temat razem.",
    image: "/art/marketing/avatar-teacher.webp",
    tone: "violet",
  },
  {
    id: "leon",
    // untranslated: a name
    name: "Leon",
    tag: "Partner w planowaniu",
    description: "Wirtualna postać z realistycznym portretem. Od pomysłu do planu.",
    image: "/art/marketing/avatar-director.webp",
    tone: "mint",
  },
];

/** The assistant with this id; Velta for an unknown one. */
export const studioAvatar = (id: string) => studioAvatars.find((one) => one.id === id) ?? velta;
