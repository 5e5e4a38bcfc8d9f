import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Form } from "../../core/forms/Form";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { ActionLock } from "../../core/loading/ActionLock";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { SaveBar } from "../commerce/SaveBar";
import type { DeliverySettings, TestMailResponse, TestPushResponse } from "./deliverySettings";
import { MailCard } from "./MailCard";
import { PushCard } from "./PushCard";
import { saveDeliverySettings, withFileErrors } from "./saveDeliverySettings";
import "./DeliverySettingsForm.css";

/** Settings for emails and for notifications on Android phones. */
export function DeliverySettingsForm() {
  const settings = useLoad<DeliverySettings>("/platform/delivery", { onFailure: "keep" });
  const { email = "" } = useSchool().b.user;
  // Kept outside the form, which is mounted again after each save: users save first and test
  // afterwards. Addresses under `.test` can't receive emails.
  const [recipient, setRecipient] = useState(email.endsWith(".test") ? "" : email);
  return (
    <LoadedPart from={settings}>
      {(loaded) => (
        <ActionLock>
          <SettingsForm
            key={loaded.version}
            settings={loaded}
            recipient={recipient}
            onRecipient={setRecipient}
            onSaved={settings.reload}
          />
        </ActionLock>
      )}
    </LoadedPart>
  );
}

interface SettingsFormProps {
  settings: DeliverySettings;
  /** The address for the test email. */
  recipient: string;
  onRecipient: (address: string) => void;
  onSaved: () => Promise<unknown>;
}

function SettingsForm({ settings, recipient, onRecipient, onSaved }: SettingsFormProps) {
  const { toast } = useSchool();
  const write = useAction();
  const mailTest = useAction();
  const pushTest = useAction();

  /** Called when the user saves or tests again. */
  function clearErrors(): void {
    for (const action of [write, mailTest, pushTest]) action.clear();
  }

  async function save(form: FormReader) {
    clearErrors();
    if (!(await write.run(() => saveDeliverySettings(settings.version, form)))) return;
    toast("Ustawienia zapisane. Hasło i klucz pozostają zaszyfrowane na serwerze.");
    await onSaved();
  }

  async function testMail() {
    clearErrors();
    const to = recipient.trim();
    const done = await mailTest.run(() =>
      apiSend<TestMailResponse>("/platform/delivery/test-mail", { to }),
    );
    if (!done) return;
    toast(
      done.result.accepted
        ? `Serwer poczty przyjął wiadomość testową dla ${to}.`
        : "Serwer poczty nie przyjął adresata.",
    );
  }

  async function testPush() {
    clearErrors();
    const done = await pushTest.run(() =>
      withFileErrors(apiSend<TestPushResponse>("/platform/delivery/test-push", {})),
    );
    if (!done) return;
    toast(
      `Google zaakceptował klucz OAuth dla projektu ${done.result.projectId}. Doręczenie sprawdzisz na swoim telefonie w profilu VovazEzozer.`,
    );
  }

  return (
    <Form
      write={write}
      onSubmit={save}
      draftKey={`delivery ${settings.scope}`}
      detectsConflicts
      showsIssues
    >
      {settings.scope === "TEST" && (
        <p className="note info delivery-note">
          Konfiguracja TEST jest odizolowana: służy do sprawdzenia formularza i testu wysyłki, nie
          zmienia poczty ani powiadomień produkcyjnych. Łączy się wyłącznie z publicznymi serwerami
          poczty.
        </p>
      )}
      {settings.source === "environment" && (
        <p className="note delivery-note">
          Teraz działa konfiguracja zapisana w pliku serwera. Zapis tego formularza ją zastąpi.
        </p>
      )}
      <ConflictNotice />
      <FormFields className="delivery">
        <MailCard
          smtp={settings.smtp}
          recipient={recipient}
          onRecipient={onRecipient}
          test={mailTest}
          onTest={testMail}
        />
        <PushCard settings={settings} test={pushTest} onTest={testPush} />
      </FormFields>
      <SaveBar label="Zapisz pocztę i powiadomienia">
        Zapis nie wysyła wiadomości. Testy wykonasz po zapisaniu ustawień.
      </SaveBar>
    </Form>
  );
}
