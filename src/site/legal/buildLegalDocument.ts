import type { ProviderCompanyData } from "../../business/seller";
import { cookiesNotice } from "./cookiesNotice";
import type { LegalDocument, SellerTexts } from "./LegalDocument";
import { privacyPolicy } from "./privacyPolicy";
import { termsOfService } from "./termsOfService";
import { withdrawalNotice } from "./withdrawalNotice";

const NO_SELLER =
  "Dane usługodawcy wymagają uzupełnienia przez właściciela przed uruchomieniem rzeczywistych usług i sprzedaży.";

/** How long enquiries are kept, unless the operator has set another time. */
const DEFAULT_RETENTION_MONTHS = 12;

const documents = new Map([
  ["cookies", cookiesNotice],
  ["odstapienie", withdrawalNotice],
  ["prywatnosc", privacyPolicy],
]);

/**
 * Builds a legal document with the seller's current data. `kind` is its address without the slash,
 * such as `cookies`; any unknown one gives the terms of service.
 */
export function buildLegalDocument(
  kind: string,
  company: Partial<ProviderCompanyData> = {},
): LegalDocument {
  return (documents.get(kind) ?? termsOfService)(sellerTexts(company));
}

function sellerTexts(company: Partial<ProviderCompanyData>): SellerTexts {
  const { name, email, privacyEmail, phone = "", supportHours = "" } = company;
  const contact = email || "formularz /kontakt";
  return {
    seller: name ? sellerLine(company) : NO_SELLER,
    contact,
    privacyContact: privacyEmail || contact,
    phone,
    supportHours,
    retentionMonths: company.contactRetentionMonths || DEFAULT_RETENTION_MONTHS,
  };
}

function sellerLine(company: Partial<ProviderCompanyData>): string {
  const { name = "", street = "", postalCode = "", city = "", taxId = "", registry } = company;
  // untranslated: a company's name, address and numbers are the same in every language.
  const line = `${name}, ${street}, ${postalCode} ${city}, NIP ${taxId}`;
  return registry ? `${line}, ${registry}` : line;
}
