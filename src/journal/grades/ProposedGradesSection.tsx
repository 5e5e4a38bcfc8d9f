import { useState } from "react";
import { WaitingForms } from "../../core/forms/WaitingForms";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAnchor } from "../../core/kit/useAnchor";
import { DataTable } from "../../core/lists/DataTable";
import { LoadedList } from "../../core/lists/LoadedList";
import { useAction } from "../../core/loading/useAction";
import type { Pupil } from "../../core/school/bootstrap";
import { useSchool } from "../../core/school/SchoolContext";
import { AcknowledgeButton } from "./AcknowledgeButton";
import { ProposedGradeDialog } from "./ProposedGradeDialog";
import { ProposedGradeRow } from "./ProposedGradeRow";
import { isPredictedAs, type ProposedGrade, predictedGradesId } from "./predictedGrades";
import type { ProposedGrades } from "./useProposedGrades";
import { WithdrawProposedGradeDialog } from "./WithdrawProposedGradeDialog";
import "./ProposedGradesSection.css";

interface ProposedGradesSectionProps {
  proposed: ProposedGrades;
  classId: string;
  pupils: readonly Pupil[];
  /** Whether the user can enter predicted grades. */
  staff: boolean;
}

type OpenDialog =
  | { kind: "add" }
  | { kind: "change"; grade: ProposedGrade }
  | { kind: "withdraw"; grade: ProposedGrade };

export function ProposedGradesSection(props: ProposedGradesSectionProps) {
  const { proposed, classId, pupils, staff } = props;
  const { b } = useSchool();
  const [dialog, setDialog] = useState<OpenDialog>();
  const acknowledging = useAction();

  const parent = b.user.role === "PARENT";
  const error = acknowledging.error || proposed.error;
  const rows = (proposed.items ?? []).filter(
    (grade) => (!classId || grade.classId === classId) && (staff || grade.status === "PUBLISHED"),
  );
  // The parents' start page links directly to this section.
  useAnchor(predictedGradesId, rows.length > 0);
  if (!staff && !error && !rows.length) return null;

  const close = () => {
    setDialog(undefined);
    // Refresh even if nothing was saved: the response may have been lost, or the server may have
    // rejected an old version.
    void proposed.refresh();
  };

  const staffActions = (grade: ProposedGrade) =>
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
  const parentAction = (grade: ProposedGrade) =>
    !grade.acknowledgedByMe && (
      <AcknowledgeButton grade={grade} action={acknowledging} refresh={proposed.refresh} />
    );

  return (
    <section
      id={predictedGradesId}
      className="card proposed-grades"
      aria-labelledby="proposed-grades-title"
    >
      <header>
        <div>
          <h2 id="proposed-grades-title">Oceny przewidywane</h2>
          <p className="lead">
            {staff
              ? "Przewidywane oceny śródroczne i roczne przekazywane rodzicom przed klasyfikacją. Ostateczną ocenę wpisuje się w module klasyfikacji."
              : "Informacja szkoły o przewidywanych ocenach przed klasyfikacją. Ostateczna ocena może się różnić."}
          </p>
        </div>
        {staff && (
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
      {staff && !classId && (
        <p className="note info">
          <Icon name="Info" />
          Wybierz klasę, aby wystawić oceny przewidywane.
        </p>
      )}
      <ErrorNotice error={error} />
      {staff && !dialog && (
        <WaitingForms
          of="predicted-grade"
          items={proposed.items}
          hasArrived={isPredictedAs}
          isNew={(id) => id === classId}
          onOpen={(grade) => setDialog(grade ? { kind: "change", grade } : { kind: "add" })}
        />
      )}
      <LoadedList
        quiet
        from={{ ...proposed, reload: proposed.refresh }}
        items={rows}
        empty="Brak ocen przewidywanych"
        emptyText={
          staff
            ? "Dodaj ocenę przewidywaną, aby rodzic otrzymał powiadomienie."
            : "Szkoła nie przekazała jeszcze ocen przewidywanych."
        }
      >
        {() => (
          <DataTable
            head={["Uczeń", "Przedmiot", "Okres", "Ocena", "Potwierdzenie rodzica"]}
            actions={staff || parent}
          >
            {rows.map((grade) => (
              <ProposedGradeRow
                key={grade.id}
                grade={grade}
                staff={staff}
                actions={staff ? staffActions(grade) : parent ? parentAction(grade) : undefined}
              />
            ))}
          </DataTable>
        )}
      </LoadedList>
      {dialog && dialog.kind !== "withdraw" && (
        <ProposedGradeDialog
          classId={classId}
          pupils={pupils}
          grade={dialog.kind === "change" ? dialog.grade : undefined}
          grades={proposed.items}
          onClose={close}
          onSaved={close}
        />
      )}
      {dialog?.kind === "withdraw" && (
        <WithdrawProposedGradeDialog grade={dialog.grade} onClose={close} onSaved={close} />
      )}
    </section>
  );
}
