export interface KnowledgeArticle {
  slug: string;
  category: string;
  title: string;
  summary: string;
  /** Plain text whose line breaks are meant. */
  content: string;
  /** The language of its texts. */
  contentLocale: string;
  /** It can be had in the language that was asked for. */
  translationAvailable: boolean;
}
