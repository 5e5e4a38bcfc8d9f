import { warsawDateTime } from "../../src/core/time/dates";
import { createService } from "../createService";
import type { StoreCopy } from "../store/storeCopy";

let last: { key: string; copy: StoreCopy } | undefined;

/**
 * Creates a server with a demo school in memory. This takes seconds, so later calls copy the first
 * school, but only within the same hour, since its data depends on the time.
 */
export function createDemoSchool(password: string) {
  const key = `${warsawDateTime().slice(0, 13)} ${password}`;
  const initialData = last?.key === key ? last.copy : undefined;
  const options = { database: ":memory:", password, origin: "http://localhost", initialData };
  const service = createService(options);
  if (!initialData) {
    last?.copy.release();
    last = { key, copy: service.store.copy() };
  }
  return service;
}
