import { apiSend } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { Field } from "../../core/forms/Field";
import { FormDialog } from "../../core/forms/FormDialog";
import { FormFields } from "../../core/forms/FormFields";
import { useAction } from "../../core/loading/useAction";
import { changedPreferences } from "./changedPreferences";
import { notificationCategories } from "./notificationCategories";
import { notificationCategoryIds, type PreferencesResponse } from "./notificationPreferences";
import "./PreferencesDialog.css";

interface PreferencesDialogProps extends PreferencesResponse {
  onClose: () => void;
}

/** The settings for push notifications and reminders. */
export function PreferencesDialog(props: PreferencesDialogProps) {
  const { preferences, pushConfigured, onClose } = props;
  const write = useAction();
  const { remindersEnabled = true, categories } = preferences;

  return (
    <FormDialog
      title="Spokojny rytm powiadomień"
      draftKey="notification-preferences"
      detectsConflicts
      write={write}
      onSubmit={async (form) => {
        const changed = changedPreferences(preferences, form);
        if (await write.run(() => apiSend("/notifications/preferences", changed, "PUT"))) onClose();
      }}
      onClose={onClose}
      submit={{ label: "Zapisz ustawienia" }}
    >
      <p>
        Informacje o zmianach pozostają w skrzynce. Ustawienia telefonu dotyczą push, a
        przypomnienia także dodatkowych wpisów w aplikacji.
      </p>
      <p className="note info">
        {pushConfigured
          ? "Dostawca powiadomień jest skonfigurowany. Włącz je także w profilu urządzenia."
          : "Skrzynka działa. Powiadomienia systemowe wymagają jeszcze konfiguracji Firebase przez administratora."}
      </p>
      <FormFields className="notice-preferences">
        <CheckField
          label="Powiadomienia na telefonie"
          name="pushEnabled"
          defaultChecked={preferences.pushEnabled}
        />
        <h3 className="wide">Tematy na telefonie</h3>
        {notificationCategoryIds.map((id) => (
          <CheckField
            key={id}
            label={notificationCategories[id].label}
            name={id}
            defaultChecked={categories.includes(id)}
          />
        ))}
        <h3 className="wide">Przypomnienia o sprawach do załatwienia</h3>
        <CheckField
          label="Przypominaj o terminach, pracach do sprawdzenia i potwierdzeniach"
          name="remindersEnabled"
          defaultChecked={remindersEnabled}
        />
        <p className="muted wide">
          Możesz wyłączyć dodatkowe przypomnienia. Nowe oceny, wiadomości i zmiany frekwencji nadal
          trafiają do skrzynki.
        </p>
        <CheckField
          label="Moje godziny ciszy"
          name="quietEnabled"
          defaultChecked={preferences.quietEnabled}
        />
        <Field
          label="Od"
          name="quietFrom"
          type="time"
          required
          defaultValue={preferences.quietFrom}
        />
        <Field label="Do" name="quietTo" type="time" required defaultValue={preferences.quietTo} />
        <p className="muted wide">
          Czas polski. Obowiązują również godziny ciszy szkoły. VovazEzozer nie zastępuje telefonu
          alarmowego ani pilnego kontaktu ze szkołą.
        </p>
      </FormFields>
    </FormDialog>
  );
}
