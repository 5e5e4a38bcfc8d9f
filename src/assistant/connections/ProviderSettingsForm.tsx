import { Fragment, type MouseEvent, useState } from "react";
import { CheckField } from "../../core/forms/CheckField";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import { type FormReader, formReader } from "../../core/forms/formReader";
import { SecretField } from "../../core/forms/SecretField";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import type { Action } from "../../core/loading/useAction";
import {
  type AiProvider,
  EXTERNAL_CONSENT,
  isExternal,
  type ProviderConnection,
  type ProviderSettings,
} from "./aiConnections";

const modelLabels = { openai: "Model OpenAI", claude: "Model Claude" };
const keyLabels = { openai: "Oddzielny klucz OpenAI", claude: "Oddzielny klucz Anthropic" };

/** Unsaved values to test instead of the saved ones. */
export interface UnsavedConnection {
  model?: string;
  key?: string;
}

interface ProviderSettingsFormProps {
  provider: AiProvider;
  /** Undefined until the connections have loaded. */
  connection: Partial<ProviderConnection> | undefined;
  /** Whether the server has the credentials for the platform's own AI service (`core`). */
  coreConfigured: boolean;
  isOwnSpace: boolean;
  draftKey: string;
  write: Action;
  /** Why the connections failed to load. */
  loadError: string;
  /** Settings are being saved, or the provider is being switched. */
  busy: boolean;
  isTesting: boolean;
  /** Any provider is being tested. */
  testsBusy: boolean;
  /** Returns whether the settings were saved. */
  onSave: (settings: ProviderSettings) => Promise<boolean>;
  onTest: (unsaved: UnsavedConnection) => void;
}

export function ProviderSettingsForm(props: ProviderSettingsFormProps) {
  const { provider, connection, coreConfigured, isOwnSpace, draftKey, write, loadError } = props;
  const { busy, isTesting, testsBusy, onSave, onTest } = props;
  const { enabled = false, hasKey = false, model = "" } = connection ?? {};
  const [saveCount, setSaveCount] = useState(0);
  const external = isExternal(provider);

  async function save(form: FormReader) {
    const isSaved = await onSave({
      provider,
      model: form.text("model"),
      key: form.text("key") || undefined,
      removeKey: form.checked("removeKey"),
      activate: form.checked("activate"),
      confirmExternal: form.checked("confirmExternal"),
      keepEnabled: true,
    });
    if (isSaved) setSaveCount(saveCount + 1);
  }

  function testUnsaved({ currentTarget }: MouseEvent<HTMLButtonElement>) {
    if (!currentTarget.form) return;
    if (currentTarget.form.matches(":invalid")) {
      // Saves nothing, but shows what is wrong with the key.
      currentTarget.form.requestSubmit();
      return;
    }
    const form = formReader(currentTarget.form);
    const key = form.text("key") || undefined;
    write.showError("");
    if (key || hasKey) onTest({ model: form.text("model") || undefined, key });
    else write.showError("Wpisz klucz albo zapisz go wcześniej, aby przetestować połączenie.");
  }

  const activateLabel = isOwnSpace
    ? "Używaj tej opcji w mojej przestrzeni"
    : "Używaj tej opcji w szkole";

  return (
    <Form write={write} onSubmit={save} draftKey={draftKey} detectsConflicts stored={{ model }}>
      <ConflictNotice />
      <FormFields className="provider-fields">
        {external && (
          <div>
            <Field
              label={modelLabels[provider]}
              name="model"
              defaultValue={model}
              maxLength={100}
              placeholder="Identyfikator modelu z konta dostawcy"
            />
            <SecretField
              label={keyLabels[provider]}
              name="key"
              minLength={20}
              maxLength={500}
              placeholder={hasKey ? "Klucz zapisany — puste pole zachowuje go" : "Wklej klucz API"}
            />
            <div className="unsaved-test">
              <button
                type="button"
                className="button"
                disabled={testsBusy || busy || !connection}
                onClick={testUnsaved}
              >
                {isTesting ? "Testuję…" : "Testuj połączenie z wpisanymi danymi"}
              </button>
              <small className="muted">
                Test wpisanego klucza nie zapisuje go. Wynik pojawi się na karcie dostawcy powyżej.
              </small>
            </div>
          </div>
        )}
        {/* These checkboxes apply to one save only, so clear them afterwards. */}
        <Fragment key={saveCount}>
          <div>
            {provider === "core" && (
              <p>
                {coreConfigured
                  ? "Poświadczenie Tavenor jest już zapisane na backendzie."
                  : "Poświadczenie Tavenor przygotowuje operator na serwerze."}
              </p>
            )}
            {provider === "none" && (
              <p>
                Wybranie tego trybu zatrzymuje nowe generowanie i asystenta w aplikacji. Zapisane
                materiały i historia pozostają dostępne.
              </p>
            )}
            {external && (
              <>
                <CheckField name="removeKey" label="Usuń zapisany klucz tego dostawcy" />
                <CheckField name="confirmExternal" label={EXTERNAL_CONSENT} />
              </>
            )}
            {enabled ? (
              <p className="note info">
                Ta opcja jest aktywna. Zapisanie zmian jej nie wyłącza — do wyłączenia służy
                przycisk „Wyłącz” na karcie dostawcy albo wybór innej opcji.
              </p>
            ) : (
              <>
                <CheckField
                  name="activate"
                  label={
                    external ? `${activateLabel} — jawnie włącz wybranego dostawcę` : activateLabel
                  }
                />
                <p className="muted">Bez zaznaczenia zapisujesz konfigurację nieaktywną.</p>
              </>
            )}
          </div>
        </Fragment>
      </FormFields>
      <footer>
        {external && (
          <p className="muted">
            Klucze są osobne, szyfrowane i nigdy nie wracają do formularza ani instalatora. Funkcje
            tekstowe dorosłych korzystają tylko z wybranego dostawcy, bez automatycznego
            przełączania. Dostęp uczniów wymaga osobnego odbioru.
          </p>
        )}
        {write.error ? <FormError /> : <ErrorNotice error={loadError} />}
        <SubmitButton label="Zapisz ustawienia" blocked={busy || !connection} />
      </footer>
    </Form>
  );
}
