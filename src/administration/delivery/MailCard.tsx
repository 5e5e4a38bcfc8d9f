import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { SecretField } from "../../core/forms/SecretField";
import type { Action } from "../../core/loading/useAction";
import { RemoveSecret } from "../commerce/RemoveSecret";
import { SettingsHead } from "../commerce/SettingsHead";
import { type DeliverySettings, smtpPortChoices, smtpSecurityChoices } from "./deliverySettings";
import { issueText, TestButton } from "./TestButton";

interface MailCardProps {
  smtp: DeliverySettings["smtp"];
  /** The address for the test email. */
  recipient: string;
  onRecipient: (address: string) => void;
  test: Action;
  onTest: () => void;
}

/** The mail server's part of the delivery form, with a test of the saved settings. */
export function MailCard(props: MailCardProps) {
  const { smtp, recipient, onRecipient, test, onTest } = props;
  const isOn = smtp.enabled && smtp.host !== "";
  return (
    <section className="card delivery-channel">
      <SettingsHead icon="Mail" title="Poczta wychodząca (SMTP)">
        Link do zmiany hasła, potwierdzenie rejestracji i powiadomienia e-mail.
      </SettingsHead>
      <p className={isOn ? "channel-state on" : "channel-state"}>
        {isOn ? "Poczta włączona" : "Poczta nie jest skonfigurowana"}
        {smtp.host && <span translate="no">{` · ${smtp.host}:${smtp.port}`}</span>}
      </p>
      <div className="channel-fields">
        <Field
          label="Serwer SMTP"
          name="smtp.host"
          problem={issueText(test, "smtp.host")}
          defaultValue={smtp.host}
          placeholder="poczta.firma.example"
          maxLength={253}
          autoComplete="off"
        />
        <Field
          label="Port"
          name="smtp.port"
          problem={issueText(test, "smtp.port")}
          defaultValue={String(smtp.port)}
          choices={smtpPortChoices}
        />
        <Field
          label="Szyfrowanie"
          name="smtp.security"
          defaultValue={smtp.security}
          choices={smtpSecurityChoices}
        />
        <Field
          label="Użytkownik (login)"
          name="smtp.user"
          problem={issueText(test, "smtp.user")}
          defaultValue={smtp.user}
          maxLength={254}
          autoComplete="off"
        />
        <div>
          <SecretField
            label="Hasło"
            name="smtp.password"
            placeholder={
              smtp.hasPassword ? "Zapisane — pozostaw puste, aby zachować" : "Hasło do konta poczty"
            }
            maxLength={500}
          />
          <RemoveSecret name="smtp.removePassword" label="Usuń zapisane hasło" />
        </div>
        <Field
          label="Adres nadawcy"
          name="smtp.from"
          problem={issueText(test, "smtp.from")}
          type="email"
          defaultValue={smtp.from}
          placeholder="szkola@firma.example"
          maxLength={254}
        />
        <Field
          label="Nazwa nadawcy"
          name="smtp.fromName"
          problem={issueText(test, "smtp.fromName")}
          defaultValue={smtp.fromName}
          maxLength={100}
        />
        <CheckField
          label="Włącz wysyłanie poczty"
          name="smtp.enabled"
          defaultChecked={smtp.enabled}
        />
      </div>
      <div className="channel-test">
        <Field
          label="Adres do testu"
          type="email"
          // Outside the form: the address is not saved, and an invalid one does not block saving.
          form=""
          value={recipient}
          onValue={onRecipient}
          maxLength={254}
          problem={issueText(test, "to")}
        />
        <TestButton
          label="Wyślij wiadomość testową"
          busyLabel="Wysyłam…"
          icon="Send"
          test={test}
          blocked={!smtp.host || !recipient.trim()}
          onPress={onTest}
        />
        <p className="muted">
          Test używa zapisanych ustawień. Wynik pokazuje, czy serwer poczty przyjął wiadomość;
          sprawdź też skrzynkę odbiorcy.
        </p>
      </div>
    </section>
  );
}
