import { useRef, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { checkNewest } from "../../core/forms/checkNewest";
import { confirmHide } from "../../core/forms/confirmHide";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { Icon } from "../../core/kit/Icon";
import { LoadingState } from "../../core/kit/LoadingState";
import { scrollMotion } from "../../core/kit/scrollMotion";
import { Tabs } from "../../core/kit/Tabs";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import type { Bootstrap } from "../../core/school/bootstrap";
import { PageHead } from "../../core/school/PageHead";
import { leadershipRoles, platformAdminRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AiProviderCard } from "./AiProviderCard";
import {
  type AiConnectionsState,
  type AiProvider,
  type AiRoutingStatus,
  aiProviderCards,
  aiProviderNames,
  aiProviders,
  centralServiceText,
  type ExternalAiProvider,
  isExternal,
  type ProviderConnection,
  type ProviderSettings,
  type ProviderTestResponse,
} from "./aiConnections";
import { ExternalProviderDialog } from "./ExternalProviderDialog";
import { ProviderSettingsForm, type UnsavedConnection } from "./ProviderSettingsForm";
import { ToneBadge } from "./ToneBadge";
import "./AiConnectionsPanel.css";

interface AiConnectionsPanelProps {
  /** A client that a platform operator has opened; without it, the user's own space. */
  schoolId?: string;
  /** The panel is on a page that already has a title. */
  embedded?: boolean;
}

/** Sets which AI provider the adults of a space use for texts, and the provider's key and model. */
export function AiConnectionsPanel({ schoolId, embedded = false }: AiConnectionsPanelProps) {
  const { b } = useSchool();
  if (!canManageConnections(b, schoolId)) {
    return (
      <ErrorNotice error="Połączeniami AI zarządza administrator szkoły lub właściciel przestrzeni indywidualnej." />
    );
  }
  return <Connections key={schoolId} schoolId={schoolId} embedded={embedded} />;
}

function canManageConnections(
  { user, entitlements }: Bootstrap,
  schoolId: string | undefined,
): boolean {
  if (schoolId) return platformAdminRoles.includes(user.role);
  const isOwner = entitlements.isOwner && ["TEACHER", "PARENT"].includes(user.role);
  return leadershipRoles.includes(user.role) || isOwner;
}

function Connections({ schoolId, embedded }: AiConnectionsPanelProps) {
  const { b, refresh, toast } = useSchool();
  const base = schoolId ? apiPath`/platform/clients/${schoolId}/ai/connections` : "/ai/connections";
  const connections = useLoad<AiConnectionsState>(base, {
    on: ["vs:school"],
    onFailure: "keep",
  });
  const routing = useLoad<AiRoutingStatus>(schoolId ? undefined : "/ai/status", {
    onFailure: "keep",
  });
  const [selected, select] = useState<AiProvider>("core");
  const [testResults, setTestResults] = useState<Partial<Record<AiProvider, ProviderTestResponse>>>(
    {},
  );
  const [testingProvider, setTestingProvider] = useState<AiProvider>();
  /** Tested or switched last. An error appears beside the buttons of this provider. */
  const [latest, setLatest] = useState<AiProvider>();
  const [confirming, setConfirming] = useState<ExternalAiProvider>();
  const saving = useAction();
  const switching = useAction();
  const testing = useAction();
  const cards = useRef<HTMLElement>(null);
  const settingsCard = useRef<HTMLElement>(null);
  useFocusAfterRemoval();

  const { items = [], coreConfigured = false } = connections.data ?? {};
  // A provider that was never set up may be missing from the list.
  const connectionOf = (provider: AiProvider): Partial<ProviderConnection> | undefined =>
    items.find((item) => item.provider === provider) ?? (connections.data && {});
  const active = items.find(({ enabled }) => enabled)?.provider;
  const serviceStatus = centralServiceText(schoolId ? connections.data?.routing : routing.data);
  const busy = saving.busy || switching.busy;
  // The open dialog shows the error itself.
  const errorOf = (provider: AiProvider) =>
    provider === latest && !confirming ? switching.error || testing.error : "";
  const isOwnSpace = !schoolId && b.entitlements.accountType !== "SCHOOL";

  const reload = () => Promise.all([connections.reload(), schoolId ? undefined : routing.reload()]);

  async function test(provider: AiProvider, unsaved: UnsavedConnection = {}) {
    switching.showError("");
    setLatest(provider);
    setTestingProvider(provider);
    const done = await testing.run(() =>
      apiSend<ProviderTestResponse>(`${base}/test`, { provider, ...unsaved }),
    );
    setTestingProvider(undefined);
    if (!done) return;
    setTestResults((before) => ({ ...before, [provider]: done.result }));
    if (done.result.stored) await reload();
  }

  async function switchProvider(provider: AiProvider, enabled: boolean, confirmExternal?: boolean) {
    testing.showError("");
    setLatest(provider);
    const body = { enabled, confirmExternal };
    const done = await switching.run(() => apiSend(`${base}/${provider}`, body, "PATCH"));
    if (!done) return;
    setConfirming(undefined);
    await Promise.all([reload(), refresh()]);
    toast(
      enabled
        ? "Dostawca został włączony."
        : "Dostawca został wyłączony. Klucz i model pozostają zapisane.",
    );
  }

  async function save(settings: ProviderSettings): Promise<boolean> {
    const { provider } = settings;
    const saved = await saving.run(async () => {
      const newest = await apiJson<AiConnectionsState>(base);
      checkNewest({
        sent: settings,
        shown: connectionOf(provider) ?? {},
        newest: newest.items.find((item) => item.provider === provider),
      });
      await apiSend(base, settings, "PUT");
    });
    if (!saved) return false;
    // An earlier test does not apply to the new settings.
    setTestResults((before) => ({ ...before, [provider]: undefined }));
    testing.showError("");
    void Promise.all([reload(), refresh()]);
    toast("Konfiguracja dostawcy zapisana.");
    return true;
  }

  const connection = connectionOf(selected);
  const overline = isOwnSpace ? "TWOJE POŁĄCZENIA AI" : "POŁĄCZENIA SZKOŁY";
  const title = "Tavenor i dostawcy AI";
  const text =
    "Jedna konfiguracja na serwerze obsługuje web, Androida i iPhone’a. Zmiana modelu nie wymaga nowej instalacji aplikacji.";

  return (
    <section className="connections">
      <div className="connections-head">
        {embedded || schoolId ? (
          <div>
            <p className="eyebrow">{overline}</p>
            <h2>{title}</h2>
            <p className="lead">{text}</p>
          </div>
        ) : (
          <PageHead overline={overline} title={title} text={text} />
        )}
        <div className="note info">
          <p>
            <b>{serviceStatus}</b>
            Tavenor jest usługą centralną. Nie uruchamiaj jej na telefonie. Dziennik, wyszukiwanie,
            materiały autorskie i wiadomości działają również przy wyłączonym AI.
          </p>
          <button type="button" className="button" disabled={connections.busy} onClick={reload}>
            <Icon name="RefreshCw" size={18} />
            Odśwież połączenie
          </button>
        </div>
      </div>

      {connections.data ? (
        <section ref={cards} className="card providers">
          <header>
            <h2>Stan dostawców</h2>
            <p className="muted">
              Test połączenia sprawdza adres, klucz i model bez generowania treści (zero tokenów).
              Udany test niczego nie włącza — dostawcę włączasz osobno.
            </p>
          </header>
          {aiProviderCards.map((card) => (
            <AiProviderCard
              key={card.provider}
              card={card}
              connection={connectionOf(card.provider)}
              isDefault={!active}
              coreConfigured={coreConfigured}
              serviceStatus={serviceStatus}
              tested={testResults[card.provider]}
              isTesting={testingProvider === card.provider}
              testsBusy={testing.busy}
              busy={busy}
              error={errorOf(card.provider)}
              onTest={() => test(card.provider)}
              onSwitch={(enabled) => {
                if (enabled && isExternal(card.provider)) {
                  switching.showError("");
                  setConfirming(card.provider);
                } else void switchProvider(card.provider, enabled);
              }}
            />
          ))}
          <footer>
            <div>
              <h3>Gdzie działa wybrany dostawca</h3>
              <p className="muted">
                Asystent w aplikacji zawsze korzysta z Tavenor. VeltaTeacher Studio, poprawki
                materiałów i podsumowania dla rodziców korzystają z dostawcy aktywnego w tej
                przestrzeni. Uczniowie nigdy nie korzystają z dostawców zewnętrznych. Tryb „Bez AI”
                zatrzymuje nowe generowanie oraz asystenta w aplikacji.
              </p>
            </div>
            {active === "none" ? (
              <ToneBadge label="Tryb „Bez AI” jest aktywny" tone="pending" />
            ) : (
              <button
                type="button"
                className="button"
                disabled={busy}
                onClick={() => switchProvider("none", true)}
              >
                Włącz tryb „Bez AI”
              </button>
            )}
            <ErrorScrolledIntoView error={errorOf("none")} />
          </footer>
        </section>
      ) : (
        !connections.error && <LoadingState />
      )}

      <section ref={settingsCard} className="card provider-form">
        <header>
          <h2>Ustawienia dostawcy</h2>
          <Tabs
            label="Ustawienia dostawcy"
            tabs={Object.fromEntries(
              aiProviders.map((provider) => [
                provider,
                `${aiProviderNames[provider]}${provider === active ? " · aktywny" : ""}`,
              ]),
            )}
            value={selected}
            onValue={async (provider) => {
              if (provider !== selected && !(await confirmHide(settingsCard.current))) return;
              select(provider);
              saving.showError("");
            }}
          />
        </header>
        <ProviderSettingsForm
          key={[selected, connection?.hasKey, connection?.enabled].join()}
          provider={selected}
          connection={connection}
          coreConfigured={coreConfigured}
          isOwnSpace={isOwnSpace}
          draftKey={`ai-connection ${schoolId ?? ""} ${selected}`}
          write={saving}
          loadError={connections.error || routing.error}
          busy={busy}
          isTesting={testingProvider === selected}
          testsBusy={testing.busy}
          onSave={save}
          onTest={async (unsaved) => {
            await test(selected, unsaved);
            cards.current?.scrollIntoView({ behavior: scrollMotion(), block: "nearest" });
          }}
        />
      </section>

      {confirming && (
        <ExternalProviderDialog
          provider={confirming}
          write={switching}
          onConfirm={(isConfirmed) => switchProvider(confirming, true, isConfirmed)}
          onClose={() => setConfirming(undefined)}
        />
      )}
    </section>
  );
}
