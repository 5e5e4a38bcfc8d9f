/*
 * Asks the user to confirm one action on a consultation slot and sends the decision. The action
 * picks the title and the explanation, and booking adds fields for the child and the topic. The
 * slot's version goes with every decision. A successful save is reported through onSaved, while
 * closing goes through the close function of useConsultationWrite rather than straight to onClose.
 */
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { namedChoices } from "../../core/forms/Options";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";
import type { ConsultationAction, ConsultationSlot } from "./consultationSlot";
import { formatConsultationDay, formatConsultationHours } from "./consultationTimes";
import { useConsultationWrite } from "./useConsultationWrite";

interface ConsultationDecisionDialogProps {
  /**
   * Its ID addresses the request, its version goes into the body, and its class limits the
   * children on offer.
   */
  slot: ConsultationSlot;
  action: ConsultationAction;
  onClose: () => void;
  /**
   * Called after a successful save, and not when the write fails.
   */
  onSaved: () => void;
}

/**
 * Typed by action, so a new action won't compile until it has a title here and an explanation
 * below.
 */
const titles: Record<ConsultationAction, string> = {
  BOOK: "Zarezerwuj konsultację",
  RELEASE: "Odwołaj swoją rezerwację",
  CANCEL: "Odwołaj termin",
  COMPLETE: "Zakończ spotkanie",
};

const consequences: Record<ConsultationAction, string> = {
  BOOK: "Rezerwację potwierdzimy od razu. Instrukcję spotkania zobaczysz po rezerwacji.",
  RELEASE: "Termin ponownie stanie się dostępny dla innych rodzin.",
  CANCEL: "Rodzina z rezerwacją otrzyma powiadomienie o odwołaniu.",
  COMPLETE: "Oznaczysz spotkanie jako zakończone. Nie zmienia to frekwencji ani ocen ucznia.",
};

export function ConsultationDecisionDialog(props: ConsultationDecisionDialogProps) {
  const { slot, action, onClose, onSaved } = props;
  // Decides three things together: whether the fields are shown, whether they are read on submit,
  // and how the explanation looks.
  const isBooking = action === "BOOK";
  // The key joins the action and the slot, so booking a slot and cancelling the same slot are told
  // apart.
  const { write, draftKey, close } = useConsultationWrite(`${action} ${slot.id}`, onClose);
  // A parent can book for a child in the slot's class, so brothers and sisters from other classes
  // aren't offered.
  const children = useSchool().b.children.filter(({ classIds }) => classIds.includes(slot.classId));
  // Set when exactly one child fits. With none or several it is undefined, so no child is
  // preselected and the parent has to choose.
  const [onlyChild] = children.length === 1 ? children : [];

  async function decide(form: FormReader) {
    // The body is built separately from the sending. For actions other than booking, the spread of
    // false adds nothing, so the form is never asked for fields that aren't there.
    const saved = await write.run(
      () => ({
        version: slot.version,
        action,
        ...(isBooking && { studentId: form.text("studentId"), topic: form.text("topic") }),
      }),
      (body) => apiSend(apiPath`/consultations/${slot.id}/decision`, body),
    );
    if (saved) onSaved();
  }

  return (
    <FormDialog
      title={titles[action]}
      write={write}
      onSubmit={decide}
      onClose={close}
      draftKey={draftKey}
      closesSilently
      submit={{ label: "Potwierdź decyzję", icon: "Check" }}
      brief={!isBooking}
      noCancel
    >
      {/* With only one child, no field has to be filled in, so focus starts here. On a phone, a
          focused field would open the keyboard. */}
      <p className="consultation-summary" tabIndex={-1} data-initial-focus={onlyChild && ""}>
        <b translate="no">{slot.teacher}</b>
        <span>
          <span>{`${formatConsultationDay(slot.startsAt)},`}</span>{" "}
          <span className="consultation-hours">{formatConsultationHours(slot)}</span>
        </span>
      </p>
      {isBooking && (
        <FormFields>
          <Field
            label="Dziecko"
            name="studentId"
            wide
            required
            choices={[{ value: "", label: "Wybierz dziecko" }, ...namedChoices(children)]}
            defaultValue={onlyChild?.id}
          />
          <Field
            label="Temat rozmowy (opcjonalnie)"
            name="topic"
            rows={3}
            maxLength={240}
            placeholder="np. jak wspierać samodzielną naukę"
          />
        </FormFields>
      )}
      <p className={isBooking ? "note info" : undefined}>
        {isBooking && <Icon name="Info" />}
        {consequences[action]}
      </p>
    </FormDialog>
  );
}
