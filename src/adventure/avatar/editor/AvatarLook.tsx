import { memo } from "react";
import type { AvatarCategory } from "../avatarConfig";
import type { AvatarProfile } from "../avatarStore";
import { StudentAvatar } from "../StudentAvatar";
import "./AvatarLook.css";

interface AvatarLookProps {
  config: AvatarProfile["config"];
  part: AvatarCategory;
  /** What is worn there instead. */
  option?: string;
  title?: string;
}

/** The avatar, seen from so near that one part of it is told from the others. */
export const AvatarLook = memo(function AvatarLook(props: AvatarLookProps) {
  const { config, part, option, title } = props;
  const worn = option === undefined ? config : { ...config, [part]: option };
  return (
    <span className={`avatar-look look-${part} look-at-${worn[part]}`}>
      <StudentAvatar config={worn} size={64} title={title} />
    </span>
  );
});
