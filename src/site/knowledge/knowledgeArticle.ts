export interface KnowledgeArticle {
  slug: string;
  category: string;
  title: string;
  summary: string;
  /** Plain text; its line breaks must be kept. */
  content: string;
  /** The language of the article's texts. */
  contentLocale: string;
  /** The article is available in the requested language. */
  translationAvailable: boolean;
}
