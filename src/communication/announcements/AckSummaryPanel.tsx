import { useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { useLoad } from "../../core/loading/useLoad";
import { AckProgressBar } from "./AckProgressBar";
import { AckReportDialog } from "./AckReportDialog";
import type { AckSummaryRow } from "./acknowledgements";
import { audienceLabel } from "./announcementAudiences";
import "./AckSummaryPanel.css";

/**
 * The announcements that some recipients have not confirmed yet. Renders nothing if there are none.
 */
export function AckSummaryPanel() {
  const { data } = useLoad<{ items: AckSummaryRow[] }>("/records/announcements/ack-summary", {
    on: ["vs:notifications", "visible"],
    onFailure: "drop",
  });
  const [opened, setOpened] = useState<string>();
  return (
    <>
      {data && data.items.length > 0 && (
        <section className="card ack-summary">
          <h2>
            <Icon name="CheckCheck" size={20} />
            Potwierdzenia przeczytania
          </h2>
          <ul>
            {data.items.map((row) => (
              <li key={row.recordId}>
                <div>
                  <b id={`ack-${row.recordId}`} translate="no">
                    {row.title}
                  </b>
                  <small>
                    <span>{audienceLabel(row.audience)}</span>
                    {row.priority !== "Zwykły" && (
                      <>
                        {" · "}
                        <em className={row.priority === "Pilny" ? "urgent" : undefined}>
                          {row.priority}
                        </em>
                      </>
                    )}
                  </small>
                </div>
                <AckProgressBar {...row} />
                <button
                  type="button"
                  className="button text"
                  aria-describedby={`ack-${row.recordId}`}
                  onClick={() => setOpened(row.recordId)}
                >
                  Szczegóły
                </button>
              </li>
            ))}
          </ul>
        </section>
      )}
      {opened && <AckReportDialog recordId={opened} onClose={() => setOpened(undefined)} />}
    </>
  );
}
