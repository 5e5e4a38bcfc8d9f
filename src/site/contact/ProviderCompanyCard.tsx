/*
 * Shows whom the visitor is writing to. With company data it lists the name, the identity lines
 * and the available contact channels, and without it a general card with the site's contact
 * address. Both variants share the same small helpers for a line with an icon and for an e-mail
 * link, so they look alike.
 */
import type { ReactNode } from "react";
import type { PublicCompany } from "../../business/seller";
import { Icon } from "../../core/kit/Icon";
import type { IconName } from "../../core/kit/iconRegistry";
import { formatCompanyAddress } from "../formatCompanyAddress";
import { phoneLink } from "../phoneLink";
import { contactEmail } from "../siteSettings";
import "./ProviderCompanyCard.css";

/** The company that receives the messages, once the operator has entered its data. */
export function ProviderCompanyCard({ company }: { company: PublicCompany | null }) {
  // Null means that there are no company details to show. The caller holds this card back while
  // they are still loading.
  if (company) return <Company {...company} />;
  return (
    <div className="vx-company">
      <h2>Kontakt z zespołem VovazEzozer</h2>
      <ul>
        <Line icon="Mail">
          <MailLink to={contactEmail} />
        </Line>
        <Line icon="ReceiptText">Każde zgłoszenie z formularza otrzymuje numer sprawy.</Line>
      </ul>
    </div>
  );
}

/**
 * Takes the whole company as its props, because the address formatter needs the full object. Each
 * optional channel gets a row only if it has a value.
 */
function Company(company: PublicCompany) {
  const { name, taxId, registry, email, phone, supportHours, privacyEmail } = company;
  // Missing parts are falsy and are filtered out below, so a company without a tax number gets no
  // bare "NIP" line. The remaining texts serve as React keys and should differ from one another.
  const identity = [formatCompanyAddress(company), taxId && `NIP ${taxId}`, registry];
  return (
    <div className="vx-company">
      <h2>Dane usługodawcy</h2>
      <address translate="no">
        <b>{name}</b>
        {identity.filter(Boolean).map((line) => (
          <span key={line}>{line}</span>
        ))}
      </address>
      <ul>
        {email && (
          <Line icon="Mail">
            <MailLink to={email} />
          </Line>
        )}
        {phone && (
          <Line icon="Phone">
            <a href={phoneLink(phone)}>{phone}</a>
          </Line>
        )}
        {supportHours && <Line icon="Clock">{supportHours}</Line>}
        {privacyEmail && (
          <Line icon="ShieldCheck">
            {"Sprawy danych: "}
            <MailLink to={privacyEmail} />
          </Line>
        )}
      </ul>
    </div>
  );
}

const Line = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <li>
    <Icon name={icon} />
    <span>{children}</span>
  </li>
);

/**
 * The address is both the target and the visible text, so it is kept out of translation.
 */
const MailLink = ({ to }: { to: string }) => (
  <a href={`mailto:${to}`} translate="no">
    {to}
  </a>
);
