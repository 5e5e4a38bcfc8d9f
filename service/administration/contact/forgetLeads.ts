import type { Store } from "../../store/openStore";
import { sellerConfigOf } from "../commerce/sellerConfig";

/** Erases requests that led to no contract, so many months after their case was closed. */
export function forgetLeads(store: Store): void {
  const { contactRetentionMonths } = sellerConfigOf(store, "LIVE").company;
  const before = new Date();
  const day = before.getUTCDate();
  before.setUTCMonth(before.getUTCMonth() - contactRetentionMonths);
  // No 31 February: the month's last day stands for it.
  if (before.getUTCDate() !== day) before.setUTCDate(0);
  store.leads.forgetClosed(before.toISOString());
}
