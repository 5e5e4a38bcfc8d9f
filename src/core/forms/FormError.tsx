import { useContext, useLayoutEffect, useRef, useState } from "react";
import { CloseContext } from "../kit/CloseContext";
import { ErrorNotice } from "../kit/ErrorNotice";
import { useForm } from "./FormContext";
import { secretFields } from "./fieldValue";

interface FormErrorProps {
  /** A text above the error if it concerns certain fields, which may be out of view. */
  markedFieldsHint?: string;
  /** An error that the screen itself has found. */
  other?: string;
}

const MAY_HAVE_ARRIVED = "Treść mogła jednak dotrzeć. Sprawdź to, zanim wyślesz ją ponownie.";
const MAY_BE_REPEATED =
  "Treść mogła jednak dotrzeć. Ponowne wysłanie bez zmian nie utworzy duplikatu. Sprawdź, zanim wyślesz zmienioną.";

/** Why the last write failed, and what to do about it. */
export function FormError({ markedFieldsHint, other }: FormErrorProps) {
  const { write, input, detectsConflicts, marked } = useForm();
  const pointsAtFields = markedFieldsHint && write.error && marked.size > 0;
  const mayHaveArrived =
    !write.locksWhileUnknown && !write.busy && input.operation?.unknown === true;
  // Changed content is a new write to the server, so both could arrive.
  const advice = write.repeatsSafely ? MAY_BE_REPEATED : MAY_HAVE_ARRIVED;
  const error = pointsAtFields ? markedFieldsHint : write.error || other;
  return (
    <>
      <ErrorNotice error={error}>
        {pointsAtFields && <p>{write.error}</p>}
        {detectsConflicts && write.isStale && write.error && <AfterConflict />}
        {mayHaveArrived && <p>{advice}</p>}
      </ErrorNotice>
      {/* The form was closed after the error, and opened again. */}
      {mayHaveArrived && !error && <p className="note">{advice}</p>}
    </>
  );
}

/** What to do after someone else has changed the same data. */
function AfterConflict() {
  const isInDialog = useContext(CloseContext) !== undefined;
  const paragraph = useRef<HTMLParagraphElement>(null);
  const [asksForSecrets, setAsksForSecrets] = useState(false);
  useLayoutEffect(() => {
    const form = paragraph.current?.closest("form");
    setAsksForSecrets(Boolean(form?.querySelector(secretFields)));
  }, []);
  return (
    <p ref={paragraph}>
      <span>
        {isInDialog
          ? "Zamknij formularz i otwórz go ponownie. Twoja treść poczeka, a obok zobaczysz nową treść ze szkoły."
          : "Otwórz tę stronę ponownie. Twoja treść poczeka, a obok zobaczysz nową treść ze szkoły."}
      </span>{" "}
      {asksForSecrets && <span>Hasła, klucze i pliki trzeba będzie podać jeszcze raz.</span>}
    </p>
  );
}
