import { useId } from "react";
import type { LeadStatus, WebsiteLead } from "../../business/lead";
import { billingPeriodLabel } from "../../business/plans/planPrices";
import type { SubscriptionPlan } from "../../business/plans/subscriptionPlan";
import { EmptyState } from "../../core/kit/EmptyState";
import { DataTable } from "../../core/lists/DataTable";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { LeadStatusSelect } from "./LeadStatusSelect";
import "./WebsiteLeadsCard.css";

interface WebsiteLeadsCardProps {
  leads: readonly WebsiteLead[];
  plans: readonly SubscriptionPlan[];
  busy: boolean;
  onStatus: (lead: WebsiteLead, status: LeadStatus) => void;
}

/** Leads: messages from visitors of the public pages, with their status. */
export function WebsiteLeadsCard({ leads, plans, busy, onStatus }: WebsiteLeadsCardProps) {
  const headingId = useId();
  return (
    <section className="card website-leads" aria-labelledby={headingId}>
      <h2 id={headingId}>Zapytania ze strony</h2>
      {leads.length ? (
        <DataTable head={["Placówka / osoba", "Kontakt", "Wiadomość", "Status"]}>
          {leads.map((lead) => (
            <tr key={lead.id} className={lead.status === "NEW" ? "new" : undefined}>
              <td>
                <b translate="no">{lead.school}</b>
                <small translate="no">{lead.name}</small>
              </td>
              <td className="wide contact">
                <NoTranslate>{lead.email}</NoTranslate>
                <span translate="no">{lead.phone}</span>
                {lead.preferredContact === "phone" && <span>Prosi o telefon</span>}
              </td>
              <td className="wide">
                <small>
                  <span>{lead.application || "VovazEzozer"}</span>{" "}
                  <span>
                    <span>{lead.topic}</span> · <span translate="no">{lead.reference}</span>
                  </span>
                </small>
                {lead.plan && (
                  <small>
                    <span>
                      <b translate="no">
                        {plans.find(({ id }) => id === lead.plan)?.name ?? lead.plan}
                      </b>
                      {lead.billing && " · "}
                      {lead.billing && <span>{billingPeriodLabel(lead.billing)}</span>}
                    </span>
                  </small>
                )}
                <p className="written" translate="no">
                  {lead.message}
                </p>
              </td>
              <td className="side">
                <LeadStatusSelect
                  lead={lead}
                  busy={busy}
                  onStatus={(status) => onStatus(lead, status)}
                />
              </td>
            </tr>
          ))}
        </DataTable>
      ) : (
        <EmptyState
          title="Nikt jeszcze nie napisał"
          text="Zgłoszenia z formularza kontaktowego pojawią się w tym miejscu."
        />
      )}
    </section>
  );
}
