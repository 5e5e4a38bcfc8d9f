import { useDeferredValue, useState } from "react";
import type { SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { EmptyState } from "../../core/kit/EmptyState";
import { Icon } from "../../core/kit/Icon";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { DataTable } from "../../core/lists/DataTable";
import { SearchField } from "../../core/lists/SearchField";
import { ownEntry } from "../../core/text/ownEntry";
import { accountTypeLabels, type PlatformClient } from "./platform";
import "./ClientsCard.css";

interface ClientsCardProps {
  clients: readonly PlatformClient[];
  plans: readonly SubscriptionPlan[];
  onOpen: (clientId: string) => void;
  /** The id of the client that is loading. */
  opening?: string;
}

/** All clients of the platform. */
export function ClientsCard({ clients, plans, onOpen, opening }: ClientsCardProps) {
  const [search, setSearch] = useState("");
  // Typing stays fast, however many clients there are.
  const wanted = useDeferredValue(search).toLowerCase();
  const shown = clients.filter(({ name, code }) => (name + code).toLowerCase().includes(wanted));
  const planNames = new Map(plans.map(({ id, name }) => [id, name]));
  return (
    <section className="card clients">
      <header>
        <h2>Szkoły i konta indywidualne</h2>
        <SearchField
          label="Znajdź klienta"
          placeholder="Znajdź klienta…"
          value={search}
          onValue={setSearch}
        />
      </header>
      {shown.length ? (
        <DataTable head={["Klient", "Typ", "Plan", "Użytkownicy", "Status"]} actions>
          {shown.map(({ id, name, code, account_type, plan_id, users, status }) => (
            <tr key={id}>
              <td>
                <b translate="no">{name}</b>
                <small translate="no">{code}</small>
              </td>
              <td>{ownEntry(accountTypeLabels, account_type) ?? account_type}</td>
              <td translate="no">{planNames.get(plan_id ?? "")}</td>
              <td className="figure">{users}</td>
              <td>
                <StatusBadge value={status} quiet={status === "ACTIVE"} />
              </td>
              <td className="side">
                <button type="button" className="button text" onClick={() => onOpen(id)}>
                  Zarządzaj
                  {id === opening ? (
                    <span className="spinner" />
                  ) : (
                    <Icon name="ArrowRight" size={16} />
                  )}
                </button>
              </td>
            </tr>
          ))}
        </DataTable>
      ) : (
        <EmptyState
          icon="Building2"
          title={search ? "Nie ma takiego klienta" : "Nie masz jeszcze klientów"}
          text={
            search
              ? "Sprawdź nazwę albo kod logowania."
              : "Pierwszego dodasz przyciskiem „Nowy klient”."
          }
        >
          {search && (
            <button type="button" className="button" onClick={() => setSearch("")}>
              Pokaż wszystkich
            </button>
          )}
        </EmptyState>
      )}
    </section>
  );
}
