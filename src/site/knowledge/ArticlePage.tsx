/*
 * Shows one knowledge base article, chosen by the slug in the address. ArticlePage reads the slug
 * and the language and passes the encoded slug to Article, which loads the data and then shows an
 * error, a loading state or the text. The page's title and description start as those of the
 * article list and change to the article's own once it has loaded.
 */
import { Link, useParams } from "react-router";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadingState } from "../../core/kit/LoadingState";
import { useLoad } from "../../core/loading/useLoad";
import { useLocale } from "../../core/locale/LocaleProvider";
import { usePageMeta } from "../../core/translation/usePageMeta";
import { findPageMeta } from "../pageMeta";
import { BarePage } from "./BarePage";
import type { KnowledgeArticle } from "./knowledgeArticle";

/**
 * Loading sits in a child component because a key can only reset what is below it. For the slug
 * "ulamki" in English the key is "en ulamki", and a change to either part mounts a fresh Article
 * with no data left from the previous one.
 */
export function ArticlePage() {
  // React Router hands over the parameter already decoded, so it is encoded again before it goes
  // into a path. A slug "a/b" becomes "a%2Fb" and stays a single segment. The default covers the
  // type, in which a parameter may be missing.
  const { slug = "" } = useParams();
  const locale = useLocale();
  return (
    <BarePage title="Baza wiedzy">
      {/* Load the article again if the language changes. */}
      <Article key={`${locale} ${slug}`} encodedSlug={encodeURIComponent(slug)} />
    </BarePage>
  );
}

/**
 * Expects a slug that is already encoded, and puts it into both paths below as it is. Encoding it
 * here again would turn "%2F" into "%252F".
 */
function Article({ encodedSlug }: { encodedSlug: string }) {
  const locale = useLocale();
  // The language isn't part of this path, so switching it leaves the argument the same. The new
  // load comes from the key that ArticlePage sets.
  const { data, error } = useLoad<KnowledgeArticle>(`/public/articles/${encodedSlug}`);
  // findPageMeta may find nothing for the list page, and the empty array then lets both defaults
  // apply instead of making the destructuring throw.
  const [listTitle = "", listDescription = ""] = findPageMeta("/baza-wiedzy", locale) ?? [];
  // This hook has to stay above the early returns, because React needs the same hooks in the same
  // order on every render. While loading, and after a failure without data, the list's title and
  // description are used.
  usePageMeta(
    `/wiedza/${encodedSlug}`,
    data ? `${data.title} · VovazEzozer` : listTitle,
    data?.summary ?? listDescription,
  );

  // The error is checked before the missing data. In the other order, a failed load without data
  // would look as if it were still loading.
  if (error) {
    return (
      <div className="card">
        <h1>Nie udało się otworzyć artykułu</h1>
        <ErrorNotice error={error} />
        <BackToList />
      </div>
    );
  }
  if (!data) return <LoadingState />;
  const { category, title, summary, content, contentLocale, translationAvailable } = data;
  // The article arrives with its own language in contentLocale, so translate="no" and lang cover
  // only that block, and the link back stays outside it. The notice inside is English and sets its
  // own lang. It appears only when translationAvailable is exactly false, so a missing value shows
  // no notice.
  return (
    <article className="card">
      <div translate="no" lang={contentLocale}>
        {locale === "en" && translationAvailable === false && (
          <p className="muted" role="status" lang="en">
            This article is currently available in Polish.
          </p>
        )}
        <small>{category}</small>
        <h1>{title}</h1>
        <p className="lead">{summary}</p>
        <p className="bare-page-text">{content}</p>
      </div>
      <BackToList />
    </article>
  );
}

/**
 * Shared by the error card and the article, so a reader can return to the list in both cases.
 */
const BackToList = () => (
  <Link to="/baza-wiedzy" className="button">
    Wróć do bazy wiedzy
  </Link>
);
