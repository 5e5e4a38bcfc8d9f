/*
 * Shows all lands as one picture in which the pupil picks a land. The component first chooses a
 * layout, then joins each land's progress to its position, and finally renders separate layers
 * from that shared list: sea, clouds, land buttons, label texts and animated pieces. All layers
 * use the same width and height, which keeps them aligned. The gradients are defined once, in the
 * first SVG, and the other layers refer to them through the same `idPrefix`. Selection belongs to
 * the parent, which hears of a choice through `onSelect`.
 */
import { Fragment, useId, useRef } from "react";
import { Floating, type Picture } from "./Floating";
import { paintOf } from "./paint";
import { QuestLandPieces } from "./QuestLandArt";
import { QuestMapClouds } from "./QuestMapClouds";
import { QuestMapDefs } from "./QuestMapDefs";
import { QuestMapLabelText, QuestMapLand } from "./QuestMapLand";
import { QuestMapSea } from "./QuestMapSea";
import { type LandProgress, questLands } from "./questLands";
import {
  largeTextQuestMapLayout,
  questTrailPath,
  tallQuestMapLayout,
  wideQuestMapLayout,
} from "./questMapLayout";
import { RunningDots } from "./RunningDots";
import { useNarrowContainer } from "./useNarrowContainer";
import "./QuestMap.css";

interface QuestMapProps {
  /**
   * May lack some lands or have them in any order; they are looked up by name.
   */
  lands: readonly LandProgress[];
  /** The land whose missions are shown below the map. */
  selected: string;
  /** The land where the pupil continues; empty if there is none. */
  current: string;
  /**
   * Gets the land's name. Lands without missions never call it.
   */
  onSelect: (name: string) => void;
}

export function QuestMap({ lands, selected, current, onSelect }: QuestMapProps) {
  // Starts every gradient id of this map, so that two maps on a page can't pick up each other's
  // gradients.
  const idPrefix = useId().replaceAll(":", "");
  const container = useRef<HTMLDivElement>(null);
  const tall = useNarrowContainer(container);
  // The query measures the window, not the container, and `rem` in a media query follows the
  // browser's font size setting. At 16px the limit is 304px, at 32px it is 608px, so large text
  // selects this layout on wider screens. The result matters only when `tall` is true.
  const layout = matchMedia("(width < 19rem)").matches
    ? largeTextQuestMapLayout
    : tallQuestMapLayout;
  // Sizes, positions and labels must come from the same layout, since the anchors are coordinates
  // within its width and height.
  const { width, height, anchors, labelAt, labelScale } = tall ? layout : wideQuestMapLayout;
  const paint = paintOf(idPrefix);
  // Drawn twice below, as a broad pale band and as the dots running along it, so both need the
  // same path.
  const trail = questTrailPath(anchors, tall);

  // Goes through `questLands` rather than `lands`, because a land's index there selects its
  // anchor. A land in `lands` with a name that isn't in `questLands` is not drawn.
  const shown = questLands.map((name, index) => {
    const anchor = anchors[index] ?? [0, 0];
    // A land without progress data gets a total of 0, which the rest of the map treats as locked.
    const land = lands.find((land) => land.name === name) ?? { name, total: 0, done: 0 };
    return { land, anchor, labelCentre: labelAt(anchor, index), labelScale };
  });

  return (
    <div ref={container} className={tall ? "quest-map tall" : "quest-map"}>
      <svg viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
        <QuestMapDefs idPrefix={idPrefix} />
        <rect width={width} height={height} rx="34" fill={paint("sea")} />
        <rect className="qm-light" width={width} height={height} rx="34" fill={paint("glow")} />
        <QuestMapSea width={width} height={height} tall={tall} />
      </svg>
      <QuestMapClouds width={width} height={height} tall={tall} />
      {/* biome-ignore lint/a11y/useSemanticElements: an SVG can't be a fieldset. */}
      <svg
        viewBox={`0 0 ${width} ${height}`}
        role="group"
        aria-label="Mapa krain VeltaQuest. Wybierz krainę, aby zobaczyć jej misje."
      >
        <g fill="none" stroke="#fff" strokeLinecap="round">
          <path className="qm-trail-background" d={trail} strokeWidth="18" opacity=".45" />
          <RunningDots className="qm-trail" d={trail} strokeWidth="7" dot={1} seconds={1.2} />
        </g>
        {shown.map((place) => (
          <QuestMapLand
            key={place.land.name}
            {...place}
            idPrefix={idPrefix}
            isSelected={place.land.name === selected}
            isCurrent={place.land.name === current}
            onSelect={onSelect}
          />
        ))}
      </svg>
      <svg className="qm-labels" viewBox={`0 0 ${width} ${height}`} aria-hidden="true">
        {shown.map((place) => (
          <QuestMapLabelText key={place.land.name} {...place} />
        ))}
      </svg>
      {shown.map(({ land: { name, total }, anchor: [x, y] }) => {
        // Pieces are placed relative to their land, so the land's anchor becomes the origin. In a
        // map 1000 wide with an anchor at x = 500, the pin of size 76 starts at (500 - 38) / 1000
        // = 46.2%.
        const picture = { width, height, x, y };
        return (
          <Fragment key={name}>
            <QuestLandPieces
              idPrefix={idPrefix}
              name={name}
              picture={picture}
              locked={total === 0}
            />
            {name === current && total > 0 && <QuestPin idPrefix={idPrefix} picture={picture} />}
          </Fragment>
        );
      })}
    </div>
  );
}

/** Marks the land where the pupil continues. */
const QuestPin = ({ idPrefix, picture }: { idPrefix: string; picture: Picture }) => (
  <Floating x={0} y={-168} size={76} motion="qm-bob" picture={picture}>
    <path
      d="M0 34C-5 24 -24 12 -24 -8A24 24 0 0 1 24 -8C24 12 5 24 0 34Z"
      fill={paintOf(idPrefix)("pin")}
      stroke="#fff"
      strokeWidth="4"
      strokeLinejoin="round"
    />
    <path
      transform="translate(0 -7) scale(.62)"
      d="M0 -20L5.9 -8.1L19 -6.2L9.5 3.1L11.8 16.2L0 10L-11.8 16.2L-9.5 3.1L-19 -6.2L-5.9 -8.1Z"
      fill="#fff"
    />
  </Floating>
);
