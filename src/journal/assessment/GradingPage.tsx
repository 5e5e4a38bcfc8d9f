import { Link } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { hasKeptInput } from "../../core/forms/keptInput";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolYearStart, warsawToday } from "../../core/time/dates";
import type { Assignment } from "../records/recordRules";
import type { SchoolRecord } from "../records/schoolRecord";
import { AssignmentGrading } from "./AssignmentGrading";
import { AssignmentSummary } from "./AssignmentSummary";
import {
  type AssignmentReview,
  feedbackDraftKey,
  firstToReview,
  type ReviewFilter,
  type Submission,
} from "./assignmentReview";
import "./GradingPage.css";

/** Teaching staff review the submissions for one assignment here. */
export function GradingPage() {
  const { b } = useSchool();
  return teachingStaffRoles.includes(b.user.role) ? (
    <TeacherGrading />
  ) : (
    <EmptyState
      title="Pracownia nauczyciela"
      text="Twoje oceny i informacje zwrotne znajdziesz w oddanych pracach."
    />
  );
}

interface Filters {
  /** Undefined until the user chooses one. */
  assignment: string | undefined;
  submissions: ReviewFilter;
}

interface ToReview {
  items: SchoolRecord<Assignment>[];
  first?: SchoolRecord<Assignment>;
}

function TeacherGrading() {
  const { b } = useSchool();
  const { filters, change } = useFilters<Filters>({
    assignment: undefined,
    submissions: "all",
  });
  const assignments = useLoad<ToReview>("assignments-to-review", {
    async read(signal) {
      const [{ items = [] }, submissions] = await Promise.all([
        apiJson<{ items: SchoolRecord<Assignment>[] }>("/records/assignments", { signal }),
        // If this request fails, the page can still open with the first assignment.
        apiJson<{ items: Submission[] }>("/records/submissions", { signal }).catch(() => undefined),
      ]);
      // Work that nobody reviewed last year would otherwise come first all this year.
      const yearStart = schoolYearStart(warsawToday());
      const ofThisYear = submissions?.items.filter(({ createdAt }) => createdAt >= yearStart) ?? [];
      const first = firstToReview(items, ofThisYear, {
        teacherId: b.user.id,
        hasUnsentFeedback: ({ id }) => hasKeptInput(b.user.id, feedbackDraftKey(id)),
      });
      return { items, first };
    },
  });
  const { items, first } = assignments.data ?? { items: [] };
  const assignment =
    filters.assignment === undefined ? first : items.find(({ id }) => id === filters.assignment);
  const review = useLoad<AssignmentReview>(
    assignment && apiPath`/assessment/review/${assignment.id}`,
    { on: ["vs:school"], onFailure: "keep" },
  );

  const className = (classId: string) => b.classes.find(({ id }) => id === classId)?.name ?? "";
  const choices = items.map(({ id, classId, data }) => ({
    value: id,
    label: `${data.title} · ${className(classId)}`,
    untranslated: true,
  }));

  return (
    <>
      <PageHead
        title="Pracownia oceniania"
        text="Każda praca zasługuje na uważną informację zwrotną."
      >
        <Link className="button icon-on-phone" to="/app/assignments">
          <Icon name="ClipboardCheck" />
          Zarządzaj zadaniami
        </Link>
      </PageHead>
      <LoadedPart from={assignments}>
        {() => (
          <section className="card assignment-card">
            <Field
              label="Zadanie"
              choices={[{ value: "", label: "Wybierz zadanie" }, ...choices]}
              value={assignment?.id ?? ""}
              onValue={(assignment) => change({ assignment })}
            />
            {assignment && <AssignmentSummary assignment={assignment.data} review={review.data} />}
          </section>
        )}
      </LoadedPart>
      {assignment && (
        <AssignmentGrading
          key={assignment.id}
          assignment={assignment}
          review={review}
          filter={filters.submissions}
          onFilter={(submissions) => change({ submissions })}
        />
      )}
    </>
  );
}
