/*
 * Draws the avatar's parts as a row of tabs and reports a click through `onPart`; the parent holds
 * the selected part. The ids tie the tabs to the panel in `AvatarOptions`, which uses
 * `avatar-part-…` as its label and has the id `avatar-options`, so both files must change
 * together.
 */
import { moveInTabs } from "../../../core/kit/moveInTabs";
import { type AvatarCategory, avatarCategories } from "../avatarConfig";
import { avatarOptionTable } from "../avatarOptions";
import type { AvatarProfile } from "../avatarStore";
import { AvatarPartPicture } from "./AvatarPartPicture";
import "./AvatarParts.css";

interface AvatarPartsProps {
  config: AvatarProfile["config"];
  part: AvatarCategory;
  onPart: (part: AvatarCategory) => void;
}

/** The parts of the avatar, each with its current option. */
export function AvatarParts({ config, part, onPart }: AvatarPartsProps) {
  // Only the selected tab is in the Tab order; `moveInTabs` receives the key presses for the whole
  // row.
  return (
    <div className="avatar-parts" role="tablist" aria-label="Część avatara" onKeyDown={moveInTabs}>
      {avatarCategories.map((category) => (
        <button
          key={category}
          id={`avatar-part-${category}`}
          type="button"
          role="tab"
          aria-selected={category === part}
          aria-controls="avatar-options"
          tabIndex={category === part ? 0 : -1}
          onClick={() => onPart(category)}
        >
          <span aria-hidden="true">
            <AvatarPartPicture config={config} part={category} />
          </span>
          {avatarOptionTable[category].label}
        </button>
      ))}
    </div>
  );
}
