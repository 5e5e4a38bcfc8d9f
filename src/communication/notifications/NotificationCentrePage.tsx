import { useState } from "react";
import { useNavigate } from "react-router";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { LoadedList } from "../../core/lists/LoadedList";
import { Pager } from "../../core/lists/Pager";
import { useAction } from "../../core/loading/useAction";
import type { NotificationItem } from "../../core/school/bootstrap";
import { leadershipRoles, type Role, teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { TwoLineHead } from "../../core/school/TwoLineHead";
import { AckSummaryPanel } from "../announcements/AckSummaryPanel";
import { SchoolAnnouncementComposer } from "../announcements/SchoolAnnouncementComposer";
import { NotificationCard, type StateChange } from "./NotificationCard";
import { NotificationFilterBar } from "./NotificationFilterBar";
import { NotificationTools } from "./NotificationTools";
import { notificationLink } from "./notificationLink";
import type { PreferencesResponse } from "./notificationPreferences";
import { PreferencesDialog } from "./PreferencesDialog";
import { ReadAllDialog } from "./ReadAllDialog";
import { useNotificationList } from "./useNotificationList";
import "./NotificationCentrePage.css";

type OpenDialog =
  | { shows: "composer" }
  | { shows: "readAll"; snapshot: string; count: number }
  | ({ shows: "preferences" } & PreferencesResponse);

const noItems: readonly never[] = [];

/** The user's inbox with all notifications. */
export function NotificationCentrePage() {
  const { role } = useSchool().b.user;
  const navigate = useNavigate();
  const list = useNotificationList();
  const { busy, error, run, showError } = useAction();
  const [dialog, setDialog] = useState<OpenDialog>();
  const { data, filters } = list;
  const items = data?.items ?? noItems;

  /**
   * Sends a change and announces it, so that this list, the bell and the summary of confirmations
   * reload.
   */
  const send = async (path: string, body: object) => {
    const sent = await run(() => apiSend(path, body));
    if (sent) announce("vs:notifications");
    return sent !== undefined;
  };
  const change = (ids: string[], action: StateChange) =>
    send("/notifications/state", { ids, action });

  async function open({ id, link }: NotificationItem) {
    if (await change([id], "read")) void navigate(notificationLink(link));
  }
  async function openPreferences() {
    const loaded = await run(() => apiJson<PreferencesResponse>("/notifications/preferences"));
    if (loaded) setDialog({ shows: "preferences", ...loaded.result });
  }
  const close = () => setDialog(undefined);
  const closeAndReload = () => {
    close();
    announce("vs:notifications");
  };

  return (
    <>
      <TwoLineHead
        overline="BLISKO TEGO, CO WAŻNE"
        title={["Twój szkolny", "punkt kontaktu."]}
        text={leadText(role)}
      >
        <p className="notices-unread">
          <b>{data?.unread ?? "—"}</b> do przeczytania
        </p>
        <div className="page-actions">
          <button
            type="button"
            className="button notices-settings icon-on-phone"
            disabled={busy}
            onClick={openPreferences}
          >
            <Icon name="SlidersHorizontal" size={18} />
            Ustawienia powiadomień
          </button>
          {leadershipRoles.includes(role) && (
            <button
              type="button"
              className="button primary icon-on-phone"
              onClick={() => setDialog({ shows: "composer" })}
            >
              <Icon name="Megaphone" size={18} />
              Komunikat do całej szkoły
            </button>
          )}
        </div>
      </TwoLineHead>
      {teachingStaffRoles.includes(role) && <AckSummaryPanel />}
      <ErrorNotice error={error || list.error} />
      <div className="notices">
        <NotificationFilterBar
          filters={filters}
          onFilter={list.changeFilters}
          unread={data?.unread ?? 0}
        />
        <section className="notice-list" aria-label="Lista informacji">
          <NotificationTools
            list={list}
            busy={busy}
            onRead={(ids) => change(ids, "read")}
            onReadAll={(snapshot, count) => {
              showError("");
              setDialog({ shows: "readAll", snapshot, count });
            }}
          />
          <div className="card" aria-busy={list.isChanging}>
            <LoadedList
              from={list}
              items={items}
              empty={filters.q ? "Brak pasujących informacji" : "Wszystko na bieżąco"}
              emptyText={
                filters.q
                  ? "Zmień słowa lub wybierz inny temat."
                  : "Nowe wiadomości ze szkoły pojawią się tutaj."
              }
              hidesError
            >
              {(items) =>
                items.map((item) => (
                  <NotificationCard
                    key={item.id}
                    item={item}
                    busy={busy}
                    onOpen={() => open(item)}
                    onChange={(action) => change([item.id], action)}
                    onConfirm={(id) => send(apiPath`/records/announcements/${id}/ack`, {})}
                  />
                ))
              }
            </LoadedList>
          </div>
          <Pager
            page={list.page}
            hasMore={list.page < list.pages}
            turnTo={list.turnTo}
            busy={list.isChanging}
            previous="Poprzednie"
            next="Następne"
          />
        </section>
      </div>

      {dialog?.shows === "composer" && (
        <SchoolAnnouncementComposer onClose={close} onSaved={closeAndReload} />
      )}
      {dialog?.shows === "preferences" && <PreferencesDialog {...dialog} onClose={close} />}
      {dialog?.shows === "readAll" && (
        <ReadAllDialog {...dialog} onClose={close} onRead={closeAndReload} />
      )}
    </>
  );
}

function leadText(role: Role): string {
  if (role === "PARENT") {
    return "Zadania, wiadomości i wydarzenia dotyczące Twoich dzieci. W jednym spokojnym miejscu.";
  }
  return role === "STUDENT"
    ? "Sprawdź wiadomości, nowe zadania i to, co czeka Cię w szkole."
    : "Informacje z Twojej szkolnej przestrzeni. Przejrzyj, uporządkuj i przejdź do działania.";
}
