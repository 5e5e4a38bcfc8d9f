import { expect, it } from "vitest";
import { isCheckoutAddress, isPortalAddress } from "./paymentAddress";

it.each([
  ["https://checkout.stripe.com/c/pay/cs_1", true],
  ["https://sandbox.przelewy24.pl/trnRequest/1", true],
  ["http://checkout.stripe.com/c/pay/cs_1", false],
  ["https://pay.checkout.stripe.com/", false],
  ["https://checkout.stripe.com.example/", false],
  ["https://checkout.stripe.com@example.com/", false],
  ["https://billing.stripe.com/p/session/1", false],
  ["//checkout.stripe.com/", false],
  ["", false],
  [undefined, false],
])("whether %s is a payment page: %s", (address, expected) =>
  expect(isCheckoutAddress(address)).toBe(expected),
);

it("accepts only the card provider's portal for managing subscriptions", () => {
  expect(isPortalAddress("https://billing.stripe.com/p/session/1")).toBe(true);
  expect(isPortalAddress("https://checkout.stripe.com/c/pay/cs_1")).toBe(false);
});
