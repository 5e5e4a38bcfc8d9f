import { ErrorNotice } from "../../../core/kit/ErrorNotice";
import { useLoad } from "../../../core/loading/useLoad";
import { type AvatarProfile, loadAvatarProfile } from "../avatarStore";
import { AvatarWorkshop } from "./AvatarWorkshop";
import "./AvatarEditor.css";

/** Where a pupil makes their avatar, from what their own work has unlocked. */
export function AvatarEditor() {
  const { data, error, change } = useLoad<AvatarProfile>("/me/avatar", {
    read: loadAvatarProfile,
  });
  if (data) return <AvatarWorkshop profile={data} change={change} />;
  return error ? <ErrorNotice error={error} /> : <div className="avatar-awaited" />;
}
