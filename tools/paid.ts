import { existsSync } from "node:fs";
import { allOrders, confirmPayment } from "../service/administration/commerce/orders";
import { databaseFile } from "../service/databaseFile";
import { openStore } from "../service/store/openStore";

const usage = `npm run paid -- ORDER

Marks an order as paid in the local server's database, as a payment provider would.`;

function confirm(id: string): string {
  if (!existsSync(databaseFile))
    return `There is no database at ${databaseFile} yet. Run "npm start" first.`;
  const store = openStore(databaseFile);
  try {
    return store.write(() => {
      const placed = allOrders(store).find(({ order }) => order.id === id);
      if (!placed) return `There is no order ${id}.`;
      return confirmPayment(store, placed) ? `${id} is paid.` : `${id} was paid before.`;
    });
  } finally {
    store.close();
  }
}

// The first three arguments are `node`, `run.mjs` and `paid`.
const [id] = process.argv.slice(3);
console.log(id ? confirm(id) : usage);
