import { type ZodType, z } from "zod";
import { Refusal } from "../../http/refusal";

const serviceAccount = z.object({
  type: z.literal("service_account"),
  project_id: z.string().min(1),
  client_email: z.email(),
  private_key: z.string().includes("PRIVATE KEY"),
});

const androidConfig = z.object({
  client: z.array(
    z.object({
      client_info: z.object({
        mobilesdk_app_id: z.string().min(1),
        android_client_info: z.object({ package_name: z.string() }).optional(),
      }),
    }),
  ),
});

/** Returns the project and e-mail address from a service account's key file. */
export function readServiceAccount(text: string) {
  const account = parse(serviceAccount, text);
  if (!account) {
    throw new Refusal(
      400,
      "Ten plik nie jest kluczem konta usługi Firebase. Wygeneruj nowy klucz prywatny i wybierz pobrany plik JSON.",
      "PUSH_KEY_INVALID",
    );
  }
  return { projectId: account.project_id, clientEmail: account.client_email };
}

/** Finds the app's id in the configuration file, which contains all apps of a Firebase project. */
export function readAndroidConfig(text: string, packageName: string) {
  const infos = parse(androidConfig, text)?.client.map(({ client_info }) => client_info);
  const own = infos?.find((info) => info.android_client_info?.package_name === packageName);
  if (!own) {
    throw new Refusal(
      400,
      `Ten plik google-services.json nie zawiera aplikacji ${packageName}. Pobierz go dla właściwej aplikacji Android.`,
      "PUSH_APP_CONFIG_INVALID",
    );
  }
  return { appId: own.mobilesdk_app_id };
}

function parse<Data>(rules: ZodType<Data>, text: string): Data | undefined {
  try {
    return rules.safeParse(JSON.parse(text)).data;
  } catch {
    return undefined;
  }
}
