/*
 * Puts together the missions page, for all lands or for online safety alone. `useLearning`
 * supplies progress and badges, from which the lands and the land to show are worked out at each
 * render; `chosen` holds just the pupil's wish. A choice on the map or a link changes that wish,
 * and the tiles start a mission through `useMission`, whose dialog lies over the page. Each
 * reported result reloads the learning data, so that the panel, map, tiles and badges follow.
 */
import { useEffect, useEffectEvent, useMemo, useRef, useState } from "react";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { scrollMotion } from "../../core/kit/scrollMotion";
import { useAnchor } from "../../core/kit/useAnchor";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { ScamCheckCard } from "../safety/scamCheck/ScamCheckCard";
import { BadgeSection } from "./BadgeSection";
import { LandHero } from "./LandHero";
import { LandSection } from "./LandSection";
import { LevelPanel } from "./LevelPanel";
import type { LearningOverview } from "./learning";
import { MissionDialog } from "./MissionDialog";
import { QuestMap } from "./map/QuestMap";
import { badgeTitles, currentLand, orderLands } from "./questRules";
import { useLearning } from "./useLearning";
import { useMission } from "./useMission";
import "./QuestsScreen.css";

/**
 * Compared with the names of lands and with the `world` of missions, so it must be spelled exactly
 * as in the learning data.
 */
const safetyLand = "CyberMiasto";

/** The missions of all lands, or only those about online safety. */
export function QuestsScreen({ safetyOnly = false }: { safetyOnly?: boolean }) {
  const { b, toast } = useSchool();
  const isPupil = b.user.role === "STUDENT";
  const { learning, badges, moreBadges } = useLearning(isPupil);
  // Runs with the result of an answer. The reload is not awaited; the message with the XP appears
  // just for the answer that completes the mission.
  const mission = useMission((result) => {
    void learning.reload();
    if (result.completed) toast(`Misja ukończona! +${result.xp} XP`);
  });
  const [chosen, setChosen] = useState("");
  // `LandSection` has no key here, so its element survives a change of land and the ref stays
  // valid.
  const landSection = useRef<HTMLElement>(null);
  useLinkedMission(learning.data, mission.start, setChosen);
  // The pupil's start screen links to the badges.
  useAnchor("odkrycia", Boolean(learning.data && badges));
  // The fallback to an empty list stands inside the callback; as a dependency it would be a new
  // array at each render and defeat the memo.
  const missionBadges = useMemo(() => badgeTitles(badges ?? []), [badges]);

  const { data } = learning;
  const lands = data ? orderLands(data) : [];
  const current = currentLand(lands);
  // A chosen land counts if it exists and has missions. Otherwise the current land is shown, then
  // the first one. A link to a land with a `total` of 0 therefore ends at the current land. The
  // name stays undefined while there are no lands, and the section is not rendered.
  const shownName = safetyOnly
    ? safetyLand
    : (lands.find(({ name, total }) => name === chosen && total > 0) ?? current ?? lands[0])?.name;
  // Undefined if the data does not list the land, which can happen on the safety page because its
  // name is fixed; the banner then uses its own text.
  const shownLand = lands.find(({ name }) => name === shownName);

  return (
    <>
      {safetyOnly && <ScamCheckCard student={isPupil} />}
      <div className={safetyOnly ? "quests safety-only" : "quests"}>
        <PageHead
          overline={safetyOnly ? "DAZIRODUR · MĄDRE WYBORY W SIECI" : "UCZ SIĘ. ODKRYWAJ. ROŚNIJ."}
          title={safetyOnly ? "Witaj w CyberMieście" : "VeltaQuest"}
          text={
            safetyOnly
              ? "Krótkie historie o bezpieczeństwie w internecie. Wybieraj mądrze i zbieraj odkrycia."
              : "Twoje małe kroki prowadzą do wielkich odkryć."
          }
        >
          {data && (
            <span className="xp-pill" translate="no">
              <Icon name="Star" size={18} fill="currentColor" />
              {`${data.xp} XP`}
            </span>
          )}
        </PageHead>
        <ErrorNotice error={mission.error} />
        <LoadedPart from={learning}>
          {(data) => (
            <>
              <LevelPanel learning={data} lands={lands} badges={badges} safetyOnly={safetyOnly} />
              {safetyOnly ? (
                <LandHero name={safetyLand} description={shownLand?.description} />
              ) : (
                <QuestMap
                  lands={lands}
                  selected={shownName ?? ""}
                  current={current?.name ?? ""}
                  onSelect={(name) => {
                    setChosen(name);
                    // The section still shows the previous land at this moment, but its position
                    // can already be measured.
                    if (landSection.current) scrollToMissions(landSection.current);
                  }}
                />
              )}
              {shownName && (
                <LandSection
                  name={shownName}
                  ref={landSection}
                  land={shownLand}
                  learning={data}
                  byTopic={safetyOnly}
                  badgeTitles={missionBadges}
                  opening={mission.opening}
                  onOpen={mission.start}
                />
              )}
              <BadgeSection learning={data} lands={lands} badges={badges} moreBadges={moreBadges} />
            </>
          )}
        </LoadedPart>
        {mission.open && <MissionDialog mission={mission} open={mission.open} role={b.user.role} />}
      </div>
    </>
  );
}

/**
 * Scrolls to the missions, which are often below the visible part. After keyboard input, focus and
 * view stay at the map.
 */
function scrollToMissions(land: HTMLElement) {
  if (document.activeElement?.matches(":focus-visible")) return;
  // At least the first 340 pixels of the missions should be visible.
  const hidden = land.getBoundingClientRect().top + 340 - innerHeight;
  // With the top at 700 in a window 800 high, 700 + 340 − 800 scrolls by 240 pixels. With the top
  // at 300 the result is −160, enough is visible, and the page stays where it is.
  if (hidden > 0) scrollBy({ top: hidden, behavior: scrollMotion() });
}

/** Opens the land and the mission that a link names; Back does not open the mission again. */
function useLinkedMission(
  learning: LearningOverview | undefined,
  open: (missionId: string) => Promise<void>,
  choose: (land: string) => void,
) {
  const { read, change } = useQueryParameters();
  const [missionId, world] = [read("mission"), read("world")];
  // The effect depends on this flag and not on the data, so the reload after an answer does not
  // run it again.
  const isLoaded = learning !== undefined;
  // An effect event reads the latest data and callbacks without being a dependency. Otherwise a
  // new `open` or `choose` would rerun the effect.
  const show = useEffectEvent(() => {
    if (!learning) return;
    // An unknown land in the link is ignored, and the usual choice of land applies.
    if (learning.worlds.some(({ name }) => name === world)) choose(world);
    const landOfMission = learning.missions.find(({ id }) => id === missionId)?.world;
    // Comes after the land from the link, so if the two disagree, the mission's own land wins.
    if (landOfMission) choose(landOfMission);
    if (missionId) void open(missionId);
  });

  useEffect(() => {
    // Until the data has loaded, the parameters stay in the address, so the link is not lost.
    if (!isLoaded || !(missionId || world)) return;
    show();
    // Clearing the parameters changes the dependencies, so the effect runs once more and stops at
    // the check above.
    change({ mission: "", world: "" }, "inPlace");
  }, [isLoaded, missionId, world, change]);
}
