import { z } from "zod";
import { publicOrigin } from "../../publicOrigin";

/** The public hosts of the App Store and TestFlight. */
const appleHosts = ["apps.apple.com", "testflight.apple.com"];

const UNSAFE = "Podaj prawidłowy adres HTTPS bez loginu, hasła i fragmentu.";
const NO_APK = "Android musi wskazywać podpisany plik APK w katalogu pobierania VovazEzozer.";
const NO_IOS = "Użyj prawdziwego adresu App Store, TestFlight albo podpisanego IPA VovazEzozer.";

function isSafe(address: string): boolean {
  if (address.length > 1000 || address.includes("#") || !URL.canParse(address)) return false;
  const { protocol, username, password } = new URL(address);
  return protocol === "https:" && !username && !password;
}

/** Whether the URL is a file in the public server's download folder, and its name matches. */
function isDownload(address: string, name: RegExp): boolean {
  const { origin, pathname } = new URL(address);
  const [, folder, file = "", ...more] = pathname.split("/");
  const isInFolder = origin === publicOrigin && folder === "downloads" && !more.length;
  return isInFolder && !address.includes("?") && name.test(file);
}

const androidFile = /^(latest|VovazEzozer-\d+\.\d+\.\d+)\.apk$/;
const iosFile = /^[A-Za-z0-9._-]+\.ipa$/;

const trimmedText = z.string().trim();

/**
 * Limits where the phone apps can be offered, since a wrong address would make users install
 * something else.
 */
export const distributionRules = z
  .strictObject({
    version: z.number().int().min(0),
    androidUrl: trimmedText
      .refine(isSafe, { error: UNSAFE, abort: true })
      .refine((url) => isDownload(url, androidFile), NO_APK),
    iosUrl: trimmedText
      .refine((url) => !url || isSafe(url), { error: UNSAFE, abort: true })
      .refine(
        (url) => !url || appleHosts.includes(new URL(url).host) || isDownload(url, iosFile),
        NO_IOS,
      ),
    iosPublished: z.boolean(),
  })
  .refine(({ iosUrl, iosPublished }) => !iosPublished || iosUrl, {
    error: "Najpierw podaj rzeczywistą dystrybucję iOS.",
    path: ["iosUrl"],
  });
