import { useState } from "react";
import { Modal } from "../../core/kit/Modal";
import { useAction } from "../../core/loading/useAction";
import type { GradeScale } from "../exams/gradeScale";
import type { AnswerSheet, ScanResponse, SheetPupil, SheetResult } from "./answerSheet";
import { SheetCapture } from "./SheetCapture";
import { SheetReviewPanel } from "./SheetReviewPanel";
import { sendSheetPhoto, takeSheetPhoto } from "./sendSheetPhoto";

interface SheetCaptureDialogProps {
  sheet: AnswerSheet;
  roster: readonly SheetPupil[];
  scale: GradeScale;
  canGrade: boolean;
  /**
   * A result that the teacher still has to review. Without one, the dialog starts with the camera.
   */
  result?: SheetResult;
  onClose: () => void;
  onSaved: () => void;
}

type ScanToReview = Pick<ScanResponse, "result" | "warnings"> & Partial<ScanResponse>;

/** Handles one photo after another: the teacher reviews each before the next. */
export function SheetCaptureDialog(props: SheetCaptureDialogProps) {
  const { sheet, result, onClose, onSaved, ...reviewProps } = props;
  const [scanToReview, setScanToReview] = useState<ScanToReview | undefined>(
    result && { result, warnings: result.warnings },
  );
  const [queue, setQueue] = useState<readonly File[]>([]);
  const [saved, setSaved] = useState(0);
  const scan = useAction();

  async function read(choose: () => Promise<Blob | undefined>): Promise<boolean> {
    const scanned = await scan.run(async () => {
      const photo = await choose();
      return photo && sendSheetPhoto(sheet.id, photo);
    });
    if (!scanned?.result) return false;
    setScanToReview(scanned.result);
    return true;
  }

  async function readNext() {
    const [photo] = queue;
    if (await read(async () => photo)) setQueue((left) => left.slice(1));
  }

  if (scanToReview) {
    const closeReview = () => setScanToReview(undefined);
    // A graded result has no button that leads to the remaining photos, so closing it does.
    const isGraded = scanToReview.result.status === "GRADED";
    const close = isGraded && queue.length > 0 ? closeReview : onClose;
    return (
      <Modal key="review" wide title="Sprawdź odczyt karty" onClose={close}>
        <SheetReviewPanel
          key={scanToReview.result.id}
          {...reviewProps}
          {...scanToReview}
          sheet={sheet}
          onUpdated={(result) => setScanToReview({ ...scanToReview, result })}
          onGraded={() => {
            setSaved(saved + 1);
            onSaved();
            closeReview();
          }}
          onNext={closeReview}
        />
      </Modal>
    );
  }
  return (
    <Modal
      key="capture"
      wide
      title="Zdjęcie karty odpowiedzi"
      onClose={() => {
        if (!scan.busy) onClose();
      }}
    >
      <SheetCapture
        busy={scan.busy}
        error={scan.error}
        saved={saved}
        queue={queue}
        onPhoto={(photo) => read(async () => photo)}
        onCamera={(fromGallery) => read(() => takeSheetPhoto(fromGallery))}
        onQueue={(photos) => {
          const isTooMany = photos.length > MAX_PHOTOS;
          scan.showError(isTooMany ? "Wybierz maksymalnie 8 zdjęć w jednej serii." : "");
          if (!isTooMany) setQueue(photos);
        }}
        onNext={readNext}
        onSkip={() => {
          setQueue(queue.slice(1));
          scan.showError("");
        }}
      />
    </Modal>
  );
}

const MAX_PHOTOS = 8;
