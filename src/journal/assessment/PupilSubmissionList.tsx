import { Avatar } from "../../core/kit/Avatar";
import { Tabs } from "../../core/kit/Tabs";
import { LoadedList } from "../../core/lists/LoadedList";
import type { Loaded } from "../../core/loading/useLoad";
import { useUiWord } from "../../core/translation/useUiWord";
import {
  type AssignmentReview,
  filterSubmissions,
  isReviewed,
  type PupilSubmission,
  type ReviewFilter,
  reviewFilters,
  type Submission,
  scoreText,
} from "./assignmentReview";
import "./PupilSubmissionList.css";

interface PupilSubmissionListProps {
  from: Loaded<AssignmentReview>;
  pupils: readonly PupilSubmission[];
  /** The highest score. */
  points: number;
  filter: ReviewFilter;
  onFilter: (filter: ReviewFilter) => void;
  onOpen: (pupil: PupilSubmission) => void;
}

export const reviewButtonId = ({ id }: PupilSubmission) => `review-${id}`;

export function PupilSubmissionList(props: PupilSubmissionListProps) {
  const { from, pupils, points, filter, onFilter, onOpen } = props;
  const toReview = useUiWord(reviewFilters.toReview, "Prace do sprawdzenia");
  return (
    <section className="card pupil-submissions" aria-label="Prace uczniów">
      <Tabs
        label="Pokaż prace"
        tabs={{ ...reviewFilters, toReview }}
        value={filter}
        onValue={onFilter}
      />
      <LoadedList from={from} items={filterSubmissions(pupils, filter)} hidesError>
        {(shown) => (
          <ul>
            {shown.map((pupil) => (
              <li key={pupil.id}>
                <Avatar name={pupil.name} />
                <div>
                  <b translate="no">{pupil.name}</b>
                  <p className={hasScore(pupil) ? "reviewed-score" : "muted"}>
                    {statusText(pupil.submission, points)}
                  </p>
                </div>
                {pupil.submission && (
                  <button
                    type="button"
                    id={reviewButtonId(pupil)}
                    className={isReviewed(pupil.submission) ? "button" : "button waiting"}
                    onClick={() => onOpen(pupil)}
                  >
                    {isReviewed(pupil.submission) ? "Zobacz" : "Sprawdź"}
                    <span className="visually-hidden" translate="no">{` ${pupil.name}`}</span>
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

const hasScore = ({ submission }: PupilSubmission) => submission && isReviewed(submission);

function statusText(submission: Submission | undefined, points: number): string {
  if (!submission) return "Jeszcze nie oddano";
  if (!isReviewed(submission)) return "Czeka na informację zwrotną";
  return scoreText(submission, points);
}
