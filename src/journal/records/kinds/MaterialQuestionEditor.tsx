import { Field } from "../../../core/forms/Field";
import { useForm } from "../../../core/forms/FormContext";
import { useFocusNewEntry } from "../../../core/forms/useFocusNewEntry";
import { useFormValue } from "../../../core/forms/useFormValue";
import { Icon } from "../../../core/kit/Icon";
import { useFocusAfterRemoval } from "../../../core/lists/useFocusAfterRemoval";
import { optionLetters as letters } from "../optionLetters";
import type { MaterialQuestion } from "../recordRules";
import type { SchoolRecord } from "../schoolRecord";
import "./MaterialQuestionEditor.css";

const MAX_QUESTIONS = 40;

/** Edits the questions of a material's quiz. The field `questions` contains the list as JSON. */
export function MaterialQuestionEditor({ record }: { record?: SchoolRecord }) {
  const saved = record?.data.questions as MaterialQuestion[] | undefined;
  const [questions, setQuestions] = useFormValue("questions", saved ?? [], "Pytania interaktywne");
  const editor = useFocusNewEntry(questions.length, (index) => `questions.${index}.prompt`);
  useFocusAfterRemoval();

  const add = () =>
    setQuestions([
      ...questions,
      {
        id: crypto.randomUUID(),
        prompt: "",
        options: ["", ""],
        correct: 0,
        explanation: "",
        points: 1,
      },
    ]);

  return (
    <section ref={editor} className="question-editor wide">
      <input type="hidden" name="questions" value={JSON.stringify(questions)} />
      <header>
        <div>
          <h3>Pytania interaktywne</h3>
          <p className="muted">Uczniowie zobaczą je po publikacji quizu.</p>
        </div>
        <button
          type="button"
          className="button"
          disabled={questions.length >= MAX_QUESTIONS}
          onClick={add}
        >
          <Icon name="Plus" size={18} />
          Dodaj pytanie
        </button>
      </header>
      {questions.map((question, index) => (
        <QuestionFields
          key={question.id}
          question={question}
          index={index}
          onChange={(change) => setQuestions(questions.with(index, { ...question, ...change }))}
          onRemove={() => setQuestions(questions.filter(({ id }) => id !== question.id))}
        />
      ))}
    </section>
  );
}

interface QuestionFieldsProps {
  question: MaterialQuestion;
  index: number;
  onChange: (change: Partial<MaterialQuestion>) => void;
  onRemove: () => void;
}

function QuestionFields({ question, index, onChange, onRemove }: QuestionFieldsProps) {
  const { id, prompt, options, correct, points, explanation } = question;
  // The server's errors use the same names, so each error appears at its field.
  const name = (key: string) => `questions.${index}.${key}`;
  const { marked } = useForm();

  return (
    <fieldset className="question">
      <legend>{`Pytanie ${index + 1}`}</legend>
      <Field
        name={name("prompt")}
        label="Polecenie"
        rows={2}
        required
        maxLength={2000}
        value={prompt}
        onValue={(value) => onChange({ prompt: value })}
      />
      <div className="question-options">
        {letters.slice(0, options.length).map((letter, optionIndex) => (
          <div key={letter} className="question-option">
            <label>
              <input
                type="radio"
                name={`correct ${id}`}
                aria-label={`Poprawna odpowiedź ${letter}`}
                checked={correct === optionIndex}
                onChange={() => onChange({ correct: optionIndex })}
              />
              <b>{letter}</b>
            </label>
            <input
              type="text"
              name={name(`options.${optionIndex}`)}
              aria-label={`Odpowiedź ${letter}`}
              aria-invalid={marked.has(name(`options.${optionIndex}`)) || undefined}
              required
              maxLength={500}
              value={options[optionIndex]}
              onChange={(event) =>
                onChange({ options: options.with(optionIndex, event.target.value) })
              }
            />
          </div>
        ))}
        <small className="muted">
          Zaznacz kółkiem poprawną odpowiedź. Klucz pozostaje widoczny dla nauczyciela.
        </small>
        {options.length < letters.length && (
          <button
            type="button"
            className="button text"
            onClick={() => onChange({ options: [...options, ""] })}
          >
            Dodaj odpowiedź
          </button>
        )}
      </div>
      <Field
        name={name("points")}
        label="Punktacja"
        type="number"
        required
        min={1}
        max={20}
        // Shows an empty field instead of 0 after the user has cleared it.
        value={points || ""}
        onValue={(value) => onChange({ points: Number(value) })}
      />
      <Field
        name={name("explanation")}
        label="Wyjaśnienie dla nauczyciela"
        rows={2}
        required
        maxLength={1500}
        value={explanation}
        onValue={(value) => onChange({ explanation: value })}
      />
      <button type="button" className="button text" onClick={onRemove}>
        <Icon name="Trash2" size={18} />
        Usuń pytanie
      </button>
    </fieldset>
  );
}
