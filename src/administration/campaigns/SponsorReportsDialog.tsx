/*
 * Lists the users' reports and lets the operator decide on the open ones. The modal shows either
 * the list or, once a report is chosen, `DecisionForm` in its place. Saving a decision reloads
 * both the reports and the campaigns behind the dialog, then returns to the list.
 */
import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { withDefaults } from "../../core/api/withDefaults";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { Modal } from "../../core/kit/Modal";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";
import { ownEntry } from "../../core/text/ownEntry";
import { campaignLimits, type SponsorReport } from "./campaign";
import { sponsorReportReasons } from "./sponsoredItem";
import "./SponsorReportsDialog.css";

interface SponsorReportsDialogProps {
  onClose: () => void;
  /** Reloads the list of campaigns. */
  onDecided: () => Promise<void>;
}

interface Reports {
  items: SponsorReport[];
}

/**
 * Fills in only the texts. `status` and `canStop` have no default here, and they control which
 * actions the operator gets.
 */
const addReportDefaults = (response: Reports) =>
  withDefaults<Reports>({ items: [{ title: "", category: "", note: "" }] }, response);

/** Users' reports about sponsored materials, and the operators' decisions. */
export function SponsorReportsDialog({ onClose, onDecided }: SponsorReportsDialogProps) {
  const reports = useLoad<Reports>("/platform/sponsors/reports", {
    addDefaults: addReportDefaults,
    on: ["vs:school"],
    onFailure: "keep",
  });
  // Undefined shows the list. Since the list is unmounted while a form is open, coming back mounts
  // it anew and its body takes the focus again.
  const [chosen, setChosen] = useState<SponsorReport>();
  // Only a report with status `OPEN` gets a button. For the others, `STOPPED` has its own text and
  // any different value reads as closed, followed by the operator's note. `Promise.all` starts
  // both reloads at once and makes the form wait for the slower one.
  return (
    <Modal title="Zgłoszenia reklam" wide onClose={onClose}>
      {chosen ? (
        <DecisionForm
          report={chosen}
          onBack={() => setChosen(undefined)}
          onDecided={() => Promise.all([reports.reload(), onDecided()])}
        />
      ) : (
        <div className="modal-body" ref={focusOnMount} tabIndex={-1}>
          <LoadedPart from={reports}>
            {({ items }) =>
              items.length ? (
                <ul className="sponsor-reports">
                  {items.map((report) => (
                    <li key={report.id}>
                      <ReportLine {...report} />
                      {report.status === "OPEN" ? (
                        <button
                          type="button"
                          className="button text"
                          aria-describedby={`report-${report.id}`}
                          onClick={() => setChosen(report)}
                        >
                          Rozpatrz
                        </button>
                      ) : (
                        <p className="muted">
                          <span>
                            {report.status === "STOPPED"
                              ? "Wstrzymano emisję"
                              : "Zamknięto zgłoszenie"}
                          </span>
                          {" · "}
                          <span translate="no">{report.note}</span>
                        </p>
                      )}
                    </li>
                  ))}
                </ul>
              ) : (
                <p>Brak zgłoszeń reklam.</p>
              )
            }
          </LoadedPart>
        </div>
      )}
    </Modal>
  );
}

/**
 * The `id` must keep the form `report-` plus the report's id, because the "Rozpatrz" button refers
 * to it in `aria-describedby`. The buttons all have the same label, and this line tells a screen
 * reader user which report each belongs to.
 */
function ReportLine({ id, title, category, version }: SponsorReport) {
  return (
    <p id={`report-${id}`}>
      <b translate="no">{title}</b>
      {" · "}
      <span>{ownEntry(sponsorReportReasons, category) ?? category}</span>
      {" · "}
      <span>wersja</span> {version}
    </p>
  );
}

interface DecisionFormProps {
  report: SponsorReport;
  onBack: () => void;
  /**
   * Must settle only when the lists have been reloaded, as `decide` awaits it before leaving the
   * form.
   */
  onDecided: () => Promise<unknown>;
}

/**
 * Puts the focus on the choice of decision when the form opens. It is defined outside the
 * component on purpose of identity: React calls a ref function again whenever it is a new one, so
 * an inline function would pull the focus out of the note at each render. React may also pass null
 * on unmounting, hence the `?.`.
 */
const focusDecision = (form: HTMLElement | null) => form?.querySelector("select")?.focus();

function DecisionForm({ report, onBack, onDecided }: DecisionFormProps) {
  const write = useAction();

  async function decide(form: FormReader) {
    const body = { decision: form.text("decision"), note: form.text("note") };
    const address = apiPath`/platform/sponsors/reports/${report.id}/decision`;
    // The reloads belong to the same action as the request, so the "Wróć do listy" button stays
    // disabled until they end and the list that reappears already shows the decision. A failed
    // request goes to `reloadAfterConflict` first, and `onDecided` runs only if that does not
    // throw.
    const isDone = await write.run(async () => {
      await apiSend(address, body).catch(reloadAfterConflict);
      await onDecided();
    });
    // Going back unmounts the form, so it happens only after success. After a failure the decision
    // and the note remain for another try.
    if (isDone) onBack();
  }

  // Offered only if `canStop` is true: the field then has three entries, otherwise just the
  // disabled prompt and "Zamknij zgłoszenie". The prompt has an empty value and the field is
  // required, so the operator has to pick a decision deliberately.
  const stopChoice = { value: "STOPPED", label: "Odrzuć reklamę i wstrzymaj emisję" };
  // The report's id in `draftKey` keeps a note begun for one report apart from the notes for
  // others.
  return (
    <Form write={write} onSubmit={decide} draftKey={`campaign report ${report.id}`} closesSilently>
      <div className="modal-body" ref={focusDecision}>
        <ReportLine {...report} />
        <FormFields>
          <Field
            label="Decyzja"
            name="decision"
            required
            defaultValue=""
            wide
            choices={[
              { value: "", label: "Wybierz decyzję", disabled: true },
              { value: "DISMISSED", label: "Zamknij zgłoszenie" },
              ...(report.canStop ? [stopChoice] : []),
            ]}
          />
          <Field label="Uzasadnienie" name="note" rows={3} required {...campaignLimits.note} />
        </FormFields>
        <FormError />
      </div>
      <footer className="modal-foot">
        <button type="button" className="button" disabled={write.busy} onClick={onBack}>
          Wróć do listy
        </button>
        <SubmitButton label="Zapisz decyzję" />
      </footer>
    </Form>
  );
}
