/*
 * Shows one button for each option of the open part, with a picture of the current avatar wearing
 * that option. The level and badges in the profile decide which buttons are enabled, and a click
 * passes the option's id to the parent, which holds the choice. When the part changes, the panel
 * may scroll back to its start.
 */
import { useLayoutEffect, useRef } from "react";
import { Icon } from "../../../core/kit/Icon";
import { useUiWords } from "../../../core/translation/useUiWord";
import type { AvatarCategory } from "../avatarConfig";
import { type AvatarUnlock, avatarOptionTable, isAvatarOptionUnlocked } from "../avatarOptions";
import type { AvatarProfile } from "../avatarStore";
import { AvatarPartPicture } from "./AvatarPartPicture";
import "./AvatarOptions.css";

interface AvatarOptionsProps {
  config: AvatarProfile["config"];
  part: AvatarCategory;
  chosen: string | undefined;
  profile: AvatarProfile;
  onChoose: (option: string) => void;
}

/** The options of one part. A locked option shows how to unlock it. */
export function AvatarOptions({ config, part, chosen, profile, onChoose }: AvatarOptionsProps) {
  const { level, badges = [] } = profile;
  // Only earned badges unlock options, but the full list is still needed below for the titles of
  // badges not yet earned.
  const earned = badges.filter((badge) => badge.earned).map(({ id }) => id);
  const panel = useScrollToStart(part);
  // In English, the background "Klasa" is "Classroom", not "Class".
  const uiWord = useUiWords({ Klasa: "Sala lekcyjna" });

  return (
    <div
      ref={panel}
      id="avatar-options"
      className="avatar-options"
      role="tabpanel"
      aria-labelledby={`avatar-part-${part}`}
    >
      {avatarOptionTable[part].options.map(({ id, unlock, ...option }) => {
        const label = uiWord(option.label);
        const isUnlocked = isAvatarOptionUnlocked(unlock, level, earned);
        // The key includes the part, so an id that two parts share, such as "brown", does not
        // reuse the other part's button.
        return (
          <button
            key={`${part} ${id}`}
            type="button"
            className="avatar-option"
            title={isUnlocked ? label : "Do odblokowania"}
            aria-pressed={id === chosen}
            disabled={!isUnlocked}
            onClick={() => onChoose(id)}
          >
            <AvatarPartPicture config={config} part={part} option={id} title={label} />
            {/* Screen readers already read this text as the picture's name. */}
            <span aria-hidden="true">{label}</span>
            {!isUnlocked && unlock && (
              <small>
                <Icon name="LockKeyhole" size={12} />
                {unlockedBy(unlock, badges)}
              </small>
            )}
          </button>
        );
      })}
    </div>
  );
}

function unlockedBy({ level, badge }: AvatarUnlock, badges: AvatarProfile["badges"]) {
  // The level comes first: an option that needs level 3 and a badge shows "Poziom 3".
  if (level !== undefined) return `Poziom ${level}`;
  // If the profile does not list the badge, its id is shown instead of a title.
  return `Odznaka: ${badges.find(({ id }) => id === badge)?.title ?? badge}`;
}

/** Scrolls to the first option when another part opens and the sticky header covers its options. */
function useScrollToStart(part: AvatarCategory) {
  const panel = useRef<HTMLDivElement>(null);
  const shown = useRef(part);
  // A layout effect runs before the browser paints, so the new options do not appear at the old
  // scroll position first.
  useLayoutEffect(() => {
    // `shown` starts with the first part, so nothing scrolls when the editor opens.
    if (shown.current === part || !panel.current) return;
    shown.current = part;
    // This relies on the sticky block being the element directly before the panel. With its bottom
    // at 300, a panel top of 120 scrolls and one of 340 stays.
    const headerBottom = panel.current.previousElementSibling?.getBoundingClientRect().bottom ?? 0;
    if (panel.current.getBoundingClientRect().top < headerBottom) {
      panel.current.scrollIntoView({ behavior: "instant" });
    }
  }, [part]);
  return panel;
}
