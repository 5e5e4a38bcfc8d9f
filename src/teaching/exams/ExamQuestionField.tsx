import { optionLetters } from "../../journal/records/optionLetters";
import type { ExamQuestion } from "./exam";

interface ExamQuestionFieldProps {
  question: ExamQuestion;
  position: number;
  choice: number | undefined;
  disabled: boolean;
  onChoose: (option: number) => void;
}

export function ExamQuestionField({
  question,
  position,
  choice,
  disabled,
  onChoose,
}: ExamQuestionFieldProps) {
  const { id, number, prompt, points, options } = question;
  return (
    <fieldset className="exam-question" disabled={disabled}>
      <legend>
        <span>{`${position}. `}</span>
        <span>
          <span translate="no">{prompt}</span>{" "}
          <small>
            {`${points} pkt`}
            {number !== undefined && number !== position && ` · zadanie ${number} w arkuszu`}
          </small>
        </span>
      </legend>
      <div className="exam-options">
        {options.map((option, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: options have no id, and two may have the same text.
          <label key={index}>
            <input
              className="visually-hidden"
              type="radio"
              name={`question:${id}`}
              checked={choice === index}
              onChange={() => onChoose(index)}
            />
            <b>{optionLetters[index]}</b>
            <span translate="no">{option}</span>
          </label>
        ))}
      </div>
    </fieldset>
  );
}
