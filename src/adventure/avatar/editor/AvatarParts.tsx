import { type KeyboardEvent, useRef } from "react";
import { type AvatarCategory, avatarCategories } from "../avatarConfig";
import { avatarOptionTable } from "../avatarOptions";
import type { AvatarProfile } from "../avatarStore";
import { AvatarLook } from "./AvatarLook";
import "./AvatarParts.css";

interface AvatarPartsProps {
  config: AvatarProfile["config"];
  part: AvatarCategory;
  onPart: (part: AvatarCategory) => void;
}

const steps: Record<string, (at: number) => number> = {
  ArrowLeft: (at) => at - 1,
  ArrowRight: (at) => at + 1,
  Home: () => 0,
  End: () => -1,
};

/** The parts of the avatar, each with what is worn there. */
export function AvatarParts({ config, part, onPart }: AvatarPartsProps) {
  const list = useRef<HTMLDivElement>(null);

  const move = (event: KeyboardEvent) => {
    const at = steps[event.key]?.(avatarCategories.indexOf(part));
    const next = at === undefined ? undefined : avatarCategories.at(at % avatarCategories.length);
    if (!next) return;
    event.preventDefault();
    onPart(next);
    list.current?.querySelector<HTMLElement>(`#avatar-part-${next}`)?.focus();
  };

  return (
    <div
      ref={list}
      className="avatar-parts"
      role="tablist"
      aria-label="Część avatara"
      onKeyDown={move}
    >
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
            <AvatarLook config={config} part={category} />
          </span>
          {avatarOptionTable[category].label}
        </button>
      ))}
    </div>
  );
}
