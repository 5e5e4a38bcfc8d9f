import { chromium } from "@playwright/test";
import { chromiumPath } from "./chromium";
import { saveDrawings } from "./pictures/drawings";

const browser = await chromium.launch({ executablePath: chromiumPath() });
try {
  const changed = await saveDrawings(browser);
  console.log([...changed, `${changed.length} pictures changed`].join("\n"));
} finally {
  await browser.close();
}
