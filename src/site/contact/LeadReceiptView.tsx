/*
 * Shows the outcome of a sent enquiry: the case number, what was asked about, how the reply will
 * come and whether a confirmation e-mail is to be expected. Everything displayed comes from the
 * receipt passed in, so no further request is needed. The visitor can copy the number, keep the
 * receipt as text or JSON, or go back to an empty form. Copying reports its result on the button
 * itself, while problems with saving a file appear in the notice above the actions.
 */
import { useState } from "react";
import { Link } from "react-router";
import { billingPeriodLabel } from "../../business/plans/planPrices";
import { saveOrShareFile } from "../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { focusOnMount } from "../../core/kit/focusOnMount";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { copyText } from "../../core/text/copyText";
import { NoTranslate } from "../../core/translation/NoTranslate";
import { buildLeadReceiptText, type LeadReceipt } from "./leadReceipt";
import "./LeadReceiptView.css";

interface LeadReceiptViewProps {
  receipt: LeadReceipt;
  /**
   * The parent drops the receipt in response, which removes this view and brings the form back.
   */
  onNew: () => void;
}

/**
 * Confirms that a contact request was saved. The case number is large, so that it is easy to read
 * out on the phone.
 */
export function LeadReceiptView({ receipt, onNew }: LeadReceiptViewProps) {
  // An enquiry without a plan has an empty `plan` and no `billing`, and the row for the plan is
  // left out unless both are present.
  const { reference, application, topic, plan, billing, email, phone } = receipt;
  // Follows the result of the latest attempt to copy, so the button claims success only if
  // copyText reported it. Nothing resets it after a delay.
  const [isCopied, setCopied] = useState(false);
  // Both file buttons share this action, so one notice covers the errors of either.
  const saving = useAction();

  // The case number becomes part of the file name: for VE-2026-1 and "txt" it is
  // VovazEzozer-VE-2026-1.txt. The extension and the MIME type are passed separately, so callers
  // must keep them in agreement. The work runs inside the action, so that a failure ends up in
  // `saving.error`.
  const save = (extension: string, type: string, text: string) =>
    saving.run(() =>
      saveOrShareFile(new Blob([text], { type }), `VovazEzozer-${reference}.${extension}`),
    );

  // The submit button that had the focus is gone when this view replaces the form, so the view
  // takes the focus itself; tabIndex -1 makes that possible without adding a tab stop. Further
  // down, only WAITING_SMTP_CONFIGURATION leads to the advice to keep the number. Any other
  // delivery status promises an e-mail.
  return (
    <div className="vx-receipt" role="status" tabIndex={-1} ref={focusOnMount}>
      <div className="vx-slip">
        <div>
          <h3>
            <Icon name="CheckCircle2" size={26} />
            Zgłoszenie zostało zapisane.
          </h3>
          <p>Numer Twojej sprawy:</p>
          <strong translate="no">{reference}</strong>
        </div>
        <div>
          <button
            type="button"
            className="button"
            onClick={async () => setCopied(await copyText(reference))}
          >
            <Icon name={isCopied ? "Check" : "FileText"} size={18} />
            {isCopied ? "Numer skopiowany" : "Kopiuj numer sprawy"}
          </button>
        </div>
      </div>
      <dl>
        <div>
          <dt>Temat</dt>
          <dd>{`${application} · ${topic}`}</dd>
        </div>
        {plan && billing && (
          <div>
            <dt>Wybrany pakiet</dt>
            <dd>
              <NoTranslate>{plan}</NoTranslate> · <span>{billingPeriodLabel(billing)}</span>
            </dd>
          </div>
        )}
        <div>
          <dt>Preferowany kontakt</dt>
          <dd>
            {receipt.preferredContact === "phone" ? "Telefon" : "E-mail"}{" "}
            <NoTranslate>{receipt.preferredContact === "phone" ? phone : email}</NoTranslate>
          </dd>
        </div>
      </dl>
      {receipt.delivery === "WAITING_SMTP_CONFIGURATION" ? (
        <p>
          Zgłoszenie jest zapisane. Wysyłka potwierdzeń e-mail jest chwilowo niedostępna, dlatego
          zachowaj numer sprawy.
        </p>
      ) : (
        <p>
          {"Potwierdzenie z numerem sprawy trafi na adres "}
          <NoTranslate>{email}</NoTranslate>.
        </p>
      )}
      <p className="muted">
        Numer sprawy potwierdza zapis zgłoszenia. Nie jest obietnicą terminu ani potwierdzeniem
        zwrotu lub usunięcia danych — obsługa zweryfikuje sprawę i odpowie we wskazany sposób.
      </p>
      <ErrorNotice error={saving.error} />
      <div className="vx-receipt-actions">
        <button
          type="button"
          className="button"
          onClick={() => save("txt", "text/plain;charset=utf-8", buildLeadReceiptText(receipt))}
        >
          <Icon name="Download" size={18} />
          Zachowaj potwierdzenie
        </button>
        <button
          type="button"
          className="button"
          onClick={() => save("json", "application/json", JSON.stringify(receipt, null, 2))}
        >
          <Icon name="FileText" size={18} />
          Pobierz dane (JSON)
        </button>
        <button type="button" className="button text" onClick={onNew}>
          <Icon name="RefreshCw" size={18} />
          Nowe zgłoszenie
        </button>
        <Link to="/funkcje" className="button text">
          Poznaj funkcje
        </Link>
      </div>
    </div>
  );
}
