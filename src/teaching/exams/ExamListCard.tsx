import { Link } from "react-router";
import { Options } from "../../core/forms/Options";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { GrowingList } from "../../core/lists/GrowingList";
import type { Loaded } from "../../core/loading/useLoad";
import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { ExamRow } from "./ExamRow";
import type { ExamList, ExamSummary } from "./exam";
import { type ExamView, examFilters, passesExamFilter } from "./examViews";

interface ExamListCardProps {
  from: Loaded<ExamList>;
  view: ExamView;
  filter: string;
  onFilter: (filter: string) => void;
  onOpen: (examId: string) => void;
  onEditGradeScale: () => void;
}

const figures: readonly [label: string, counts: (exam: ExamSummary) => boolean][] = [
  ["Teraz otwarte", ({ state }) => state === "OPEN"],
  ["Przed Tobą", ({ state }) => state === "UPCOMING"],
  ["Udostępnione wyniki", ({ resultsReleased }) => resultsReleased],
];

export function ExamListCard(props: ExamListCardProps) {
  const { from, view, filter, onFilter, onOpen, onEditGradeScale } = props;
  const { role } = useSchool().b.user;
  const { items = [], limited } = from.data ?? {};
  const shown = items.filter((exam) => passesExamFilter(exam, filter));

  return (
    <section className="card" aria-label="Sprawdziany">
      <header className="exams-head">
        <ul className="exams-figures">
          {figures.map(([label, counts]) => (
            <li key={label}>
              <b>{items.filter(counts).length}</b> {label}
            </li>
          ))}
        </ul>
        <label className="exams-filter">
          <span aria-hidden="true">Widok</span>
          <select
            aria-label="Widok sprawdzianów"
            value={filter}
            onChange={(event) => onFilter(event.target.value)}
          >
            <Options of={examFilters} />
          </select>
        </label>
        <button
          type="button"
          className="button exams-refresh"
          disabled={from.busy}
          onClick={from.reload}
        >
          <Icon name="RefreshCw" size={18} />
          <span>Odśwież</span>
        </button>
        {leadershipRoles.includes(role) && (
          <button type="button" className="button" onClick={onEditGradeScale}>
            <Icon name="SlidersHorizontal" size={18} />
            Skala ocen
          </button>
        )}
        {view === "teacher" && (
          <Link className="button text" to="/app/questionbank">
            Gotowe materiały
          </Link>
        )}
      </header>
      <ErrorNotice error={from.error} />
      {limited && <p className="note info">Lista obejmuje 200 ostatnich sprawdzianów.</p>}
      {from.loading ? (
        <LoadingState />
      ) : shown.length ? (
        <GrowingList items={shown}>
          {(exam) => <ExamRow exam={exam} view={view} onOpen={() => onOpen(exam.id)} />}
        </GrowingList>
      ) : (
        from.data && (
          <EmptyState
            title="Tu pojawią się sprawdziany online"
            text={
              view === "teacher"
                ? "Zatwierdź materiał zawierający pytania wyboru, a następnie zaplanuj sesję dla klasy."
                : "Nauczyciel udostępni termin i instrukcję w tym miejscu."
            }
          >
            {items.length > 0 && (
              <button type="button" className="button" onClick={() => onFilter("all")}>
                Pokaż wszystkie
              </button>
            )}
          </EmptyState>
        )
      )}
    </section>
  );
}
