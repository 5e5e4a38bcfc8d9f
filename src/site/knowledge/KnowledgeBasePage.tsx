/*
 * Shows the knowledge base as two blocks: fixed guide links, which need no loading, and published
 * articles, which `Articles` loads from `/public`. The page stays usable while that request runs
 * or fails, because the loading text and the error notice appear in the article block alone. The
 * page passes the locale as the `key` of `Articles`, so a new language discards the old data and
 * error along with the component.
 */
import { Link } from "react-router";
import { addOfferDefaults, type PublicOffer } from "../../business/plans/publicOffer";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useLoad } from "../../core/loading/useLoad";
import { useLocale } from "../../core/locale/LocaleProvider";
import { ContactCallToAction } from "../blocks/ContactCallToAction";
import { LinkArrow } from "../blocks/LinkArrow";
import { PageHeading } from "../blocks/PageHeading";
import { SectionHeading } from "../blocks/SectionHeading";
import { SiteBreadcrumbs } from "../blocks/SiteBreadcrumbs";
import { SiteLayout } from "../SiteLayout";
import { knowledgeGuides } from "./knowledgeGuides";
import "./KnowledgeBasePage.css";

export const KnowledgeBasePage = () => (
  <SiteLayout>
    <SiteBreadcrumbs items={[["/baza-wiedzy", "Baza wiedzy"]]} />
    <section className="vx-wide">
      <PageHeading
        tag="ZROZUMIEĆ. SPRAWDZIĆ. WYKORZYSTAĆ."
        title="Dobry pomysł"
        accent="na kolejny krok."
        lead="Przewodniki i inspiracje do pracy z VovazEzozer."
      />
      <div className="vx-guides">
        {knowledgeGuides.map(({ path, icon, title, text }) => (
          <Link key={path} to={path}>
            <Icon name={icon} size={34} />
            <h2>{title}</h2>
            <p>{text}</p>
            <span className="vx-text-link">
              Czytaj więcej
              <LinkArrow />
            </span>
          </Link>
        ))}
      </div>
    </section>
    <section className="vx-wide">
      <SectionHeading title="Inspiracje do nauki i współpracy" />
      {/* Load the articles again if the language changes. */}
      <Articles key={useLocale()} />
    </section>
    <ContactCallToAction />
  </SiteLayout>
);

function Articles() {
  const locale = useLocale();
  // The articles come as part of the public offer.
  const { data, error, loading } = useLoad<PublicOffer>("/public", {
    addDefaults: addOfferDefaults,
  });
  // The comparison with `false` is strict, so the note stays hidden while `data` is undefined.
  // With locale `en` and the flag `false` it appears; with another locale it doesn't.
  const isPartlyPolish = locale === "en" && data?.articlesTranslationAvailable === false;
  // An article's own locale sets `lang`, with the response's `articlesLocale` as the fallback.
  // Encoding keeps a slug in one path segment: `a/b` becomes `a%2Fb`.
  return (
    <>
      <ErrorNotice error={error} />
      {loading && !error && <p role="status">Wczytuję artykuły…</p>}
      {isPartlyPolish && (
        <p className="muted" role="status" translate="no">
          Some published articles are currently available in Polish.
        </p>
      )}
      <div className="vx-articles">
        {data?.articles?.map(({ slug, category, title, summary, locale: articleLocale }) => (
          <Link key={slug} to={`/wiedza/${encodeURIComponent(slug)}`}>
            <div translate="no" lang={articleLocale ?? data.articlesLocale}>
              <p className="eyebrow">{category}</p>
              <h3>{title}</h3>
              <p>{summary}</p>
            </div>
            <span className="vx-text-link">
              Przeczytaj artykuł
              <LinkArrow />
            </span>
          </Link>
        ))}
      </div>
    </>
  );
}
