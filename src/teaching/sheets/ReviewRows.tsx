import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { answerLetters } from "../exams/scoreRules";
import { formatSheetNumber } from "./answerSheet";
import {
  pointsOfRow,
  type SheetReadState,
  type SheetRow,
  type SheetVerdict,
  sheetAnswerText,
  verdictOf,
} from "./sheetAnswers";
import "./ReviewRows.css";

const readStates: Record<SheetReadState, { icon: IconName; label: string }> = {
  OK: { icon: "Check", label: "Odczytano" },
  BLANK: { icon: "Circle", label: "Brak zaznaczenia" },
  MULTIPLE: { icon: "AlertCircle", label: "Kilka zaznaczeń" },
  UNCERTAIN: { icon: "CircleHelp", label: "Niepewny odczyt" },
};

const verdicts: Record<SheetVerdict, { icon: IconName; label: string }> = {
  correct: { icon: "Check", label: "Dobrze" },
  wrong: { icon: "X", label: "Źle" },
  blank: { icon: "Circle", label: "Brak odpowiedzi" },
  multiple: { icon: "AlertCircle", label: "Kilka zaznaczeń, 0 pkt" },
  uncertain: { icon: "CircleHelp", label: "Wymaga Twojej decyzji" },
};

/** The unsaved corrections, by row. An empty list means that the pupil gave no answer. */
type Choices = Readonly<Record<string, readonly number[]>>;

interface ReviewRowsProps {
  rows: readonly SheetRow[];
  choices: Choices;
  disabled: boolean;
  onChoices: (choices: Choices) => void;
}

/**
 * All closed questions, each with the answer that was read, the correct one and the teacher's
 * correction.
 */
export function ReviewRows({ rows, choices, disabled, onChoices }: ReviewRowsProps) {
  function choose(row: string, value: string) {
    const { [row]: _, ...others } = choices;
    if (value === "") onChoices(others);
    else onChoices({ ...others, [row]: value === NONE ? [] : [Number(value)] });
  }
  return (
    <table className="review-rows">
      <caption>Odpowiedzi z karty</caption>
      <thead>
        <tr>
          {["Zad.", "Odczyt", "Poprawna", "Ocena odpowiedzi", "Pkt", "Twoja decyzja"].map(
            (heading) => (
              <th key={heading} scope="col">
                {heading}
              </th>
            ),
          )}
        </tr>
      </thead>
      <tbody>
        {rows.map((row) => (
          <ReviewRow
            key={row.row}
            row={row}
            choice={choices[row.row]}
            disabled={disabled}
            onChoose={(value) => choose(row.row, value)}
          />
        ))}
      </tbody>
    </table>
  );
}

/** The option for a question that the pupil left unanswered. */
const NONE = "none";

interface ReviewRowProps {
  row: SheetRow;
  choice: readonly number[] | undefined;
  disabled: boolean;
  onChoose: (value: string) => void;
}

function ReviewRow({ row, choice, disabled, onChoose }: ReviewRowProps) {
  const { label, state, scanned, teacher, correct, max, options } = row;
  const verdict = verdictOf(row, choice);
  const read = readStates[state];
  const isUndecided = verdict === "uncertain";
  const isDoubtful = state === "UNCERTAIN" || isUndecided;
  const isDecided = choice !== undefined || Boolean(teacher);
  const isUnread = state === "UNCERTAIN" && scanned.length === 0;
  return (
    <tr
      className={[verdict, isDoubtful && "uncertain-reading", isDecided && "chosen"]
        .filter(Boolean)
        .join(" ")}
    >
      <th scope="row">{label}</th>
      <td className={`read ${state.toLowerCase()}`}>
        <span title={read.label}>
          <Icon name={read.icon} size={16} />
        </span>
        <b>{sheetAnswerText(isUnread ? undefined : scanned)}</b>
        <span className="visually-hidden">
          {" ("}
          {read.label}
          {")"}
        </span>
      </td>
      <td className="correct-answer">
        <small aria-hidden="true">Poprawna</small>
        {answerLetters[correct]}
      </td>
      <td className="verdict">
        <Icon name={verdicts[verdict].icon} size={18} />
        <span>{verdicts[verdict].label}</span>
      </td>
      <td className="points">
        {`${formatSheetNumber(pointsOfRow(row, choice))}/${formatSheetNumber(max)}`}
      </td>
      <td className="decision">
        <select
          name={`corrections.${row.row}`}
          aria-label={`Decyzja dla zadania ${label}`}
          // When the dialog opens, focus is on the first answer that the teacher has to decide.
          data-initial-focus={isUndecided || undefined}
          value={choice ? (choice[0] ?? NONE) : ""}
          disabled={disabled}
          onChange={(event) => onChoose(event.target.value)}
        >
          <option value="">
            {teacher ? `Twoja poprawka: ${sheetAnswerText(teacher)}` : "Jak odczytano"}
          </option>
          <option value={NONE}>Brak odpowiedzi</option>
          {answerLetters.slice(0, options).map((letter, option) => (
            <option key={letter} value={option} translate="no">
              {letter}
            </option>
          ))}
        </select>
      </td>
    </tr>
  );
}
