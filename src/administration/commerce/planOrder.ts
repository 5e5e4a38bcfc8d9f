import type { PaymentMethod } from "../../business/seller";

/** One purchase of a plan. Missing values are empty strings. */
interface PlanOrder {
  id: string;
  plan_id: string;
  amount_cents: number;
  provider: PaymentMethod;
  status: string;
}

/** An order as the seller sees it. */
export interface SoldOrder extends PlanOrder {
  school_name: string;
  buyer_name: string;
  paid_at: string;
  /** Empty until an invoice has been requested. */
  invoice_job_id: string;
  invoice_number: string;
  invoice_status: string;
  is_test: boolean;
}

/** An order as its buyer sees it. */
export interface OwnOrder extends PlanOrder {
  /**
   * The id of the order that started the subscription, if this order is the payment for one of its
   * periods.
   */
  parent_order_id: string;
  /** The payment provider's invoice for that period. */
  provider_invoice_id: string;
  period_end: string;
}
