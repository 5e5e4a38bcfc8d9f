import { Avatar } from "../../core/kit/Avatar";
import { Tabs } from "../../core/kit/Tabs";
import { LoadedList } from "../../core/lists/LoadedList";
import type { Loaded } from "../../core/loading/useLoad";
import {
  type AssignmentReview,
  isReviewed,
  type PupilWork,
  type ReviewFilter,
  reviewFilters,
  type Submission,
  scoreText,
  worksOf,
} from "./assignmentReview";
import "./PupilWorkList.css";

interface PupilWorkListProps {
  from: Loaded<AssignmentReview>;
  works: readonly PupilWork[];
  /** The highest score. */
  points: number;
  filter: ReviewFilter;
  onFilter: (filter: ReviewFilter) => void;
  onOpen: (work: PupilWork) => void;
}

export const workButtonId = ({ id }: PupilWork) => `work-${id}`;

export function PupilWorkList(props: PupilWorkListProps) {
  const { from, works, points, filter, onFilter, onOpen } = props;
  return (
    <section className="card pupil-works" aria-label="Prace uczniów">
      <Tabs label="Pokaż prace" tabs={reviewFilters} value={filter} onValue={onFilter} />
      <LoadedList from={from} items={worksOf(works, filter)} quiet>
        {(shown) => (
          <ul>
            {shown.map((work) => (
              <li key={work.id}>
                <Avatar name={work.name} />
                <div>
                  <b translate="no">{work.name}</b>
                  <p className={hasScore(work) ? "work-score" : "muted"}>
                    {workState(work.submission, points)}
                  </p>
                </div>
                {work.submission && (
                  <button
                    type="button"
                    id={workButtonId(work)}
                    className={isReviewed(work.submission) ? "button" : "button waiting"}
                    onClick={() => onOpen(work)}
                  >
                    {isReviewed(work.submission) ? "Zobacz" : "Sprawdź"}
                    <span className="visually-hidden" translate="no">{` ${work.name}`}</span>
                  </button>
                )}
              </li>
            ))}
          </ul>
        )}
      </LoadedList>
    </section>
  );
}

const hasScore = ({ submission }: PupilWork) => submission && isReviewed(submission);

function workState(submission: Submission | undefined, points: number): string {
  if (!submission) return "Jeszcze nie oddano";
  if (!isReviewed(submission)) return "Czeka na informację zwrotną";
  return scoreText(submission, points);
}
