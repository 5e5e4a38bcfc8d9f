/*
 * Adds sponsors' campaigns in the review states pending, rejected and approved, with their media
 * files, and then users' reports about two of them. Days relative to today become timestamps, and
 * ids derive from the campaign names, which is how a report finds its campaign. Everything is
 * skipped as soon as the store holds a campaign. The demo school's users must exist before,
 * because a report is saved under its author's id.
 */
import { readFileSync } from "node:fs";
import { addDays } from "../../src/core/time/dates";
import {
  type CampaignData,
  campaignsIn,
  type MediaKind,
} from "../administration/campaigns/campaignStore";
import type { Store } from "../store/openStore";
import { timestampOf } from "./demoContext";
import { demoSchoolId } from "./ids";
import { demoId } from "./seeded";

interface DemoCampaign
  extends Pick<CampaignData, "sponsor" | "title" | "description" | "reviewStatus" | "reviewNote"> {
  /**
   * Goes into the campaign's id, and reports refer to it, so it has to be unique.
   */
  name: string;
  /** The campaign's first and last day, in days from today. */
  from: number;
  to: number;
  /**
   * Becomes false when left out, as for the pending and the rejected campaign.
   */
  enabled?: true;
  /** File names. */
  image?: string;
  video?: string;
}

/**
 * Newest first, because addSponsors saves the list in reverse.
 */
const campaigns: readonly DemoCampaign[] = [
  {
    name: "planetarium",
    sponsor: "Planetarium w Jasnowie",
    title: "Noc w planetarium dla rodzin",
    description:
      "Soboty od 18:00. Pokaz gwiazd, ciepła herbata i miejsce na koc. Wstęp dla rodzin z dziećmi w wieku szkolnym.",
    from: 3,
    to: 45,
    reviewStatus: "PENDING",
    image: "planetarium.webp",
    video: "planetarium.mp4",
  },
  {
    name: "tutoring",
    sponsor: "Szybkie Korki",
    title: "Szóstka z matematyki w 7 dni albo zwrot pieniędzy!",
    description: "Nie pozwól, żeby Twoje dziecko zostało w tyle. Zostały 3 miejsca.",
    from: -2,
    to: 28,
    reviewStatus: "REJECTED",
    reviewNote:
      "Obietnica bez pokrycia, która straszy rodziców. Prosimy opisać, jak wyglądają zajęcia i kto je prowadzi.",
  },
  {
    name: "books",
    sponsor: "Księgarnia „Pod Sową”",
    title: "Książki, które czyta się pod kołdrą",
    description:
      "Półka wybrana przez bibliotekarki z Miłogrodu: 40 tytułów dla dzieci od 7 do 13 lat. Przy kasie zapytaj o zakładkę z sową.",
    from: -6,
    to: 50,
    enabled: true,
    reviewStatus: "APPROVED",
    reviewNote: "Treść i grafika zgodne z zasadami.",
    image: "books.webp",
  },
  {
    name: "pool",
    sponsor: "Pływalnia „Delfin”",
    title: "Pierwsze długości bez deski",
    description:
      "Nauka pływania w grupach po sześć osób, także dla dorosłych. Pierwsza lekcja jest bezpłatna.",
    from: -12,
    to: 64,
    enabled: true,
    reviewStatus: "APPROVED",
    reviewNote: "Sama treść, bez grafiki. Oferta potwierdzona z pływalnią.",
  },
  {
    name: "trains",
    sponsor: "Muzeum Kolei w Miłogrodzie",
    title: "Weekend przy wielkiej makiecie",
    description:
      "Dwanaście pociągów, jedno miasteczko i warsztaty dla dzieci od 7 lat. Soboty i niedziele, 10:00–16:00.",
    from: -20,
    to: 76,
    enabled: true,
    reviewStatus: "APPROVED",
    reviewNote: "Treść i grafika zgodne z zasadami.",
    image: "trains.webp",
  },
];

/**
 * `by` is the part of the author's email address before the @. Each report falls within its
 * campaign's run: the one about the trains is 9 days old, and that campaign began 20 days ago.
 */
const reports = [
  { campaign: "pool", by: "parent", category: "MISLEADING", daysAgo: 1, status: "OPEN", note: "" },
  {
    campaign: "trains",
    by: "teacher",
    category: "OTHER",
    daysAgo: 9,
    status: "DISMISSED",
    note: "Godziny otwarcia w reklamie są aktualne, muzeum to potwierdziło.",
  },
];

const campaignId = (name: string) => demoId(`campaign:${name}`);

/** Adds the campaigns only once, since operators work on them afterwards. */
export function addSponsors(store: Store, now: string): void {
  const stored = campaignsIn(store);
  // A single stored campaign is enough to stop here, and the reports are then skipped as well.
  if (stored.all().length) return;
  const today = now.slice(0, 10);
  // Oldest first, in the order in which they were created.
  for (const {
    name,
    from,
    to,
    image,
    video,
    enabled = false,
    ...texts
  } of campaigns.toReversed()) {
    const id = campaignId(name);
    // Four days before the campaign starts, or four days before today if it starts later: -20
    // gives 24 days ago, and 3 gives 4 days ago.
    const createdAt = timestampOf(`${addDays(today, Math.min(from, 0) - 4)} 09:20`);
    // hasImage and hasVideo must agree with the media saved below. screenedFrom stays undefined
    // without an image, even if there is a video.
    stored.save({
      id,
      isTest: true,
      version: 1,
      createdAt,
      data: {
        ...texts,
        enabled,
        startsAt: timestampOf(`${addDays(today, from)} 08:00`),
        endsAt: timestampOf(`${addDays(today, to)} 20:00`),
        seconds: 30,
        hasImage: image !== undefined,
        hasVideo: video !== undefined,
        screenedFrom: image && createdAt,
      },
    });
    // The path is resolved against this module, so the working directory doesn't matter. If a file
    // is missing, readFileSync throws and the remaining campaigns and reports are not added.
    const saveMedia = (kind: MediaKind, type: string, file: string) =>
      stored.saveMedia(id, kind, {
        type,
        bytes: readFileSync(new URL(`campaigns/${file}`, import.meta.url)),
      });
    if (image) saveMedia("image", "image/webp", image);
    if (video) saveMedia("video", "video/mp4", video);
  }
  // A report's id derives from its campaign alone, so a second report about the same campaign
  // would get the same id.
  for (const { campaign, by, daysAgo, ...report } of reports) {
    // The author is looked up in the demo school only, and a report without a matching user is
    // left out.
    const author = store.people.userByEmail(demoSchoolId, `${by}@demo.example`);
    if (!author) continue;
    stored.addReport({
      ...report,
      id: demoId(`campaignReport:${campaign}`),
      campaignId: campaignId(campaign),
      userId: author.id,
      version: 1,
      createdAt: timestampOf(`${addDays(today, -daysAgo)} 19:05`),
    });
  }
}
