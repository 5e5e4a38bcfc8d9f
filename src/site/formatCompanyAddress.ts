/*
 * Writes a company's address in one line and leaves out the parts that are empty.
 */
import type { ProviderCompanyData } from "../business/seller";

type Address = Pick<ProviderCompanyData, "street" | "postalCode" | "city">;

export function formatCompanyAddress({ street, postalCode, city }: Address): string {
  // Joined first, because the postal code and city are separated by a space, not a comma. If both
  // are empty, this is empty too and the next filter drops it, so "ul. Morska 4" stays without a
  // trailing comma.
  const cityLine = [postalCode, city].filter(Boolean).join(" ");
  return [street, cityLine].filter(Boolean).join(", ");
}
