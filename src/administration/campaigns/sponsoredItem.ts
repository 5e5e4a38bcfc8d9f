/** A sponsored material that is live. */
export interface SponsoredItem {
  id: string;
  /** Part of the URLs of its media, so that the browser loads changed files. */
  version: number;
  sponsor: string;
  title: string;
  description: string;
  /** How long it is visible before the next one. */
  seconds: number;
  hasImage: boolean;
  hasVideo: boolean;
}

export interface SponsorFeed {
  /** In the order in which they are shown. */
  items: SponsoredItem[];
  /** The user has switched the materials off. */
  hidden: boolean;
}

export const sponsorReportReasons = {
  INAPPROPRIATE: "Nieodpowiednia treść",
  MISLEADING: "Wprowadza w błąd",
  OTHER: "Inny powód",
} as const;
