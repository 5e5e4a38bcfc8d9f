import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { IconChip } from "../../core/kit/IconChip";
import {
  type aiProviderCards,
  formatProviderTime,
  isExternal,
  type ProviderConnection,
  type ProviderTestResponse,
  summaryOf,
} from "./aiConnections";
import { CentralServiceProfileList } from "./CentralServiceProfileList";
import { ProviderTestResult } from "./ProviderTestResult";
import { ToneBadge } from "./ToneBadge";

interface AiProviderCardProps {
  card: (typeof aiProviderCards)[number];
  /** Undefined until the connections have loaded. */
  connection: Partial<ProviderConnection> | undefined;
  /** No provider has been chosen, so the platform's central AI service is active. */
  isDefault: boolean;
  /** The server has the credentials for the central service. */
  coreConfigured: boolean;
  /** Whether the central service is available, as a text for the user. */
  serviceStatus: string;
  /** The latest test in this panel, which replaces the result that the server has stored. */
  tested: ProviderTestResponse | undefined;
  isTesting: boolean;
  /** Any provider is being tested. */
  testsBusy: boolean;
  /** Settings are being saved, or the provider is being switched. */
  busy: boolean;
  /** Why the last test or switch of this provider failed. */
  error: string;
  onTest: () => void;
  onSwitch: (enabled: boolean) => void;
}

export function AiProviderCard(props: AiProviderCardProps) {
  const { card, connection, isDefault, coreConfigured, serviceStatus, tested } = props;
  const { isTesting, testsBusy, busy, error, onTest, onSwitch } = props;
  const { provider, title, icon, tone } = card;
  const { enabled = false, hasKey = false, model = "", updatedAt, lastTest } = connection ?? {};
  const titleId = `provider-${provider}`;
  const external = isExternal(provider);
  const isActive = enabled || (isDefault && !external);
  const test = tested ? summaryOf(tested) : lastTest;
  const changedAt = formatProviderTime(updatedAt);

  return (
    <article className={isActive ? "provider active" : "provider"}>
      <h3 id={titleId}>
        <IconChip name={icon} tone={tone} size={20} />
        {title}
        {isActive ? (
          <ToneBadge
            label={enabled ? "Aktywny" : "Domyślny · aktywny"}
            tone="approved"
            icon="CheckCircle2"
          />
        ) : (
          <ToneBadge label="Nieaktywny" />
        )}
      </h3>
      <div className="provider-badges">
        {external ? (
          <ToneBadge {...(hasKey ? keySaved : { label: "Brak klucza", tone: "pending" })} />
        ) : coreConfigured ? (
          <ToneBadge label="Poświadczenie na serwerze" />
        ) : (
          <ToneBadge label="Brak poświadczenia na serwerze" tone="pending" />
        )}
      </div>
      {external ? (
        <p>
          {"Model: "}
          {model ? <b translate="no">{model}</b> : "nie wybrano"}
          {changedAt && (
            <small className="muted">{`Ostatnia zmiana konfiguracji: ${changedAt}`}</small>
          )}
        </p>
      ) : (
        <p>{serviceStatus}</p>
      )}
      <ProviderTestResult test={test} />
      {!external && test?.core && (
        <details>
          <summary>Profil Tavenor z testu</summary>
          <CentralServiceProfileList profile={test.core} />
        </details>
      )}
      {tested?.savedConfiguration === false && (
        <p className="muted">
          Wynik dotyczy wpisanego klucza lub modelu — nie zapisano go w konfiguracji.
        </p>
      )}
      {tested?.result.modelInfo && (
        <p className="muted">
          {"Model u dostawcy: "}
          <span translate="no">
            {[tested.result.modelInfo.id, tested.result.modelInfo.displayName]
              .filter(Boolean)
              .join(" · ")}
          </span>
        </p>
      )}
      {external && !hasKey && (
        <p className="muted">
          Zapisz klucz i model w formularzu poniżej, aby przetestować lub włączyć dostawcę.
        </p>
      )}
      <div className="provider-actions">
        <button
          type="button"
          className="button"
          aria-describedby={titleId}
          disabled={testsBusy || busy || !connection || (external && !hasKey)}
          onClick={onTest}
        >
          {isTesting ? "Testuję…" : "Testuj połączenie"}
        </button>
        {external && enabled && (
          <button
            type="button"
            className="button"
            aria-describedby={titleId}
            disabled={busy}
            onClick={() => onSwitch(false)}
          >
            Wyłącz
          </button>
        )}
        {external && !enabled && (
          <button
            type="button"
            className="button"
            aria-describedby={titleId}
            disabled={busy || !hasKey || !model}
            onClick={() => onSwitch(true)}
          >
            Włącz
          </button>
        )}
        {!external && !isActive && (
          <button type="button" className="button" disabled={busy} onClick={() => onSwitch(true)}>
            Używaj Tavenor
          </button>
        )}
      </div>
      <ErrorScrolledIntoView error={error} />
    </article>
  );
}

const keySaved = { label: "Klucz zapisany" };
