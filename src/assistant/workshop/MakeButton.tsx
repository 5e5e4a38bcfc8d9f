import { useForm } from "../../core/forms/FormContext";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";

interface MakeButtonProps {
  label: string;
  againLabel: string;
  /** So many are made. */
  count: number;
  blocked?: boolean;
}

/** Has the workshop begin; above it stands why it has ended early. */
export function MakeButton({ count, ...button }: MakeButtonProps) {
  const { error } = useForm().write;
  return (
    <>
      <ErrorNotice
        error={
          error &&
          `${error} Zapisane propozycje pozostają w bibliotece. Kolejne nie zostały uruchomione.`
        }
      />
      <div className="preparation-ask">
        <SubmitButton
          {...button}
          icon="WandSparkles"
          busyLabel={`Przygotowano ${count} · pracuję…`}
          spins
          quiet={count > 0}
        />
      </div>
    </>
  );
}
