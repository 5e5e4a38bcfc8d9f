import { PushTestButton } from "../../communication/notifications/PushTestButton";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useAction } from "../../core/loading/useAction";
import { enablePushNotifications } from "../../core/phone/enablePushNotifications";
import { useSchool } from "../../core/school/SchoolContext";
import "./DevicesCard.css";

/** How the school reaches the user's phone. */
export function DevicesCard() {
  const { b, toast } = useSchool();
  const { busy, error, run } = useAction();
  const enable = () =>
    run(async () => {
      await enablePushNotifications();
      toast("Powiadomienia włączone.");
    });

  return (
    <section className="card devices-card">
      <h2>Powiadomienia na telefonie</h2>
      <p className="muted">Ważne sprawy ze szkoły dotrą do Ciebie od razu.</p>
      <button type="button" className="button" disabled={busy} onClick={enable}>
        <Icon name="Bell" size={19} />
        Włącz powiadomienia na telefonie
      </button>
      <PushTestButton userId={b.user.id} />
      <ErrorNotice error={error} />
    </section>
  );
}
