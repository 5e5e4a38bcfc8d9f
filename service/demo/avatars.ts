/*
 * Stores one fixed avatar for the first child of the first demo family, and nothing if there is no
 * such child.
 */
import { type AvatarConfig, avatarDefaults } from "../../src/adventure/avatar/avatarConfig";
import { addDays } from "../../src/core/time/dates";
import { avatarsIn } from "../adventure/avatar";
import type { Store } from "../store/openStore";
import { timestampOf } from "./demoContext";
import { demoFamilies } from "./families";
import { demoSchoolId } from "./ids";

const demoAvatar: AvatarConfig = {
  ...avatarDefaults,
  hair: "curly",
  hairColor: "chestnut",
  eyes: "green",
  glasses: "round",
  topColor: "mint",
  pet: "turtle",
  background: "mountains",
};

/** The demo pupil has an avatar. The other pupils have none yet. */
export function addAvatars(store: Store, now: string): void {
  const id = demoFamilies[0]?.children[0]?.id;
  if (!id) return;
  // Dated twelve days before the day of `now`: 2026-12-13 gives 2026-12-01 at 15:20. The avatar
  // uses the pupil's id as its own.
  const createdAt = timestampOf(`${addDays(now.slice(0, 10), -12)} 15:20`);
  avatarsIn(store).addDemo(demoSchoolId, { id, ownerId: id, createdAt, data: demoAvatar });
}
