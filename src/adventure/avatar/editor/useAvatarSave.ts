import { useRef, useState } from "react";
import { ApiError, wasRefused } from "../../../core/api/apiError";
import { useAction } from "../../../core/loading/useAction";
import { type AvatarProfile, saveAvatar } from "../avatarStore";

type Config = AvatarProfile["config"];

export const isSameAvatar = (one: Config, other: Config) =>
  JSON.stringify(one) === JSON.stringify(other);

/** Saves avatars one after another and calls `onSaved` for each that the server has stored. */
export function useAvatarSave(
  profile: AvatarProfile,
  onSaved: (saved: Pick<AvatarProfile, "config" | "revision">) => void,
) {
  const [isSaved, setSaved] = useState(false);
  const { busy, error, run } = useAction();
  /** An avatar that the server may have stored: the response was lost. */
  const unconfirmed = useRef<Config>(undefined);

  async function send(config: Config, lastRevision: number): Promise<number> {
    try {
      const revision = await saveAvatar(config, lastRevision);
      unconfirmed.current = undefined;
      onSaved({ config, revision });
      return revision;
    } catch (failure) {
      const status = failure instanceof ApiError ? failure.status : undefined;
      unconfirmed.current = status !== undefined && wasRefused(status) ? undefined : config;
      throw failure;
    }
  }

  const save = (config: Config) =>
    run(async () => {
      setSaved(false);
      let { revision } = profile;
      const lost = unconfirmed.current;
      // Sending the lost avatar again returns the revision that the next save needs.
      if (lost && !isSameAvatar(lost, config)) revision = await send(lost, revision);
      await send(config, revision);
      setSaved(true);
    });

  return { busy, error, isSaved, save };
}
