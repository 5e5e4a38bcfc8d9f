import { useState } from "react";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAnchor } from "../../core/kit/useAnchor";
import { DataTable } from "../../core/lists/DataTable";
import { LoadedList } from "../../core/lists/LoadedList";
import { useAction } from "../../core/loading/useAction";
import type { Pupil } from "../../core/school/bootstrap";
import { useSchool } from "../../core/school/SchoolContext";
import { AcknowledgeButton } from "./AcknowledgeButton";
import { PredictedGradeDialog } from "./PredictedGradeDialog";
import { PredictedGradeRow } from "./PredictedGradeRow";
import { isSentPredictedGrade, type PredictedGrade, predictedGradesId } from "./predictedGrades";
import type { PredictedGrades } from "./usePredictedGrades";
import { WithdrawPredictedGradeDialog } from "./WithdrawPredictedGradeDialog";
import "./PredictedGradesSection.css";

interface PredictedGradesSectionProps {
  predictedGrades: PredictedGrades;
  classId: string;
  /** The gradebook's filter, with which the first new grade starts. */
  subject: string;
  pupils: readonly Pupil[];
  /** Whether the user can enter predicted grades. */
  isStaff: boolean;
}

interface NewGradeStart {
  /** The gradebook's filter at that time. A new one replaces the rest. */
  filter: string;
  subject: string;
  period?: string;
}

type OpenDialog =
  | { kind: "add" }
  | { kind: "change"; grade: PredictedGrade }
  | { kind: "withdraw"; grade: PredictedGrade };

export function PredictedGradesSection(props: PredictedGradesSectionProps) {
  const { predictedGrades, classId, subject, pupils, isStaff } = props;
  const { b } = useSchool();
  const [dialog, setDialog] = useState<OpenDialog>();
  const ofFilter: NewGradeStart = { filter: subject, subject };
  // Teachers enter them for a whole class in a row, so the next one starts like the last.
  const [initial, setInitial] = useState(ofFilter);
  if (initial.filter !== subject) setInitial(ofFilter);
  const acknowledging = useAction();

  const isParent = b.user.role === "PARENT";
  const error = acknowledging.error || predictedGrades.error;
  const rows = (predictedGrades.items ?? []).filter(
    (grade) =>
      (!classId || grade.classId === classId) &&
      // A class has hundreds of them. What the teacher has just entered stays visible.
      (isStaff
        ? !subject || [subject, initial.subject].includes(grade.subject)
        : grade.status === "PUBLISHED"),
  );
  // The parents' start page links directly to this section.
  useAnchor(predictedGradesId, rows.length > 0);
  if (!isStaff && !error && !rows.length) return null;

  const close = () => {
    setDialog(undefined);
    // Reload even if nothing was saved: the response may have been lost, or the server may have
    // rejected an old version.
    void predictedGrades.reload();
  };

  const staffActions = (grade: PredictedGrade) =>
    grade.status === "PUBLISHED" && (
      <>
        <button
          type="button"
          className="button text"
          onClick={() => setDialog({ kind: "change", grade })}
        >
          <Icon name="Pencil" size={17} />
          Zmień
        </button>
        <button
          type="button"
          className="button text"
          onClick={() => setDialog({ kind: "withdraw", grade })}
        >
          <Icon name="Archive" size={17} />
          Wycofaj
        </button>
      </>
    );
  const parentAction = (grade: PredictedGrade) =>
    !grade.acknowledgedByMe && (
      <AcknowledgeButton grade={grade} action={acknowledging} reload={predictedGrades.reload} />
    );

  return (
    <section
      id={predictedGradesId}
      className="card predicted-grades"
      aria-labelledby="predicted-grades-title"
    >
      <header>
        <div>
          <h2 id="predicted-grades-title">Oceny przewidywane</h2>
          <p className="lead">
            {isStaff
              ? "Przewidywane oceny śródroczne i roczne przekazywane rodzicom przed klasyfikacją. Ostateczną ocenę wpisuje się w module klasyfikacji."
              : "Informacja szkoły o przewidywanych ocenach przed klasyfikacją. Ostateczna ocena może się różnić."}
          </p>
        </div>
        {isStaff && (
          <button
            type="button"
            className="button"
            disabled={!classId || !pupils.length}
            onClick={() => setDialog({ kind: "add" })}
          >
            <Icon name="Plus" />
            Dodaj ocenę przewidywaną
          </button>
        )}
      </header>
      {isStaff && !classId && (
        <p className="note info">
          <Icon name="Info" />
          Wybierz klasę, aby wystawić oceny przewidywane.
        </p>
      )}
      <ErrorNotice error={error} />
      {isStaff && !dialog && (
        <UnsentForms
          of="predicted-grade"
          items={predictedGrades.items}
          isSaved={isSentPredictedGrade}
          // An unsent new grade is stored under the id of its class.
          isNew={(id) => id === classId}
          onOpen={(grade) => setDialog(grade ? { kind: "change", grade } : { kind: "add" })}
        />
      )}
      <LoadedList
        hidesError
        from={predictedGrades}
        items={rows}
        empty="Brak ocen przewidywanych"
        emptyText={
          isStaff
            ? "Dodaj ocenę przewidywaną, aby rodzic otrzymał powiadomienie."
            : "Szkoła nie przekazała jeszcze ocen przewidywanych."
        }
      >
        {() => (
          <DataTable
            head={["Uczeń", "Przedmiot", "Okres", "Ocena", "Potwierdzenie rodzica"]}
            actions={isStaff || isParent}
          >
            {rows.map((grade) => (
              <PredictedGradeRow
                key={grade.id}
                grade={grade}
                isStaff={isStaff}
                actions={isStaff ? staffActions(grade) : isParent ? parentAction(grade) : undefined}
              />
            ))}
          </DataTable>
        )}
      </LoadedList>
      {dialog && dialog.kind !== "withdraw" && (
        <PredictedGradeDialog
          classId={classId}
          pupils={pupils}
          grade={dialog.kind === "change" ? dialog.grade : undefined}
          grades={predictedGrades.items}
          initial={initial}
          reload={predictedGrades.reload}
          onClose={close}
          onSaved={(sent) => {
            if (dialog.kind === "add") setInitial({ ...sent, filter: subject });
            setDialog(undefined);
          }}
        />
      )}
      {dialog?.kind === "withdraw" && (
        <WithdrawPredictedGradeDialog grade={dialog.grade} onClose={close} onSaved={close} />
      )}
    </section>
  );
}
