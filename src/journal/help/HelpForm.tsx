import { wasRefused } from "../../core/api/apiError";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { safetyCategories, safetyCategoryText } from "../records/recordOptions";
import { NO_SAFETY_CONTACT } from "./ownReports";

export function HelpForm({ onSaved }: { onSaved: (id: string) => void }) {
  const write = useWrite("lockUntilKnown", {
    // The error NO_SAFETY_CONTACT has status 503, but the server has certainly saved nothing.
    isRefusal: (status, code) => code === NO_SAFETY_CONTACT || wasRefused(status),
  });

  async function send(form: FormReader) {
    const saved = await write.run(
      () => ({
        data: {
          title: form.text("title"),
          category: form.text("category"),
          content: form.text("content"),
          resolution: "",
        },
      }),
      (body) => apiSend<{ id: string }>("/records/safety", body),
    );
    if (saved) onSaved(saved.result.id);
  }

  return (
    <section className="card help-form">
      <h2>Co chcesz przekazać?</h2>
      <p className="help-private">
        Formularz działa bez AI. Zgłoszenie zobaczy dyrekcja lub uprawniony specjalista, a nie cała
        klasa.
      </p>
      <Form write={write} onSubmit={send} draftKey="help-request" confidential>
        <FormFields>
          <Field
            label="Temat"
            name="title"
            required
            minLength={3}
            maxLength={200}
            defaultValue="Proszę o rozmowę"
          />
          <Field
            label="Czego dotyczy sytuacja?"
            name="category"
            choices={safetyCategories.map((value) => ({
              value,
              label: safetyCategoryText(value),
            }))}
            defaultValue="OTHER_RISK"
          />
          <Field
            label="Opisz, co się dzieje"
            name="content"
            rows={7}
            required
            minLength={10}
            maxLength={5000}
            placeholder="Napisz tyle, ile chcesz teraz powiedzieć. Możesz poprosić o rozmowę z dorosłym."
          />
        </FormFields>
        {write.pending && !write.busy && (
          <p className="note info">
            <Icon name="RefreshCw" />
            Potwierdzenie mogło nie dotrzeć. Ponowienie sprawdzi ten sam zapis i nie utworzy
            drugiego zgłoszenia.
          </p>
        )}
        <FormError />
        <SubmitButton
          label="Przekaż zgłoszenie szkole"
          againLabel="Ponów to samo zgłoszenie"
          icon="Send"
        />
      </Form>
    </section>
  );
}
