import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import type { PublicDownloads } from "../../business/appDistribution";
import { DownloadActions } from "./DownloadActions";
import { defaultDistribution } from "./defaultDistribution";

const { androidUrl } = defaultDistribution;
const newer = androidUrl.replace("latest", "VovazEzozer-1.4.0");
const store = "https://apps.apple.com/app/id1";
const both = { androidAvailable: true, androidUrl: newer, iosAvailable: true, iosUrl: store };

it.each<[string, PublicDownloads | undefined, string[]]>([
  ["no response yet", undefined, [androidUrl]],
  ["both apps", both, [newer, store]],
  ["no address for Android", { ...both, androidUrl: "" }, [androidUrl, store]],
  ["no Android package", { ...both, androidAvailable: false }, [store]],
  ["no iPhone app", { ...both, iosAvailable: false }, [newer]],
  ["a script in place of the iPhone link", { ...both, iosUrl: "javascript:alert(1)" }, [newer]],
])("links to the apps that are available: %s", (_why, downloads, expected) => {
  const html = renderToStaticMarkup(createElement(DownloadActions, { downloads }));
  expect(Array.from(html.matchAll(/href="([^"]*)"/g), ([, url]) => url)).toEqual(expected);
});
