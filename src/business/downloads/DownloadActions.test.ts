import { createElement } from "react";
import { renderToStaticMarkup } from "react-dom/server";
import { expect, it } from "vitest";
import type { PublicDownloads } from "./appDistribution";
import { DownloadActions } from "./DownloadActions";
import { defaultDistribution } from "./defaultDistribution";

const { androidUrl } = defaultDistribution;
const newer = androidUrl.replace("latest", "VovazEzozer-1.4.0");
const store = "https://apps.apple.com/app/id1";
const offer = { androidAvailable: true, androidUrl: newer, iosAvailable: true, iosUrl: store };

it.each<[string, PublicDownloads | undefined, string[]]>([
  ["no response yet", undefined, [androidUrl]],
  ["both apps", offer, [newer, store]],
  ["no address for Android", { ...offer, androidUrl: "" }, [androidUrl, store]],
  ["no Android package", { ...offer, androidAvailable: false }, [store]],
  ["no iPhone app", { ...offer, iosAvailable: false }, [newer]],
  ["a script", { ...offer, iosUrl: "javascript:alert(1)" }, [newer]],
])("links to the apps that are available: %s", (_why, offer, expected) => {
  const html = renderToStaticMarkup(createElement(DownloadActions, { offer }));
  expect(Array.from(html.matchAll(/href="([^"]*)"/g), ([, url]) => url)).toEqual(expected);
});
