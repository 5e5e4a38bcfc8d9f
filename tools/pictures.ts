import "./testClock";
import { chromium } from "@playwright/test";
import buildClient from "./buildClient";
import { installedBrowser } from "./chromium";
import { saveDrawings } from "./pictures/drawings";
import { saveScreens } from "./pictures/screens";
import { followRequests } from "./settled";

// The server runs in this process. Stop its clock, so that a new picture differs only if the screen
// does.
const moment = Date.now();
Date.now = () => moment;

// The arguments after `node tools/run.mjs pictures`.
const screenNames = process.argv.slice(3);
const [browser] = await Promise.all([
  chromium.launch({
    ...installedBrowser(),
    args: [
      "--renderer-cmd-prefix=/bin/sh tools/pictures/inPolish.sh",
      // Letters with coloured edges look right only on some displays, and differ from one picture
      // to the next.
      "--disable-lcd-text",
    ],
  }),
  buildClient(),
]);
followRequests(browser);
try {
  const changed = await saveScreens(browser, screenNames);
  if (!screenNames.length) changed.push(...(await saveDrawings(browser)));
  console.log([...changed, `${changed.length} pictures changed`].join("\n"));
} finally {
  await browser.close();
}
