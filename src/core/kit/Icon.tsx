import type { SVGProps } from "react";
import { ownEntry } from "../text/ownEntry";
import { firstIcons } from "./firstIcons";
import type { IconName } from "./iconRegistry";

let icons: Record<string, string> = firstIcons;

/** Loads the icons that the first screen does not need. */
export async function loadIcons(): Promise<void> {
  icons = (await import("./iconRegistry")).iconRegistry;
}

interface IconProps extends SVGProps<SVGSVGElement> {
  /** A name from the registry. Any other text, for example from the server, renders `Sparkles`. */
  name: IconName | (string & {});
  size?: number;
}

export function Icon({ name, size = 21, className = "", ...svgProps }: IconProps) {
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
      {...svgProps}
    >
      <path d={ownEntry(icons, name) ?? firstIcons.Sparkles} />
    </svg>
  );
}
