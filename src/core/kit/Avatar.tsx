import { nameInitials } from "../text/personName";

interface AvatarProps {
  name: string;
  /** Two letters instead of one, for lists where many people stand side by side. */
  initials?: boolean;
}

/** The round avatar beside a person's name. */
export function Avatar({ name, initials = false }: AvatarProps) {
  return (
    <span className="avatar" aria-hidden="true" translate="no">
      {(initials ? nameInitials(name) : [...name.trim()][0]) || "?"}
    </span>
  );
}
