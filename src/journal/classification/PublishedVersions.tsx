import { memo } from "react";
import { Icon } from "../../core/kit/Icon";
import { formatMoment } from "../../core/time/dates";
import {
  type ClassificationPublication,
  classificationResultText,
} from "./classificationStatement";
import "./PublishedVersions.css";

/** From this number of pupils on, the list is a whole class: no family has so many children. */
const MIN_CLASS_SIZE = 6;

interface PublishedVersionsProps {
  publications: readonly ClassificationPublication[];
  busy: boolean;
  onDownload: (publication: ClassificationPublication) => void;
}

export function PublishedVersions({ publications, busy, onDownload }: PublishedVersionsProps) {
  return (
    <section className="card published-versions">
      <h2>Opublikowane wersje</h2>
      <p className="muted">
        Zestawienie informuje o zatwierdzonych wpisach szkoły. Nie zastępuje świadectwa ani
        urzędowego arkusza ocen.
      </p>
      {!publications.length && <p>Nie opublikowano jeszcze żadnej wersji.</p>}
      {publications.map((publication) => {
        const { id, sequence, sha256, snapshot } = publication;
        // In the device's time zone.
        const publishedAt = formatMoment(snapshot.publishedAt, { timeZone: undefined });
        return (
          <details key={id} open={sequence === publications[0]?.sequence}>
            <summary id={`version-${id}`}>
              <Icon name="ChevronDown" size={18} />
              {`Wersja ${sequence} · ${publishedAt}`}
            </summary>
            <p className="muted">
              {"Podstawa publikacji: "}
              <span translate="no">{snapshot.councilReference}</span>
            </p>
            <div
              className={
                snapshot.students.length < MIN_CLASS_SIZE
                  ? "published-pupils"
                  : "published-pupils whole-class"
              }
            >
              {snapshot.students.map((pupil) => (
                <PublishedPupil key={pupil.id} pupil={pupil} />
              ))}
            </div>
            <button
              type="button"
              className="button"
              aria-describedby={`version-${id}`}
              disabled={busy}
              onClick={() => onDownload(publication)}
            >
              <Icon name="Download" size={18} />
              Pobierz zestawienie JSON
            </button>
            <small className="published-digest">
              {"SHA-256 treści zestawienia (snapshot): "}
              <code translate="no">{sha256}</code>
            </small>
          </details>
        );
      })}
    </section>
  );
}

type PublishedPupilProps = {
  pupil: ClassificationPublication["snapshot"]["students"][number];
};

const PublishedPupil = memo(function PublishedPupil({ pupil }: PublishedPupilProps) {
  return (
    <section>
      <h3 translate="no">{pupil.name}</h3>
      <dl>
        {pupil.subjects.map((subject) => {
          const { id, name, mode, result, description } = subject;
          const isInWords = mode === "DESCRIPTIVE" && result === "GRADE";
          return (
            <div key={id} className={isInWords ? "in-words" : undefined}>
              <dt>{name}</dt>
              <dd>
                <b translate={isInWords ? "no" : undefined}>
                  {classificationResultText(subject, mode)}
                </b>
                {description && !isInWords && (
                  <p className="written" translate="no">
                    {description}
                  </p>
                )}
              </dd>
            </div>
          );
        })}
      </dl>
    </section>
  );
});
