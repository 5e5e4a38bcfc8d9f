import { useState } from "react";
import type { AppDistribution, EditedDistribution } from "../../business/appDistribution";
import { apiJson, apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { ConflictNotice } from "../../core/forms/ConflictNotice";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { dropInput } from "../../core/forms/keptInput";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { SettingsFooter } from "../commerce/SettingsFooter";
import { SettingsHead } from "../commerce/SettingsHead";
import "./DistributionSettings.css";

const PATH = "/distribution";
const DRAFT_KEY = "distribution";

/** The addresses where users download the phone apps. */
export function DistributionSettings() {
  const { user } = useSchool().b;
  const stored = useLoad<EditedDistribution>(PATH, { onFailure: "keep" });
  const reloading = useAction();
  const [formKey, setFormKey] = useState(0);

  /** Replaces the typed addresses with the saved ones, once they are loaded. */
  async function reloadSaved() {
    const read = await reloading.run(() => apiJson<EditedDistribution>(PATH));
    if (!read) return;
    dropInput(user.id, DRAFT_KEY);
    stored.change(() => read.result);
    setFormKey(formKey + 1);
  }

  return (
    <section className="card distribution">
      <SettingsHead icon="Download" title="Pobieranie aplikacji Android i iOS">
        Publiczne adresy zmienia wyłącznie właściciel. Administrator TEST edytuje odrębną
        konfigurację. Sam adres nie oznacza odbioru podpisu ani testu na urządzeniu Apple.
      </SettingsHead>
      <ErrorNotice error={reloading.error} />
      <LoadedPart from={stored}>
        {(record) => (
          <DistributionForm
            key={`${record.version} ${formKey}`}
            record={record}
            onSaved={stored.reload}
            onSaving={reloading.clear}
            onReload={reloadSaved}
          />
        )}
      </LoadedPart>
    </section>
  );
}

interface DistributionFormProps {
  record: EditedDistribution;
  onSaving: () => void;
  onSaved: () => Promise<unknown>;
  onReload: () => void;
}

function DistributionForm({ record, onSaving, onSaved, onReload }: DistributionFormProps) {
  const write = useAction();

  async function save(form: FormReader) {
    onSaving();
    const change: AppDistribution = {
      version: record.version,
      androidUrl: form.text("androidUrl"),
      iosUrl: form.text("iosUrl"),
      iosPublished: form.checked("iosPublished"),
    };
    if (await write.run(() => apiSend(PATH, change, "PUT"))) await onSaved();
  }

  return (
    <Form write={write} onSubmit={save} draftKey={DRAFT_KEY} detectsConflicts showsIssues>
      <p className="muted">
        {"Zakres: "}
        <b translate="no">{record.scope}</b>
        {" · Wersja "}
        <b>{record.version}</b>
      </p>
      <ConflictNotice />
      <FormFields>
        <Field
          label="Adres podpisanego instalatora Android"
          name="androidUrl"
          type="url"
          defaultValue={record.androidUrl}
          required
        />
        <Field
          label="Adres App Store, TestFlight lub podpisanego IPA"
          name="iosUrl"
          type="url"
          defaultValue={record.iosUrl}
        />
        <CheckField
          label="Udostępnij rzeczywistą, sprawdzoną dystrybucję iOS"
          name="iosPublished"
          defaultChecked={record.iosPublished}
        />
        <p className="muted">
          Do czasu kompilacji i podpisania na Macu pozostaw iOS niedostępny. Nie wklejaj archiwum
          źródeł ani APK jako instalatora iPhone.
        </p>
      </FormFields>
      <SettingsFooter
        label="Zapisz adresy pobierania"
        onReload={() => {
          write.clear();
          onReload();
        }}
      />
    </Form>
  );
}
