import { useMemo, useState } from "react";
import { Link, useSearchParams } from "react-router";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { Icon } from "../../core/kit/Icon";
import { filterState } from "../../core/lists/keptFilters";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import { earlierClassIds } from "../../core/school/classesThisYear";
import { distinctPupils } from "../../core/school/distinctNames";
import { lastChosenChild } from "../../core/school/lastChosen";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolYearOf, schoolYearStart, warsawToday } from "../../core/time/dates";
import { useUiWord } from "../../core/translation/useUiWord";
import { hasSentContent } from "../records/hasSentContent";
import { GradebookFilterCard } from "./GradebookFilterCard";
import { GradebookTable } from "./GradebookTable";
import { GradeCorrectionDialog } from "./GradeCorrectionDialog";
import {
  filterGrades,
  type GradeRecord,
  gradebookRows,
  groupPredictedGrades,
} from "./gradebookRows";
import { gradeCorrectionPolicy } from "./gradeCorrectionPolicy";
import { PredictedGradesSection } from "./PredictedGradesSection";
import { usePredictedGrades } from "./usePredictedGrades";

export function GradebookPage() {
  const { b } = useSchool();
  const isStaff = teachingStaffRoles.includes(b.user.role);
  const entriesLabel = "Wpisywanie i korekta ocen";
  // Families can only read them.
  const entriesText = useUiWord(entriesLabel, isStaff ? entriesLabel : "Wpisy ocen");
  const policy = gradeCorrectionPolicy(b.school.settings);
  // Notifications link to the class of the child that they are about. If the child has left it
  // since, only the list of all classes still has its grades.
  const linkedClassId = useSearchParams()[0].get("class");
  const { filters, change } = useFilters(
    {
      classId: lastChosenChild(b)?.classIds[0] ?? b.classes[0]?.id ?? "",
      subject: "",
      from: "",
      to: "",
    },
    linkedClassId === null
      ? undefined
      : { classId: b.classes.find(({ id }) => id === linkedClassId)?.id ?? "" },
  );
  const [isCorrecting, setCorrecting] = useState(false);
  const { classId } = filters;

  const loaded = useLoad<{ items: GradeRecord[] }>("/records/grades", {
    onFailure: "keep",
    on: ["vs:school"],
  });
  const predictedGrades = usePredictedGrades({
    classId,
    isStaff,
    enabled: b.entitlements.accountType === "SCHOOL",
  });

  const grades = loaded.data?.items;
  const pupils = useMemo(
    () =>
      classId ? b.students.filter((pupil) => pupil.classIds.includes(classId)) : distinctPupils(b),
    [b, classId],
  );
  // Without a class or a day, one average would otherwise cover several school years.
  const since = classId || filters.from || filters.to ? "" : schoolYearStart(warsawToday());
  const shown = useMemo(
    () => filterGrades(grades ?? [], filters).filter(({ createdAt }) => createdAt >= since),
    [grades, filters, since],
  );
  const rows = useMemo(
    () => gradebookRows(pupils, shown, filters, policy),
    [pupils, shown, filters, policy],
  );
  const predictedByPupil = useMemo(() => {
    const hidden = since ? earlierClassIds(b, schoolYearOf(since)) : [];
    const current = predictedGrades.items?.filter((one) => !hidden.includes(one.classId));
    return groupPredictedGrades(current ?? [], filters);
  }, [predictedGrades.items, filters, b, since]);

  function endCorrection() {
    setCorrecting(false);
    // Reload even if the user only closed the dialog: if a response was lost, they must see that
    // the grade was saved and not enter it again.
    void loaded.reload();
  }

  return (
    <>
      <PageHead
        overline="KLASA W JEDNYM WIDOKU"
        title="Dziennik ocen"
        text="Oceny bieżące i klasyfikacja z zachowaniem informacji zwrotnej."
      >
        {isStaff && (
          <button
            type="button"
            className="button icon-on-phone"
            disabled={!grades}
            onClick={() => setCorrecting(true)}
          >
            <Icon name="Repeat2" />
            Wpisz poprawę oceny
          </button>
        )}
        <Link
          className={isStaff ? "button primary icon-on-phone" : "button icon-on-phone"}
          to="/app/grades"
          state={filterState({ classId, subject: filters.subject })}
        >
          <Icon name="Plus" />
          {entriesText}
        </Link>
      </PageHead>
      {isStaff && !isCorrecting && (
        <UnsentForms
          of="correction"
          items={grades}
          isSaved={hasSentContent}
          isNew={(id) => id === classId}
          onOpen={() => setCorrecting(true)}
        />
      )}
      <GradebookFilterCard filters={filters} onChange={change} grades={grades ?? []} />
      <LoadedPart from={loaded}>
        {() => (
          <GradebookTable
            rows={rows}
            predictedByPupil={predictedByPupil}
            policy={policy}
            oneSubject={!!filters.subject}
          />
        )}
      </LoadedPart>
      {grades && predictedGrades.enabled && (
        <PredictedGradesSection
          key={classId}
          predictedGrades={predictedGrades}
          classId={classId}
          subject={filters.subject}
          pupils={pupils}
          isStaff={isStaff}
        />
      )}
      {isCorrecting && grades && (
        <GradeCorrectionDialog
          classId={classId}
          grades={shown.length ? shown : grades}
          pupils={pupils}
          onClose={endCorrection}
          onSaved={endCorrection}
        />
      )}
    </>
  );
}
