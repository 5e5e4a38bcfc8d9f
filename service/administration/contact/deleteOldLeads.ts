import type { Store } from "../../store/openStore";
import { sellerConfigOf } from "../commerce/sellerConfig";
import { leadsIn } from "./leadStore";

/** Deletes requests without a contract, a set number of months after their case was closed. */
export function deleteOldLeads(store: Store): void {
  const { contactRetentionMonths } = sellerConfigOf(store, "LIVE").company;
  const before = new Date();
  const day = before.getUTCDate();
  before.setUTCMonth(before.getUTCMonth() - contactRetentionMonths);
  // For a date such as 31 February, use the last day of the month.
  if (before.getUTCDate() !== day) before.setUTCDate(0);
  leadsIn(store).deleteClosed(before.toISOString());
}
