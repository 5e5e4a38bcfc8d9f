/*
 * Lets pupils read and save their avatar. Both requests are for students only and build on the
 * same profile, which joins the stored options with the level and badges calculated from the
 * pupil's work. A save first compares the new options with that profile, and is then stored under
 * the pupil's own id with the revision that the client last saw.
 */
import { z } from "zod";
import {
  type AvatarCategory,
  avatarCategories,
  avatarDefaults,
} from "../../src/adventure/avatar/avatarConfig";
import {
  avatarOptionTable,
  isAvatarOptionUnlocked,
} from "../../src/adventure/avatar/avatarOptions";
import type { AvatarProfile } from "../../src/adventure/avatar/avatarStore";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import { badgesOf, levelOf } from "./pupilProgress";

type Config = AvatarProfile["config"];

export const avatarsIn = (store: Store) => store.collection<Config>("avatars");

const shortText = z.string().max(40);
const avatarInput = z.object({
  // Also accepts unknown categories, which a newer client may have added.
  config: z.record(shortText, shortText).refine((config) => Object.keys(config).length <= 40),
  revision: z.number().int(),
});

/** A pupil's avatar. Its options are unlocked by levels and badges. */
export const avatar: ApiModule = (api) => {
  api.get("/me/avatar", (call): AvatarProfile => {
    call.allow(["STUDENT"]);
    return showAvatar(call);
  });

  api.put("/me/avatar", { history: false }, (call): Pick<AvatarProfile, "revision"> => {
    call.allow(["STUDENT"]);
    const { config, revision } = call.read(avatarInput);
    const { store, school, user } = call;
    // Runs before the save, so that a locked option is refused with nothing stored.
    checkNewOptions(call, config);
    const conflict = new Refusal(
      409,
      "Masz już nowszego avatara, na przykład z telefonu. Zajrzyj na inny ekran i wróć tutaj: wtedy zapiszesz swoje zmiany.",
      "CONFLICT",
    );
    return {
      revision: avatarsIn(store).saveOwn(school.id, user.id, config, revision, conflict).version,
    };
  });
};

function showAvatar(call: Call): AvatarProfile {
  const { store, school, user } = call;
  const own = avatarsIn(store).find(school.id, user.id);
  const { level, xp } = levelOf(call, user.id);
  const { badges } = badgesOf(call, user.id);
  // A pupil who has never saved gets the defaults with revision 0, and sends that 0 with the first
  // save.
  return { config: own?.data ?? avatarDefaults, revision: own?.version ?? 0, level, xp, badges };
}

/** Rejects new options that are still locked. The avatar's current options are always allowed. */
function checkNewOptions(call: Call, config: Config): void {
  const { config: current, level, badges } = showAvatar(call);
  const earned = badges.filter((badge) => badge.earned).map(({ id }) => id);
  const mayUse = (category: AvatarCategory) => {
    const chosen = config[category];
    // Passes categories that are left out or unchanged. A pupil who already wears "buns" can thus
    // change the skin even if "buns" is locked now.
    if (chosen === undefined || chosen === current[category]) return true;
    const option = avatarOptionTable[category].options.find(({ id }) => id === chosen);
    // An option that isn't in the table is refused like a locked one. Unknown categories never get
    // here, as only those in `avatarCategories` are checked.
    return option !== undefined && isAvatarOptionUnlocked(option.unlock, level, earned);
  };
  if (avatarCategories.every(mayUse)) return;
  throw new Refusal(
    400,
    "Ta część avatara jeszcze na Ciebie czeka. Odblokujesz ją nauką i misjami.",
    "LOCKED_OPTION",
  );
}
