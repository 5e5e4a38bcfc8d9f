import { createService } from "./createService";
import { demoAccounts } from "./demo/accounts";
import { listen } from "./listen";

const port = Number(process.env.PORT || 5180);
// Another address when something stands in front of the service, such as a live client.
const origin = process.env.SCHOOL_ORIGIN || `http://localhost:${port}`;
const password = process.env.DEMO_PASSWORD || "demo-szkola-2026";
const database = process.env.SCHOOL_DB || "data/school.sqlite";

const service = createService({ database, password, origin });
await listen(service.app, port);
console.log(demoAccounts(origin, password));
