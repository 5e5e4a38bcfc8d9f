import { Field } from "../../core/forms/Field";
import { type Choice, namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import type { Loaded } from "../../core/loading/useLoad";
import { type DevelopmentReport, type ReportWeeks, reportWeeks } from "./developmentReport";
import "./ReportToolbar.css";

interface ReportToolbarProps {
  pupils: readonly { id: string; name: string }[];
  pupilId: string | undefined;
  onPupil: (id: string) => void;
  weeks: ReportWeeks;
  onWeeks: (weeks: ReportWeeks) => void;
  onReload: () => void;
  report: Loaded<DevelopmentReport>;
}

/** The pupil's name, with the fields that select the pupil and the period. */
export function ReportToolbar(props: ReportToolbarProps) {
  const { pupils, pupilId = "", onPupil, weeks, onWeeks, onReload, report } = props;
  const isOffered = pupils.some(({ id }) => id === pupilId);
  // If the address names a pupil who is not in the list, the select would show the first name of
  // the list.
  const other: Choice[] = isOffered ? [] : [{ value: pupilId, label: "", disabled: true }];
  const { student, period } = report.data ?? {};

  return (
    <div className="report-toolbar">
      <div className="report-fields">
        <Field
          label="Uczeń"
          choices={[...other, ...namedChoices(pupils)]}
          value={pupilId}
          disabled={pupils.length < 2}
          onValue={onPupil}
        />
        <Field
          label="Okres"
          choices={reportWeeks.map((count) => ({
            value: `${count}`,
            label: `Ostatnie ${count} tygodni`,
          }))}
          value={`${weeks}`}
          onValue={(value) => onWeeks(reportWeeks.find((count) => `${count}` === value) ?? weeks)}
        />
        <button type="button" className="button" aria-busy={report.busy} onClick={onReload}>
          <Icon name="RefreshCw" size={18} />
          <span>Odśwież</span>
        </button>
      </div>
      {student && period && (
        <header>
          <h2 translate="no">{student.name}</h2>
          <p className="muted">
            {student.classes.length ? (
              <span translate="no">{student.classes.join(", ")}</span>
            ) : (
              "Bez przypisanej klasy"
            )}
            {` · ${period.from} – ${period.to}`}
          </p>
        </header>
      )}
    </div>
  );
}
