import type { SponsorCampaign } from "../../../src/administration/campaigns/campaign";
import type { CampaignData } from "../../store/campaigns";

/** Seconds after an upload at which the screening begins, and ends. */
const BEGINS = 5;
const ENDS = 15;

/**
 * The screening of a campaign's media, which only the time since their upload moves on: a service
 * that was stopped leaves none under way. Nothing here looks at pictures or listens, and the findings
 * say so.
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
