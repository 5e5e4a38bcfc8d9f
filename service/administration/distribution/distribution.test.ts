import { afterAll, expect, it } from "vitest";
import { openSchool } from "../../testing/openSchool";
import { distributionRules } from "./distributionRules";

const school = openSchool();
afterAll(school.close);

const site = "https://app.vovazezozer.example";
const settings = {
  version: 0,
  androidUrl: `${site}/downloads/latest.apk`,
  iosUrl: "",
  iosPublished: false,
};
const appStoreUrl = "https://apps.apple.com/pl/app/id1?mt=8";

it.each([
  ["the default addresses", {}, undefined],
  ["a file with a version", { androidUrl: ` ${site}/downloads/VovazEzozer-1.4.0.apk ` }, undefined],
  ["an incomplete version", { androidUrl: `${site}/downloads/VovazEzozer-1.4.apk` }, "androidUrl"],
  ["a query", { androidUrl: `${settings.androidUrl}?v=1` }, "androidUrl"],
  ["a fragment", { androidUrl: `${settings.androidUrl}#a` }, "androidUrl"],
  ["a user name", { androidUrl: settings.androidUrl.replace("//", "//ja@") }, "androidUrl"],
  ["no HTTPS", { androidUrl: settings.androidUrl.replace("https", "http") }, "androidUrl"],
  ["another host", { androidUrl: "https://example.com/downloads/latest.apk" }, "androidUrl"],
  ["a deeper folder", { androidUrl: `${site}/downloads/x/latest.apk` }, "androidUrl"],
  ["another file", { androidUrl: `${site}/downloads/latest.zip` }, "androidUrl"],
  ["the App Store", { iosUrl: appStoreUrl, iosPublished: true }, undefined],
  [
    "a host that only looks like the App Store",
    { iosUrl: appStoreUrl.replace(".com", ".com.example") },
    "iosUrl",
  ],
  ["an IPA", { iosUrl: `${site}/downloads/VovazEzozer_1.ipa` }, undefined],
  ["an IPA with a query", { iosUrl: `${site}/downloads/VovazEzozer.ipa?v=1` }, "iosUrl"],
  ["publishing without an address", { iosPublished: true }, "iosUrl"],
  ["an unknown key", { scope: "LIVE" }, ""],
])("checks the addresses: %s", (_why, change, refused) => {
  const { error } = distributionRules.safeParse({ ...settings, ...change });
  expect(error?.issues.map(({ path }) => path.join("."))).toEqual(
    refused === undefined ? undefined : [refused],
  );
});

it("offers the public only existing files, and no addresses from the test settings", async () => {
  const [owner, testOperator] = [await school.as("super_admin"), await school.as("corvanta_admin")];
  const downloads = async () => (await school.visitor().get("/public/downloads")).body;
  const unavailable = {
    androidAvailable: false,
    androidUrl: settings.androidUrl,
    iosAvailable: false,
    iosUrl: "",
  };
  expect(await downloads()).toEqual(unavailable);
  expect((await owner.get("/distribution")).body).toEqual({ ...settings, scope: "LIVE" });
  const change = { ...settings, iosUrl: appStoreUrl, iosPublished: true };
  expect((await testOperator.send("PUT", "/distribution", change)).status).toBe(200);
  expect((await testOperator.get("/distribution")).body).toMatchObject({
    scope: "TEST",
    version: 1,
  });
  expect(await downloads()).toEqual(unavailable);
  expect((await owner.send("PUT", "/distribution", change)).status).toBe(200);
  expect(await downloads()).toMatchObject({ iosAvailable: true, iosUrl: appStoreUrl });
  const old = await owner.send("PUT", "/distribution", settings);
  expect(old.body.code).toBe("CONFLICT");
});
