import { ownEntry } from "../core/text/ownEntry";
import { screenLabels } from "./appScreenLabels";

/** The title of the screen at an address under `/app`. */
export function screenTitle(path: string): string {
  const key = path.split("/")[2] || "dashboard";
  return ownEntry(screenLabels, key)?.label ?? "VovazEzozer";
}
