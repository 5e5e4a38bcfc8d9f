/*
 * Lists the orders and lets an operator issue an invoice for a paid one, or link an existing
 * invoice when the outcome of issuing is unclear. The rows are drawn from the props alone, so both
 * actions end by awaiting the parent's reload, which brings the new invoice data. Issuing is one
 * action shared by the table, with its error above the card, while each reconciling form has its
 * own action and shows its error in place.
 */
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormError } from "../../core/forms/FormError";
import { SubmitButton } from "../../core/forms/SubmitButton";
import { EmptyState } from "../../core/kit/EmptyState";
import { ErrorScrolledIntoView } from "../../core/kit/ErrorScrolledIntoView";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { DataTable } from "../../core/lists/DataTable";
import { useActionLock } from "../../core/loading/ActionLock";
import { useAction } from "../../core/loading/useAction";
import { useSchool } from "../../core/school/SchoolContext";
import { formatMoney } from "../../core/text/formatMoney";
import type { SoldOrder } from "./planOrder";
import "./SoldOrdersCard.css";

interface SoldOrdersCardProps {
  orders: readonly SoldOrder[];
  /**
   * Has to load the orders again. It is called after issuing and after reconciling.
   */
  onChanged: () => Promise<unknown>;
}

/** All orders, and the invoice for each paid one. */
export function SoldOrdersCard({ orders, onChanged }: SoldOrdersCardProps) {
  const { toast } = useSchool();
  // One action for all rows, which is why its error is shown once above the card and not in a row.
  const issuing = useAction();

  async function issue({ id }: SoldOrder) {
    // The order's ID in the path is all the server gets, as the body is empty.
    const done = await issuing.run(() => apiSend(apiPath`/commerce/orders/${id}/invoice`, {}));
    // After a failure the row stays as it is, and the error from the action appears above the
    // card.
    if (!done) return;
    toast("Dokument zapisany.");
    // Without the reload the row would keep its old data and go on offering to issue the invoice.
    await onChanged();
  }

  return (
    <>
      <ErrorScrolledIntoView error={issuing.error} />
      <section className="card sold-orders">
        <h2>Zamówienia w Twoim zakresie</h2>
        {orders.length ? (
          <DataTable head={["Zamówienie", "Klient", "Kwota", "Operator / status", "Faktura"]}>
            {orders.map((order) => (
              <OrderRow key={order.id} order={order} onIssue={issue} onChanged={onChanged} />
            ))}
          </DataTable>
        ) : (
          <EmptyState
            icon="ReceiptText"
            title="Brak zamówień"
            text="Historia pojawi się po świadomym rozpoczęciu zakupu."
          />
        )}
      </section>
    </>
  );
}

interface OrderRowProps {
  order: SoldOrder;
  /**
   * The row does not wait for the result. Errors are handled by the action in SoldOrdersCard.
   */
  onIssue: (order: SoldOrder) => void;
  onChanged: () => Promise<unknown>;
}

/**
 * The invoice cell shows the number, else the status, else "Niewystawiona". A paid order without
 * an invoice job gets the button, which stays disabled for test orders. An order with the status
 * "REVIEW_REQUIRED" and no number shows that status and the reconciling form. Numbers and statuses
 * are excluded from translation, but the fallback text is not.
 */
function OrderRow({ order, onIssue, onChanged }: OrderRowProps) {
  // Disables the button in each row while an action is running, so that a second invoice can't be
  // started from the table meanwhile.
  const { isActionRunning } = useActionLock();
  const { paid_at, invoice_job_id, invoice_number, invoice_status, is_test } = order;
  // The amount is stored in hundredths, so 4900 is formatted as 49.
  return (
    <tr>
      <td>
        <b translate="no">{order.plan_id}</b>
        <small translate="no">{order.id}</small>
      </td>
      <td className="wide">
        <span translate="no">{order.school_name}</span>
        <small translate="no">{order.buyer_name}</small>
      </td>
      <td className="side amount">{formatMoney(order.amount_cents / 100)}</td>
      <td className="paid-through">
        <span translate="no">{order.provider}</span> <StatusBadge value={order.status} />
      </td>
      <td className="wide invoice">
        <span translate={invoice_number || invoice_status ? "no" : undefined}>
          {invoice_number || invoice_status || "Niewystawiona"}
        </span>
        {paid_at && !invoice_job_id && (
          <button
            type="button"
            className="button"
            disabled={isActionRunning || is_test}
            onClick={() => onIssue(order)}
          >
            Wystaw w Fakturowni
          </button>
        )}
        {invoice_status === "REVIEW_REQUIRED" && (
          <ReconcileForm id={order.id} onChanged={onChanged} />
        )}
      </td>
    </tr>
  );
}

/**
 * For an invoice that the invoicing service may or may not have created: the user looks there and
 * enters its ID.
 */
function ReconcileForm({ id, onChanged }: { id: string; onChanged: () => Promise<unknown> }) {
  const { toast } = useSchool();
  // Separate from the action for issuing, so that a wrong ID is reported inside this form.
  const write = useAction();
  // The order's ID in the draft key keeps the entries of several open forms apart. The pattern
  // accepts "120" but neither "0120" nor "12a".
  return (
    <Form
      write={write}
      draftKey={`invoice ${id}`}
      onSubmit={async (form) => {
        const path = apiPath`/commerce/orders/${id}/invoice/reconcile`;
        // Sent as text, because an ID of up to 19 digits can be larger than a JavaScript number
        // holds exactly.
        const body = { invoiceId: form.text("invoiceId") };
        // A failure leaves the form open with the ID that was entered, so the user can correct it.
        if (!(await write.run(() => apiSend(path, body)))) return;
        toast("Dokument uzgodniony.");
        await onChanged();
      }}
    >
      <div className="reconcile">
        <Field
          label="ID istniejącej faktury"
          name="invoiceId"
          required
          inputMode="numeric"
          maxLength={19}
          pattern="[1-9]\d*"
          title="Wpisz same cyfry, bez zera na początku."
        />
        <SubmitButton label="Sprawdź i powiąż" icon="Check" secondary />
      </div>
      <FormError />
    </Form>
  );
}
