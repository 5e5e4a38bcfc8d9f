import { nameInitials } from "../text/personName";

interface AvatarProps {
  name: string;
  /** Where many people stand beside each other, one letter tells too few of them apart. */
  initials?: boolean;
}

/** The round mark that stands for a person beside their name. */
export function Avatar({ name, initials = false }: AvatarProps) {
  return (
    <span className="avatar" aria-hidden="true" translate="no">
      {(initials ? nameInitials(name) : [...name.trim()][0]) || "?"}
    </span>
  );
}
