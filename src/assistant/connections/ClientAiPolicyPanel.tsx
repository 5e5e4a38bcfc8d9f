import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { checkNewest } from "../../core/forms/checkNewest";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SecretField } from "../../core/forms/SecretField";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { AiConnectionsPanel } from "./AiConnectionsPanel";
import {
  type AiSettings,
  type ClientAiPolicy,
  defaultAiSettings,
  outputTokenLimits,
} from "./aiConfig";
import { CentralAiServicePanel } from "./CentralAiServicePanel";

/** One client's AI settings, for the platform's operators. */
export function ClientAiPolicyPanel({ schoolId }: { schoolId: string }) {
  const { platformScope } = useSchool().b.user;
  const path = apiPath`/platform/clients/${schoolId}/ai`;
  const policy = useLoad<ClientAiPolicy>(path, { on: ["vs:school"], onFailure: "keep" });
  return (
    <details className="client-ai">
      <summary>Dostawca AI i polityka klienta</summary>
      <div>
        {platformScope === "ALL" && <CentralAiServicePanel />}
        <AiConnectionsPanel schoolId={schoolId} />
        <LoadedPart from={policy}>
          {(loaded) => <PolicyForm key={path} path={path} policy={loaded} />}
        </LoadedPart>
      </div>
    </details>
  );
}

function PolicyForm({ path, policy }: { path: string; policy: ClientAiPolicy }) {
  const write = useAction();
  const [isSaved, setSaved] = useState(false);
  const { enabled, hasKey, settings } = policy;

  async function save(form: FormReader) {
    setSaved(false);
    const changed: AiSettings = {
      ...settings,
      provider: "openai",
      model: form.text("model"),
      maxOutputTokens: form.number("maxOutputTokens") || 0,
      voice: form.checked("voice"),
      vision: form.checked("vision"),
      minorProcessingApproved: form.checked("minorProcessingApproved"),
      transcriptionModel: form.text("transcriptionModel"),
      speechModel: form.text("speechModel"),
      speechVoice: "coral",
      policyVersion: form.text("policyVersion"),
    };
    const body = {
      settings: changed,
      key: form.text("key") || undefined,
      removeKey: form.checked("removeKey"),
      enabled: form.checked("enabled"),
    };
    const saved = await write.run(async () => {
      const newest = await apiJson<ClientAiPolicy>(path);
      checkNewest({ sent: body, shown: policy, newest });
      await apiSend(path, body, "PUT");
    });
    if (!saved) return;
    announce("vs:school");
    setSaved(true);
  }

  return (
    <Form
      write={write}
      onSubmit={save}
      draftKey={`client-ai ${path}`}
      detectsConflicts
      stored={policy}
    >
      <ConflictNotice />
      <h3>Polityka AI klienta</h3>
      <p className="muted">
        Te ustawienia obowiązują dla wszystkich dostawców: włączenie AI w przestrzeni, głos, zdjęcia
        zadań i ochrona danych małoletnich. Klucze i aktywnego dostawcę ustawiasz w panelu powyżej.
      </p>
      <FormFields>
        <Field
          label="Maksymalna długość odpowiedzi"
          name="maxOutputTokens"
          type="number"
          defaultValue={settings.maxOutputTokens || defaultAiSettings.maxOutputTokens}
          {...outputTokenLimits}
        />
        <Field
          label="Wersja polityki"
          name="policyVersion"
          defaultValue={settings.policyVersion || defaultAiSettings.policyVersion}
          required
          maxLength={80}
        />
        <CheckField
          name="enabled"
          label="Włącz AI w przestrzeni klienta"
          defaultChecked={enabled}
        />
        <CheckField name="voice" label="Głos" defaultChecked={settings.voice} />
        <CheckField name="vision" label="Zdjęcia zadań" defaultChecked={settings.vision} />
        <div className="wide">
          <CheckField
            name="minorProcessingApproved"
            label="Potwierdzam konfigurację ochrony danych małoletnich, w tym wymagany Zero Data Retention u dostawcy przed przetwarzaniem danych dzieci poniżej właściwego wieku zgody."
            defaultChecked={settings.minorProcessingApproved}
          />
        </div>
        <p className="muted wide">
          Sam przełącznik nie włącza ZDR u dostawcy. AI ucznia dodatkowo wymaga zgodnego wieku i
          aktualnej zgody opiekuna.
        </p>
        <details className="wide" open={!settings.model}>
          <summary>Starsze ustawienia zgodności (nieużywane do wysyłki)</summary>
          <div className="form-fields">
            <p className="muted wide">
              Te pola pochodzą z wcześniejszej wersji konfiguracji i pozostają zapisane wyłącznie
              dla zgodności. Klucz wpisany tutaj nie jest używany do żadnych zapytań — do połączeń z
              OpenAI lub Claude służą oddzielne klucze w panelu „Tavenor i dostawcy AI” powyżej.
            </p>
            <SecretField
              label="Starszy klucz zgodności (nieużywany do wysyłki)"
              name="key"
              maxLength={500}
              placeholder={
                hasKey
                  ? "Klucz zapisany — pozostaw puste, aby zachować"
                  : "Pole opcjonalne — nie jest wymagane do działania AI"
              }
            />
            <Field
              label="Model tekstowy (starsze ustawienie)"
              name="model"
              defaultValue={settings.model}
              required
              maxLength={100}
              placeholder="Identyfikator modelu z konta dostawcy"
            />
            <Field
              label="Model rozpoznawania mowy (starsze ustawienie)"
              name="transcriptionModel"
              defaultValue={settings.transcriptionModel}
              maxLength={100}
            />
            <Field
              label="Model syntezy mowy (starsze ustawienie)"
              name="speechModel"
              defaultValue={settings.speechModel}
              maxLength={100}
            />
            <CheckField name="removeKey" label="Usuń zapisany starszy klucz klienta" />
          </div>
        </details>
      </FormFields>
      <FormError />
      <div role="status">{isSaved && <p className="success">Ustawienia klienta zapisane.</p>}</div>
      <SubmitButton label="Zapisz konfigurację AI" />
    </Form>
  );
}
