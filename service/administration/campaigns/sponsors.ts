import { randomUUID } from "node:crypto";
import { z } from "zod";
import { maySeeSponsors } from "../../../src/administration/campaigns/showsSponsors";
import {
  type SponsorFeed,
  sponsorReportReasons,
} from "../../../src/administration/campaigns/sponsoredItem";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { fileResponse } from "../../http/fileResponse";
import { Refusal } from "../../http/refusal";
import { campaignsIn, type StoredCampaign } from "./campaignStore";

const preferenceInput = z.object({ hidden: z.boolean() });
const reasons = Object.keys(sponsorReportReasons) as (keyof typeof sponsorReportReasons)[];
const reportInput = z.object({ version: z.number().int().min(1), category: z.enum(reasons) });

/** The sponsored campaigns that parents and school staff see on their start screen. */
export const sponsors: ApiModule = (api) => {
  api.get("/sponsors", (call): SponsorFeed => {
    const onAir = campaignsOnAir(call);
    const { hidden = false } = preferencesIn(call).find(call.school.id, call.user.id)?.data ?? {};
    return { items: hidden ? [] : onAir.map(showItem), hidden };
  });

  api.put("/sponsors/preference", { history: false }, (call) => {
    checkMaySee(call);
    const preferences = preferencesIn(call);
    const before = preferences.find(call.school.id, call.user.id);
    const preference = call.read(preferenceInput);
    preferences.saveOwn(call.school.id, call.user.id, preference, before?.version ?? 0);
  });

  api.post("/sponsors/:id/report", { history: false }, (call) => {
    // Search all campaigns: this one may have ended while the user chose a reason.
    const campaign = campaignsSeenBy(call).find(({ id }) => id === call.params.id);
    const { version, category } = call.read(reportInput);
    if (!campaign || version > campaign.version) throw Refusal.notFound();
    campaignsIn(call.store).addReport({
      id: randomUUID(),
      campaignId: campaign.id,
      userId: call.user.id,
      version,
      category,
      createdAt: new Date().toISOString(),
      status: "OPEN",
      note: "",
    });
  });

  for (const kind of ["image", "video"] as const) {
    api.get(`/sponsors/:id/${kind}`, (call) => {
      const campaign = campaignsOnAir(call).find(({ id }) => id === call.params.id);
      const media = campaign && campaignsIn(call.store).media(campaign.id, kind);
      if (!media) throw Refusal.notFound();
      return fileResponse(call, media);
    });
  }
};

const preferencesIn = ({ store }: Call) =>
  store.collection<{ hidden: boolean }>("sponsorPreferences");

function checkMaySee({ user }: Call): void {
  if (!maySeeSponsors(user.role)) throw Refusal.forbidden();
}

/** Includes campaigns that are over or disabled. Only test schools see test campaigns. */
function campaignsSeenBy(call: Call): StoredCampaign[] {
  checkMaySee(call);
  const campaigns = campaignsIn(call.store).all();
  return campaigns.filter(({ isTest }) => !isTest || call.school.isTest);
}

/** The campaign that started first comes first. */
function campaignsOnAir(call: Call): StoredCampaign[] {
  const now = new Date().toISOString();
  return campaignsSeenBy(call)
    .filter(({ data: { enabled, startsAt, endsAt } }) => enabled && startsAt <= now && now < endsAt)
    .sort((one, other) => one.data.startsAt.localeCompare(other.data.startsAt));
}

const showItem = ({ id, version, data }: StoredCampaign) => {
  const { sponsor, title, description, seconds, hasImage, hasVideo } = data;
  return { id, version, sponsor, title, description, seconds, hasImage, hasVideo };
};
