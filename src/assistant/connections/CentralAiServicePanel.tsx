import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadingState } from "../../core/kit/LoadingState";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { ownEntry } from "../../core/text/ownEntry";
import { type ProviderTestResponse, type ProviderTestSummary, summaryOf } from "./aiConnections";
import { CentralServiceProfileList } from "./CentralServiceProfileList";
import {
  aiGateStateLabels,
  type CentralServiceStatus,
  loadCentralService,
  type SafetyGate,
} from "./centralService";
import { ProviderTestResult } from "./ProviderTestResult";
import { ServiceFact } from "./ServiceFact";
import { ToneBadge } from "./ToneBadge";
import "./AiConnectionsPanel.css";

/** Shows the platform's operators how the server is connected to the central AI service. */
export function CentralAiServicePanel() {
  const status = useLoad<CentralServiceStatus | "none">("/platform/ai/tavenor", {
    read: loadCentralService,
    onFailure: "keep",
  });
  const testing = useAction();
  const [tested, setTested] = useState<ProviderTestSummary>();

  async function test() {
    const done = await testing.run(() =>
      apiSend<ProviderTestResponse>("/platform/ai/tavenor/test", {}),
    );
    if (!done) return;
    setTested(summaryOf(done.result));
    if (done.result.stored) await status.reload();
  }

  // The user may not manage the whole platform.
  if (status.data === "none") return null;
  const lastTest = tested ?? status.data?.lastTest;

  return (
    <section className="central-service">
      <header>
        <p className="eyebrow">SERWER PLATFORMY</p>
        <h3>Tavenor — połączenie serwera</h3>
        <p className="muted">
          Ustawienia wspólne dla wszystkich klientów. Adres i poświadczenie Tavenor ustawia operator
          w konfiguracji serwera. Panel ich nie zmienia, aby klucz serwera nie mógł trafić pod inny
          adres.
        </p>
      </header>
      <ErrorNotice error={status.error} />
      {status.data ? (
        <>
          <ServerFacts status={status.data} />
          <div>
            <h4>Bramki bezpieczeństwa</h4>
            <ul>
              {status.data.gates.map((gate) => (
                <Gate key={gate.id} gate={gate} />
              ))}
            </ul>
            <p className="muted">
              Bramek nie można zmienić z panelu. Odbiór jakości i bezpieczeństwa odbywa się w
              Tavenor.
            </p>
          </div>
          <div>
            <h4>Test połączenia</h4>
            {/* This test reads only the service's metadata and uses no model. */}
            <ProviderTestResult test={lastTest && { ...lastTest, model: null }} />
            <CentralServiceProfileList profile={lastTest?.core} />
            <button type="button" className="button" disabled={testing.busy} onClick={test}>
              {testing.busy ? "Testuję…" : "Testuj połączenie"}
            </button>
            <ErrorNotice error={testing.error} />
            <p className="muted">
              Test odczytuje tylko metadane usługi (/health i profil możliwości). Nie wysyła treści
              rozmowy.
            </p>
          </div>
        </>
      ) : (
        !status.error && <LoadingState />
      )}
    </section>
  );
}

const kinds: Record<string, string> = { loopback: "Lokalne (ten serwer)", https: "HTTPS" };
const storedText = (isStored: boolean) => (isStored ? "Zapisany na serwerze" : "Brak");

function ServerFacts({ status }: { status: CentralServiceStatus }) {
  const { server, assistantWidget, usage } = status;
  return (
    <dl className="service-facts">
      <ServiceFact term="Adres usługi (zamaskowany)">
        {server.maskedOrigin ? (
          <span translate="no">{server.maskedOrigin}</span>
        ) : (
          "Adres wymaga sprawdzenia"
        )}
        {server.managedDefault && " · adres domyślny"}
      </ServiceFact>
      <ServiceFact term="Rodzaj połączenia">
        {ownEntry(kinds, server.kind) ?? "Nieprawidłowe"}
      </ServiceFact>
      <ServiceFact term="Klucz aplikacji">{storedText(server.keyConfigured)}</ServiceFact>
      <ServiceFact term="Identyfikator najemcy">{storedText(server.tenantConfigured)}</ServiceFact>
      <ServiceFact term="Włącznik serwera">
        {server.globalEnabled ? "Włączony" : "Wyłączony"}
      </ServiceFact>
      <ServiceFact term="Asystent w aplikacji">
        {assistantWidget.configured ? "Skonfigurowany" : "Nieskonfigurowany"}
      </ServiceFact>
      <ServiceFact term="Kontrakt aplikacji" untranslated>
        {server.contract}
      </ServiceFact>
      <ServiceFact term="Aktywne wybory w przestrzeniach">
        {`Tavenor: ${usage.core} · Claude: ${usage.claude} · OpenAI: ${usage.openai} · Bez AI: ${usage.none}`}
      </ServiceFact>
    </dl>
  );
}

function Gate({ gate: { state, label, detail } }: { gate: SafetyGate }) {
  return (
    <li>
      <ToneBadge {...(ownEntry(aiGateStateLabels, state) ?? { label: state })} />
      <span>
        <b>{label}</b>
        {` ${detail}`}
      </span>
    </li>
  );
}
