import { memo } from "react";
import type { AvatarCategory } from "../avatarConfig";
import type { AvatarProfile } from "../avatarStore";
import { StudentAvatar } from "../StudentAvatar";
import "./AvatarLook.css";

interface AvatarLookProps {
  config: AvatarProfile["config"];
  part: AvatarCategory;
  /** Shown instead of the current option. */
  option?: string;
  title?: string;
}

/** A small picture of the avatar, zoomed in on one part. */
export const AvatarLook = memo(function AvatarLook(props: AvatarLookProps) {
  const { config, part, option, title } = props;
  const worn = option === undefined ? config : { ...config, [part]: option };
  return (
    <span className={`avatar-look look-${part} look-at-${worn[part]}`}>
      <StudentAvatar config={worn} size={64} title={title} />
    </span>
  );
});
