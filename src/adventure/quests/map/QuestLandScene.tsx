/*
 * Draws one land outside the map, with its own gradients, a soft halo and the animated pieces laid
 * over the SVG. Everything is hidden from screen readers, and nothing reacts to input.
 */
import { useId } from "react";
import { paintOf } from "./paint";
import { QuestLandArt, QuestLandPieces } from "./QuestLandArt";
import { QuestMapDefs } from "./QuestMapDefs";
import { questLandSlugs } from "./questLands";
import "./QuestMap.css";

/**
 * Must agree with the `viewBox` below: the land's origin lies 170 from the left and 205 from the
 * top. A piece of size 40 at the origin thus starts at (170 - 20) / 340, about 44% from the left.
 */
const picture = { width: 340, height: 310, x: 170, y: 205 };

/** A single land, as a decoration. */
export function QuestLandScene({ name, className = "" }: { name: string; className?: string }) {
  // Unique for each scene, so several scenes on a page don't share gradient ids.
  const idPrefix = useId().replaceAll(":", "");
  return (
    <div className={`quest-scene ${className}`.trim()} aria-hidden="true">
      <svg viewBox="-170 -205 340 310" aria-hidden="true">
        <QuestMapDefs idPrefix={idPrefix} />
        <ellipse className="qm-ground" cy="40" rx="165" ry="62" fill={paintOf(idPrefix)("halo")} />
        <g className={questLandSlugs[name]}>
          <QuestLandArt idPrefix={idPrefix} name={name} />
        </g>
      </svg>
      <QuestLandPieces idPrefix={idPrefix} name={name} picture={picture} />
    </div>
  );
}
