import { RatingStars } from "../../business/reviews/RatingStars";
import { formatAverageRating } from "../../business/reviews/review";
import { CheckField } from "../../core/forms/CheckField";
import { useActionLock } from "../../core/loading/ActionLock";
import type { ReviewModerationList } from "./reviewApi";
import "./ModerationSettings.css";

interface ModerationSettingsProps {
  list: ReviewModerationList;
  onAutoPublish: (autoPublish: boolean) => void;
}

/**
 * Which schools' reviews these are, their average rating, and whether reviews without flags are
 * published automatically.
 */
export function ModerationSettings({ list, onAutoPublish }: ModerationSettingsProps) {
  const { scope, summary, settings } = list;
  const isLive = scope === "LIVE";
  return (
    <section className="card moderation-settings">
      <div>
        <h2>{isLive ? "Zakres: opinie produkcyjne" : "Zakres: szkoła przykładowa"}</h2>
        <p className="muted">
          {isLive
            ? "Opinie autorów z rzeczywistych szkół. Opublikowane trafiają na stronę VovazEzozer."
            : "Opinie z kont szkoły przykładowej. Nie trafiają na publiczną stronę VovazEzozer."}
        </p>
        <p className="moderation-average">
          <RatingStars value={summary.average} />
          <b translate="no">{formatAverageRating(summary.average)}</b>
          <span>{`· opublikowane: ${summary.count}`}</span>
        </p>
      </div>
      <div>
        <CheckField
          label="Publikuj automatycznie opinie bez sygnałów filtra"
          checked={settings.autoPublish}
          disabled={useActionLock().isActionRunning}
          onChecked={onAutoPublish}
        />
        <small className="muted">
          Opinie z linkami, danymi kontaktowymi lub innymi sygnałami zawsze czekają na decyzję
          moderatora.
        </small>
      </div>
    </section>
  );
}
