import { apiJson, apiSend } from "../../core/api/client";
import { onSessionEnd } from "../../core/api/tabUser";
import type { Badge } from "../badges/badge";
import type { AvatarConfig } from "./avatarConfig";

/** The server's response for a pupil's own avatar. It may lack categories that were added later. */
export interface AvatarProfile {
  config: Partial<AvatarConfig>;
  /** Must be sent back with a save. */
  revision: number;
  level: number;
  xp: number;
  badges: Badge[];
}

type Config = AvatarProfile["config"];

/**
 * The signed-in pupil, with their avatar once it is known. The whole object is replaced when the
 * session ends, so a late response can't reach the next user.
 */
let signedInPupil: { avatar?: Pick<AvatarProfile, "config" | "revision"> } = {};
onSessionEnd(() => {
  signedInPupil = {};
});

export const knownAvatar = () => signedInPupil.avatar?.config;

/** Returns the latest known avatar: a save during the request is newer than the response. */
export async function loadAvatar(): Promise<Config | undefined> {
  const pupil = signedInPupil;
  const { config, revision } = await apiJson<AvatarProfile>("/me/avatar");
  pupil.avatar ??= { config, revision };
  return pupil === signedInPupil ? pupil.avatar.config : undefined;
}

/**
 * Loads everything for the editor, and updates the known avatar: it may have changed on another
 * device, or in a save whose response was lost.
 */
export async function loadAvatarProfile(signal: AbortSignal): Promise<AvatarProfile> {
  const pupil = signedInPupil;
  const profile = await apiJson<AvatarProfile>("/me/avatar", { signal });
  if (pupil.avatar && profile.revision > pupil.avatar.revision) pupil.avatar = profile;
  return profile;
}

/** Returns the new revision and updates every avatar on the page. */
export async function saveAvatar(config: Config, revision: number): Promise<number> {
  const pupil = signedInPupil;
  const body = { config, revision };
  const response = await apiSend<Pick<AvatarProfile, "revision">>("/me/avatar", body, "PUT");
  pupil.avatar = { config, revision: response.revision };
  if (pupil === signedInPupil) {
    window.dispatchEvent(new CustomEvent("vs:avatar", { detail: config }));
  }
  return response.revision;
}
