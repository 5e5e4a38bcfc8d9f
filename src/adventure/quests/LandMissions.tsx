/*
 * Lists one land's missions as numbered tiles, optionally narrowed to a safety topic. The missions
 * pass through the land filter, then the topic filter, then `orderMissions`, which splits them
 * into those closest to the pupil's class and the others. The others sit behind a button that
 * folds them away. Clicking a tile hands the mission id to `onOpen`; the parent loads the mission
 * and reports the one in progress back through `opening`.
 */
import { useId, useState } from "react";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { useFilters } from "../../core/lists/useFilters";
import { useSchool } from "../../core/school/SchoolContext";
import { missionStoryWithTopic } from "../safety/stories/missionStories";
import type { LearningOverview, MissionSummary } from "./learning";
import { MissionTile } from "./MissionTile";
import { orderMissions } from "./questRules";
import { TopicChips } from "./TopicChips";

export interface LandMissionsProps {
  /** The name of the land. */
  name: string;
  learning: LearningOverview;
  /** Offers a filter by safety topic. */
  byTopic: boolean;
  badgeTitles: ReadonlyMap<string, string>;
  /** The id of the mission that is loading. */
  opening: string;
  onOpen: (missionId: string) => void;
}

/** The missions of a land, those for the pupil's class first. */
export function LandMissions(props: LandMissionsProps) {
  const { name, learning, byTopic, badgeTitles, opening, onOpen } = props;
  const { user, classes } = useSchool().b;
  const { filters, change } = useFilters({ topic: "" });
  const { topic } = filters;
  // Undefined until the button is used, so the default in `isOpen` applies; after that the user's
  // choice wins. `LandSection` keys this component by land name, so another land starts with
  // undefined again.
  const [unfolded, setUnfolded] = useState<boolean>();
  const othersId = useId();

  const { missions, progress } = learning;
  // `TopicChips` gets this list rather than `chosen`, so choosing a topic does not take away the
  // missions behind the other chips.
  const ofLand = missions.filter(({ world }) => world === name);
  const chosen = topic
    ? ofLand.filter(({ id }) => missionStoryWithTopic(id)?.topic?.id === topic)
    : ofLand;
  // The first class decides. A missing class or a grade that is not a number gives NaN, which `||`
  // turns into undefined; adults have no grade either, and then the heading about the class is
  // left out.
  const grade = user.role === "STUDENT" ? Number(classes[0]?.grade) || undefined : undefined;
  const { closest, others, distance, next } = orderMissions(chosen, progress, grade);
  // A progress record is enough, whether or not the mission is finished.
  const isBegun = ({ id }: MissionSummary) => progress.some(({ missionId }) => missionId === id);
  // The others start unfolded when there is nothing closer to show, or when one of them has been
  // begun, so that it is not hidden from the pupil.
  const isOpen = unfolded ?? (closest.length === 0 || others.some(isBegun));

  // `before` continues the numbering across both groups: with 3 closest missions, the first of the
  // others is number 4. The `next` mission is compared by identity, so `orderMissions` has to
  // return an object from the list it was given.
  const tiles = (missions: readonly MissionSummary[], before = 0) =>
    missions.map((mission, index) => (
      <MissionTile
        key={mission.id}
        mission={mission}
        number={before + index + 1}
        progress={progress.find(({ missionId }) => missionId === mission.id)}
        isNext={mission === next}
        badge={badgeTitles.get(mission.id)}
        busy={mission.id === opening}
        onOpen={onOpen}
      />
    ));

  return (
    // When the land changes, screen readers announce its name, but not all its missions.
    <div className="land-missions" aria-live="off">
      {byTopic && (
        <TopicChips missions={ofLand} topic={topic} onChoose={(topic) => change({ topic })} />
      )}
      {chosen.length === 0 ? (
        topic ? (
          <EmptyState
            title="Brak misji w tym temacie"
            text="Wybierz inny temat albo pokaż wszystkie misje."
          />
        ) : (
          <EmptyState
            title="Ta kraina jest jeszcze zamknięta"
            text="Misje pojawią się, gdy szkoła włączy ten moduł."
          />
        )
      ) : (
        <>
          {grade && others.length > 0 && (
            <h3 className="eyebrow">
              {distance ? "MISJE NAJBLIŻEJ TWOJEJ KLASY" : `MISJE DLA KLASY ${grade}`}
            </h3>
          )}
          <div className="missions">{tiles(closest)}</div>
          {others.length > 0 && (
            <>
              <button
                type="button"
                className="button text"
                aria-expanded={isOpen}
                aria-controls={othersId}
                onClick={() => setUnfolded(!isOpen)}
              >
                <Icon name={isOpen ? "ChevronDown" : "ChevronRight"} size={18} />
                {isOpen
                  ? "Pozostałe misje w tej krainie"
                  : `Pokaż pozostałe misje (${others.length})`}
              </button>
              <div id={othersId} className="missions" hidden={!isOpen}>
                {isOpen && tiles(others, closest.length)}
              </div>
            </>
          )}
        </>
      )}
    </div>
  );
}
