import { emptyDelivery, settingsIn } from "../administration/delivery/delivery";
import type { Store } from "../store/openStore";

/** The owner has named the mail server, and still waits for its password. */
export function addDelivery(store: Store): void {
  const settings = settingsIn(store);
  if (settings.find("LIVE")) return;
  const smtp = {
    ...emptyDelivery.smtp,
    host: "poczta.corvanta.example",
    user: "szkola@corvanta.example",
    from: "szkola@corvanta.example",
    fromName: "VovazEzozer",
  };
  settings.save("LIVE", { ...emptyDelivery, smtp }, 0);
}
