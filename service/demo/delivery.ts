import { deliverySettingsIn, emptyDelivery } from "../administration/delivery/delivery";
import type { Store } from "../store/openStore";

/** The platform's owner has entered the mail server, but not its password yet. */
export function addDelivery(store: Store): void {
  const settings = deliverySettingsIn(store);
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
