import type { ReactNode } from "react";
import { CheckField } from "../../core/forms/CheckField";
import { FileField } from "../../core/forms/FileField";
import { Icon } from "../../core/kit/Icon";
import type { Action } from "../../core/loading/useAction";
import { RemoveSecret } from "../commerce/RemoveSecret";
import { SettingsHead } from "../commerce/SettingsHead";
import type { DeliverySettings } from "./deliverySettings";
import { issueText, TestButton } from "./TestButton";

const JSON_FILES = ".json,application/json";

interface PushCardProps {
  settings: DeliverySettings;
  test: Action;
  onTest: () => void;
}

/**
 * Notifications of the Android app, as a part of the delivery form, with a test of the saved key.
 */
export function PushCard({ settings, test, onTest }: PushCardProps) {
  const { push, androidPackage } = settings;
  const { enabled, hasKey, android, projectId, clientEmail } = push;
  const isOn = enabled && hasKey && Boolean(android);
  return (
    <section className="card delivery-channel">
      <SettingsHead icon="Bell" title="Powiadomienia w telefonie (Firebase)">
        Powiadomienia systemowe aplikacji Android o nowych wiadomościach i zdarzeniach w szkole.
      </SettingsHead>
      <p className={isOn ? "channel-state on" : "channel-state"}>
        {isOn ? "Powiadomienia włączone" : "Powiadomienia nie są skonfigurowane"}
        {projectId && (
          <>
            {" · projekt "}
            <span translate="no">{projectId}</span>
          </>
        )}
      </p>
      <ul className="channel-parts">
        <Part isThere={hasKey}>
          Klucz konta usługi (serwer)
          {clientEmail && <span translate="no">{`: ${clientEmail}`}</span>}
        </Part>
        <Part isThere={Boolean(android)}>
          {"Konfiguracja aplikacji Android "}
          <span translate="no">
            {androidPackage}
            {android && `: ${android.appId}`}
          </span>
        </Part>
      </ul>
      <div>
        <FileField
          label="Klucz konta usługi (plik JSON)"
          name="push.serviceAccount"
          accept={JSON_FILES}
          problem={issueText(test, "push.serviceAccount")}
        />
        <RemoveSecret name="push.removeKey" label="Usuń zapisaną konfigurację powiadomień" />
      </div>
      <FileField
        label="Plik google-services.json"
        name="push.androidConfig"
        accept={JSON_FILES}
        problem={issueText(test, "push.androidConfig")}
      />
      <p className="muted">
        {`Oba pliki pobierzesz w konsoli Firebase: Ustawienia projektu → Konta usługi → „Wygeneruj nowy klucz prywatny” oraz Ustawienia projektu → aplikacja Android ${androidPackage}. Klucz jest zapisywany zaszyfrowany i nie wraca do przeglądarki ani aplikacji.`}
      </p>
      <CheckField
        label="Włącz powiadomienia w telefonie"
        name="push.enabled"
        defaultChecked={enabled}
      />
      <div className="channel-test">
        <TestButton
          label="Sprawdź klucz Firebase"
          busyLabel="Sprawdzam…"
          icon="Bell"
          test={test}
          blocked={!hasKey}
          onPress={onTest}
        />
      </div>
    </section>
  );
}

const Part = ({ isThere, children }: { isThere: boolean; children: ReactNode }) => (
  <li className={isThere ? "on" : undefined}>
    <Icon name={isThere ? "CheckCircle2" : "Circle"} size={18} />
    <span>{children}</span>
  </li>
);
