import { type FormEvent, useEffect, useRef, useState } from "react";
import { Field } from "../../core/forms/Field";
import { fieldProblems, invalidFields } from "../../core/forms/fieldProblems";
import { Icon } from "../../core/kit/Icon";

interface NumberAnswerProps {
  busy: boolean;
  /** The number of wrong answers so far. */
  misses: number;
  onAnswer: (value: number) => void;
}

export function NumberAnswer({ busy, misses, onAnswer }: NumberAnswerProps) {
  const [typed, setTyped] = useState("");
  const [problem, setProblem] = useState<string>();
  const form = useRef<HTMLFormElement>(null);

  // At first the field waits for a number; after a miss the next one takes the place of the last.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each miss asks for it.
  useEffect(() => form.current?.querySelector("input")?.select(), [misses]);

  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault();
    const [problem] = fieldProblems(invalidFields(event.currentTarget)).values();
    setProblem(problem);
    if (problem === undefined) onAnswer(Number(typed));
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
