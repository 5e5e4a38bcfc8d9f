import { Link } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { DateBlock } from "../pieces/DateBlock";
import { HubPanel } from "./HubPanel";
import type { SchoolOverview } from "./schoolOverview";

export function HubEvents({ events }: Pick<SchoolOverview, "events">) {
  return (
    <HubPanel
      overline="ŻYCIE SZKOŁY"
      title="Wydarzenia i wycieczki"
      action="Wycieczki"
      to="/app/trips"
    >
      {events.length ? (
        <ul className="hub-rows">
          {events.map(({ id, data }) => {
            const screen = data.type === "Wycieczka" ? "trips" : "events";
            return (
              <li key={id}>
                <Link className="hub-row" to={`/app/${screen}?open=${encodeURIComponent(id)}`}>
                  <DateBlock day={data.day} tone="violet" padded />
                  <div>
                    <b translate="no">{data.title}</b>
                    <small>
                      {`${data.type} · ${data.start}`}
                      {data.location && <span translate="no">{` · ${data.location}`}</span>}
                    </small>
                    {data.consentRequired && <em>Sprawdź zgodę na udział</em>}
                  </div>
                  <Icon name="ChevronRight" size={17} />
                </Link>
              </li>
            );
          })}
        </ul>
      ) : (
        <EmptyState
          title="Brak wydarzeń w najbliższych 7 dniach"
          text="Nowe informacje od szkoły pojawią się tutaj."
        />
      )}
      <Link className="button hub-panel-button" to="/app/planner">
        <Icon name="CalendarRange" size={18} />
        Otwórz pełny kalendarz
      </Link>
    </HubPanel>
  );
}
