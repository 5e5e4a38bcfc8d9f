import { PushTestButton } from "../../communication/notifications/PushTestButton";
import { Icon } from "../../core/kit/Icon";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useFocusAfterRemoval } from "../../core/lists/useFocusAfterRemoval";
import type { Action } from "../../core/loading/useAction";
import type { Loaded } from "../../core/loading/useLoad";
import { enablePushNotifications } from "../../core/phone/enablePushNotifications";
import { useSchool } from "../../core/school/SchoolContext";
import { endSignInSession, type SignInSession } from "./accountRequests";
import { signOutEverywhere } from "./signOutEverywhere";
import "./DevicesCard.css";

interface DevicesCardProps {
  action: Action;
  sessions: Loaded<{ items: SignInSession[] }>;
}

/** The devices on which the user is signed in, and the notifications on their phone. */
export function DevicesCard({ action, sessions }: DevicesCardProps) {
  const { b, toast } = useSchool();
  const { busy, run } = action;
  useFocusAfterRemoval();

  const enable = () =>
    run(async () => {
      await enablePushNotifications();
      toast("Powiadomienia włączone.");
    });
  const endSession = (sessionId: string) =>
    run(async () => {
      await endSignInSession(sessionId);
      sessions.change(({ items }) => ({ items: items.filter(({ id }) => id !== sessionId) }));
    });

  return (
    <section className="card profile-sessions">
      <h2>Urządzenia i sesje</h2>
      <button type="button" className="button" disabled={busy} onClick={enable}>
        <Icon name="Bell" size={19} />
        Włącz powiadomienia na telefonie
      </button>
      <PushTestButton userId={b.user.id} />
      <LoadedPart from={sessions} hidesReloadError>
        {({ items }) => (
          <ul className="profile-devices">
            {items.map(({ id, device, created_at }) => (
              <li key={id}>
                <Icon name="MonitorSmartphone" size={19} />
                <div id={`device-${id}`}>
                  <b>{/Android/.test(device) ? "Telefon Android" : "Przeglądarka"}</b>
                  <small translate="no">{created_at}</small>
                </div>
                <button
                  type="button"
                  className="button text"
                  disabled={busy}
                  aria-describedby={`device-${id}`}
                  onClick={() => endSession(id)}
                >
                  Zakończ
                </button>
              </li>
            ))}
          </ul>
        )}
      </LoadedPart>
      <button
        type="button"
        className="button"
        disabled={busy}
        onClick={() => run(() => signOutEverywhere())}
      >
        Wyloguj wszystkie urządzenia
      </button>
    </section>
  );
}
