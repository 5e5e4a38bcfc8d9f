import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { useSchool } from "../../core/school/SchoolContext";
import { AnswerKey } from "./AnswerKey";
import {
  type AnswerSheet,
  formatSheetNumber,
  type SheetDetail,
  type SheetResult,
} from "./answerSheet";
import { CheckedSheets } from "./CheckedSheets";
import { SheetCaptureDialog } from "./SheetCaptureDialog";
import { downloadSheetPdf, downloadSheetResults, sheetCopies } from "./sheetDownloads";
import "./AnswerSheetDetail.css";

interface AnswerSheetDetailProps {
  sheetId: string;
  onBack: () => void;
}

/** One answer sheet: printing it, the results read from photos, and the answer key. */
export function AnswerSheetDetail({ sheetId, onBack }: AnswerSheetDetailProps) {
  const { toast } = useSchool();
  const detail = useLoad<SheetDetail>(apiPath`/paper/sheets/${sheetId}`, {
    on: ["vs:school"],
    onFailure: "keep",
  });
  /** Defined while the dialog is open. With a result, the dialog shows that result for review. */
  const [capture, setCapture] = useState<{ result?: SheetResult }>();
  const download = useAction();

  if (!detail.data) {
    return detail.loading ? (
      <LoadingState />
    ) : (
      <div className="sheet-missing">
        <ErrorNotice error={detail.error} />
        <button type="button" className="button" onClick={onBack}>
          Wróć do listy
        </button>
      </div>
    );
  }

  const { sheet, roster, results, gradeScale, canGrade } = detail.data;
  const copies = sheetCopies(roster.length);
  const downloads = [
    {
      icon: "Printer",
      label: "Arkusz z kartą odpowiedzi",
      save: () => downloadSheetPdf(sheetId, "all"),
    },
    {
      icon: "Users",
      label: `Karty dla klasy (${copies})`,
      save: () => downloadSheetPdf(sheetId, "sheet", copies),
    },
    { icon: "FileText", label: "Same zadania", save: () => downloadSheetPdf(sheetId, "test") },
    ...(results.length
      ? [{ icon: "Download", label: "Wyniki CSV", save: () => downloadSheetResults(sheetId) }]
      : []),
  ];

  return (
    <>
      <button type="button" className="button text sheet-back" onClick={onBack}>
        <Icon name="ArrowLeft" size={18} />
        Wszystkie karty
      </button>
      <PageHead
        overline={`${capitals[sheet.category]} · KLASA ${sheet.className}`}
        title={sheet.title}
        plainTitle
        text={factsOf(sheet)}
      />
      <ErrorNotice error={detail.error} />
      <div className="sheet-page">
        <section className="card sheet-print">
          <h2>Wydruk</h2>
          <div>
            {downloads.map(({ icon, label, save }) => (
              <button
                key={icon}
                type="button"
                className="button"
                disabled={download.busy}
                onClick={() => download.run(save)}
              >
                <Icon name={icon} size={18} />
                {label}
              </button>
            ))}
          </div>
          <p className="muted">
            Drukuj w skali 100% (bez dopasowania do strony). Uczeń wpisuje imię i nazwisko oraz
            zamalowuje swój numer z dziennika.
          </p>
          <ErrorNotice error={download.error} />
        </section>
        <section className="card sheet-check">
          <div>
            <h2>Sprawdzanie kart</h2>
            <p>
              Połóż kartę na płaskiej, jasnej powierzchni i zrób zdjęcie z góry tak, aby były
              widoczne wszystkie cztery czarne narożniki i kod QR.
            </p>
          </div>
          <button type="button" className="button primary" onClick={() => setCapture({})}>
            <Icon name="Camera" />
            Sprawdź kartę ze zdjęcia
          </button>
        </section>
        <CheckedSheets results={results} onOpen={(result) => setCapture({ result })} />
        <AnswerKey sheet={sheet} />
      </div>
      {capture && (
        <SheetCaptureDialog
          sheet={sheet}
          roster={roster}
          scale={gradeScale}
          canGrade={canGrade}
          result={capture.result}
          onClose={() => {
            setCapture(undefined);
            void detail.reload();
          }}
          onSaved={() => toast("Ocena została zapisana w dzienniku.")}
        />
      )}
    </>
  );
}

const capitals = { Kartkówka: "KARTKÓWKA", Sprawdzian: "SPRAWDZIAN" };

const factsOf = (sheet: AnswerSheet) =>
  [
    sheet.subject,
    sheet.variant && `Wariant ${sheet.variant}`,
    `${sheet.questionCount} zadań zamkniętych`,
    sheet.openCount > 0 && `${sheet.openCount} zadań otwartych`,
    `${formatSheetNumber(sheet.maxPoints)} pkt`,
    `wersja karty ${sheet.versionHash8}`,
  ]
    .filter(Boolean)
    .join(" · ");
