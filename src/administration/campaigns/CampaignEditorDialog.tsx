import { type MouseEvent, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FileField } from "../../core/forms/FileField";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { useAction } from "../../core/loading/useAction";
import { localDateTime, parseServerTimestamp } from "../../core/time/dates";
import { campaignLimits, type SponsorCampaign } from "./campaign";
import { operatorMediaUrl } from "./campaignMedia";
import { saveCampaign } from "./saveCampaign";
import "./CampaignEditorDialog.css";

interface CampaignEditorDialogProps {
  /** Undefined for a new campaign. */
  campaign: SponsorCampaign | undefined;
  /** The latest list from the server. */
  campaigns: readonly SponsorCampaign[];
  onClose: () => void;
  /** Reloads the list. */
  onReload: () => void;
}

const HOUR = 3_600_000;

/** Converts a timestamp to the device's local time, as a date and time field needs it. */
const toDateTimeLocalValue = (stamp: string) =>
  localDateTime(Date.parse(parseServerTimestamp(stamp)));

const inHours = (hours: number) => localDateTime(Date.now() + hours * HOUR);

/** Browsers return an empty file if the user chose none. */
function chosenFile(form: FormReader, name: string): File | undefined {
  const file = form.file(name);
  return file?.size ? file : undefined;
}

const utcStamp = (local: string) => new Date(local).toISOString();

/**
 * Texts, files and times of one campaign. If the visible content changes, it needs a new review.
 */
export function CampaignEditorDialog(props: CampaignEditorDialogProps) {
  const { campaign, campaigns, onClose, onReload } = props;
  const write = useAction();
  const [id] = useState(() => campaign?.id ?? crypto.randomUUID());
  // What is saved so far: if an upload failed, the texts already have a new version.
  const [saved, setSaved] = useState(campaign);
  // If the response for a new campaign was lost, only the list has its current version.
  const listed = campaign ? undefined : campaigns.find((one) => one.id === id);
  const latest = listed && listed.version > (saved?.version ?? 0) ? listed : saved;
  const [initialTimes] = useState(() => ({
    starts: campaign ? toDateTimeLocalValue(campaign.startsAt) : inHours(1),
    ends: campaign ? toDateTimeLocalValue(campaign.endsAt) : inHours(168),
  }));

  async function save(form: FormReader) {
    const draft = {
      sponsor: form.text("sponsor"),
      title: form.text("title"),
      description: form.text("description"),
      enabled: form.checked("enabled"),
      startsAt: utcStamp(form.text("starts")),
      endsAt: utcStamp(form.text("ends")),
      seconds: form.number("seconds"),
      image: chosenFile(form, "image"),
      video: chosenFile(form, "video"),
      removesVideo: form.checked("removeVideo"),
    };
    const isDone = await write.run(() => saveCampaign(id, latest, draft, setSaved));
    // Reload after a failure too: the texts may be saved although an upload failed.
    onReload();
    if (isDone) onClose();
  }

  return (
    <FormDialog
      title={campaign ? "Edytuj kampanię" : "Nowa kampania"}
      wide
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={`campaign ${campaign?.id ?? "new"}`}
      detectsConflicts={campaign !== undefined}
      submit={{ label: "Zapisz kampanię" }}
    >
      <FormFields className="campaign-editor">
        <Field
          label="Reklamodawca"
          name="sponsor"
          required
          {...campaignLimits.sponsor}
          defaultValue={campaign?.sponsor}
        />
        <Field
          label="Tytuł reklamy"
          name="title"
          required
          {...campaignLimits.title}
          defaultValue={campaign?.title}
        />
        <Field
          label="Treść reklamy"
          name="description"
          rows={3}
          required
          {...campaignLimits.description}
          defaultValue={campaign?.description}
        />
        <Field
          label="Początek emisji"
          name="starts"
          type="datetime-local"
          required
          defaultValue={initialTimes.starts}
        />
        <Field
          label="Koniec emisji"
          name="ends"
          type="datetime-local"
          required
          defaultValue={initialTimes.ends}
        />
        <Field
          label="Czas ekspozycji w sekundach"
          name="seconds"
          type="number"
          required
          {...campaignLimits.seconds}
          defaultValue={campaign?.seconds ?? 30}
          wide
        />
        <FileField label="Grafika kampanii" name="image" accept="image/jpeg,image/png,image/webp" />
        <FileField label="Klip kampanii" name="video" accept="video/mp4" />
        {latest?.hasImage && (
          <img src={operatorMediaUrl(latest, "image")} alt="Podgląd grafiki kampanii" />
        )}
        <div className="campaign-choices">
          {latest?.hasVideo && <CheckField label="Usuń dotychczasowy klip" name="removeVideo" />}
          <CheckField
            // A new version resets the field to the saved value: saving new texts switches the
            // campaign off, even if an upload then fails.
            key={latest?.version}
            label="Emisja włączona"
            name="enabled"
            defaultChecked={latest?.enabled}
            disabled={latest?.reviewStatus !== "APPROVED"}
          />
        </div>
      </FormFields>
      <p className="muted">
        Grafika JPEG, PNG lub WebP do 3 MB. Klip MP4 H.264, 1–30 sekund, do 8 MB. Zmiana tekstu lub
        pliku wstrzymuje emisję do ponownego przeglądu.
      </p>
      {latest && !latest.enabled && (
        <RemoveButton
          busy={write.busy}
          onRemove={async () => {
            const { id, version } = latest;
            const remove = () => apiSend(apiPath`/platform/sponsors/${id}`, { version }, "DELETE");
            if (!(await write.run(remove))) return;
            onReload();
            onClose();
          }}
        />
      )}
    </FormDialog>
  );
}

/**
 * The first press replaces the button with one that removes the campaign. Focus moves to the section
 * around it, so that a second press by mistake removes nothing.
 */
function RemoveButton({ busy, onRemove }: { busy: boolean; onRemove: () => void }) {
  const [isConfirming, setConfirming] = useState(false);
  useFocusAfterRemoval();
  function press({ detail }: MouseEvent) {
    // Ignore the second half of a double click: the user has not read the question yet.
    if (detail > 1) return;
    if (isConfirming) onRemove();
    else setConfirming(true);
  }
  return (
    <section className="campaign-removal">
      <button
        key={isConfirming ? "confirm" : "ask"}
        type="button"
        className={isConfirming ? "button danger" : "button text"}
        disabled={busy}
        onClick={press}
      >
        {isConfirming ? "Potwierdź usunięcie kampanii" : "Usuń kampanię"}
      </button>
    </section>
  );
}
