import { useState } from "react";
import { PracticeOverviewCard } from "../../adventure/practice/PracticeOverviewCard";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { Field } from "../../core/forms/Field";
import { namedChoices } from "../../core/forms/Options";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { initialPupil } from "../../core/school/lastChosen";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { schoolYearStart, warsawToday } from "../../core/time/dates";
import type { SchoolRecord } from "../../journal/records/schoolRecord";
import { useRecordList } from "../../journal/records/useRecordList";
import { listCount } from "../pieces/listCount";
import { StatTile } from "../pieces/StatTile";
import { PresenceCard } from "./PresenceCard";
import { SubjectGradesCard } from "./SubjectGradesCard";
import { schoolReport } from "./schoolReport";
import { TogetherCard } from "./TogetherCard";
import "./ProgressReportsPage.css";

/** Summarises the grades, attendance, assignments and submissions that the user may see. */
export function ProgressReportsPage() {
  const { b } = useSchool();
  const { role } = b.user;
  const [childId, setChildId] = useState(initialPupil(b)?.id);
  // The figures of brothers and sisters must not be mixed.
  const child =
    b.children.length > 1 && (b.children.find(({ id }) => id === childId) ?? b.children[0]);
  // Neither must those of several school years.
  const since = schoolYearStart(warsawToday());
  const counted = <List extends { items: readonly SchoolRecord[] }>(list: List): List => ({
    ...list,
    items: list.items.filter(
      ({ studentId, classId, createdAt }) =>
        createdAt >= since &&
        (!child || (studentId ? studentId === child.id : child.classIds.includes(classId))),
    ),
  });
  const grades = counted(useRecordList("grades"));
  const attendance = counted(useRecordList("attendance"));
  const assignments = counted(useRecordList("assignments"));
  const submissions = counted(useRecordList("submissions"));
  const download = useAction();

  return (
    <>
      <PageHead
        title="Postępy i raporty"
        text="Informacje z wpisów szkoły. Punkt wyjścia do rozmowy."
      >
        <button
          type="button"
          className="button"
          aria-busy={download.busy}
          onClick={() =>
            download.run(() => downloadApiFile(schoolReport.path, schoolReport.fileName))
          }
        >
          <Icon name="Download" size={18} />
          Raport PDF
        </button>
      </PageHead>
      <ErrorNotice error={download.error} />
      {child && (
        <div className="progress-child">
          <Field
            label="Uczeń"
            choices={namedChoices(b.children)}
            value={child.id}
            onValue={setChildId}
          />
        </div>
      )}
      <div className="stat-tiles">
        <StatTile icon="GraduationCap" tone="blue" label="Wpisy ocen" value={listCount(grades)} />
        <StatTile
          icon="ClipboardCheck"
          tone="blue"
          label="Wpisy obecności"
          value={listCount(attendance)}
        />
        <StatTile icon="ClipboardList" tone="blue" label="Zadania" value={listCount(assignments)} />
        <StatTile icon="Send" tone="blue" label="Oddane prace" value={listCount(submissions)} />
      </div>
      {teachingStaffRoles.includes(role) && <PracticeOverviewCard />}
      <div className="progress-report">
        <PresenceCard attendance={attendance} />
        <SubjectGradesCard grades={grades} />
        <TogetherCard />
      </div>
    </>
  );
}
