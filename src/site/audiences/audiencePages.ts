import type { IconName } from "../../core/kit/iconRegistry";
import type { FaqItem } from "../blocks/FaqSection";
import type { FeatureId } from "../features/featureCards";
import { type AudienceCard, type AudienceId, audienceCards } from "./audienceCards";
import { head } from "./stories/head";
import { institution } from "./stories/institution";
import { localAuthority } from "./stories/localAuthority";
import { parent } from "./stories/parent";
import { pupil } from "./stories/pupil";
import { school } from "./stories/school";
import { teacher } from "./stories/teacher";

type Three<Item> = readonly [Item, Item, Item];

/** The texts of an audience's page that its card does not have. */
export interface AudienceStory {
  heading: string;
  /** The heading's second line. */
  accent: string;
  intro: string;
  /** Ids of the features that matter most to this audience. */
  features: readonly FeatureId[];
  /** Three moments of a day, or three stages of working together. */
  day: Three<{ moment: string; title: string; text: string }>;
  /** An example request and its result. */
  example: { title: string; prompt: string; result: Three<string> };
  benefits: Three<{ icon: IconName; title: string; text: string }>;
  faq: readonly FaqItem[];
  /** The limits and conditions of what the page promises. */
  scope: string;
  /** Without a full stop at the end. */
  cta: string;
}

export interface SiteAudience extends AudienceCard, AudienceStory {}

const stories: Record<AudienceId, AudienceStory> = {
  ucznia: pupil,
  nauczyciela: teacher,
  rodzica: parent,
  dyrektora: head,
  szkoly: school,
  samorzadu: localAuthority,
  ministerstwa: institution,
};

export const audiencePages: readonly SiteAudience[] = audienceCards.map((card) => ({
  ...card,
  ...stories[card.id],
}));

export const findAudiencePage = (id: string): SiteAudience | undefined =>
  audiencePages.find((page) => page.id === id);
