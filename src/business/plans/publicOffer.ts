import { withDefaults } from "../../core/api/withDefaults";
import type { SubscriptionPlan } from "./subscriptionPlan";

/** An article of the knowledge base as lists show it. */
export interface ArticleSummary {
  slug: string;
  category: string;
  title: string;
  summary: string;
  /** The language of these texts, if it differs from the rest of the list. */
  locale?: string;
}

/** The public plans and articles. */
export interface PublicOffer {
  plans: SubscriptionPlan[];
  /** The language of the plans' names and features. */
  plansLocale: string;
  /** The plans are available in the requested language. */
  plansTranslationAvailable: boolean;
  articles: ArticleSummary[];
  articlesLocale: string;
  articlesTranslationAvailable: boolean;
}

/** Fills in missing values, also in each plan and article. */
export const addOfferDefaults = (response: PublicOffer) =>
  withDefaults<PublicOffer>(
    {
      plans: [{ name: "", features: [""] }],
      articles: [{ slug: "", category: "", title: "", summary: "" }],
    },
    response,
  );
