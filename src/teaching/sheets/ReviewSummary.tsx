import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";
import { formatSheetNumber } from "./answerSheet";
import type { summarizeReview } from "./sheetReview";

const sheetWarningLabels: Record<string, string> = {
  QR_MISSING: "Nie odczytano kodu QR. Upewnij się, że to karta tego arkusza.",
  LOW_RESOLUTION:
    "Zdjęcie ma małą rozdzielczość. Przy wątpliwościach zrób zdjęcie z bliższej odległości.",
  SKEWED: "Karta jest mocno przekrzywiona. Sprawdź odczyt uważnie.",
};

interface ReviewSummaryProps {
  summary: ReturnType<typeof summarizeReview>;
  maxPoints: number;
  warnings: readonly string[] | undefined;
  duplicate: boolean | undefined;
}

/** The result with the teacher's decisions so far, and the warnings about the photo. */
export function ReviewSummary(props: ReviewSummaryProps) {
  const { summary, maxPoints, warnings = [], duplicate } = props;
  const { score, percent, proposed, unresolved } = summary;
  return (
    <div className="review-sum">
      {duplicate && (
        <p className="note info">
          <Icon name="Info" />
          To zdjęcie było już sprawdzone. Pokazujemy zapisany wcześniej wynik.
        </p>
      )}
      {warnings.map((code) => (
        <p key={code} className="note">
          <Icon name="AlertTriangle" />
          {ownEntry(sheetWarningLabels, code) ?? code}
        </p>
      ))}
      <dl aria-live="polite">
        <div>
          <dt>Wynik</dt>
          <dd>{`${formatSheetNumber(score)} / ${formatSheetNumber(maxPoints)} pkt`}</dd>
        </div>
        <div>
          <dt>Procent</dt>
          <dd>{`${formatSheetNumber(percent)}%`}</dd>
        </div>
        <div className="proposed">
          <dt>Proponowana ocena</dt>
          <dd>{proposed ?? "—"}</dd>
        </div>
      </dl>
      {unresolved > 0 && (
        <p className="note review-unresolved">
          <Icon name="CircleHelp" />
          {unresolved === 1
            ? "Rozstrzygnij 1 odpowiedź oznaczoną znakiem zapytania."
            : `Rozstrzygnij ${unresolved} odpowiedzi oznaczone znakiem zapytania.`}
        </p>
      )}
    </div>
  );
}
