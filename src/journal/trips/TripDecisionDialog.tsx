/*
 * Lets a parent accept or decline a trip for one child, and sends the answer with the versions of
 * the trip and of the earlier response that were on screen. Consent needs the tick that the plan
 * has been read, while declining does not. If the server refuses, the dialog drops the version it
 * held, clears the tick and asks for a reload. If the outcome is unknown, it holds the version,
 * and only the same answer may be sent again.
 */
import { useState } from "react";
import { ApiError } from "../../core/api/apiError";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { useWrite } from "../../core/loading/useWrite";
import { DepartureFact, ReturnFact } from "./TripFacts";
import { TripSlip } from "./TripSlip";
import type { TripAndPupil, TripDecision } from "./trips";
import "./TripDecisionDialog.css";

interface TripDecisionDialogProps {
  /** The newest loaded version. */
  latest: TripAndPupil;
  /** Call this when the server may have a newer version than the list. */
  reload: () => void;
  onClose: () => void;
  /**
   * The only signal of success. The dialog does not close itself after sending, so the caller has
   * to act on this.
   */
  onDecided: () => void;
}

/**
 * Statuses 400 to 499 count as a clear no from the server: 409 is a refusal, 500 is not. A missing
 * status falls back to 500, so it is not taken for a refusal either.
 */
const isRefusal = (status = 500) => status >= 400 && status < 500;

export function TripDecisionDialog(props: TripDecisionDialogProps) {
  const { latest, reload, onClose, onDecided } = props;
  // Keeps the version that the parent has read, so that they never agree to later changes. After
  // the server has rejected a decision, the newest version is shown, and the parent must confirm
  // that they have read it.
  const [shown, setShown] = useState<TripAndPupil | undefined>(latest);
  const [hasRead, setHasRead] = useState(false);
  const [lastDecision, setLastDecision] = useState<boolean>();
  const write = useWrite("lockUntilKnown", { isRefusal });
  // While `shown` is undefined, the dialog follows `latest` and so picks up the reloaded version.
  const { trip, pupil } = shown ?? latest;

  async function sendTripDecision(accepted: boolean) {
    // After a lost response to "yes", a click on "no" stops here with a message, while a second
    // "yes" goes through as a retry.
    if (write.pending && accepted !== lastDecision) {
      write.showError("Dokończ poprzednią próbę lub ponownie otwórz decyzję.");
      return;
    }
    // Set only after the check above. Otherwise a blocked switch would replace the remembered
    // answer, and the next click would pass.
    setLastDecision(accepted);
    const sent = await write.run(
      (): TripDecision => ({
        studentId: pupil.id,
        eventVersion: trip.version,
        responseVersion: pupil.responseVersion,
        accepted,
      }),
      (body) => apiSend(apiPath`/trips/${trip.id}/respond`, body).catch(reloadAfterRefusal),
    );
    if (sent) onDecided();
  }

  function reloadAfterRefusal(error: unknown): never {
    if (error instanceof ApiError && isRefusal(error.status)) {
      setShown(undefined);
      setHasRead(false);
      reload();
    }
    // Rethrowing is what makes the send fail. Without it the promise would resolve, and a refused
    // decision would look sent.
    throw error;
  }

  function close() {
    if (write.busy) return;
    // If the response was lost, the decision may have been saved.
    if (write.pending) reload();
    onClose();
  }

  return (
    <Modal title="Decyzja o udziale dziecka" onClose={close}>
      <div className="modal-body" data-initial-focus tabIndex={-1}>
        <TripSlip trip={trip.data}>
          <h3 translate="no">{trip.data.title}</h3>
          <p>
            <b translate="no">{pupil.name}</b>
            {` · ${trip.data.day} · wersja ${trip.version}`}
          </p>
          <dl className="trip-facts">
            <DepartureFact trip={trip.data} />
            <ReturnFact trip={trip.data} />
          </dl>
        </TripSlip>
        <p className="note info">
          <Icon name="Info" />
          Decyzja dotyczy tej wersji informacji. Po zmianie przez szkołę potrzebne będzie ponowne
          potwierdzenie. Możesz wycofać zgodę. Decyzje innych uprawnionych opiekunów są widoczne w
          historii.
        </p>
      </div>
      <footer className="modal-foot decision-foot">
        <ErrorNotice error={write.error} />
        <CheckField
          label="Zapoznałem się z planem, kosztem i warunkami udziału dziecka."
          checked={hasRead}
          onChecked={(checked) => {
            // Pins the version on screen at the moment of the tick. After a refusal nothing is
            // pinned, and a later reload could otherwise change the text under a ticked box.
            setShown({ trip, pupil });
            setHasRead(checked);
          }}
          disabled={write.busy}
        />
        <button
          type="button"
          className="button primary"
          disabled={write.busy || !hasRead}
          onClick={() => sendTripDecision(true)}
        >
          Wyrażam zgodę
        </button>
        <button
          type="button"
          className="button"
          disabled={write.busy}
          onClick={() => sendTripDecision(false)}
        >
          Nie wyrażam / wycofuję zgodę
        </button>
      </footer>
    </Modal>
  );
}
