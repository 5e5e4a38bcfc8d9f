import { apiJson, apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { checkNewest } from "../../core/forms/checkNewest";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import { type AiSchoolConfig, type AiSettings, outputTokenLimits } from "./aiConfig";

/** The school's limits, which apply to every provider. */
export function SchoolAiLimitsForm() {
  const config = useLoad<AiSchoolConfig>("/ai/config", { on: ["vs:school"], onFailure: "keep" });
  return (
    <LoadedPart from={config}>
      {({ settings }) => (
        <Limits
          settings={settings}
          onSaved={(saved) => config.change((before) => ({ ...before, settings: saved }))}
        />
      )}
    </LoadedPart>
  );
}

interface LimitsProps {
  settings: AiSettings;
  /** Called at once, so that the next save doesn't take this one for a colleague's. */
  onSaved: (settings: AiSettings) => void;
}

function Limits({ settings, onSaved }: LimitsProps) {
  const { refresh, toast } = useSchool();
  const write = useAction();

  async function save(form: FormReader) {
    const changed: AiSettings = {
      ...settings,
      // Placeholders: no AI request uses these two old fields.
      provider: "openai",
      model: settings.model || "configured-provider",
      maxOutputTokens: form.number("maxOutputTokens") || 0,
      policyVersion: form.text("policyVersion"),
      minorProcessingApproved: form.checked("minorProcessingApproved"),
    };
    const saved = await write.run(async () => {
      const newest = await apiJson<AiSchoolConfig>("/ai/config");
      checkNewest({ sent: changed, shown: settings, newest: newest.settings });
      await apiSend("/ai/config", { settings: changed }, "PUT");
    });
    if (!saved) return;
    // The server ignores the two old fields.
    onSaved({ ...changed, provider: settings.provider, model: settings.model });
    announce("vs:school");
    toast("Limity i wersja polityki zapisane.");
    await refresh();
  }

  return (
    <section className="card">
      <Form write={write} onSubmit={save} draftKey="ai-limits" detectsConflicts stored={settings}>
        <ConflictNotice />
        <FormFields className="ai-limits">
          <div>
            <h2>Limity i polityka szkoły</h2>
            <p className="muted">
              Te ustawienia obowiązują niezależnie od wybranego dostawcy. Dostawcę, model oraz
              oddzielne klucze wybierz w panelu powyżej. Asystent Tavenor wymaga włączonej polityki
              szkoły i odpowiednich zgód opiekuna. Konfiguracja starszych generatorów jest osobna.
            </p>
          </div>
          <div>
            <div className="two">
              <Field
                label="Limit odpowiedzi w tokenach"
                name="maxOutputTokens"
                type="number"
                defaultValue={settings.maxOutputTokens}
                {...outputTokenLimits}
              />
              <Field
                label="Wersja polityki"
                name="policyVersion"
                defaultValue={settings.policyVersion}
                required
                maxLength={80}
              />
            </div>
            <div className="consent-row">
              <CheckField
                name="minorProcessingApproved"
                defaultChecked={settings.minorProcessingApproved}
                label="Szkoła potwierdziła zasady ochrony danych małoletnich dla asystenta. Wymagane są również indywidualne zgody opiekuna."
              />
              <SubmitButton label="Zapisz limity" />
            </div>
            <FormError />
          </div>
        </FormFields>
      </Form>
    </section>
  );
}
