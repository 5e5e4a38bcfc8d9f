import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { isNativeApp } from "../../core/phone/platform";
import { PhotoButton } from "./PhotoButton";
import "./SheetCapture.css";

interface SheetCaptureProps {
  /** Whether a photo is being read. */
  busy: boolean;
  error: string;
  /** The number of grades saved since the dialog opened. */
  saved: number;
  queue: readonly File[];
  onPhoto: (photo: File) => void;
  /** In the phone app: opens the camera or the gallery. */
  onCamera: (fromGallery: boolean) => void;
  onQueue: (photos: File[]) => void;
  onNext: () => void;
  onSkip: () => void;
}

const tips: readonly { icon: IconName; tip: string }[] = [
  { icon: "Expand", tip: "Cała karta w kadrze, widoczne cztery czarne narożniki." },
  { icon: "Camera", tip: "Zdjęcie z góry, bez cienia telefonu na karcie." },
  { icon: "Lightbulb", tip: "Dobre światło, karta płasko na stole." },
];

/**
 * Lets the teacher take or choose a photo. The primary button is always the next step.
 */
export function SheetCapture(props: SheetCaptureProps) {
  const { busy, error, saved, queue, onPhoto, onCamera, onQueue, onNext, onSkip } = props;
  const isSeries = queue.length > 0;
  const photoButtonClass = isSeries ? "button" : "button primary";
  return (
    <div className="modal-body sheet-scan">
      <div className={busy ? "scan-stage busy" : "scan-stage"}>
        <ul className="scan-tips">
          {tips.map(({ icon, tip }) => (
            <li key={icon}>
              <Icon name={icon} />
              {tip}
            </li>
          ))}
        </ul>
        {busy && (
          <p className="scan-busy" role="status">
            <span className="spinner" />
            Odczytuję zaznaczenia…
          </p>
        )}
      </div>
      <div className="scan-side">
        {saved > 0 && (
          <p className="success scan-saved">
            <Icon name="CheckCheck" />
            {`Zapisane oceny w tej serii: ${saved}. Możesz sprawdzić następną kartę.`}
          </p>
        )}
        {isSeries && (
          <div className="scan-queue">
            <h3>{`Zdjęcia do sprawdzenia: ${queue.length}`}</h3>
            <ol aria-hidden="true">
              {queue.map((photo, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may be chosen twice.
                <li key={`${photo.name}:${index}`} />
              ))}
            </ol>
            <p>Każda karta przechodzi osobną weryfikację przed wpisaniem oceny.</p>
          </div>
        )}
        <ErrorNotice error={error} />
        <p className="scan-note">
          <Icon name="ShieldCheck" size={18} />
          Zdjęcie jest przetwarzane tylko w pamięci serwera i nie jest zapisywane. Zapisujemy
          odczytane odpowiedzi, punkty i skrót kontrolny zdjęcia.
        </p>
        <div className={isSeries ? "scan-next series" : "scan-next"}>
          {isSeries && (
            <>
              <button
                type="button"
                className="button primary"
                data-initial-focus
                disabled={busy}
                onClick={onNext}
              >
                <Icon name="ScanLine" />
                Odczytaj kolejną kartę
              </button>
              <button type="button" className="button" disabled={busy} onClick={onSkip}>
                Pomiń zdjęcie
              </button>
            </>
          )}
          {isNativeApp ? (
            <>
              <button
                type="button"
                className={photoButtonClass}
                disabled={busy}
                onClick={() => onCamera(false)}
              >
                <Icon name="Camera" />
                {busy ? "Sprawdzam kartę…" : "Zrób zdjęcie"}
              </button>
              <button
                type="button"
                className="button"
                disabled={busy}
                onClick={() => onCamera(true)}
              >
                <Icon name="ImagePlus" size={18} />
                Wybierz z galerii
              </button>
            </>
          ) : (
            <PhotoButton
              className={photoButtonClass}
              icon="Camera"
              label={busy ? "Sprawdzam kartę…" : "Wybierz zdjęcie karty"}
              disabled={busy}
              onPhotos={([photo]) => photo && onPhoto(photo)}
            />
          )}
          <PhotoButton
            className="button"
            icon="Files"
            label="Dodaj serię zdjęć"
            many
            disabled={busy || isSeries}
            onPhotos={onQueue}
          />
        </div>
      </div>
    </div>
  );
}
