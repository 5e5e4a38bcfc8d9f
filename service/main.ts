import { createService } from "./createService";
import { databaseFile } from "./databaseFile";
import { demoAccountsText } from "./demo/accounts";
import { listen } from "./listen";
import { startFailure } from "./startFailure";

const port = Number(process.env.PORT || 5180);
// Set `SCHOOL_ORIGIN` if users reach the server through something else, such as a dev server.
const origin = process.env.SCHOOL_ORIGIN || `http://localhost:${port}`;
const password = process.env.DEMO_PASSWORD || "demo-szkola-2026";

try {
  const service = createService({ database: databaseFile, password, origin });
  await listen(service.app, port);
  console.log(demoAccountsText(origin, password));
} catch (error) {
  const sentence = startFailure(error, databaseFile, port);
  if (!sentence) throw error;
  console.error(sentence);
  process.exit(1);
}
