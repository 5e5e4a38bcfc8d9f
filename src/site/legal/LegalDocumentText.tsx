/*
 * Lays out a loaded legal document with links to the other documents, a table of contents and
 * numbered sections. The contents and the sections are built from the same array, so their numbers
 * and fragments agree. React Router's location drives the scrolling to a section.
 */
import { useEffect } from "react";
import { Link, useLocation } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { isNativeApp } from "../../core/phone/platform";
import { useSiteLabels } from "../blocks/useSiteLabels";
import { scrollToFragment } from "../scrollToFragment";
import type { LegalDocument } from "./LegalDocument";
import { legalDocumentLinks } from "./legalDocumentLinks";

interface LegalDocumentTextProps extends LegalDocument {
  /**
   * Must be the listed form of the address, or the filter below would also offer a link to the
   * open document.
   */
  path: string;
}

export function LegalDocumentText({ path, sections }: LegalDocumentTextProps) {
  const { hash, key } = useLocation();
  const labelOf = useSiteLabels();
  // The section that the address's fragment names exists only once the document has loaded.
  // biome-ignore lint/correctness/useExhaustiveDependencies: `key` changes with each click on a link.
  useEffect(() => {
    // Choosing the same entry twice leaves `hash` unchanged but gives a new `key`, so the page
    // scrolls again.
    if (hash) scrollToFragment(hash);
  }, [hash, key]);

  // Fragments count from 0 and headings from 1: `#legal-2` leads to section 3. Titles and
  // paragraphs serve as React keys, so they must not repeat among their siblings.
  return (
    <>
      <div className="vx-legal-actions">
        {!isNativeApp && (
          <button type="button" className="button" onClick={() => window.print()}>
            <Icon name="Printer" />
            Drukuj / zachowaj PDF
          </button>
        )}
        {legalDocumentLinks
          .filter((link) => link.path !== path)
          .map((link) => (
            <Link key={link.path} to={link.path} className="button text">
              {labelOf(link.label)}
            </Link>
          ))}
      </div>
      <div className="vx-legal-layout">
        <nav aria-label="Spis treści dokumentu">
          {sections.map(({ title }, index) => (
            <Link key={title} to={`#legal-${index}`}>
              {`${index + 1}. ${title}`}
            </Link>
          ))}
        </nav>
        <article className="card">
          {sections.map(({ title, paragraphs }, index) => (
            <section key={title} id={`legal-${index}`} tabIndex={-1}>
              <h2>{`${index + 1}. ${title}`}</h2>
              {paragraphs.map((paragraph) => (
                <p key={paragraph}>{paragraph}</p>
              ))}
            </section>
          ))}
          <ContactHint />
        </article>
      </div>
    </>
  );
}

function ContactHint() {
  // The app points to the help page, the website to the contact form.
  const [path, label] = isNativeApp
    ? ["/pomoc", "pomocy VovazEzozer"]
    : ["/kontakt", "formularzu kontaktowym"];
  return (
    <p className="vx-legal-end">
      {"W razie pytań wybierz odpowiedni temat w "}
      <Link to={path}>{label}</Link>.
    </p>
  );
}
