import type { SponsorCampaign } from "../../../src/administration/campaigns/campaign";
import type { CampaignData } from "./campaignStore";

/** The screening starts and ends this many seconds after it was requested. */
const BEGINS = 5;
const ENDS = 15;

/**
 * The state of a campaign's screening. It depends only on the time since the request, so no
 * screening is stuck after a restart. This server can't analyse pictures or sound, and the result
 * says so.
 */
export function screeningOf(
  { hasVideo, screenedFrom }: CampaignData,
  now = Date.now(),
): SponsorCampaign["screening"] {
  if (!screenedFrom) return undefined;
  const seconds = (now - Date.parse(screenedFrom)) / 1000;
  if (seconds < BEGINS) return { state: "QUEUED" };
  if (seconds < ENDS) return { state: "RUNNING" };
  return {
    state: "DONE",
    evidence: {
      visualSamples: 0,
      ocrSamples: 0,
      audio: hasVideo ? "UNCLEAR" : "ABSENT",
      audioSeconds: 0,
      signals: hasVideo ? ["AUDIO_UNCLEAR"] : [],
    },
  };
}
