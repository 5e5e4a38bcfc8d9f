import { Icon } from "../../core/kit/Icon";
import { type LessonLabFormat, lessonLabFormats } from "./lessonLabFormats";

interface FormatGalleryProps {
  chosen: LessonLabFormat;
  onChoose: (format: LessonLabFormat) => void;
  onNext: () => void;
}

export function FormatGallery({ chosen, onChoose, onNext }: FormatGalleryProps) {
  return (
    <>
      <div className="lab-formats">
        {lessonLabFormats.map((format) => {
          const isChosen = format.id === chosen.id;
          return (
            <button
              key={format.id}
              type="button"
              className={`lab-format ${format.tone}`}
              aria-pressed={isChosen}
              onClick={() => onChoose(format)}
            >
              <span className="lab-icon">
                <Icon name={format.icon} size={28} />
              </span>
              <b>{format.title}</b>
              <span>{format.description}</span>
              <em>
                <span>{isChosen ? "Wybrano" : "Wybierz format"}</span>
                <Icon name={isChosen ? "CheckCircle2" : "ArrowRight"} size={isChosen ? 18 : 14} />
              </em>
            </button>
          );
        })}
      </div>
      <footer className="lab-next">
        <p>Szablon porządkuje materiał. Treść i decyzje należą do Ciebie.</p>
        <button type="button" className="button primary" onClick={onNext}>
          Dalej: mój pomysł
        </button>
      </footer>
    </>
  );
}
