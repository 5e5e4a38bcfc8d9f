import { readAddress } from "../../core/text/readAddress";

/** The payment pages of the card provider, and the live and test pages of the other provider. */
const checkoutHosts = ["checkout.stripe.com", "secure.przelewy24.pl", "sandbox.przelewy24.pl"];

/** Where the card provider's customers manage their subscriptions. */
const portalHosts = ["billing.stripe.com"];

/** Check an address before the browser is sent there to pay. */
export const isCheckoutAddress = (address: unknown) => leadsTo(checkoutHosts, address);
export const isPortalAddress = (address: unknown) => leadsTo(portalHosts, address);

function leadsTo(hosts: readonly string[], address: unknown): address is string {
  const url = typeof address === "string" ? readAddress(address) : undefined;
  return url?.protocol === "https:" && hosts.includes(url.hostname);
}
