import { apiJson, apiSend } from "../../core/api/client";
import { onSessionEnd } from "../../core/api/sessionEnd";
import type { Badge } from "../badges/badge";
import type { AvatarConfig } from "./avatarConfig";

/** What the server answers of a pupil's own avatar; it may lack categories that came later. */
export interface AvatarProfile {
  config: Partial<AvatarConfig>;
  /** Goes back with a save. */
  revision: number;
  level: number;
  xp: number;
  badges: Badge[];
}

type Config = AvatarProfile["config"];

/**
 * The avatar of whoever is signed in, once it is known. With the sign-in the whole entry goes, so
 * that an answer which comes later fills nobody else's.
 */
let own: { known?: Pick<AvatarProfile, "config" | "revision"> } = {};
onSessionEnd(() => {
  own = {};
});

export const knownAvatar = () => own.known?.config;

/** Answers what is known by then: a save that was made meanwhile is newer than the server's answer. */
export async function loadAvatar(): Promise<Config | undefined> {
  const asked = own;
  const { config, revision } = await apiJson<AvatarProfile>("/me/avatar");
  asked.known ??= { config, revision };
  return asked === own ? asked.known.config : undefined;
}

/**
 * All that the editor needs. The avatar may have changed on another device, or in a save whose answer
 * was lost: what is known of it must not stay behind what the editor shows.
 */
export async function loadAvatarProfile(signal: AbortSignal): Promise<AvatarProfile> {
  const asked = own;
  const profile = await apiJson<AvatarProfile>("/me/avatar", { signal });
  if (asked.known && profile.revision > asked.known.revision) asked.known = profile;
  return profile;
}

/** Answers the new revision, and tells all who draw the avatar. */
export async function saveAvatar(config: Config, revision: number): Promise<number> {
  const saved = own;
  const body = { config, revision };
  const answer = await apiSend<Pick<AvatarProfile, "revision">>("/me/avatar", body, "PUT");
  saved.known = { config, revision: answer.revision };
  if (saved === own) window.dispatchEvent(new CustomEvent("vs:avatar", { detail: config }));
  return answer.revision;
}
