import { useEffect, useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { phonePlatform } from "../../core/phone/platform";
import { forgetPushProbe, keepPushProbe, readPushProbe } from "./pushProbe";
import "./PushTestButton.css";

const POLL_INTERVAL = 2500;
const TIMEOUT = 60_000;

const outcomes = {
  accepted: "Dostawca przyjął test. Czekam na potwierdzenie z aplikacji.",
  rejected: "Dostawca nie przyjął testu. Sprawdź konfigurację powiadomień.",
  confirmed: "Aplikacja potwierdziła odbiór powiadomienia.",
  unconfirmed: "Dostawca przyjął test. Telefon jeszcze nie potwierdził odbioru.",
};

/** Tests whether push notifications reach this phone. Renders nothing in a browser. */
export function PushTestButton({ userId }: { userId: string }) {
  return phonePlatform ? <PushTest key={userId} userId={userId} /> : null;
}

function PushTest({ userId }: { userId: string }) {
  const { busy, error, run } = useAction();
  const [outcome, setOutcome] = useState<keyof typeof outcomes>();
  const [probeId, setProbeId] = useState(() => readPushProbe(userId));

  useEffect(() => {
    if (!probeId) return;
    const controller = new AbortController();
    const finish = (outcome: keyof typeof outcomes) => {
      forgetPushProbe(userId);
      setOutcome(outcome);
      setProbeId(undefined);
    };
    const poll = async () => {
      const { signal } = controller;
      const response = await apiJson<{ confirmed: boolean }>(apiPath`/push/probes/${probeId}`, {
        signal,
      });
      if (response.confirmed && !signal.aborted) finish("confirmed");
    };
    const polling = setInterval(() => poll().catch(() => {}), POLL_INTERVAL);
    const timeout = setTimeout(finish, TIMEOUT, "unconfirmed");
    return () => {
      controller.abort();
      clearInterval(polling);
      clearTimeout(timeout);
    };
  }, [probeId, userId]);

  const start = () =>
    run(async () => {
      setOutcome(undefined);
      const response = await apiSend<{ state: string; id: string }>("/push/probes", {
        platform: phonePlatform,
      });
      const isAccepted = response.state === "ACCEPTED";
      setOutcome(isAccepted ? "accepted" : "rejected");
      if (!isAccepted) return forgetPushProbe(userId);
      keepPushProbe(userId, response.id);
      setProbeId(response.id);
    });

  return (
    <div className="push-test">
      <button
        type="button"
        className="button"
        disabled={busy || probeId !== undefined}
        onClick={start}
      >
        <Icon name="Bell" size={19} />
        Przetestuj na tym telefonie
      </button>
      <p role="status" className="muted">
        {outcome && outcomes[outcome]}
      </p>
      <ErrorNotice error={error} />
    </div>
  );
}
