import { BadgeMedal } from "../../adventure/badges/BadgeMedal";
import type { Badge, BadgeCategory } from "../../adventure/badges/badge";
import { Icon } from "../../core/kit/Icon";
import { IconChip } from "../../core/kit/IconChip";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { plural } from "../../core/text/plural";
import { DashboardPanel } from "../pieces/DashboardPanel";
import { calendarDateLabel } from "./calendarLabels";
import type { ParentAchievements } from "./parentDashboard";
import { landTone } from "./questLandTones";
import "./ParentAchievementsTab.css";
import "./ParentEntry.css";

/** The categories in the panel "Kolejne odznaki", in order, with their headings. */
const badgeCategories: readonly (readonly [BadgeCategory, string])[] = [
  ["nauka", "Nauka"],
  ["czytanie", "Czytanie i pisanie"],
  ["misje", "Misje VeltaQuest"],
  ["bezpieczenstwo", "Bezpieczeństwo w sieci"],
  ["wytrwalosc", "Wytrwałość"],
  ["wspolpraca", "Współpraca"],
];

export function ParentAchievementsTab({ achievements }: { achievements: ParentAchievements }) {
  const { badges, more = [], worlds, recentMissions } = achievements;
  return (
    <div className="parent-achievements">
      <LevelPanel achievements={achievements} />
      <LandsPanel worlds={worlds} />
      <DashboardPanel className="card" title="Odznaki" beside="za wysiłek, nie za ranking">
        <Medals badges={badges} />
      </DashboardPanel>
      {more.length > 0 && <FurtherBadgesPanel badges={more} />}
      <RecentMissionsPanel missions={recentMissions} />
    </div>
  );
}

function LevelPanel({ achievements }: { achievements: ParentAchievements }) {
  const { level, xp, levelXp, levelSize, earned, total } = achievements;
  return (
    <section className="card parent-level">
      <span className="level-star" aria-hidden="true">
        <Icon name="Star" size={64} strokeWidth={1.4} />
        <b>{level}</b>
      </span>
      <div>
        <h2>{`Poziom ${level}`}</h2>
        <p>
          {`${xp} XP łącznie · ${earned} z ${total} ${plural(total, "odznaki", "odznak", "odznak")}`}
        </p>
      </div>
      <ProgressBar label="XP do kolejnego poziomu" value={levelXp} max={levelSize} />
      <p className="muted">
        {`${levelXp} / ${levelSize} XP do kolejnego poziomu. XP przyznawane raz za każdą ukończoną misję.`}
      </p>
    </section>
  );
}

function LandsPanel({ worlds }: Pick<ParentAchievements, "worlds">) {
  return (
    <DashboardPanel className="card" title="Krainy VeltaQuest">
      {worlds.length ? (
        <ul>
          {worlds.map(({ name, done, total }) => (
            <li key={name} className={`parent-land tone-${landTone(name)}`}>
              <b>{name}</b>
              <ProgressBar label={name} value={done} max={total} />
              <b>{`${done}/${total}`}</b>
            </li>
          ))}
        </ul>
      ) : (
        <p className="lead">Szkoła nie otworzyła jeszcze żadnej krainy.</p>
      )}
    </DashboardPanel>
  );
}

function FurtherBadgesPanel({ badges }: { badges: readonly Badge[] }) {
  const earned = badges.filter((badge) => badge.earned).length;
  return (
    <DashboardPanel
      className="card"
      title="Kolejne odznaki"
      beside={`${earned} z ${badges.length} zdobytych`}
    >
      <div className="further-badges">
        {badgeCategories.map(([category, heading]) => {
          const inCategory = badges.filter((badge) => badge.category === category);
          return (
            inCategory.length > 0 && (
              <section key={category}>
                <h3>{heading}</h3>
                <Medals badges={inCategory} />
              </section>
            )
          );
        })}
      </div>
      <p className="muted">
        Liczone z prawdziwych prób, misji i oddanych prac — bez rankingów. Ćwiczenia z Codziennej
        nauki liczone są z ostatnich 60 dni.
      </p>
    </DashboardPanel>
  );
}

const Medals = ({ badges }: { badges: readonly Badge[] }) => (
  <ul className="parent-medals">
    {badges.map((badge) => (
      <li key={badge.id}>
        <BadgeMedal badge={badge} />
      </li>
    ))}
  </ul>
);

function RecentMissionsPanel({ missions }: { missions: ParentAchievements["recentMissions"] }) {
  return (
    <DashboardPanel className="card" title="Ostatnio ukończone misje">
      {missions.length ? (
        <ul>
          {missions.map(({ id, title, world, day, xp }) => (
            <li key={id} className="parent-entry">
              <IconChip name="Trophy" tone={landTone(world)} size={19} />
              <div>
                <b translate="no">{title}</b>
                <small>
                  <span>{world}</span>
                  {` · ${calendarDateLabel(day, { day: "numeric", month: "long" })}`}
                </small>
              </div>
              <span className="badge good" translate="no">{`+${xp} XP`}</span>
            </li>
          ))}
        </ul>
      ) : (
        <p className="lead">
          Jeszcze brak ukończonych misji. Pierwsza misja w VeltaQuest zajmuje około 5 minut.
        </p>
      )}
    </DashboardPanel>
  );
}
