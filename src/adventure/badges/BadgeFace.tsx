import { Icon } from "../../core/kit/Icon";
import type { Badge } from "./badge";
import "./BadgeFace.css";

interface BadgeFaceProps {
  badge: Pick<Badge, "id" | "icon" | "earned">;
  size: number;
}

/** The round front of a badge; grey until it is earned. */
export function BadgeFace({ badge: { id, icon, earned }, size }: BadgeFaceProps) {
  return (
    <span
      className={`badge-face badge-${id}${earned ? " earned" : ""}`}
      style={{ width: size, height: size }}
    >
      {/* 26 pixels in a medal, 24 in a compact one. */}
      <Icon name={icon} size={Math.round(size / 2.04)} />
    </span>
  );
}
