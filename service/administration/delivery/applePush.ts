import { z } from "zod";
import type { ApplePushSettings } from "../../../src/administration/delivery/deliverySettings";
import type { ApiModule } from "../../http/api";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import { changedSecret, isReadable } from "../commerce/secrets";
import { checkProduction, operatorScope } from "../platformRights";

const BUNDLE_ID = "example.vovazezozer.app";

interface StoredApplePush
  extends Pick<ApplePushSettings, "teamId" | "keyId" | "environment" | "enabled"> {
  /** Encrypted. Empty if there is none. */
  key: string;
}

const applePushSettingsIn = (store: Store) => store.platformSettings<StoredApplePush>("apple-push");

const empty: StoredApplePush = {
  teamId: "",
  keyId: "",
  environment: "sandbox",
  enabled: false,
  key: "",
};

const tenCharacterId = z.string().regex(/^([A-Z0-9]{10})?$/, "Wpisz 10 wielkich liter i cyfr.");
const applePushInput = z.strictObject({
  version: z.number().int(),
  teamId: tenCharacterId,
  keyId: tenCharacterId,
  environment: z.enum(["sandbox", "production"]),
  enabled: z.boolean(),
  removeKey: z.boolean().default(false),
  privateKey: z
    .string()
    .trim()
    .max(10_000)
    .regex(
      /^-----BEGIN PRIVATE KEY-----\s[\s\S]+\s-----END PRIVATE KEY-----$/,
      "Wklej całą treść pliku P8, razem z pierwszym i ostatnim wierszem.",
    )
    .optional(),
});

export const applePush: ApiModule = (api) => {
  api.get("/platform/apple-push", (call): ApplePushSettings => {
    const scope = operatorScope(call);
    const found = applePushSettingsIn(call.store).find(scope);
    const { key, ...settings } = found?.data ?? empty;
    const hasKey = isReadable(call.store.vault, key);
    return { scope, version: found?.version ?? 0, bundleId: BUNDLE_ID, ...settings, hasKey };
  });

  api.put("/platform/apple-push", { history: false }, (call) => {
    const scope = operatorScope(call);
    const { store } = call;
    const { version, privateKey, removeKey, ...settings } = call.read(applePushInput);
    if (settings.environment === "production") checkProduction(scope);
    const stored = applePushSettingsIn(store).find(scope)?.data ?? empty;
    const key = changedSecret(store.vault, stored.key, privateKey, removeKey);
    const { teamId, keyId, enabled } = settings;
    if (enabled && !(teamId && keyId && isReadable(store.vault, key))) {
      const name = "Apple APNs";
      throw new Refusal(
        409,
        `Zanim włączysz integrację, uzupełnij jej dane i klucze: ${name}.`,
        "NOT_CONFIGURED",
      );
    }
    applePushSettingsIn(store).save(scope, { ...settings, key }, version);
  });
};
