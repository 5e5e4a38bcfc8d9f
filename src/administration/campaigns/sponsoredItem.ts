/** A sponsored material that is on the air. */
export interface SponsoredItem {
  id: string;
  /** Part of its media's addresses, so that a changed one loads them anew. */
  version: number;
  sponsor: string;
  title: string;
  description: string;
  /** How long it stays on screen before the next one. */
  seconds: number;
  hasImage: boolean;
  hasVideo: boolean;
}

export interface SponsorFeed {
  /** In the order in which they take turns. */
  items: SponsoredItem[];
  /** The user has switched them off. */
  hidden: boolean;
}

export const sponsorReportReasons = {
  INAPPROPRIATE: "Nieodpowiednia treść",
  MISLEADING: "Wprowadza w błąd",
  OTHER: "Inny powód",
} as const;
