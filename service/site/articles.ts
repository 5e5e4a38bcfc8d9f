import type { ArticleSummary, PublicOffer } from "../../src/business/plans/publicOffer";
import type { Locale } from "../../src/core/locale/locale";
import type { KnowledgeArticle } from "../../src/site/knowledge/knowledgeArticle";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import { type Article, articleTexts } from "./articleTexts";

/** Articles of the platform's team for the public site. */
export const articles: ApiModule = (api) => {
  api.get("/public/articles/:slug", { access: "open" }, (call): KnowledgeArticle => {
    const article = articleTexts.find(({ slug }) => slug === call.params.slug);
    if (!article) throw Refusal.notFound("Nie ma takiego artykułu.");
    const { locale, text } = textIn(article, call.locale);
    return {
      slug: article.slug,
      ...text,
      contentLocale: locale,
      translationAvailable: locale === call.locale,
    };
  });
};

type ArticleList = Pick<
  PublicOffer,
  "articles" | "articlesLocale" | "articlesTranslationAvailable"
>;

export function listArticles(requested: Locale): ArticleList {
  const entries = articleTexts.map((article): ArticleSummary => {
    const { locale, text } = textIn(article, requested);
    const { category, title, summary } = text;
    return { slug: article.slug, category, title, summary, locale };
  });
  return {
    articles: entries,
    articlesLocale: requested,
    articlesTranslationAvailable: entries.every(({ locale }) => locale === requested),
  };
}

/** Returns the article's text in the requested language, or in Polish if it isn't translated. */
const textIn = (article: Article, requested: Locale) =>
  requested === "en" && article.en
    ? ({ locale: "en", text: article.en } as const)
    : ({ locale: "pl", text: article.pl } as const);
