/*
 * Draws one land of the map as a button, and separately the text of its label. `QuestMapLand` goes
 * into the SVG with the buttons and contains the art and the label's background, while
 * `QuestMapLabelText` goes into a later SVG that screen readers skip. Both take the same place and
 * scale, so text and background meet although they have different parents. A total of 0 means
 * locked throughout. The memoised art depends only on two strings, so a change of selection leaves
 * it alone.
 */
import { memo } from "react";
import { paintOf } from "./paint";
import { QuestLandArt } from "./QuestLandArt";
import { type LandProgress, landProgressPercent, questLandSlugs } from "./questLands";

interface Place {
  land: LandProgress;
  /** The land's position. */
  anchor: readonly [number, number];
  /**
   * In the coordinates of the whole map, not relative to `anchor`.
   */
  labelCentre: readonly [number, number];
  labelScale: number;
}

interface QuestMapLandProps extends Place {
  /** The start of the ids of this map's SVG gradients. */
  idPrefix: string;
  isSelected: boolean;
  isCurrent: boolean;
  /**
   * Called with the land's name on a click, Enter or Space, even if the land is already selected.
   */
  onSelect: (name: string) => void;
}

// Hundreds of shapes that never change, so selecting a land must not render them again.
const Art = memo(QuestLandArt);

export function QuestMapLand(props: QuestMapLandProps) {
  const { idPrefix, land, anchor, labelCentre, labelScale, isSelected, isCurrent, onSelect } =
    props;
  const { name, total } = land;
  const [x, y] = anchor;
  // A locked land gets no tab stop and no handlers, so neither mouse nor keyboard can select it.
  const isLocked = total === 0;
  // May contain `undefined` or `false`, which the filter removes before the classes are joined.
  const look = ["qm-land", questLandSlugs[name], isLocked && "locked", isSelected && "selected"];
  const choose = () => onSelect(name);

  return (
    // biome-ignore lint/a11y/useSemanticElements: an SVG can't contain an HTML button.
    <g
      className={look.filter(Boolean).join(" ")}
      transform={`translate(${x} ${y})`}
      role="button"
      aria-label={accessibleName(land, isCurrent)}
      {...(isLocked
        ? { "aria-disabled": true }
        : {
            tabIndex: 0,
            "aria-pressed": isSelected,
            onClick: choose,
            onKeyDown: (event) => {
              // An SVG group has no keyboard behaviour of its own, so the two keys that work a
              // real button are handled here. Other keys, such as Tab, must pass through.
              if (event.key !== "Enter" && event.key !== " ") return;
              // Keeps Space from scrolling the page.
              event.preventDefault();
              choose();
            },
          })}
    >
      <ellipse cy="-40" rx="148" ry="128" fill="transparent" />
      <ellipse className="qm-halo" cy="14" rx="150" ry="74" fill={paintOf(idPrefix)("halo")} />
      <g className="qm-art">
        <Art idPrefix={idPrefix} name={name} />
      </g>
      <g
        className="qm-label"
        transform={`translate(${labelCentre[0] - x} ${labelCentre[1] - y}) scale(${labelScale})`}
      >
        <LabelCard land={land} />
      </g>
    </g>
  );
}

/**
 * Replaces the visible label for screen readers. The sentences are also keys in `english.ts`, with
 * placeholders for the values, so the wording must change in both places.
 */
function accessibleName(land: LandProgress, isCurrent: boolean): string {
  const { name, total, done } = land;
  if (!total) return `${name}: jeszcze bez misji`;
  const percent = landProgressPercent(land);
  return isCurrent
    ? `${name}: ${done} z ${total} misji ukończonych, ${percent}%. Tutaj kontynuujesz przygodę`
    : `${name}: ${done} z ${total} misji ukończonych, ${percent}%`;
}

/** The background of a land's label. `QuestMapLabelText` is its text. */
function LabelCard({ land }: { land: LandProgress }) {
  // The group around this card is already moved to the anchor, so the caller subtracts the anchor
  // from the label's centre. With an anchor at (200, 300) and a centre at (200, 380), the card
  // moves by (0, 80).
  const { total, done } = land;
  // Without the first check, a locked land would count as completed, since 0 equals 0.
  const isCompleted = total > 0 && done === total;
  // Gives `done`, `zero` or `false`; the last leaves the chip with its basic class.
  const look = isCompleted ? "done" : landProgressPercent(land) === 0 && "zero";
  return (
    <>
      <rect className="qm-card-shadow" x="-96" y="-26" width="192" height="64" rx="18" />
      <rect className="qm-card" x="-96" y="-31" width="192" height="64" rx="18" />
      <rect
        className={look ? `qm-chip ${look}` : "qm-chip"}
        x="-80"
        y="6"
        width={total ? 62 : 104}
        height="20"
        rx="10"
      />
      {isCompleted && (
        <>
          <circle className="qm-mark" cx="90" cy="-26" r="13" />
          <path
            d="M84 -26L88.5 -21.5L96 -30"
            fill="none"
            stroke="#fff"
            strokeWidth="3.5"
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </>
      )}
    </>
  );
}

/** The text of a land's label. Screen readers get the button's accessible name instead. */
export function QuestMapLabelText({ land, labelCentre, labelScale }: Omit<Place, "anchor">) {
  // The x positions follow the chip in `LabelCard`, which starts at -80. A width of 62 puts its
  // middle at -49, and the locked width of 104 puts it at -28. Change them together.
  const { name, total, done } = land;
  return (
    <g
      className={total ? "qm-label-text" : "qm-label-text locked"}
      transform={`translate(${labelCentre.join(" ")}) scale(${labelScale})`}
    >
      <text className="qm-name" x="-80" y="-5">
        {name}
      </text>
      {total ? (
        <>
          <text className="qm-percent" x="-49" y="20.5">
            {`${landProgressPercent(land)}%`}
          </text>
          <text className="qm-count" x="-8" y="20.5">
            {`${done}/${total} misji`}
          </text>
        </>
      ) : (
        <text className="qm-percent" x="-28" y="20.5">
          Niedostępne
        </text>
      )}
    </g>
  );
}
