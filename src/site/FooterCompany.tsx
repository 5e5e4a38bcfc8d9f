import { formatCompanyAddress } from "./formatCompanyAddress";
import { phoneLink } from "./phoneLink";
import { useCompanyData } from "./useCompanyData";

/** Who sells the service, once the operator has said so. */
export function FooterCompany() {
  const company = useCompanyData();
  if (!company) return null;
  const { name, taxId, registry, email, phone } = company;
  const address = formatCompanyAddress(company);
  return (
    <address className="vx-footer-company" translate="no">
      <b>{name}</b>
      {address && <span>{address}</span>}
      {taxId && <span>{["NIP ".concat(taxId), registry].filter(Boolean).join(" · ")}</span>}
      {email && <a href={`mailto:${email}`}>{email}</a>}
      {phone && <a href={phoneLink(phone)}>{phone}</a>}
    </address>
  );
}
