/**
 * The editor shows the categories in this order. Where shapes of several categories are on the same
 * layer of the avatar, they are also drawn in this order.
 */
export const avatarCategories = [
  "skin",
  "hair",
  "hairColor",
  "eyes",
  "glasses",
  "top",
  "topColor",
  "headwear",
  "backpack",
  "pet",
  "background",
  "accessory",
] as const;

export type AvatarCategory = (typeof avatarCategories)[number];

/** The chosen option of each category. */
export type AvatarConfig = Record<AvatarCategory, string>;

export const avatarDefaults: AvatarConfig = {
  skin: "s2",
  hair: "short",
  hairColor: "brown",
  eyes: "brown",
  glasses: "none",
  top: "hoodie",
  topColor: "blue",
  headwear: "none",
  backpack: "school",
  pet: "none",
  background: "sky",
  accessory: "none",
};

/** A stored avatar may lack categories that were added later. */
export type StoredAvatar = Partial<AvatarConfig> | null | undefined;

export function withAvatarDefaults(config: StoredAvatar): AvatarConfig {
  return { ...avatarDefaults, ...config };
}
