import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SecretField } from "../../core/forms/SecretField";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { ActionLock } from "../../core/loading/ActionLock";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { RemoveSecret } from "../commerce/RemoveSecret";
import { SettingsFooter } from "../commerce/SettingsFooter";
import { SettingsHead } from "../commerce/SettingsHead";
import type { ApplePushChange, ApplePushSettings } from "./deliverySettings";
import "./ApplePushSettingsPanel.css";

/** Settings for notifications on iPhones. */
export function ApplePushSettingsPanel() {
  const settings = useLoad<ApplePushSettings>("/platform/apple-push", { onFailure: "keep" });
  return (
    <section className="card apple-push">
      <SettingsHead icon="MonitorSmartphone" title="iPhone — powiadomienia Apple APNs">
        Osobne klucze Apple, przechowywane wyłącznie po stronie serwera. Bez konfiguracji Apple
        informacje nadal są dostępne w dzwonku aplikacji. Rejestracja i doręczenie wymagają podpisu
        oraz testu na urządzeniu Apple.
      </SettingsHead>
      <LoadedPart from={settings}>
        {(loaded) => (
          <ActionLock>
            <AppleForm
              key={`${loaded.scope} ${loaded.version}`}
              settings={loaded}
              onReload={settings.reload}
            />
          </ActionLock>
        )}
      </LoadedPart>
    </section>
  );
}

interface AppleFormProps {
  settings: ApplePushSettings;
  onReload: () => Promise<unknown>;
}

function AppleForm({ settings, onReload }: AppleFormProps) {
  const write = useAction();
  const { scope, version, bundleId, teamId, keyId, environment, hasKey, enabled } = settings;

  async function save(form: FormReader) {
    const change: ApplePushChange = {
      version,
      teamId: form.text("teamId"),
      keyId: form.text("keyId"),
      environment: form.text("environment") === "production" ? "production" : "sandbox",
      enabled: form.checked("enabled"),
      // An empty field keeps the saved value.
      privateKey: form.text("privateKey") || undefined,
      removeKey: form.checked("removeKey"),
    };
    if (await write.run(() => apiSend("/platform/apple-push", change, "PUT"))) await onReload();
  }

  return (
    <Form
      write={write}
      onSubmit={save}
      draftKey={`apple-push ${scope}`}
      detectsConflicts
      showsIssues
    >
      <p className="muted">
        {"Zakres "}
        <b translate="no">{scope}</b>
        {" · Bundle ID: "}
        <b translate="no">{bundleId}</b>
      </p>
      <ConflictNotice />
      <FormFields className="apple-fields">
        <Field label="Apple Team ID" name="teamId" defaultValue={teamId} {...idAttributes} />
        <Field label="APNs Key ID" name="keyId" defaultValue={keyId} {...idAttributes} />
        <Field
          label="Środowisko"
          name="environment"
          defaultValue={environment}
          choices={[
            { value: "sandbox", label: "Sandbox / Development" },
            ...(scope === "LIVE" ? [{ value: "production", label: "App Store / TestFlight" }] : []),
          ]}
        />
        <div className="apple-key">
          <SecretField
            label="Prywatny klucz Apple P8"
            name="privateKey"
            rows={4}
            placeholder={
              hasKey
                ? "Klucz zapisany — pozostaw puste, aby zachować"
                : "Uzupełnisz po przygotowaniu Apple Developer"
            }
          />
          <RemoveSecret name="removeKey" label="Usuń zapisany klucz" />
        </div>
        <CheckField
          label="Włącz skonfigurowaną usługę APNs"
          name="enabled"
          defaultChecked={enabled}
        />
      </FormFields>
      <SettingsFooter
        label="Zapisz ustawienia Apple"
        onReload={() => {
          write.clear();
          void onReload();
        }}
      />
    </Form>
  );
}

const idAttributes = {
  maxLength: 10,
  pattern: "[A-Z0-9]{10}",
  title: "Wpisz 10 wielkich liter i cyfr.",
  autoComplete: "off",
};
