import { useEffect, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { Link } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { dropInput } from "../../core/forms/keptInput";
import { useDropSavedInput } from "../../core/forms/useDropSavedInput";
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
  isSentSlot,
  partyOf,
} from "./consultationSlot";
import { NewConsultationSlotDialog, type SlotInput } from "./NewConsultationSlotDialog";
import { consultationDraftKey } from "./useConsultationWrite";
import "./ConsultationsPage.css";

const LIST_ID = "consultation-list";

interface Decision {
  slot: ConsultationSlot;
  action: ConsultationAction;
}

/** Consultations of teachers with families: free slots, bookings and their outcome. */
export function ConsultationsPage() {
  const { b, toast } = useSchool();
  const party = partyOf(b.user.role);
  const now = useNow();
  const list = useRef<HTMLElement>(null);
  const slots = useLoad<Consultations>("/consultations", { on: ["vs:school", "visible"] });
  const calendar = useAction();
  const [decision, setDecision] = useState<Decision>();
  const [isPublishing, setPublishing] = useState(false);
  const [lastSlot, setLastSlot] = useState<SlotInput>();

  // A booking uses the slot's newest version, since a free slot may have been booked and released
  // meanwhile. Other decisions use the version that the user has seen: a teacher must not cancel a
  // slot without knowing that a family has just booked it.
  const slotToBook =
    decision?.action === "BOOK"
      ? slots.data?.items.find(({ id }) => id === decision.slot.id)
      : undefined;

  // If the response to a booking was lost, its input is still stored as unsent. Remove it, since
  // the dialog can't be opened again for a slot that is already booked.
  useEffect(() => {
    for (const { id, own } of slots.data?.items ?? []) {
      if (own) dropInput(b.user.id, consultationDraftKey(`BOOK ${id}`));
    }
  }, [slots.data, b.user.id]);

  useDropSavedInput(
    slots.data?.items,
    (items, draftKey, body) =>
      draftKey === consultationDraftKey("new") && items.some((slot) => isSentSlot(slot, body)),
  );

  function runAction(slot: ConsultationSlot, action: EntryAction) {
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
    // The button that opened the dialog is about to disappear, and focus would be lost with it.
    list.current?.focus({ preventScroll: true });
    void slots.reload();
    toast("Zmiana została zapisana.");
  }

  return (
    <>
      <div className="consultation-top">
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
        onAction={runAction}
      />
      {party === "parent" && (
        <Link className="consultation-message-link" to="/app/messages">
          <Icon name="MessagesSquare" />
          Potrzebujesz innego terminu? Napisz do nauczyciela.
          <Icon name="ArrowUpRight" size={18} />
        </Link>
      )}
      {isPublishing && (
        <NewConsultationSlotDialog
          last={lastSlot}
          onClose={close}
          onSaved={(slot) => {
            setLastSlot(slot);
            closeSaved();
          }}
        />
      )}
      {decision && (
        <ConsultationDecisionDialog
          action={decision.action}
          slot={slotToBook ?? decision.slot}
          onClose={close}
          onSaved={closeSaved}
        />
      )}
    </>
  );
}
