import { warsawNow } from "../../src/core/time/dates";
import { createService } from "../createService";
import type { StoreCopy } from "../store/storeCopy";

let last: { name: string; copy: StoreCopy } | undefined;

/**
 * Creates a server with a demo school in memory. This takes seconds, so later ones in the same hour
 * are copies of the first.
 */
export function createDemoSchool(password: string) {
  const name = `${warsawNow().slice(0, 13)} ${password}`;
  const initialData = last?.name === name ? last.copy : undefined;
  const options = { database: ":memory:", password, origin: "http://localhost", initialData };
  const service = createService(options);
  if (!initialData) {
    last?.copy.release();
    last = { name, copy: service.store.copy() };
  }
  return service;
}
