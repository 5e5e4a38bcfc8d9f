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

export function listArticles(wanted: Locale): ArticleList {
  const entries = articleTexts.map((article): ArticleSummary => {
    const { locale, text } = textIn(article, wanted);
    const { category, title, summary } = text;
    return { slug: article.slug, category, title, summary, locale };
  });
  return {
    articles: entries,
    articlesLocale: wanted,
    articlesTranslationAvailable: entries.every(({ locale }) => locale === wanted),
  };
}

/** Returns the article in the wanted language if it has a text in it, or else in Polish. */
const textIn = (article: Article, wanted: Locale) =>
  wanted === "en" && article.en
    ? ({ locale: "en", text: article.en } as const)
    : ({ locale: "pl", text: article.pl } as const);
