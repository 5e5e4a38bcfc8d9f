/*
 * Loads the avatar profile and passes it to the workshop, together with `change` for updating it
 * after a save. Loaded data takes precedence over an error, so the notice appears only without
 * data.
 */
import { ErrorNotice } from "../../../core/kit/ErrorNotice";
import { useLoad } from "../../../core/loading/useLoad";
import { type AvatarProfile, loadAvatarProfile } from "../avatarStore";
import { AvatarWorkshop } from "./AvatarWorkshop";
import "./AvatarEditor.css";

/** The pupil's avatar editor. Learning unlocks more options. */
export function AvatarEditor() {
  const { data, error, change } = useLoad<AvatarProfile>("/me/avatar", {
    read: loadAvatarProfile,
  });
  if (data) return <AvatarWorkshop profile={data} change={change} />;
  return error ? <ErrorNotice error={error} /> : <div className="avatar-loading" />;
}
