/*
 * Joins the base and extra options into one table for the editor, and tells whether an option is
 * an extra one and whether a pupil has unlocked it. The table is filled while the module loads, so
 * importers see it complete.
 */
import { avatarBaseOptions } from "./avatarBaseOptions";
import { type AvatarCategory, avatarCategories } from "./avatarConfig";
import { avatarExtraOptions } from "./avatarExtraOptions";

export type AvatarUnlock = { level?: number; badge?: string };
export type AvatarOption = { id: string; label: string; unlock?: AvatarUnlock };

/** All options of the editor. */
export const avatarOptionTable = { ...avatarBaseOptions };
for (const category of avatarCategories) {
  const { label, options } = avatarBaseOptions[category];
  // The spread copied only the outer object, so a new entry is assigned; pushing into `options`
  // would change `avatarBaseOptions` too.
  avatarOptionTable[category] = { label, options: [...options, ...avatarExtraOptions[category]] };
}

/** `AvatarExtraLayer` draws the extra options; the other components draw only base options. */
export function isAvatarExtraOption(category: AvatarCategory, id: string) {
  return avatarExtraOptions[category].some((option) => option.id === id);
}

export function isAvatarOptionUnlocked(
  unlock: AvatarUnlock | undefined,
  level: number | undefined,
  earnedBadges: readonly string[],
) {
  if (!unlock) return true;
  // An unknown level counts as 0, so an option for level 2 stays locked until the level is known.
  const levelReached = unlock.level === undefined || (level ?? 0) >= unlock.level;
  return levelReached && (unlock.badge === undefined || earnedBadges.includes(unlock.badge));
}
