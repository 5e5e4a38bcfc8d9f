import { useState } from "react";
import { useSearchParams } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { namedChoices } from "../../core/forms/Options";
import { UnsentForms } from "../../core/forms/UnsentForms";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { Tabs } from "../../core/kit/Tabs";
import { FilterSelect } from "../../core/lists/FilterSelect";
import { LoadedList } from "../../core/lists/LoadedList";
import { useFilters } from "../../core/lists/useFilters";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { TwoLineHead } from "../../core/school/TwoLineHead";
import { warsawToday } from "../../core/time/dates";
import { useUiWord } from "../../core/translation/useUiWord";
import { hasSentContent } from "../records/hasSentContent";
import { TripCard } from "./TripCard";
import { TripDecisionDialog } from "./TripDecisionDialog";
import { TripForm } from "./TripForm";
import { TripHistoryDialog } from "./TripHistoryDialog";
import {
  filterTrips,
  findTripAndPupil,
  isUpcoming,
  type Trip,
  type TripAndPupil,
  type TripFilters,
  type TripHistoryEntry,
  tripScopes,
} from "./trips";
import "./TripsPage.css";

type OpenDialog =
  | { kind: "form"; trip?: Trip }
  | { kind: "decision"; tripAndPupil: TripAndPupil }
  | { kind: "history"; entries: TripHistoryEntry[] };

/** Reloads the trips here and on other screens, such as the planner and the start page. */
const reloadTrips = () => announce("vs:school");

interface SelectedFilters extends Omit<TripFilters, "scope"> {
  /** Empty until the user selects one. Until then, the page shows upcoming trips. */
  scope: TripFilters["scope"] | "";
}

const noFilters: SelectedFilters = { scope: "", classId: "" };

export function TripsPage() {
  const { b, toast } = useSchool();
  const { role } = b.user;
  const isStaff = teachingStaffRoles.includes(role);
  // In English, the label for parents differs from that for staff.
  const pendingLabel = useUiWord(tripScopes.pending, "Decyzje, na które czekamy od Ciebie");
  const openId = useSearchParams()[0].get("open");
  // The earlier filters could hide the trip that a link opens.
  const { filters, change } = useFilters(noFilters, openId ? noFilters : undefined);
  const { scope, classId } = filters;
  const [dialog, setDialog] = useState<OpenDialog>();
  const action = useAction();
  const loaded = useLoad<{ items: Trip[] }>("/trips", { on: ["vs:school"], onFailure: "keep" });
  const trips = loaded.data?.items ?? [];
  const today = warsawToday();
  const opened = trips.find(({ id }) => id === openId);
  // A notification may lead to a trip that is over or cancelled.
  const shownScope = scope || (opened && !isUpcoming(opened, today) ? "all" : "upcoming");

  const close = () => setDialog(undefined);
  const openHistory = ({ id }: Trip) =>
    action.run(async () => {
      const path = apiPath`/trips/${id}/history`;
      const { items: entries } = await apiJson<{ items: TripHistoryEntry[] }>(path);
      // Meanwhile, the user may have opened another dialog, which must stay.
      setDialog((open) => open ?? { kind: "history", entries });
    });
  const downloadParticipants = ({ id }: Trip) =>
    action.run(() =>
      downloadApiFile(apiPath`/trips/${id}/participants.csv`, "uczestnicy-wycieczki.csv"),
    );

  return (
    <>
      <TwoLineHead
        overline="POZA SZKOLNĄ ŁAWKĄ"
        title={["Wycieczki.", "Wspólne doświadczenia."]}
        text={leadFor(role === "PARENT", isStaff)}
      >
        <span className="trips-icon">
          <Icon name="BusFront" size={34} />
        </span>
        {isStaff && (
          <div className="page-actions">
            <button
              type="button"
              className="button primary"
              onClick={() => setDialog({ kind: "form" })}
            >
              <Icon name="Plus" />
              Zaplanuj wycieczkę
            </button>
          </div>
        )}
      </TwoLineHead>
      {action.error ? (
        <div className="trips-error">
          <ErrorNotice error={action.error} />
        </div>
      ) : (
        <ErrorNotice error={loaded.error} />
      )}
      {isStaff && !dialog && (
        <UnsentForms
          of="trip"
          items={loaded.data?.items}
          isSaved={hasSentContent}
          onOpen={(trip) => setDialog({ kind: "form", trip })}
        />
      )}
      <div className="trips-bar">
        <Tabs
          label="Zakres wycieczek"
          tabs={role === "PARENT" ? { ...tripScopes, pending: pendingLabel } : tripScopes}
          value={shownScope}
          onValue={(scope) => change({ scope })}
        />
        <div className="trips-filters">
          <span aria-hidden="true">Klasa</span>
          <FilterSelect
            label="Klasa wycieczki"
            short="Klasa"
            all="Wszystkie"
            choices={namedChoices(b.classes)}
            value={classId}
            onValue={(classId) => change({ classId })}
          />
          <button
            type="button"
            className="button"
            onClick={() => {
              action.showError("");
              reloadTrips();
            }}
          >
            <Icon name="RefreshCw" size={18} />
            Odśwież
          </button>
        </div>
      </div>
      <LoadedList
        hidesError
        from={loaded}
        items={filterTrips(trips, { scope: shownScope, classId }, today)}
        empty="Brak wycieczek w tym zakresie"
        emptyText={
          isStaff
            ? "Zaplanuj wycieczkę przyciskiem u góry."
            : "Nowy wyjazd pojawi się po zapisaniu go przez szkołę."
        }
      >
        {(shown) =>
          shown.map((trip) => (
            <TripCard
              key={trip.id}
              trip={trip}
              isOpen={trip.id === openId}
              busy={action.busy}
              onEdit={() => setDialog({ kind: "form", trip })}
              onDecide={(pupil) => setDialog({ kind: "decision", tripAndPupil: { trip, pupil } })}
              onHistory={() => openHistory(trip)}
              onParticipants={() => downloadParticipants(trip)}
            />
          ))
        }
      </LoadedList>
      {dialog?.kind === "form" && (
        <TripForm
          record={dialog.trip}
          classId={classId}
          trips={loaded.data?.items}
          onClose={close}
          onSaved={() => {
            close();
            reloadTrips();
          }}
        />
      )}
      {dialog?.kind === "decision" && (
        <TripDecisionDialog
          latest={findTripAndPupil(trips, dialog.tripAndPupil) ?? dialog.tripAndPupil}
          reload={reloadTrips}
          onClose={close}
          onDecided={() => {
            close();
            reloadTrips();
            toast("Decyzja zapisana i przekazana organizatorowi.");
          }}
        />
      )}
      {dialog?.kind === "history" && <TripHistoryDialog entries={dialog.entries} onClose={close} />}
    </>
  );
}

function leadFor(isParent: boolean, isStaff: boolean): string {
  if (isParent)
    return "Przeczytaj plan i podejmij decyzję o udziale każdego dziecka. Zmiany organizatora wymagają ponownego potwierdzenia.";
  return isStaff
    ? "Zaplanuj wyjazd, przekaż informacje opiekunom i sprawdź decyzje. Lista aktualizuje się w otwartej aplikacji."
    : "Sprawdź plan wyjazdu i najważniejsze informacje od organizatora.";
}
