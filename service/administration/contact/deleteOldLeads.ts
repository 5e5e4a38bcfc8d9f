import type { Store } from "../../store/openStore";
import { sellerConfigOf } from "../commerce/sellerConfig";
import { leadsIn } from "./leadStore";

/**
 * Deletes leads without a contract when they have been closed for the number of months that the
 * platform's owner has set.
 */
export function deleteOldLeads(store: Store): void {
  const { contactRetentionMonths } = sellerConfigOf(store, "LIVE").company;
  const closedBefore = new Date();
  const day = closedBefore.getUTCDate();
  closedBefore.setUTCMonth(closedBefore.getUTCMonth() - contactRetentionMonths);
  // For a date such as 31 February, use the last day of the month.
  if (closedBefore.getUTCDate() !== day) closedBefore.setUTCDate(0);
  leadsIn(store).deleteClosed(closedBefore.toISOString());
}
