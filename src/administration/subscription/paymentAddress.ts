import { readAddress } from "../../core/text/readAddress";

/** The payment pages of Stripe, and the live and the test page of Przelewy24. */
const checkoutHosts = ["checkout.stripe.com", "secure.przelewy24.pl", "sandbox.przelewy24.pl"];

/** Where Stripe's customers manage their subscriptions. */
const portalHosts = ["billing.stripe.com"];

/** Check an address that the server has sent before the browser opens it. */
export const isCheckoutAddress = (address: unknown) => leadsTo(checkoutHosts, address);
export const isPortalAddress = (address: unknown) => leadsTo(portalHosts, address);

function leadsTo(hosts: readonly string[], address: unknown): address is string {
  const url = typeof address === "string" ? readAddress(address) : undefined;
  return url?.protocol === "https:" && hosts.includes(url.hostname);
}
