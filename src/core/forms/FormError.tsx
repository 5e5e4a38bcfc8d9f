import { useContext } from "react";
import { CloseContext } from "../kit/CloseContext";
import { ErrorNotice } from "../kit/ErrorNotice";
import { useForm } from "./FormContext";

interface FormErrorProps {
  /** Stands before the reason when fields were refused, where a form is too long to see them all. */
  marked?: string;
}

/** Why the last write failed. */
export function FormError({ marked: text }: FormErrorProps) {
  const { write, edits, marked } = useForm();
  const isInDialog = useContext(CloseContext) !== undefined;
  const pointsAtFields = text && write.error && marked.size > 0;
  return (
    <>
      <ErrorNotice error={pointsAtFields ? `${text} ${write.error}` : write.error} />
      {edits && write.isStale && write.error && (
        <p className="muted">
          {isInDialog
            ? "Zamknij formularz i otwórz go ponownie. Twoja treść poczeka, a obok zobaczysz nową treść ze szkoły."
            : "Otwórz tę stronę ponownie. Twoja treść poczeka, a obok zobaczysz nową treść ze szkoły."}
        </p>
      )}
    </>
  );
}
