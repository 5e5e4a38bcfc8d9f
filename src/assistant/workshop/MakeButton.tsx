import type { ReactNode } from "react";
import { useForm } from "../../core/forms/FormContext";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";

export interface MakeButtonProps {
  label: string;
  againLabel: string;
  /** So many are made. */
  count: number;
  blocked?: boolean;
  /** Says what happens next when an answer was lost. */
  lostAnswer: ReactNode;
  /** Takes out what has not begun, where there can be more than one. */
  onStop?: () => void;
  /** It was pressed. */
  isStopped?: boolean;
}

const STOPPED = "Zatrzymano kolejkę. Bieżąca propozycja może jeszcze zostać zapisana.";

/** Has the workshop begin; above it stands why it has ended early. */
export function MakeButton(props: MakeButtonProps) {
  const { count, lostAnswer, onStop, isStopped, ...button } = props;
  const { error, busy, pending } = useForm().write;
  return (
    <div className="preparation-ask">
      {error ? (
        <ErrorNotice
          error={`${error} Zapisane propozycje pozostają w bibliotece. Kolejne nie zostały uruchomione.`}
        />
      ) : (
        isStopped && <ErrorNotice error={STOPPED} />
      )}
      {pending && !busy && lostAnswer}
      <SubmitButton
        {...button}
        icon="WandSparkles"
        busyLabel={`Przygotowano ${count} · pracuję…`}
        spins
        quiet={count > 0}
      />
      {busy && onStop && (
        <button type="button" className="button" onClick={onStop}>
          Zatrzymaj pozostałe elementy
        </button>
      )}
    </div>
  );
}
