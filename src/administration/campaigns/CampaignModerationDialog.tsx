import { useEffect } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useAction } from "../../core/loading/useAction";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";
import { campaignLimits, mayApprove, type SponsorCampaign } from "./campaign";
import { operatorMediaUrl } from "./campaignMedia";
import { ScreeningFindings } from "./ScreeningFindings";
import "./CampaignModerationDialog.css";

interface CampaignModerationDialogProps {
  campaign: SponsorCampaign;
  onClose: () => void;
  /** Reloads the list, which includes this campaign. */
  onReload: () => void;
}

const screeningPollInterval = 4000;

/**
 * On the left the campaign as users would see it, on the right the screening's findings and the
 * decision.
 */
export function CampaignModerationDialog(props: CampaignModerationDialogProps) {
  const { campaign, onClose, onReload } = props;
  const { id, version, title, sponsor, description, hasImage, hasVideo } = campaign;
  const { screening, reviewNote } = campaign;
  const write = useAction();
  const isScreening = screening?.state === "QUEUED" || screening?.state === "RUNNING";

  useEffect(() => {
    if (!isScreening) return;
    const timer = setInterval(onReload, screeningPollInterval);
    return () => clearInterval(timer);
  }, [isScreening, onReload]);

  async function decide(form: FormReader) {
    const body = {
      version,
      decision: form.text("decision"),
      note: form.text("note"),
      reviewedSignals: form.checked("reviewedSignals"),
    };
    const path = apiPath`/platform/sponsors/${id}/review`;
    if (!(await write.run(() => apiSend(path, body).catch(reloadAfterConflict)))) return;
    onReload();
    onClose();
  }

  return (
    <FormDialog
      title="Moderacja kampanii"
      wide
      write={write}
      onSubmit={decide}
      onClose={onClose}
      draftKey={`campaign review ${id}`}
      noCancel
      submit={{ label: "Zapisz decyzję" }}
    >
      <div className="campaign-review">
        <div>
          <p>
            <b translate="no">{title}</b>
            {" · "}
            <span translate="no">{sponsor}</span>
          </p>
          <p className="written" translate="no">
            {description}
          </p>
          {hasImage && (
            <img src={operatorMediaUrl(campaign, "image")} alt="Grafika kampanii do sprawdzenia" />
          )}
          {hasVideo && (
            // biome-ignore lint/a11y/useMediaCaption: advertisers provide no captions.
            <video
              src={operatorMediaUrl(campaign, "video")}
              controls
              playsInline
              preload="metadata"
              aria-label="Klip kampanii do sprawdzenia"
            />
          )}
        </div>
        <div>
          {screening && (
            <ScreeningFindings
              id={id}
              version={version}
              screening={screening}
              onRetried={onReload}
            />
          )}
          <p className="muted">
            Sprawdź tekst, obraz, cały klip oraz jego dźwięk. Po zatwierdzeniu emisję włącza się
            osobno w edycji kampanii.
          </p>
          {reviewNote && (
            <p className="written last-note" translate="no">
              {reviewNote}
            </p>
          )}
          <FormFields>
            <Field
              label="Decyzja"
              name="decision"
              required
              defaultValue=""
              wide
              choices={[
                { value: "", label: "Wybierz decyzję", disabled: true },
                { value: "APPROVED", label: "Zatwierdź", disabled: !mayApprove(campaign) },
                { value: "REJECTED", label: "Odrzuć i zatrzymaj emisję" },
              ]}
            />
            {screening?.evidence && screening.evidence.signals.length > 0 && (
              <CheckField name="reviewedSignals" label="Sprawdzono sygnały i pełną treść klipu" />
            )}
            <Field label="Uzasadnienie" name="note" rows={3} required {...campaignLimits.note} />
          </FormFields>
        </div>
      </div>
    </FormDialog>
  );
}
