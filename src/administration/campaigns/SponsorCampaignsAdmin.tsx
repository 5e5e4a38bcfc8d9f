/*
 * Shows the operator a table of campaigns and opens three dialogs from it: the editor, the review
 * and the list of users' reports. A single load of the campaigns feeds the table and the first two
 * dialogs, and its `reload` goes to all three, so that a change made in a dialog shows in the
 * table behind it. The rows keep no state: they call back, and the section stores the clicked
 * campaign. A dialog is mounted while its piece of state is set and goes away when `onClose`
 * clears it.
 */
import { useState } from "react";
import { withDefaults } from "../../core/api/withDefaults";
import { Icon } from "../../core/kit/Icon";
import { DataTable } from "../../core/lists/DataTable";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { ownEntry } from "../../core/text/ownEntry";
import { formatMoment } from "../../core/time/dates";
import { CampaignEditorDialog } from "./CampaignEditorDialog";
import { CampaignModerationDialog } from "./CampaignModerationDialog";
import { campaignReviewStatusLabels, type SponsorCampaign, screeningStateLabels } from "./campaign";
import { SponsorReportsDialog } from "./SponsorReportsDialog";
import "./SponsorCampaignsAdmin.css";

interface Campaigns {
  items: SponsorCampaign[];
}

/**
 * Only these three texts get a default; other fields, such as `startsAt` or `version`, must come
 * from the server. The function stands outside the component, so `useLoad` receives the same one
 * at each render.
 */
const addCampaignDefaults = (response: Campaigns) =>
  withDefaults<Campaigns>({ items: [{ title: "", sponsor: "", description: "" }] }, response);

/**
 * Here the operator creates, edits and reviews the advertising that users see on their start pages.
 */
export function SponsorCampaignsAdmin() {
  // Undefined while the editor is closed. "new" opens it without a campaign, while a row passes
  // its own campaign object. That object is the one from the moment of the click: a later reload
  // changes the list, but not the campaign handed to the editor.
  const [edited, setEdited] = useState<SponsorCampaign | "new">();
  // Also the object from the moment of the click, and so a record of the version that was opened.
  // If version 4 was opened and a reload brings version 4 with its screening finished, `current`
  // finds it and the dialog shows the new state. If the reload brings version 5, nothing matches
  // and the dialog stays with the object opened, so the operator does not judge content that
  // changed underneath.
  const [reviewed, setReviewed] = useState<SponsorCampaign>();
  const [showsReports, setShowsReports] = useState(false);
  // `data` is undefined until a list has arrived, which is why both header buttons are disabled on
  // it and why it is read with `?.` below. `onFailure` depends on `reviewed`, so it changes when
  // the review opens and changes back when it closes.
  const campaigns = useLoad<Campaigns>("/platform/sponsors", {
    addDefaults: addCampaignDefaults,
    // The open review dialog reloads the list regularly while the server screens the image and
    // video, so a failure needs no message.
    onFailure: reviewed ? "silent" : "keep",
    on: ["vs:school"],
  });
  const { reload } = campaigns;
  // The screening continues while the dialog is open. Show its new state only for the version that
  // the user opened.
  const current = campaigns.data?.items.find(
    ({ id, version }) => id === reviewed?.id && version === reviewed.version,
  );

  // An empty list shows a sentence in place of the table. The dialogs stand outside `LoadedPart`,
  // so their being open depends on the state above and not on what the list is showing.
  return (
    <section className="card campaigns">
      <header>
        <div>
          <h2>Kampanie reklamowe</h2>
          <p className="muted">
            Rotacja na stronie startowej panelu webowego zweryfikowanych dorosłych.
          </p>
        </div>
        <button
          type="button"
          className="button"
          disabled={!campaigns.data}
          onClick={() => setShowsReports(true)}
        >
          Zgłoszenia reklam
        </button>
        <button
          type="button"
          className="button"
          disabled={!campaigns.data}
          onClick={() => setEdited("new")}
        >
          <Icon name="Plus" size={18} />
          Nowa kampania
        </button>
      </header>
      <LoadedPart from={campaigns}>
        {({ items }) =>
          items.length ? (
            <DataTable head={["Kampania", "Okres emisji", "Status"]} actions>
              {items.map((campaign) => (
                <CampaignRow
                  key={campaign.id}
                  campaign={campaign}
                  onEdit={() => setEdited(campaign)}
                  onReview={() => setReviewed(campaign)}
                />
              ))}
            </DataTable>
          ) : (
            <p className="no-campaigns">Brak zapisanych kampanii.</p>
          )
        }
      </LoadedPart>
      {edited && (
        <CampaignEditorDialog
          campaign={edited === "new" ? undefined : edited}
          campaigns={campaigns.data?.items ?? []}
          onClose={() => setEdited(undefined)}
          onReload={reload}
        />
      )}
      {reviewed && (
        <CampaignModerationDialog
          campaign={current ?? reviewed}
          onClose={() => setReviewed(undefined)}
          onReload={reload}
        />
      )}
      {showsReports && (
        <SponsorReportsDialog onClose={() => setShowsReports(false)} onDecided={reload} />
      )}
    </section>
  );
}

/**
 * Both callbacks are already bound to this row's campaign, so the row passes no arguments.
 */
interface CampaignRowProps {
  campaign: SponsorCampaign;
  onEdit: () => void;
  onReview: () => void;
}

/** In the device's time zone, like the fields of the editor. */
const formatLocalTime = (stamp: string) =>
  formatMoment(stamp, { dateStyle: "medium", timeStyle: "short", timeZone: undefined });

function CampaignRow({ campaign, onEdit, onReview }: CampaignRowProps) {
  // `enabled` is only the switch: a campaign whose `endsAt` has passed still reads "Włączona"
  // here. `screening` is undefined for a campaign without image and video, and its line is then
  // left out. A review status or screening state that has no label is shown as the server sent it,
  // not as an empty cell.
  const { title, sponsor, startsAt, endsAt, enabled, reviewStatus, hasVideo, screening } = campaign;
  return (
    <tr>
      <td>
        <b translate="no">{title}</b>
        <small translate="no">{sponsor}</small>
      </td>
      <td className="period">
        <span>{formatLocalTime(startsAt)} –</span> <span>{formatLocalTime(endsAt)}</span>
      </td>
      <td className="state">
        <span className={enabled ? "on-air" : undefined}>
          {enabled ? "Włączona" : "Wstrzymana"}
        </span>
        <small className={reviewStatus === "PENDING" ? "to-review" : undefined}>
          <span>{ownEntry(campaignReviewStatusLabels, reviewStatus) ?? reviewStatus}</span>
          {hasVideo && (
            <>
              {" · "}
              <span>Wideo</span>
            </>
          )}
        </small>
        {screening && (
          <small>{ownEntry(screeningStateLabels, screening.state) ?? screening.state}</small>
        )}
      </td>
      <td className="side">
        <button type="button" className="button text" onClick={onEdit}>
          Edytuj
        </button>
        <button type="button" className="button text" onClick={onReview}>
          Sprawdź treść
        </button>
      </td>
    </tr>
  );
}
