import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { ProgressBar } from "../../core/kit/ProgressBar";
import { useAction } from "../../core/loading/useAction";
import { formatSheetNumber, formatSheetTimestamp, type SheetSummary } from "./answerSheet";
import { downloadSheetPdf } from "./sheetDownloads";

interface AnswerSheetRowProps {
  sheet: SheetSummary;
  /** Whether it is the first sheet with results that the teacher has to approve. */
  isNext: boolean;
  onOpen: () => void;
}

export function AnswerSheetRow({ sheet, isNext, onOpen }: AnswerSheetRowProps) {
  const { title, category, subject, className, questionCount, openCount, maxPoints } = sheet;
  const { graded = 0, results = 0 } = sheet;
  const download = useAction();
  const titleId = `sheet-${sheet.id}`;
  return (
    <li className={isNext ? "sheet-row next" : "sheet-row"}>
      <div className="sheet-name">
        <h2 id={titleId} translate="no">
          {title}
        </h2>
        <span>{`${subject} · klasa ${className}`}</span>
      </div>
      <ul className="sheet-tags">
        <li>{category}</li>
        <li>{`${questionCount} zadań zamkniętych`}</li>
        {openCount > 0 && <li>{`${openCount} otwartych`}</li>}
        <li>{`${formatSheetNumber(maxPoints)} pkt`}</li>
        <li>{`wersja ${sheet.versionHash8}`}</li>
      </ul>
      <div className="sheet-done">
        <span>
          {`${graded} ocen zatwierdzonych z ${results} sprawdzonych kart · ${formatSheetTimestamp(sheet.createdAt)}`}
        </span>
        {isNext && <ProgressBar value={graded} max={results} />}
      </div>
      <button
        type="button"
        className="button text quiet"
        aria-describedby={titleId}
        disabled={download.busy}
        onClick={() => download.run(() => downloadSheetPdf(sheet.id, "all"))}
      >
        <Icon name="Download" size={18} />
        PDF
      </button>
      <button
        type="button"
        className={isNext ? "button primary" : "button text"}
        aria-describedby={titleId}
        onClick={onOpen}
      >
        Sprawdzaj karty
        {!isNext && <Icon name="ArrowRight" size={18} />}
      </button>
      <ErrorNotice error={download.error} />
    </li>
  );
}
