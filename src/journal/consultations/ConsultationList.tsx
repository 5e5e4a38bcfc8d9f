/*
 * Shows the loaded consultations in the chosen view, with a refresh button and notices. Slots are
 * filtered on each render by view and current time, then handed to LoadedList, which gets the load
 * state as well. If the address names a consultation in "open", an effect brings it into view once
 * it has loaded, changing the view if the current one would hide it. Row actions go to the caller
 * together with their slot.
 */
import { type Ref, useLayoutEffect, useRef } from "react";
import { useSearchParams } from "react-router";
import { choicesFrom, Options } from "../../core/forms/Options";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadedList } from "../../core/lists/LoadedList";
import { useFilters } from "../../core/lists/useFilters";
import type { Loaded } from "../../core/loading/useLoad";
import { formatMoment } from "../../core/time/dates";
import { ConsultationEntry, consultationElementId, type EntryAction } from "./ConsultationEntry";
import type { ConsultationParty, ConsultationSlot, Consultations } from "./consultationSlot";
import {
  type ConsultationView,
  consultationViewLabels,
  isInView,
  viewsFor,
} from "./consultationViews";
import "./ConsultationList.css";

interface ConsultationListProps {
  /**
   * Points to the section, whose tabIndex of -1 lets the caller move focus to it.
   */
  ref: Ref<HTMLElement>;
  /**
   * Also the target of the link in ConsultationHero and the base of the heading's ID, so it must
   * be unique on the page.
   */
  id: string;
  from: Loaded<Consultations>;
  party: ConsultationParty;
  now: number;
  /** The error of the last calendar download. */
  error: string;
  /** Whether a calendar file is being downloaded. */
  busy: boolean;
  onRefresh: () => void;
  onAction: (slot: ConsultationSlot, action: EntryAction) => void;
}

export function ConsultationList(props: ConsultationListProps) {
  const { ref, id, from, party, now, error, busy, onRefresh, onAction } = props;
  const linkedId = useSearchParams()[0].get("open");
  // The list starts with upcoming consultations.
  const { filters, change } = useFilters<{ view: ConsultationView }>({ view: "upcoming" });
  const { view } = filters;
  // The ID last scrolled to. Without it, each reload or change of the time would scroll again and
  // undo the view the user has since picked.
  const scrolledTo = useRef("");
  const views = viewsFor(party);
  // Empty until the first response, so the linked consultation isn't found before then.
  const slots = from.data?.items ?? [];
  const shown = slots.filter((slot) => isInView(slot, view, now));
  // Searched among all slots rather than the shown ones, as the effect must also find one that the
  // current view hides.
  const linked = slots.find((slot) => slot.id === linkedId);

  useLayoutEffect(() => {
    if (!linked || scrolledTo.current === linked.id) return;
    // Set before the view changes, because that change runs the effect again and the second run
    // has to stop at the check above.
    scrolledTo.current = linked.id;
    // A notification may lead to a consultation that is over or cancelled.
    if (!isInView(linked, view, now)) change({ view: "all" });
    // Waits a frame so that a row hidden by the previous view can be rendered first. If it still
    // isn't there, nothing scrolls.
    requestAnimationFrame(() =>
      document
        .getElementById(consultationElementId(linked.id))
        ?.scrollIntoView({ block: "center" }),
    );
  }, [linked, view, now, change]);

  // The select gives back a plain string, so it is matched against the allowed views, and an
  // unknown value keeps the current one. Each row is compared with the one before it in the shown
  // list, so the same-day mark follows the filter: a row whose neighbour is hidden is compared
  // with the next one up.
  return (
    <section
      ref={ref}
      id={id}
      className={`card consultation-list ${party}`}
      tabIndex={-1}
      aria-labelledby={`${id}-title`}
    >
      <header>
        <div>
          <p className="eyebrow">KONSULTACJE</p>
          <h2 id={`${id}-title`}>
            {party === "staff" ? "Terminy i rezerwacje" : "Wybierz dogodny czas"}
          </h2>
          <p className="muted">Godziny spotkań: Polska (Europe/Warsaw).</p>
        </div>
        <label>
          Widok
          <select
            aria-label="Widok konsultacji"
            value={view}
            onChange={({ target }) =>
              change({ view: views.find((one) => one === target.value) ?? view })
            }
          >
            <Options of={choicesFrom(consultationViewLabels, views)} />
          </select>
        </label>
        <button type="button" className="button" aria-busy={from.busy} onClick={onRefresh}>
          <Icon name="RefreshCw" size={18} />
          Odśwież
        </button>
      </header>
      <ErrorNotice error={error} />
      {from.data?.limited && (
        <p className="note info">
          Pokazujemy pierwszych 200 terminów z ostatnich 30 dni i przyszłych spotkań.
        </p>
      )}
      <LoadedList
        from={from}
        items={shown}
        empty="Tu jest czas na rozmowę"
        emptyText={
          party === "staff"
            ? "Dodaj termin, aby rodzice mogli umówić konsultację."
            : "Nie ma terminów w tym widoku. Sprawdź inne filtry lub napisz do nauczyciela."
        }
      >
        {(items) => (
          <ul>
            {items.map((slot, index) => (
              <ConsultationEntry
                key={slot.id}
                slot={slot}
                now={now}
                isSameDay={dayOf(slot) === dayOf(items[index - 1])}
                isLinked={slot.id === linkedId}
                busy={busy}
                onAction={(action) => onAction(slot, action)}
              />
            ))}
          </ul>
        )}
      </LoadedList>
    </section>
  );
}

/**
 * Gives undefined for the missing slot before the first row, so that row never counts as being on
 * the same day.
 */
const dayOf = (slot: ConsultationSlot | undefined) =>
  slot && formatMoment(slot.startsAt, { dateStyle: "short" });
