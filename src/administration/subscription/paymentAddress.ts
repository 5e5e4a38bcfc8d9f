import { readAddress } from "../../core/text/readAddress";

/** Where the payment providers take money: the card provider, and the other one's live and test pages. */
const checkoutHosts = ["checkout.stripe.com", "secure.przelewy24.pl", "sandbox.przelewy24.pl"];

/** Where the card provider's customers look after their subscriptions. */
const portalHosts = ["billing.stripe.com"];

/** The guards of addresses that the browser is sent to with the user's money in mind. */
export const isCheckoutAddress = (address: unknown) => leadsTo(checkoutHosts, address);
export const isPortalAddress = (address: unknown) => leadsTo(portalHosts, address);

function leadsTo(hosts: readonly string[], address: unknown): address is string {
  const url = typeof address === "string" ? readAddress(address) : undefined;
  return url?.protocol === "https:" && hosts.includes(url.hostname);
}
