/*
 * Shows the legal document that the address names, filled in with company data loaded from
 * `/public/commerce`. The address is first reduced to its listed form, then `buildLegalDocument`
 * makes the text and `LegalDocumentText` lays it out. Until the data arrives there is no document,
 * so a general heading stands in for its title.
 */
import { useLocation } from "react-router";
import type { PublicCommerce } from "../../business/seller";
import { matchesAddress } from "../../core/addresses";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadingState } from "../../core/kit/LoadingState";
import { useLoad } from "../../core/loading/useLoad";
import { isNativeApp } from "../../core/phone/platform";
import { HomeLink } from "../../sign-in/HomeLink";
import { SiteLayout } from "../SiteLayout";
import { buildLegalDocument } from "./buildLegalDocument";
import { LegalDocumentText } from "./LegalDocumentText";
import { legalDocumentLinks } from "./legalDocumentLinks";
import "../site.css";
import "./LegalDocumentPage.css";

export function LegalDocumentPage() {
  const content = <LegalPageContent />;
  // The phone app gets a bare frame with a home link instead of the site's layout.
  if (!isNativeApp) return <SiteLayout>{content}</SiteLayout>;
  return (
    <div className="vx-site">
      <main id="vx-main" className="vx-main">
        {content}
      </main>
    </div>
  );
}

function LegalPageContent() {
  const { pathname } = useLocation();
  const { data, error, loading } = useLoad<PublicCommerce>("/public/commerce");
  // The router also accepts other forms of the address, such as a slash at the end.
  const path =
    legalDocumentLinks.find((link) => matchesAddress(link.path, pathname))?.path ?? pathname;
  // For `/cookies/`, a match gives `/cookies`, and cutting the slash gives `cookies`. An unlisted
  // address passes through unchanged and ends up as the terms of service.
  const legalDocument = data && buildLegalDocument(path.slice(1), data.company);
  // The note about incomplete seller data doesn't replace the document: both appear when `ready`
  // is false.
  return (
    <section className="vx-legal vx-wide">
      {isNativeApp && <HomeLink />}
      <p className="eyebrow">
        {"DOKUMENTY VOVAZEZOZER · "}
        <span translate="no">{data?.legalVersion}</span>
      </p>
      <h1>{legalDocument?.title ?? "Dokumenty usługi"}</h1>
      <ErrorNotice error={error} />
      {loading && <LoadingState />}
      {data && !data.ready && (
        <div className="note" role="status">
          <p>
            <b>Dane usługodawcy wymagają uzupełnienia.</b>
            Właściciel wpisze dane firmy i potwierdzi dokumenty w panelu rozliczeń. Do tego czasu
            nie uruchamiamy rzeczywistej sprzedaży. Ten dokument przedstawia przygotowane zasady
            usługi; nie zastępuje informacji właściwej szkoły ani umowy jej wdrożenia.
          </p>
        </div>
      )}
      {legalDocument && <LegalDocumentText path={path} {...legalDocument} />}
    </section>
  );
}
