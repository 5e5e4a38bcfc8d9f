import type { ProviderCompanyData } from "../business/seller";

type Address = Pick<ProviderCompanyData, "street" | "postalCode" | "city">;

export function formatCompanyAddress({ street, postalCode, city }: Address): string {
  const place = [postalCode, city].filter(Boolean).join(" ");
  return [street, place].filter(Boolean).join(", ");
}
