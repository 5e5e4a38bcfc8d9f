/*
 * Draws one mission as a tile with its number, text and chips, under a button that opens it. The
 * look follows from two facts: `progress` tells whether the mission is finished or partly done,
 * and `isNext` comes from the parent, which knows the whole list. While `busy`, a spinner replaces
 * the number or the tick. The tile keeps no state and reports a click with the mission id.
 */
import { Icon } from "../../core/kit/Icon";
import { missionStoryWithTopic } from "../safety/stories/missionStories";
import type { MissionProgress, MissionSummary } from "./learning";
import "./MissionTile.css";

interface MissionTileProps {
  mission: MissionSummary;
  /** Its position among the missions of its land on the map, from 1. */
  number: number;
  /**
   * Undefined for a mission that has not been begun.
   */
  progress: MissionProgress | undefined;
  isNext: boolean;
  /** The title of the badge that the mission counts towards. */
  badge: string | undefined;
  /** The mission is loading. */
  busy: boolean;
  onOpen: (missionId: string) => void;
}

/** Screen readers get only the button that covers the tile, so its name gives the main facts. */
export function MissionTile(props: MissionTileProps) {
  const { mission, number, progress, isNext, badge, busy, onOpen } = props;
  // `grades` falls back to an empty list, which hides the class chip. The chip joins the first and
  // last entry, so the list must be in order: 4, 5, 6 gives “4–6”. For a single 4 both ends are
  // equal, and the Set reduces them to “4”.
  const { id, title, skill, description, minutes, xp, steps, grades = [] } = mission;
  const isDone = progress?.completed === true;
  // A finished mission counts as step 0 here, which hides the row of step marks. Otherwise the
  // marks before `step` are lit: step 2 of 5 lights the first two. At step 0 there is no row, and
  // without `steps` it has a single mark.
  const step = isDone ? 0 : (progress?.step ?? 0);
  // Undefined when the mission has no story with a topic; the topic chip is then left out.
  const topic = missionStoryWithTopic(id)?.topic;
  // Finished is tested first, so it wins in the button's name even if the mission is also marked
  // as next.
  const state = isDone ? "Ukończona" : isNext ? "Następna misja" : "Do odkrycia";

  return (
    <div className={["mission", isDone && "done", isNext && "next"].filter(Boolean).join(" ")}>
      <button
        type="button"
        aria-label={`${title}. ${state}. ${minutes} minut, ${xp} XP`}
        aria-busy={busy}
        title={badge && !isDone ? `Liczy się do odznaki: ${badge}` : undefined}
        onClick={() => onOpen(id)}
      />
      <span className="mission-number" aria-hidden="true">
        {busy ? (
          <i className="spinner" />
        ) : isDone ? (
          <Icon name="Check" />
        ) : (
          String(number).padStart(2, "0")
        )}
      </span>
      <span className="mission-text" aria-hidden="true">
        <small>{skill}</small>
        <b>{title}</b>
        <span>{description}</span>
        {step > 0 && (
          <span className="mission-steps">
            {Array.from({ length: steps || 1 }, (_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the steps never change their order.
              <i key={index} className={index < step ? "lit" : undefined} />
            ))}
          </span>
        )}
      </span>
      <span className="mission-chips" aria-hidden="true">
        <span>
          <Icon name="Clock" size={15} />
          {`${minutes} min`}
        </span>
        <span translate="no">
          <Icon name="Star" size={15} />
          {`${xp} XP`}
        </span>
        {topic && (
          <span>
            <Icon name={topic.icon} size={15} />
            {topic.label}
          </span>
        )}
        {grades.length > 0 && (
          <span>
            <Icon name="GraduationCap" size={15} />
            Kl. <b translate="no">{[...new Set([grades[0], grades.at(-1)])].join("–")}</b>
          </span>
        )}
        {badge && !isDone && (
          <span>
            <Icon name="Award" size={15} />
            Do odznaki
          </span>
        )}
        {isDone && (
          <span className="good">
            <Icon name="CheckCircle2" size={15} />
            Ukończona
          </span>
        )}
        {isNext && (
          <span className="now">
            <Icon name="Rocket" size={15} />
            Następna
          </span>
        )}
      </span>
    </div>
  );
}
