import type { SVGProps } from "react";
import { ownEntry } from "../text/ownEntry";
import { type IconName, iconRegistry } from "./iconRegistry";

interface IconProps extends SVGProps<SVGSVGElement> {
  /** A name of the registry; any other text, as the server may send one, draws `Sparkles`. */
  name: IconName | (string & {});
  size?: number;
}

export function Icon({ name, size = 21, className = "", ...drawing }: IconProps) {
  return (
    <svg
      className={`lucide ${className}`.trim()}
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke="currentColor"
      strokeWidth={1.8}
      strokeLinecap="round"
      strokeLinejoin="round"
      aria-hidden="true"
      {...drawing}
    >
      <path d={ownEntry(iconRegistry, name) ?? iconRegistry.Sparkles} />
    </svg>
  );
}
