import { paymentProviderLabels } from "../../business/seller";
import { apiPath } from "../../core/api/apiPath";
import { withDefaults } from "../../core/api/withDefaults";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { PageLink } from "../../core/kit/PageLink";
import { StatusBadge } from "../../core/kit/StatusBadge";
import { DataTable } from "../../core/lists/DataTable";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { formatPrice, inPln } from "../../core/text/formatPrice";
import { useUiWord } from "../../core/translation/useUiWord";
import type { OwnOrder } from "../commerce/planOrder";
import "./BuyerOrdersPanel.css";

interface Orders {
  items: OwnOrder[];
}

const addOrderDefaults = (response: Orders) =>
  withDefaults<Orders>({ items: [{ status: "" }] }, response);

/** The user's online orders, and until when each is paid. */
export function BuyerOrdersPanel() {
  // Show an order as soon as it is placed or paid.
  const orders = useLoad<Orders>("/billing/orders", {
    addDefaults: addOrderDefaults,
    on: ["vs:school"],
    onFailure: "keep",
  });
  // On other screens these Polish texts mean something else, so they need their own translation.
  const providerHead = useUiWord("Operator", "Operator płatności");
  const unpaid = useUiWord("Oczekuje na potwierdzenie", "Oczekuje na potwierdzenie płatności");
  const paidUntil = useUiWord("Okres do", "Opłacone do");
  const download = useAction();
  const saveReceipt = ({ id }: OwnOrder) =>
    download.run(() =>
      downloadApiFile(
        apiPath`/billing/orders/${id}/receipt.json`,
        `VovazEzozer-zamowienie-${id}.json`,
      ),
    );

  return (
    <section className="card own-orders">
      <h2>Twoje zamówienia</h2>
      <ErrorNotice error={download.error} />
      <LoadedPart from={orders}>
        {({ items }) =>
          items.length ? (
            <DataTable head={["Plan / numer", "Kwota", providerHead, "Status", paidUntil]}>
              {items.map((order) => (
                <tr key={order.id}>
                  <td>
                    <b translate="no">{order.plan_id}</b>
                    <small>{kindOfOrder(order)}</small>
                    <small>
                      <span translate="no">{order.id}</span>
                      <button
                        type="button"
                        className="button text"
                        disabled={download.busy}
                        onClick={() => saveReceipt(order)}
                      >
                        Warunki i potwierdzenie
                      </button>
                    </small>
                  </td>
                  <td className="amount">{inPln(formatPrice(order.amount_cents))}</td>
                  <td translate="no">{paymentProviderLabels[order.provider]}</td>
                  <td>
                    <StatusBadge value={order.status} quiet={Boolean(order.period_end)} />
                  </td>
                  <td className="amount">{order.period_end || unpaid}</td>
                </tr>
              ))}
            </DataTable>
          ) : (
            <p>Nie masz jeszcze zamówień online.</p>
          )
        }
      </LoadedPart>
      <p className="muted">
        {
          "Przekierowanie po płatności nie potwierdza zapłaty. Status zmienia się po weryfikacji u operatora. W razie niepewności podaj numer zamówienia w "
        }
        <PageLink to="/kontakt?temat=Rozliczenia%20i%20faktury">formularzu rozliczeń</PageLink>
        {"."}
      </p>
    </section>
  );
}

function kindOfOrder({ provider, parent_order_id, provider_invoice_id }: OwnOrder): string {
  if (provider === "p24") return "Jednorazowy okres";
  if (parent_order_id) return `Rozliczony okres · ${provider_invoice_id}`;
  return "Umowa abonamentu — płatności w osobnych pozycjach";
}
