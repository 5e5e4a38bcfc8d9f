import { deliverySettingsIn, emptyDelivery } from "../administration/delivery/delivery";
import type { Store } from "../store/openStore";

/** Adds the settings of the platform's mail server, except for its password. */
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
