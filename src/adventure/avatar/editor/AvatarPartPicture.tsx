import { memo } from "react";
import type { AvatarCategory } from "../avatarConfig";
import type { AvatarProfile } from "../avatarStore";
import { StudentAvatar } from "../StudentAvatar";
import "./AvatarPartPicture.css";

interface AvatarPartPictureProps {
  config: AvatarProfile["config"];
  part: AvatarCategory;
  /** Shown instead of the current option. */
  option?: string;
  title?: string;
}

/** A small picture of the avatar, zoomed in on one part. */
export const AvatarPartPicture = memo(function AvatarPartPicture(props: AvatarPartPictureProps) {
  const { config, part, option, title } = props;
  const shownConfig = option === undefined ? config : { ...config, [part]: option };
  return (
    <span className={`avatar-part-picture zoom-${part} zoom-option-${shownConfig[part]}`}>
      <StudentAvatar config={shownConfig} size={64} title={title} />
    </span>
  );
});
