import { useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { Link } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { forgetInput } from "../../core/forms/keptInput";
import { useArrived } from "../../core/forms/useArrived";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { useNow } from "../../core/time/useNow";
import { ConsultationDecisionDialog } from "./ConsultationDecisionDialog";
import type { EntryAction } from "./ConsultationEntry";
import { ConsultationHero } from "./ConsultationHero";
import { ConsultationList } from "./ConsultationList";
import { ConsultationTiles } from "./ConsultationTiles";
import {
  type ConsultationAction,
  type ConsultationSlot,
  type Consultations,
  holdsSlot,
  partyOf,
} from "./consultationSlot";
import { NewConsultationSlotDialog, type SlotInput } from "./NewConsultationSlotDialog";
import { consultationForm } from "./useConsultationWrite";
import "./ConsultationsPage.css";

const LIST_ID = "consultation-list";

interface Decision {
  slot: ConsultationSlot;
  action: ConsultationAction;
}

/** Talks between teachers and families: free slots, bookings and what has become of them. */
export function ConsultationsPage() {
  const { b, toast } = useSchool();
  const party = partyOf(b.user.role);
  const now = useNow();
  const list = useRef<HTMLElement>(null);
  const slots = useLoad<Consultations>("/consultations", { on: ["vs:school", "visible"] });
  const calendar = useAction();
  const [decision, setDecision] = useState<Decision>();
  const [isPublishing, setPublishing] = useState(false);
  const [last, setLast] = useState<SlotInput>();

  // A free talk may have been booked and released since. Whoever calls one off decides about what
  // they have read: a family that has booked it meanwhile must not lose it unseen.
  const decided =
    decision?.action === "BOOK"
      ? slots.data?.items.find(({ id }) => id === decision.slot.id)
      : undefined;

  // The answer to a booking may have been lost, and its dialog opens no more.
  useEffect(() => {
    for (const { id, own } of slots.data?.items ?? []) {
      if (own) forgetInput(b.user.id, consultationForm(`BOOK ${id}`));
    }
  }, [slots.data, b.user.id]);

  useArrived(
    slots.data?.items,
    (items, form, body) =>
      form === consultationForm("new") && items.some((slot) => holdsSlot(slot, body)),
  );

  function act(slot: ConsultationSlot, action: EntryAction) {
    if (action !== "CALENDAR") return setDecision({ slot, action });
    const path = apiPath`/consultations/${slot.id}/calendar.ics`;
    void calendar.run(() => downloadApiFile(path, "VovazEzozer-konsultacja.ics"));
  }

  function close() {
    setDecision(undefined);
    setPublishing(false);
  }

  function closeSaved() {
    flushSync(close);
    // The button that opened the dialog is gone in a moment, and the keyboard with it.
    list.current?.focus({ preventScroll: true });
    void slots.reload();
    toast("Zmiana została zapisana.");
  }

  return (
    <>
      <div className="talk-top">
        <ConsultationHero party={party} listId={LIST_ID} onPublish={() => setPublishing(true)} />
        <ConsultationTiles party={party} slots={slots.data?.items} now={now} />
      </div>
      <ConsultationList
        ref={list}
        id={LIST_ID}
        from={slots}
        party={party}
        now={now}
        error={calendar.error}
        busy={calendar.busy}
        onRefresh={() => {
          calendar.showError("");
          void slots.reload();
        }}
        onAction={act}
      />
      {party === "guardian" && (
        <Link className="talk-write" to="/app/messages">
          <Icon name="MessagesSquare" />
          Potrzebujesz innego terminu? Napisz do nauczyciela.
          <Icon name="ArrowUpRight" size={18} />
        </Link>
      )}
      {isPublishing && (
        <NewConsultationSlotDialog
          last={last}
          onClose={close}
          onSaved={(slot) => {
            setLast(slot);
            closeSaved();
          }}
        />
      )}
      {decision && (
        <ConsultationDecisionDialog
          action={decision.action}
          slot={decided ?? decision.slot}
          onClose={close}
          onSaved={closeSaved}
        />
      )}
    </>
  );
}
