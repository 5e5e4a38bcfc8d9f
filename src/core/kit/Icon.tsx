import type { LucideProps } from "lucide-react";
import { ownEntry } from "../text/ownEntry";
import { type IconName, iconRegistry } from "./iconRegistry";

interface IconProps extends Omit<LucideProps, "name"> {
  /** A name of the registry; any other text, as the server may send one, draws `Sparkles`. */
  name: IconName | (string & {});
}

export function Icon({ name, size = 21, ...drawing }: IconProps) {
  const Glyph = ownEntry(iconRegistry, name) ?? iconRegistry.Sparkles;
  return <Glyph size={size} strokeWidth={1.8} aria-hidden="true" {...drawing} />;
}
