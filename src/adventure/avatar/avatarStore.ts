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
 * The signed-in pupil's avatar, once it is known. The whole object is replaced when the session
 * ends, so a late response can't reach the next user.
 */
let own: { known?: Pick<AvatarProfile, "config" | "revision"> } = {};
onSessionEnd(() => {
  own = {};
});

export const knownAvatar = () => own.known?.config;

/** A save during the request is newer than the response, so the latest known avatar is returned. */
export async function loadAvatar(): Promise<Config | undefined> {
  const asked = own;
  const { config, revision } = await apiJson<AvatarProfile>("/me/avatar");
  asked.known ??= { config, revision };
  return asked === own ? asked.known.config : undefined;
}

/**
 * Loads everything for the editor, and updates the known avatar: it may have changed on another
 * device, or in a save whose response was lost.
 */
export async function loadAvatarProfile(signal: AbortSignal): Promise<AvatarProfile> {
  const asked = own;
  const profile = await apiJson<AvatarProfile>("/me/avatar", { signal });
  if (asked.known && profile.revision > asked.known.revision) asked.known = profile;
  return profile;
}

/** Returns the new revision and updates every avatar on the page. */
export async function saveAvatar(config: Config, revision: number): Promise<number> {
  const saved = own;
  const body = { config, revision };
  const response = await apiSend<Pick<AvatarProfile, "revision">>("/me/avatar", body, "PUT");
  saved.known = { config, revision: response.revision };
  if (saved === own) window.dispatchEvent(new CustomEvent("vs:avatar", { detail: config }));
  return response.revision;
}
