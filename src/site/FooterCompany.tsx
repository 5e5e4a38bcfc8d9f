import type { PublicCompany } from "../business/seller";
import { formatCompanyAddress } from "./formatCompanyAddress";
import { phoneLink } from "./phoneLink";

/** The company that sells the service. */
export function FooterCompany({ company }: { company: PublicCompany }) {
  const { name, taxId, registry, email, phone } = company;
  const address = formatCompanyAddress(company);
  return (
    <address className="vx-footer-company" translate="no">
      <b>{name}</b>
      {address && <span>{address}</span>}
      {taxId && <span>{[`NIP ${taxId}`, registry].filter(Boolean).join(" · ")}</span>}
      {email && <a href={`mailto:${email}`}>{email}</a>}
      {phone && <a href={phoneLink(phone)}>{phone}</a>}
    </address>
  );
}
