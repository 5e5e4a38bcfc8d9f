/** What differs between the 3D figures of the AI assistant's companions. */
export interface Look {
  skin: string;
  blush: string;
  hair: string;
  iris: string;
  brows: string;
  lips: string;
  /** How much narrower the head is at the chin than in the middle, as a share of its width. */
  jaw: number;
  hairStyle: "short" | "bob" | "bun" | "neat";
  glasses?: string;
  hasBeard?: boolean;
  /** The thickness of the lashes around open eyes, as a share of half the head's height. */
  lashes: number;
  top: string;
  outfit: "hoodie" | "cardigan" | "sweater" | "suit";
  /** The second colour of the clothes. */
  accent: string;
  cuffs: string;
  trousers: string;
  shoes: string;
}

/** By companion id. */
export const looks: ReadonlyMap<string, Look> = new Map(
  Object.entries<Look>({
    olek: {
      skin: "#f8b68c",
      blush: "#f0907a",
      hair: "#6b412a",
      iris: "#2f63c9",
      brows: "#5a3826",
      lips: "#a64f42",
      jaw: 0,
      hairStyle: "short",
      lashes: 0,
      top: "#1c6dff",
      outfit: "hoodie",
      accent: "#1a5bd6",
      cuffs: "#1a5bd6",
      trousers: "#2b3a5e",
      shoes: "#f4f6fb",
    },
    lena: {
      skin: "#f5b48e",
      blush: "#ee8d80",
      hair: "#5a3428",
      iris: "#5b4030",
      brows: "#4a2c22",
      lips: "#b5484a",
      jaw: 0.06,
      hairStyle: "bun",
      glasses: "#4f46e5",
      lashes: 0.035,
      top: "#6653b5",
      outfit: "cardigan",
      accent: "#fbfaff",
      cuffs: "#6653b5",
      trousers: "#3a3560",
      shoes: "#4b3a78",
    },
    mila: {
      skin: "#f7ba92",
      blush: "#f08f7c",
      hair: "#a8693a",
      iris: "#3f7d5a",
      brows: "#855028",
      lips: "#bb4d48",
      jaw: 0.06,
      hairStyle: "bob",
      lashes: 0.035,
      top: "#168f85",
      outfit: "sweater",
      accent: "#f7f8fc",
      cuffs: "#168f85",
      trousers: "#3d5575",
      shoes: "#f0e6da",
    },
    wiktor: {
      skin: "#ecac80",
      blush: "#e58a72",
      hair: "#3a2a2c",
      iris: "#4a3428",
      brows: "#33242a",
      lips: "#c96f62",
      jaw: 0.02,
      hairStyle: "neat",
      hasBeard: true,
      lashes: 0,
      top: "#263c63",
      outfit: "suit",
      accent: "#f8f9fd",
      cuffs: "#f8f9fd",
      trousers: "#22335a",
      shoes: "#2b2320",
    },
  }),
);
