import { filled } from "../../core/api/filled";
import type { SubscriptionPlan } from "./subscriptionPlan";

/** An article of the knowledge base, as lists show it. */
export interface ArticleSummary {
  slug: string;
  category: string;
  title: string;
  summary: string;
  /** The language of these texts, where it is not that of the whole list. */
  locale?: string;
}

/** What the service sells and has written, for everybody to read. */
export interface PublicOffer {
  plans: SubscriptionPlan[];
  /** The language of their names and features. */
  plansLocale: string;
  /** They can be had in the language that was asked for. */
  plansTranslationAvailable: boolean;
  articles: ArticleSummary[];
  articlesLocale: string;
  articlesTranslationAvailable: boolean;
}

export const wholeOffer = (answer: PublicOffer) =>
  filled<PublicOffer>(
    {
      plans: [{ name: "", features: [""] }],
      articles: [{ slug: "", category: "", title: "", summary: "" }],
    },
    answer,
  );
