import type { Ref } from "react";
import { Icon } from "../../core/kit/Icon";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { ownEntry } from "../../core/text/ownEntry";
import { LandMissions, type LandMissionsProps } from "./LandMissions";
import { questLandSlugs } from "./map/questLands";
import type { LandWithProgress } from "./questRules";
import "./LandSection.css";

interface LandSectionProps extends LandMissionsProps {
  ref: Ref<HTMLElement>;
  /** Undefined if the server does not list the land. */
  land: LandWithProgress | undefined;
}

/**
 * One land with its missions. Must stay mounted when the pupil chooses another land, so that screen
 * readers announce the change.
 */
export function LandSection({ ref, land, ...missionsProps }: LandSectionProps) {
  const { name } = missionsProps;
  return (
    <section
      ref={ref}
      className={`card land ${ownEntry(questLandSlugs, name) ?? "forest"}`}
      aria-live="polite"
    >
      <header className="land-head">
        <span className="land-icon">
          <Icon name={land?.icon || "Map"} size={30} />
        </span>
        <div>
          <h2>{name}</h2>
          {land && <p>{land.description}</p>}
        </div>
        {land && land.total > 0 && (
          <div className="land-progress">
            <b>{`${land.done} z ${land.total} misji ukończonych`}</b>
            <ProgressBar label={`Postęp w krainie ${name}`} value={land.done} max={land.total} />
          </div>
        )}
      </header>
      <LandMissions key={name} {...missionsProps} />
    </section>
  );
}
