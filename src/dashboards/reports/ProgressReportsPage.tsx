import { PracticeOverviewCard } from "../../adventure/practice/PracticeOverviewCard";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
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
  const { role } = useSchool().b.user;
  const grades = useRecordList("grades");
  const attendance = useRecordList("attendance");
  const assignments = useRecordList("assignments");
  const submissions = useRecordList("submissions");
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
