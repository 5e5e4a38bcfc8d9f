import type { ReactNode } from "react";
import { useForm } from "../../core/forms/FormContext";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";

export interface WorkshopSubmitButtonProps {
  label: string;
  againLabel: string;
  /** The number of materials created so far. */
  count: number;
  blocked?: boolean;
  /** Explains what happens next if a response was lost. */
  lostResponseNote: ReactNode;
  /** Cancels the materials that have not been started; only needed if there can be several. */
  onStop?: () => void;
  /** The user has pressed the stop button. */
  isStopped?: boolean;
}

const STOPPED = "Zatrzymano kolejkę. Bieżąca propozycja może jeszcze zostać zapisana.";

/** The submit button of the workshop's forms, with the error above it. */
export function WorkshopSubmitButton(props: WorkshopSubmitButtonProps) {
  const { count, lostResponseNote, onStop, isStopped, ...button } = props;
  const { error, busy, pending } = useForm().write;
  return (
    <div className="preparation-submit">
      {error ? (
        <ErrorNotice
          error={`${error} Zapisane propozycje pozostają w bibliotece. Kolejne nie zostały uruchomione.`}
        />
      ) : (
        isStopped && <ErrorNotice error={STOPPED} />
      )}
      {pending && !busy && lostResponseNote}
      <SubmitButton
        {...button}
        icon="WandSparkles"
        busyLabel={`Przygotowano ${count} · pracuję…`}
        spins
        secondary={count > 0}
      />
      {busy && onStop && (
        <button type="button" className="button" onClick={onStop}>
          Zatrzymaj pozostałe elementy
        </button>
      )}
    </div>
  );
}
