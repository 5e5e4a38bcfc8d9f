import { type FormEvent, useEffect, useRef, useState } from "react";
import { Field } from "../../core/forms/Field";
import { fieldProblems, invalidFields } from "../../core/forms/fieldProblems";
import { Icon } from "../../core/kit/Icon";

interface NumberAnswerProps {
  busy: boolean;
  /** The number of wrong answers so far. */
  wrongCount: number;
  onAnswer: (value: number) => void;
}

export function NumberAnswer({ busy, wrongCount, onAnswer }: NumberAnswerProps) {
  const [typed, setTyped] = useState("");
  const [problem, setProblem] = useState<string>();
  const form = useRef<HTMLFormElement>(null);

  // Focus the field. After a wrong answer its number is selected, so that typing replaces it.
  // biome-ignore lint/correctness/useExhaustiveDependencies: must run again after a wrong answer.
  useEffect(() => form.current?.querySelector("input")?.select(), [wrongCount]);

  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    const [found] = fieldProblems(invalidFields(event.currentTarget)).values();
    setProblem(found);
    if (found === undefined) onAnswer(Number(typed));
  }

  return (
    <form className="number-answer" ref={form} noValidate onSubmit={submit}>
      <Field
        label="Twoja odpowiedź"
        type="number"
        inputMode="numeric"
        min={-10_000}
        max={10_000}
        step={1}
        required
        autoComplete="off"
        value={typed}
        onValue={(value) => {
          setTyped(value);
          setProblem(undefined);
        }}
        problem={problem}
      />
      <button type="submit" className="button primary" disabled={busy || !typed}>
        Sprawdź mój krok
        <Icon name="ArrowRight" />
      </button>
    </form>
  );
}
