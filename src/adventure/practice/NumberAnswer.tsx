import { useState } from "react";
import { Field } from "../../core/forms/Field";
import { Icon } from "../../core/kit/Icon";

interface NumberAnswerProps {
  busy: boolean;
  onAnswer: (value: number) => void;
}

export function NumberAnswer({ busy, onAnswer }: NumberAnswerProps) {
  const [typed, setTyped] = useState("");
  return (
    <form
      className="number-answer"
      ref={takeFocus}
      onSubmit={(event) => {
        event.preventDefault();
        onAnswer(Number(typed));
      }}
    >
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
        onValue={setTyped}
      />
      <button type="submit" className="button primary" disabled={busy || !typed}>
        Sprawdź mój krok
        <Icon name="ArrowRight" />
      </button>
    </form>
  );
}

const takeFocus = (form: HTMLElement | null) => form?.querySelector("input")?.focus();
