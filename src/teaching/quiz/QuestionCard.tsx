import { useId } from "react";
import { useForm } from "../../core/forms/FormContext";
import { Icon } from "../../core/kit/Icon";
import type { QuizQuestion } from "./quizPaper";

/**
 * The name of the question's form field. Its value is the number of an option, so the name contains
 * the texts: if the teacher changes them, an answer that the form has kept must not count for others.
 * Without the prefix, the name could hide a property of the form element.
 */
export const fieldNameOf = ({ id, prompt, options }: QuizQuestion) =>
  `question:${JSON.stringify([id, prompt, options])}`;

export function QuestionCard({ question, number }: { question: QuizQuestion; number: number }) {
  const name = fieldNameOf(question);
  const isMissing = useForm().marked.has(name);
  const id = useId();
  return (
    // A screen reader says the question, too, when a pupil comes to its answers.
    <fieldset className="card quiz-question" aria-labelledby={`${id}-number ${id}-question`}>
      <legend id={`${id}-number`}>
        <Icon name="CheckCircle2" size={16} />
        {`Pytanie ${number}`}
        {" · "}
        {`${question.points} pkt`}
      </legend>
      <h2 id={`${id}-question`} translate="no">
        {question.prompt}
      </h2>
      {isMissing && <p className="field-error">Wybierz odpowiedź.</p>}
      <div className="quiz-options">
        {question.options.map((option, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: options have no id, and two may have the same text.
          <label key={index}>
            <input className="visually-hidden" type="radio" name={name} value={index} required />
            <span aria-hidden="true">
              <Icon name="Check" size={18} />
            </span>
            <span translate="no">{option}</span>
          </label>
        ))}
      </div>
    </fieldset>
  );
}
