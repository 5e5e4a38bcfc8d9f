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
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";
import {
  aiMinAgeLimits,
  retentionLimits,
  type SchoolSettingsResponse,
  settingsOf,
} from "./schoolSettings";
import "./SchoolSettingsForm.css";

interface SchoolSettingsFormProps {
  school: SchoolSettingsResponse;
  /** Called at once, so that the next save doesn't take this one for a colleague's. */
  onSaved: (saved: SchoolSettingsResponse) => void;
}

/** The school's data and its rules for AI, in one form with one button. */
export function SchoolSettingsForm({ school, onSaved }: SchoolSettingsFormProps) {
  const { refresh, toast } = useSchool();
  const write = useAction();
  const { name, settings } = school;

  async function save(form: FormReader) {
    const body = { name: form.text("name"), settings: settingsOf(settings, form) };
    const saved = await write.run(async () => {
      const newest = await apiJson<SchoolSettingsResponse>("/settings");
      checkNewest({ sent: body, shown: school, newest });
      await apiSend("/settings", body, "PUT");
    });
    if (!saved) return;
    onSaved(body);
    announce("vs:school");
    await refresh();
    toast("Ustawienia zapisane.");
  }

  const savedText = (key: string) => String(settings[key] ?? "");
  const text = (key: string, label: string) => (
    <Field label={label} name={key} defaultValue={savedText(key)} maxLength={200} />
  );
  const check = (key: string, label: string) => (
    <CheckField label={label} name={key} defaultChecked={settings[key] === true} />
  );

  return (
    <section className="card school-settings">
      <Form
        write={write}
        onSubmit={save}
        draftKey="school-settings"
        detectsConflicts
        stored={school}
      >
        <ConflictNotice />
        <FormFields className="settings-halves">
          <section className="settings-school">
            <h2>Placówka</h2>
            <Field
              label="Nazwa szkoły"
              name="name"
              defaultValue={name}
              required
              maxLength={200}
              wide
            />
            {text("year", "Rok szkolny")}
            {text("address", "Adres")}
            {text("phone", "Telefon")}
            {text("email", "E-mail")}
            {text("website", "Strona WWW")}
            {text("safetyContact", "Osoba / miejsce wsparcia")}
          </section>
          <section>
            <h2>Polityka AI</h2>
            <div className="settings-switches">
              {check("aiEnabled", "Włącz AI")}
              {check("voiceEnabled", "Zezwalaj na głos")}
              {check("visionEnabled", "Zezwalaj na analizę zdjęć")}
            </div>
            <div className="settings-pairs">
              <Field
                label="Minimalny wiek"
                name="aiMinAge"
                type="number"
                defaultValue={savedText("aiMinAge")}
                {...aiMinAgeLimits}
              />
              <Field
                label="Retencja rozmów (dni)"
                name="retentionDays"
                type="number"
                defaultValue={savedText("retentionDays")}
                {...retentionLimits}
              />
              <Field
                label="Cisza od"
                name="quietFrom"
                type="time"
                defaultValue={savedText("quietFrom")}
              />
              <Field
                label="Cisza do"
                name="quietTo"
                type="time"
                defaultValue={savedText("quietTo")}
              />
            </div>
          </section>
        </FormFields>
        <footer>
          <p className="muted">
            Dostawcę i klucz API skonfigurujesz w Velta AI. Zmiana zasad nie publikuje materiałów
            automatycznie.
          </p>
          <FormError />
          <SubmitButton label="Zapisz ustawienia" />
        </footer>
      </Form>
    </section>
  );
}
