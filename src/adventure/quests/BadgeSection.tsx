/*
 * Shows the pupil's badges in one or two groups of medals. The first group is there from the
 * start: until `badges` is defined, it is worked out from the learning progress and the number of
 * discovered lands. The second group waits for `badges` and is left out when `moreBadges` is
 * empty.
 */
import { BadgeMedal } from "../badges/BadgeMedal";
import type { Badge } from "../badges/badge";
import { sortByProgress } from "../badges/badgeProgress";
import type { LearningOverview } from "./learning";
import { fallbackQuestBadges, type LandWithProgress } from "./questRules";
import "./BadgeSection.css";

interface BadgeSectionProps {
  learning: LearningOverview;
  lands: readonly LandWithProgress[];
  /** Undefined for adults, and until the server's badges have loaded. */
  badges: readonly Badge[] | undefined;
  moreBadges: readonly Badge[];
}

export function BadgeSection({ learning, lands, badges, moreBadges }: BadgeSectionProps) {
  // One finished mission is enough for a land to count as discovered.
  const discovered = lands.filter(({ done }) => done > 0).length;
  // Counted for the second heading alone: 2 earned out of 5 reads “· 2 z 5 zdobytych”.
  const earned = moreBadges.filter((badge) => badge.earned).length;
  return (
    <section className="card quest-badges" id="odkrycia">
      <p className="eyebrow">TWOJE ODKRYCIA</p>
      <h2>Odznaki za wysiłek, nie za ranking</h2>
      <Medals badges={badges ?? fallbackQuestBadges(learning.progress, discovered)} />
      {badges && moreBadges.length > 0 && (
        <>
          <h3>
            Kolejne odznaki <small>{`· ${earned} z ${moreBadges.length} zdobytych`}</small>
          </h3>
          <Medals badges={sortByProgress(moreBadges)} />
        </>
      )}
      <p className="muted">
        Nie ma rankingu ani zakupów za prawdziwe pieniądze. XP zdobywasz raz za ukończenie każdej
        misji.
      </p>
    </section>
  );
}

/**
 * The badge id is the React key, so ids must not repeat within one list.
 */
const Medals = ({ badges }: { badges: readonly Badge[] }) => (
  <div className="medals">
    {badges.map((badge) => (
      <BadgeMedal key={badge.id} badge={badge} />
    ))}
  </div>
);
