import type { ReactNode } from "react";
import { Icon } from "../../core/kit/Icon";
import { formatDay, formatMoment } from "../../core/time/dates";
import {
  needsSpecialParentNotice,
  type PredictedGrade,
  predictedPeriodLabels,
} from "./predictedGrades";

interface PredictedGradeRowProps {
  grade: PredictedGrade;
  isStaff: boolean;
  /**
   * The buttons that the user has for this grade; undefined if the table has no column for them.
   */
  actions?: ReactNode;
}

export function PredictedGradeRow({ grade, isStaff, actions }: PredictedGradeRowProps) {
  const published = grade.status === "PUBLISHED";
  return (
    <tr className={published ? undefined : "predicted-withdrawn"}>
      <td translate="no">
        <b>{grade.studentName}</b>
      </td>
      <td className="wide predicted-subject">
        {grade.subject}
        {isStaff && published && needsSpecialParentNotice(grade) && (
          <b className="predicted-note special">
            <Icon name="AlertCircle" size={16} />
            Wymaga szczególnego poinformowania rodzica
          </b>
        )}
      </td>
      <td className="wide">
        <span className="predicted-period">{predictedPeriodLabels[grade.period]}</span>
        {grade.deadline && <small>{`Termin poinformowania: ${formatDay(grade.deadline)}`}</small>}
      </td>
      <td className="predicted-grade">
        <b>{grade.value}</b>
        {grade.comment && <small translate="no">{grade.comment}</small>}
      </td>
      <td className="wide">
        <Confirmation grade={grade} isStaff={isStaff} />
      </td>
      {actions !== undefined && <td className="wide predicted-actions">{actions}</td>}
    </tr>
  );
}

function Confirmation({ grade, isStaff }: { grade: PredictedGrade; isStaff: boolean }) {
  const { status, acknowledgements, parents } = grade;
  const [first] = acknowledgements;
  if (status === "WITHDRAWN") {
    return (
      <span className="predicted-note">
        <Icon name="Archive" size={17} />
        Wycofana
      </span>
    );
  }
  if (first) {
    const who = acknowledgements.map(({ parentName, at }) => `${parentName} (${formatDate(at)})`);
    return (
      <span className="predicted-note good">
        <Icon name="CheckCheck" size={17} />
        {isStaff ? `Potwierdzili: ${who.join(", ")}` : `Zapoznano się ${formatDate(first.at)}`}
      </span>
    );
  }
  if (isStaff && !parents) {
    return (
      <span className="predicted-note">
        <Icon name="Info" size={17} />
        Brak konta rodzica w systemie
      </span>
    );
  }
  return (
    <span className="predicted-note warn">
      <Icon name="Clock" size={17} />
      Oczekuje na potwierdzenie
    </span>
  );
}

const formatDate = (stamp: string) => formatMoment(stamp, {});
