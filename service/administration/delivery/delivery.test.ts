import { afterAll, expect, it } from "vitest";
import type {
  ApplePushSettings,
  DeliveryChange,
  DeliverySettings,
} from "../../../src/administration/delivery/deliverySettings";
import { openSchool, type Visitor } from "../../testing/openSchool";

const school = openSchool();
afterAll(school.close);

const settingsOf = async (who: Visitor): Promise<DeliverySettings> =>
  (await who.get("/platform/delivery")).body;

interface Change {
  smtp?: Partial<DeliveryChange["smtp"]>;
  push?: Partial<DeliveryChange["push"]>;
}

function save(who: Visitor, { version, smtp, push }: DeliverySettings, change: Change) {
  const { hasPassword: _, ...mail } = smtp;
  return who.send("PUT", "/platform/delivery", {
    version,
    smtp: { ...mail, ...change.smtp },
    push: { enabled: push.enabled, ...change.push },
  });
}

const serviceAccount = JSON.stringify({
  type: "service_account",
  project_id: "projekt-szkolny",
  client_email: "wysylka@projekt-szkolny.example",
  private_key: "-----BEGIN PRIVATE KEY-----\ntajne\n-----END PRIVATE KEY-----",
});
const appConfig = (packageName: string) =>
  JSON.stringify({
    client: [
      { client_info: { mobilesdk_app_id: "1:2:web:3" } },
      {
        client_info: {
          mobilesdk_app_id: "1:2:android:4",
          android_client_info: { package_name: packageName },
        },
      },
    ],
  });

it("encrypts the password and key, and keeps them until they are removed", async () => {
  const owner = await school.as("super_admin");
  const before = await settingsOf(owner);
  const androidConfig = appConfig(before.androidPackage);
  const change = {
    smtp: { password: "tajne-haslo" },
    push: { enabled: true, serviceAccount, androidConfig },
  };
  expect((await save(owner, before, change)).status).toBe(200);
  expect((await save(owner, before, change)).status, "the first response was lost").toBe(200);
  const { body, text } = await owner.get("/platform/delivery");
  expect(body).toMatchObject({
    version: before.version + 1,
    smtp: { hasPassword: true },
    push: {
      enabled: true,
      hasKey: true,
      projectId: "projekt-szkolny",
      clientEmail: "wysylka@projekt-szkolny.example",
      android: { appId: "1:2:android:4" },
    },
  });
  expect(text).not.toContain("tajne");
  const stored = JSON.stringify(school.store.platformSettings("delivery").find("LIVE"));
  expect(stored).not.toContain("tajne");

  expect((await save(owner, body, { smtp: { fromName: "Szkoła" } })).status).toBe(200);
  const kept = await settingsOf(owner);
  expect([kept.smtp.hasPassword, kept.push.hasKey, kept.push.android?.appId]).toEqual([
    true,
    true,
    "1:2:android:4",
  ]);
  const removal = { smtp: { removePassword: true }, push: { removeKey: true } };
  expect((await save(owner, kept, removal)).status).toBe(200);
  expect(await settingsOf(owner)).toMatchObject({
    smtp: { hasPassword: false, fromName: "Szkoła" },
    push: { hasKey: false, android: null, projectId: "", clientEmail: "" },
  });
  expect((await save(owner, before, { smtp: { host: "inna.example" } })).body.code).toBe(
    "CONFLICT",
  );
});

it.each<[string, Change]>([
  ["smtp.host", { smtp: { host: "https://poczta.example/" } }],
  ["smtp.port", { smtp: { port: 80 } }],
  ["smtp.from", { smtp: { from: "szkola" } }],
  ["smtp.fromName", { smtp: { fromName: "Szkoła\r\nBcc: wszyscy@example.com" } }],
])("rejects an invalid %s", async (path, change) => {
  const owner = await school.as("super_admin");
  const { body } = await save(owner, await settingsOf(owner), change);
  expect(body.issues.map((issue: { path: string }) => issue.path)).toEqual([path]);
});

it.each<[string, string, Change["push"]]>([
  ["no JSON", "PUSH_KEY_INVALID", { serviceAccount: "{" }],
  [
    "the app's configuration in place of the key",
    "PUSH_KEY_INVALID",
    { serviceAccount: appConfig("a.b") },
  ],
  [
    "the configuration of another app",
    "PUSH_APP_CONFIG_INVALID",
    { androidConfig: appConfig("inna.aplikacja") },
  ],
])("rejects a Firebase file: %s", async (_why, code, push) => {
  const owner = await school.as("super_admin");
  expect((await save(owner, await settingsOf(owner), { push })).body.code).toBe(code);
});

it("never returns the Apple key, and lets only the platform's owner use the production environment", async () => {
  const path = "/platform/apple-push";
  const [owner, testOperator] = [await school.as("super_admin"), await school.as("corvanta_admin")];
  const before: ApplePushSettings = (await owner.get(path)).body;
  const privateKey = "-----BEGIN PRIVATE KEY-----\ntajne\n-----END PRIVATE KEY-----\n";
  const change = {
    version: before.version,
    teamId: "ABCDE12345",
    keyId: "KLUCZ12345",
    environment: "production",
    enabled: true,
  };
  expect((await testOperator.send("PUT", path, change)).status).toBe(403);
  expect((await owner.send("PUT", path, { ...change, teamId: "abcde12345" })).status).toBe(400);
  expect((await owner.send("PUT", path, { ...change, privateKey: "tajne" })).status).toBe(400);
  expect((await owner.send("PUT", path, change)).body.code, "without a key").toBe("NOT_CONFIGURED");
  expect((await owner.send("PUT", path, { ...change, privateKey })).status).toBe(200);
  const { body, text } = await owner.get(path);
  expect(body).toMatchObject({ scope: "LIVE", hasKey: true, teamId: "ABCDE12345" });
  expect(text).not.toContain("tajne");
  expect((await testOperator.get(path)).body).toMatchObject({
    scope: "TEST",
    hasKey: false,
    teamId: "",
  });
  const removal = { ...change, enabled: false, version: body.version, removeKey: true };
  expect((await owner.send("PUT", path, removal)).status).toBe(200);
  expect((await owner.get(path)).body.hasKey).toBe(false);
});

it("says that this server sends nothing, and rejects users who are not platform operators", async () => {
  const owner = await school.as("super_admin");
  const mail = { to: "ktos@example.com" };
  const test = await owner.post("/platform/delivery/test-mail", mail);
  expect(test).toMatchObject({ status: 503, text: expect.stringContaining("nie wysyła poczty") });
  expect((await owner.post("/platform/delivery/test-push")).status).toBe(503);

  for (const account of ["director", "it_admin", "teacher", "parent", "district_admin"]) {
    const who = await school.as(account);
    const responses = await Promise.all([
      who.get("/platform/delivery"),
      who.send("PUT", "/platform/delivery", {}),
      who.post("/platform/delivery/test-mail", mail),
      who.post("/platform/delivery/test-push"),
      who.get("/platform/apple-push"),
      who.send("PUT", "/platform/apple-push", {}),
      who.get("/distribution"),
      who.send("PUT", "/distribution", {}),
    ]);
    expect(responses.map(({ status }) => status)).toEqual(responses.map(() => 403));
  }
});
