import { useId } from "react";
import { EmptyState } from "../../core/kit/EmptyState";
import { DataTable } from "../../core/lists/DataTable";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { type LeadStatus, leadStatuses, type WebsiteLead } from "../contact/lead";
import "./WebsiteLeadsCard.css";

interface WebsiteLeadsCardProps {
  leads: readonly WebsiteLead[];
  busy: boolean;
  onMove: (lead: WebsiteLead, status: LeadStatus) => void;
}

/** Who has written from the public pages, and how far each has come. */
export function WebsiteLeadsCard({ leads, busy, onMove }: WebsiteLeadsCardProps) {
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
              </td>
              <td className="wide">
                <small>
                  <span>{lead.application || "VovazEzozer"}</span>{" "}
                  <span>
                    <span>{lead.topic}</span> · <span translate="no">{lead.reference}</span>
                  </span>
                </small>
                <p className="written" translate="no">
                  {lead.message}
                </p>
              </td>
              <td className="side">
                <select
                  aria-label={`Status: ${lead.name}`}
                  translate="no"
                  value={lead.status}
                  disabled={busy}
                  onChange={({ target }) => {
                    const status = leadStatuses.find((one) => one === target.value);
                    if (status) onMove(lead, status);
                  }}
                >
                  {leadStatuses.map((status) => (
                    <option key={status}>{status}</option>
                  ))}
                </select>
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
