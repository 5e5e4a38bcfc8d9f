import { isDeepStrictEqual } from "node:util";
import { z } from "zod";
import {
  campaignLimits,
  mayApprove,
  type SponsorCampaign,
  type SponsorReport,
} from "../../../src/administration/campaigns/campaign";
import { uuidString } from "../../../src/core/school/fieldRules";
import { platformAdminRoles } from "../../../src/core/school/roles";
import { photoType } from "../../files/photoType";
import type { ApiModule } from "../../http/api";
import { Upload } from "../../http/body";
import type { Call } from "../../http/call";
import { checkData } from "../../http/checkData";
import { fileResponse } from "../../http/fileResponse";
import { Refusal } from "../../http/refusal";
import { managesWholePlatform } from "../platformRights";
import {
  type CampaignData,
  campaignsIn,
  type MediaKind,
  type StoredCampaign,
} from "./campaignStore";
import { clipSeconds } from "./clipSeconds";
import { screeningOf } from "./screeningOf";

const text = ({ minLength, maxLength }: { minLength: number; maxLength: number }) =>
  z.string().trim().min(minLength).max(maxLength);

const versionRule = z.object({ version: z.coerce.number().int().min(0) });
const { seconds, note } = campaignLimits;
const campaignInput = versionRule.extend({
  sponsor: text(campaignLimits.sponsor),
  title: text(campaignLimits.title),
  description: text(campaignLimits.description),
  enabled: z.boolean(),
  startsAt: z.iso.datetime(),
  endsAt: z.iso.datetime(),
  seconds: z.number().int().min(seconds.min).max(seconds.max),
});
const reviewInput = versionRule.extend({
  decision: z.enum(["APPROVED", "REJECTED"]),
  note: text(note),
  reviewedSignals: z.boolean(),
});
const reportDecision = z.object({
  decision: z.enum(["DISMISSED", "STOPPED"]),
  note: text(note),
});

// The form needs a few bytes in addition to the file.
const PICTURE_LIMIT = 3_100_000;
const CLIP_LIMIT = 8_100_000;

/** Sponsored campaigns, managed by the platform's operators. */
export const campaigns: ApiModule = (api) => {
  api.get("/platform/sponsors", (call): { items: SponsorCampaign[] } => ({
    items: campaignsFor(call).map(showCampaign),
  }));

  api.put("/platform/sponsors/:id", { history: false }, (call): { version: number } => {
    call.allow(platformAdminRoles);
    const { version: _, ...input } = call.read(campaignInput);
    if (input.endsAt <= input.startsAt) {
      throw Refusal.field("endsAt", "Koniec emisji musi przypadać po jej początku.");
    }
    if (!campaignsIn(call.store).find(call.params.id)) return addCampaign(call, input);
    const { version, data } = campaignFor(call);
    // Already saved, so this isn't a conflict: the response to an earlier try may have been lost.
    if (isDeepStrictEqual(data, { ...data, ...input })) return { version };
    return changeCampaign(call, ({ data }) => {
      const areTextsChanged = (["sponsor", "title", "description"] as const).some(
        (name) => input[name] !== data[name],
      );
      const next = areTextsChanged ? toReview({ ...data, ...input }) : { ...data, ...input };
      if (input.enabled && next.reviewStatus !== "APPROVED") throw notApproved();
      return next;
    });
  });

  api.delete("/platform/sponsors/:id", { history: false }, (call) => {
    const campaign = campaignsFor(call).find(({ id }) => id === call.params.id);
    // Already deleted, perhaps by an earlier try.
    if (!campaign) return;
    if (call.read(versionRule).version !== campaign.version) throw Refusal.stale();
    if (campaign.data.enabled) {
      throw new Refusal(409, "Najpierw wyłącz emisję tej kampanii.", "ON_AIR");
    }
    campaignsIn(call.store).remove(campaign.id);
  });

  api.put("/platform/sponsors/:id/image", { history: false, limit: PICTURE_LIMIT }, (call) =>
    saveMedia(call, "image", (bytes) => {
      const type = photoType(bytes);
      if (!type) throw Refusal.field("image", "Grafika musi być plikiem JPEG, PNG lub WebP.");
      return type;
    }),
  );

  api.put("/platform/sponsors/:id/video", { history: false, limit: CLIP_LIMIT }, (call) =>
    saveMedia(call, "video", (bytes) => {
      const length = clipSeconds(bytes);
      if (length === undefined) throw Refusal.field("video", "Klip musi być plikiem MP4 H.264.");
      // Allow almost a second more than 30, so that nobody has to cut a clip again for so little.
      if (length < 1 || length >= 31) {
        throw Refusal.field("video", "Klip musi trwać od 1 do 30 sekund.");
      }
      return "video/mp4";
    }),
  );

  api.delete("/platform/sponsors/:id/video", { history: false }, (call) =>
    changeCampaign(call, ({ id, data }) => {
      campaignsIn(call.store).removeMedia(id, "video");
      return toReview({
        ...data,
        hasVideo: false,
        screenedFrom: data.hasImage ? now() : undefined,
      });
    }),
  );

  for (const kind of ["image", "video"] as const) {
    api.get(`/platform/sponsors/:id/${kind}`, (call) => {
      const media = campaignsIn(call.store).media(campaignFor(call).id, kind);
      if (!media) throw Refusal.notFound();
      return fileResponse(call, media);
    });
  }

  api.post("/platform/sponsors/:id/review", { history: false }, (call) => {
    const { reviewStatus, reviewNote } = campaignFor(call).data;
    const { decision, note, reviewedSignals } = call.read(reviewInput);
    if (reviewStatus === decision && reviewNote === note) return;
    changeCampaign(call, (campaign) => {
      const shown = showCampaign(campaign);
      if (decision === "APPROVED") {
        if (!mayApprove(shown)) {
          throw new Refusal(409, "Zaczekaj na koniec analizy tej kampanii.", "NOT_SCREENED");
        }
        if (shown.screening?.evidence?.signals.length && !reviewedSignals) {
          throw Refusal.field("reviewedSignals", "Potwierdź, że sprawdzono sygnały i cały klip.");
        }
      }
      const enabled = campaign.data.enabled && decision === "APPROVED";
      return { ...campaign.data, reviewStatus: decision, reviewNote: note, enabled };
    });
  });

  api.post("/platform/sponsors/:id/screening/retry", { history: false }, (call) => {
    const campaign = campaignFor(call);
    if (call.read(versionRule).version !== campaign.version) throw Refusal.stale();
    const { hasImage, hasVideo } = campaign.data;
    if (!hasImage && !hasVideo) return;
    // The automatic check of its files doesn't change the campaign, so keep its version.
    campaignsIn(call.store).save({ ...campaign, data: { ...campaign.data, screenedFrom: now() } });
  });

  api.get("/platform/sponsors/reports", (call): { items: SponsorReport[] } => ({
    items: reportsFor(call).map(({ report, campaign }) => {
      const { id, category, version, status, note } = report;
      const { title, reviewStatus } = campaign.data;
      const canStop = status === "OPEN" && reviewStatus === "APPROVED";
      return { id, title, category, version, status, note, canStop };
    }),
  }));

  api.post("/platform/sponsors/reports/:id/decision", { history: false }, (call) => {
    const found = reportsFor(call).find(({ report }) => report.id === call.params.id);
    if (!found) throw Refusal.notFound();
    const { decision, note } = call.read(reportDecision);
    const { report, campaign } = found;
    if (report.status === decision && report.note === note) return;
    if (report.status !== "OPEN") {
      throw new Refusal(409, "To zgłoszenie zostało już rozpatrzone.", "NOT_OPEN");
    }
    const campaigns = campaignsIn(call.store);
    if (decision === "STOPPED") {
      if (campaign.data.reviewStatus !== "APPROVED") {
        throw new Refusal(409, "Ta kampania nie jest już zatwierdzona.", "NOT_APPROVED");
      }
      const stopped = { reviewStatus: "REJECTED", reviewNote: note, enabled: false } as const;
      campaigns.save({
        ...campaign,
        version: campaign.version + 1,
        data: { ...campaign.data, ...stopped },
      });
    }
    campaigns.decide({ id: report.id, status: decision, note });
  });
};

const now = () => new Date().toISOString();

/** The visible content changed, so it needs a new review. */
const toReview = (data: CampaignData): CampaignData => ({
  ...data,
  enabled: false,
  reviewStatus: "PENDING",
});

const notApproved = () =>
  new Refusal(409, "Emisję włączysz po zatwierdzeniu kampanii.", "NOT_APPROVED");

/** The platform's owner sees all campaigns, other operators only those for test schools. */
function campaignsFor(call: Call): StoredCampaign[] {
  call.allow(platformAdminRoles);
  const campaigns = campaignsIn(call.store).all();
  return campaigns.filter(({ isTest }) => isTest || managesWholePlatform(call));
}

function campaignFor(call: Call<"id">): StoredCampaign {
  const found = campaignsFor(call).find(({ id }) => id === call.params.id);
  if (!found) throw Refusal.notFound();
  return found;
}

function reportsFor(call: Call) {
  const campaigns = new Map(campaignsFor(call).map((campaign) => [campaign.id, campaign]));
  const reports = campaignsIn(call.store).reports();
  return reports.flatMap((report) => {
    const campaign = campaigns.get(report.campaignId);
    return campaign ? [{ report, campaign }] : [];
  });
}

type Input = Omit<z.infer<typeof campaignInput>, "version">;

function addCampaign(call: Call<"id">, input: Input): { version: number } {
  const { version } = call.read(versionRule);
  // The client sends version 0 for a new campaign, so this one existed and has been deleted.
  if (version !== 0) throw Refusal.notFound();
  if (input.enabled) throw notApproved();
  campaignsIn(call.store).save({
    id: checkData(uuidString, call.params.id),
    isTest: !managesWholePlatform(call),
    version: 1,
    createdAt: now(),
    data: { ...input, reviewStatus: "PENDING", hasImage: false, hasVideo: false },
  });
  return { version: 1 };
}

/** Changes a campaign, unless it has changed since the user saw it. */
function changeCampaign(
  call: Call<"id">,
  change: (campaign: StoredCampaign) => CampaignData,
): { version: number } {
  const campaign = campaignFor(call);
  const { version } = checkData(versionRule, { version: call.query("version"), ...call.body });
  if (version !== campaign.version) throw Refusal.stale();
  const data = change(campaign);
  campaignsIn(call.store).save({ ...campaign, data, version: version + 1 });
  return { version: version + 1 };
}

function saveMedia(call: Call<"id">, kind: MediaKind, typeOf: (bytes: Buffer) => string) {
  return changeCampaign(call, ({ id, data }) => {
    const file = call.body[kind];
    const bytes = file instanceof Upload ? file.bytes : Buffer.alloc(0);
    campaignsIn(call.store).saveMedia(id, kind, { type: typeOf(bytes), bytes });
    const has = kind === "image" ? { hasImage: true } : { hasVideo: true };
    return toReview({ ...data, ...has, screenedFrom: now() });
  });
}

function showCampaign({ id, version, data }: StoredCampaign): SponsorCampaign {
  const { screenedFrom: _, ...shown } = data;
  return { id, version, ...shown, screening: screeningOf(data) };
}
