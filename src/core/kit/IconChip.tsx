import { Icon } from "./Icon";
import "./IconChip.css";
import "./tones.css";

/** An accent colour with its soft background; the CSS class is `tone-` and the name. */
export type Tone = "blue" | "violet" | "mint" | "orange" | "pink" | "sky";

interface IconChipProps {
  name: string;
  /** Not for a chip whose parent's style sets the colours. */
  tone?: Tone;
  size?: number;
}

/** An icon on the soft background of its tone. */
export function IconChip({ name, tone, size = 22 }: IconChipProps) {
  return (
    <span className={tone ? `icon-chip tone-${tone}` : "icon-chip"}>
      <Icon name={name} size={size} />
    </span>
  );
}
