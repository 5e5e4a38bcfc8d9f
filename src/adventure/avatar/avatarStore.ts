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
let own: { config?: Config } = {};
onSessionEnd(() => {
  own = {};
});

export const knownAvatar = () => own.config;

/** Answers what is known by then: a save that was made meanwhile is newer than the server's answer. */
export async function loadAvatar(): Promise<Config | undefined> {
  const asked = own;
  const { config } = await apiJson<AvatarProfile>("/me/avatar");
  asked.config ??= config;
  return asked === own ? asked.config : undefined;
}

/** Answers the new revision, and tells all who draw the avatar. */
export async function saveAvatar(config: Config, revision: number): Promise<number> {
  const saved = own;
  const answer = await apiSend<AvatarProfile>("/me/avatar", { config, revision }, "PUT");
  saved.config = config;
  if (saved === own) window.dispatchEvent(new CustomEvent("vs:avatar", { detail: config }));
  return answer.revision;
}
