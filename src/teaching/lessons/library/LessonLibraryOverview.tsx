import { Link } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import { useLoad } from "../../../core/loading/useLoad";
import { useUiWord } from "../../../core/translation/useUiWord";
import type { LibraryOverview } from "../libraryTopic";
import { schoolLevelName, shortLevelName } from "../schoolLevels";
import { LibraryFigures } from "./LibraryFigures";
import "./LessonLibraryOverview.css";

interface LessonLibraryOverviewProps {
  /** The chosen class level; 0 for all. */
  level?: number;
  /** Called with the chosen level, or with 0 when the user clears it. */
  onLevel?: (level: number) => void;
  /** For a start screen: an invitation without the choice of a level. */
  compact?: boolean;
}

/**
 * Reserves the room on a start screen until the data has loaded, so that nothing below moves. Most of
 * the numbers have three digits.
 */
const placeholder: LibraryOverview = {
  totals: { topics: 100, lessons: 100, sets: 100, questions: 100, homework: 100 },
  grades: [],
};

/** Shows how much the library holds. The page works without it, so a failure only hides it. */
export function LessonLibraryOverview(props: LessonLibraryOverviewProps) {
  const { level = 0, onLevel, compact = false } = props;
  const { data, loading } = useLoad<LibraryOverview>("/assessment/library/overview", {
    onFailure: "silent",
  });
  const questionsLabel = useUiWord("Zadania", "Zadania w zestawach");
  const shown = compact && loading ? placeholder : data;
  if (!shown?.totals) return null;
  const { totals, grades = [] } = shown;
  return (
    <section
      className={compact ? "library-overview compact" : "library-overview"}
      aria-label="Gotowe materiały nauczyciela"
      aria-busy={loading}
    >
      {compact && <LessonInvitation />}
      <LibraryFigures
        inline={compact}
        figures={[
          { icon: "BookOpen", value: totals.topics, label: "Tematy" },
          { icon: "Presentation", value: totals.lessons, label: "Scenariusze" },
          { icon: "FileCheck2", value: totals.sets, label: "Kartkówki i sprawdziany" },
          { icon: "ClipboardList", value: totals.questions, label: questionsLabel },
          { icon: "NotebookPen", value: totals.homework, label: "Propozycje pracy domowej" },
        ]}
      />
      {!compact && (
        <>
          <fieldset className="library-levels" aria-label="Szybki wybór poziomu">
            {grades.map(({ grade, topics }) => (
              <button
                key={grade}
                type="button"
                title={schoolLevelName(grade)}
                aria-pressed={grade === level}
                onClick={() => onLevel?.(grade === level ? 0 : grade)}
              >
                <b>{shortLevelName(grade)}</b>
                <small>{`${topics} tematów`}</small>
              </button>
            ))}
          </fieldset>
          <p className="muted">
            Wybierz poziom, aby zobaczyć dostępne przedmioty i tematy. Zakres lekcji dostosuj do
            programu swojej klasy.
          </p>
        </>
      )}
    </section>
  );
}

function LessonInvitation() {
  return (
    <div className="lesson-invitation">
      <img src="/art/photos/classroom-1344.avif" width="1344" height="768" alt="" loading="lazy" />
      <div>
        <p className="eyebrow">PRZYGOTUJ DOBRĄ LEKCJĘ</p>
        <h2>Gotowe materiały na Twój dzień</h2>
        <p>Wybierz temat, przeczytaj scenariusz i dopasuj zadania do swojej klasy.</p>
      </div>
      <Link className="button text" to="/app/lekcje">
        <Icon name="Presentation" size={18} />
        Wybierz lekcję
      </Link>
      <Link className="button text" to="/app/questionbank">
        <Icon name="FileCheck2" size={18} />
        Wybierz sprawdzian
      </Link>
    </div>
  );
}
