import { z } from "zod";
import {
  type DeliverySettings,
  smtpPortChoices,
  smtpSecurityChoices,
} from "../../../src/administration/delivery/deliverySettings";
import { platformAdminRoles } from "../../../src/core/school/roles";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import { emailAddress } from "../accountRules";
import { changedSecret, isReadable } from "../commerce/secrets";
import { operatorScope } from "../platformRights";
import { applePush } from "./applePush";
import { readAndroidConfig, readServiceAccount } from "./firebaseFiles";

const ANDROID_PACKAGE = "example.vovazezozer.app";

interface StoredDelivery {
  smtp: Omit<DeliverySettings["smtp"], "hasPassword"> & {
    /** Encrypted. Empty if there is none. */
    password: string;
  };
  push: Omit<DeliverySettings["push"], "hasKey"> & {
    /** The key file of the service account, also encrypted. */
    key: string;
  };
}

export const emptyDelivery: StoredDelivery = {
  smtp: {
    enabled: false,
    host: "",
    port: 587,
    security: "starttls",
    user: "",
    password: "",
    from: "",
    fromName: "",
  },
  push: { enabled: false, key: "", android: null, projectId: "", clientEmail: "" },
};

export const deliverySettingsIn = (store: Store) =>
  store.platformSettings<StoredDelivery>("delivery");

/** A single line, since a line break would start another header in every mail. */
const line = (max: number) =>
  z
    .string()
    .trim()
    .max(max)
    .regex(/^\P{Cc}*$/u, "Wpisz tekst w jednym wierszu.");

const file = z.string().max(60_000).optional();
const ports = smtpPortChoices.map(({ value }) => Number(value));

const deliveryInput = z.strictObject({
  version: z.number().int(),
  smtp: z.strictObject({
    enabled: z.boolean(),
    host: line(253).regex(
      /^([a-z0-9]([a-z0-9.-]*[a-z0-9])?)?$/i,
      "Wpisz samą nazwę serwera, na przykład poczta.firma.pl.",
    ),
    port: z.literal(ports),
    security: z.enum(smtpSecurityChoices.map(({ value }) => value)),
    user: line(254),
    password: z.string().max(500).optional(),
    removePassword: z.boolean().default(false),
    from: z.literal("").or(emailAddress),
    fromName: line(100),
  }),
  push: z.strictObject({
    enabled: z.boolean(),
    removeKey: z.boolean().default(false),
    serviceAccount: file,
    androidConfig: file,
  }),
});

/**
 * Settings for sending mails and push notifications. This server only stores them and sends
 * nothing.
 */
export const delivery: ApiModule = (api) => {
  api.get("/platform/delivery", (call): DeliverySettings => {
    const scope = operatorScope(call);
    const { vault } = call.store;
    const found = deliverySettingsIn(call.store).find(scope);
    const { smtp, push } = found?.data ?? emptyDelivery;
    const { password, ...mail } = smtp;
    const { key, ...pushSettings } = push;
    return {
      scope,
      source: "form",
      version: found?.version ?? 0,
      androidPackage: ANDROID_PACKAGE,
      smtp: { ...mail, hasPassword: isReadable(vault, password) },
      push: { ...pushSettings, hasKey: isReadable(vault, key) },
    };
  });

  api.put("/platform/delivery", { history: false }, saveDelivery);

  api.post("/platform/delivery/test-mail", { history: false }, (call) => {
    call.allow(platformAdminRoles);
    call.read(z.strictObject({ to: emailAddress }));
    throw deliveryUnavailable(
      "Ta szkoła działa na Twoim komputerze i nie wysyła poczty. Wiadomość testowa nie została wysłana.",
    );
  });

  api.post("/platform/delivery/test-push", { history: false }, (call) => {
    call.allow(platformAdminRoles);
    throw deliveryUnavailable(
      "Ta szkoła działa na Twoim komputerze i nie łączy się z Firebase. Klucz nie został sprawdzony.",
    );
  });

  applePush(api);
};

const deliveryUnavailable = (message: string) => new Refusal(503, message, "DELIVERY_UNAVAILABLE");

function saveDelivery(call: Call): void {
  const scope = operatorScope(call);
  const { store } = call;
  const { vault } = store;
  const { version, smtp, push } = call.read(deliveryInput);
  const stored = deliverySettingsIn(store).find(scope)?.data ?? emptyDelivery;
  const { password, removePassword, ...mail } = smtp;
  const { removeKey, serviceAccount, androidConfig, enabled } = push;
  const kept = removeKey ? emptyDelivery.push : stored.push;
  const next: StoredDelivery = {
    smtp: {
      ...mail,
      password: changedSecret(vault, stored.smtp.password, password, removePassword),
    },
    push: {
      ...kept,
      ...(serviceAccount && readServiceAccount(serviceAccount)),
      enabled,
      key: changedSecret(vault, stored.push.key, serviceAccount, removeKey),
      android: androidConfig ? readAndroidConfig(androidConfig, ANDROID_PACKAGE) : kept.android,
    },
  };
  deliverySettingsIn(store).save(scope, next, version);
}
