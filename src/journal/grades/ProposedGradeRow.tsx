import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { formatDay, formatMoment } from "../../core/time/dates";
import {
  needsSpecialParentNotice,
  type ProposedGrade,
  predictedPeriodLabels,
} from "./predictedGrades";

interface ProposedGradeRowProps {
  grade: ProposedGrade;
  staff: boolean;
  /**
   * The buttons that the user has for this grade; undefined if the table has no column for them.
   */
  actions?: ReactNode;
}

export function ProposedGradeRow({ grade, staff, actions }: ProposedGradeRowProps) {
  const published = grade.status === "PUBLISHED";
  return (
    <tr className={published ? undefined : "proposed-withdrawn"}>
      <td translate="no">
        <b>{grade.studentName}</b>
      </td>
      <td className="wide proposed-subject">
        {grade.subject}
        {staff && published && needsSpecialParentNotice(grade) && (
          <b className="proposed-note special">
            <Icon name="AlertCircle" size={16} />
            Wymaga szczególnego poinformowania rodzica
          </b>
        )}
      </td>
      <td className="wide">
        <span className="proposed-period">{predictedPeriodLabels[grade.period]}</span>
        {grade.deadline && <small>{`Termin poinformowania: ${formatDay(grade.deadline)}`}</small>}
      </td>
      <td className="proposed-grade">
        <b>{grade.value}</b>
        {grade.comment && <small translate="no">{grade.comment}</small>}
      </td>
      <td className="wide">
        <Confirmation grade={grade} staff={staff} />
      </td>
      {actions !== undefined && <td className="wide proposed-actions">{actions}</td>}
    </tr>
  );
}

function Confirmation({ grade, staff }: { grade: ProposedGrade; staff: boolean }) {
  const { status, acknowledgements, parents } = grade;
  const [first] = acknowledgements;
  if (status === "WITHDRAWN") {
    return (
      <span className="proposed-note">
        <Icon name="Archive" size={17} />
        Wycofana
      </span>
    );
  }
  if (first) {
    const who = acknowledgements.map(({ parentName, at }) => `${parentName} (${day(at)})`);
    return (
      <span className="proposed-note good">
        <Icon name="CheckCheck" size={17} />
        {staff ? `Potwierdzili: ${who.join(", ")}` : `Zapoznano się ${day(first.at)}`}
      </span>
    );
  }
  if (staff && !parents) {
    return (
      <span className="proposed-note">
        <Icon name="Info" size={17} />
        Brak konta rodzica w systemie
      </span>
    );
  }
  return (
    <span className="proposed-note wait">
      <Icon name="Clock" size={17} />
      Oczekuje na potwierdzenie
    </span>
  );
}

const day = (stamp: string) => formatMoment(stamp, {});
