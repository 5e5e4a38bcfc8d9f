import type { PaymentMethod } from "../../business/seller";

/** One purchase of a plan. Values that are not there yet are empty. */
interface PlanOrder {
  id: string;
  plan_id: string;
  amount_cents: number;
  provider: PaymentMethod;
  status: string;
}

/** As those who sell see it. */
export interface SoldOrder extends PlanOrder {
  school_name: string;
  buyer_name: string;
  paid_at: string;
  /** Set once an invoice has been asked for. */
  invoice_job_id: string;
  invoice_number: string;
  invoice_status: string;
  is_test: boolean;
}

/** As its buyer sees it. */
export interface OwnOrder extends PlanOrder {
  /** Of a paid period: the renewing subscription that it belongs to. */
  parent_order_id: string;
  provider_invoice_id: string;
  period_end: string;
}
