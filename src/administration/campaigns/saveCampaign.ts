/*
 * Saves a campaign as a chain of requests: the texts first, then the image, then the new video or
 * the removal of the old one. Each request carries the version returned by the one before, so they
 * must run one after another. `step` keeps the running copy of the campaign and reports it after
 * each success, which lets the caller resume after a failure.
 */
import { apiPath } from "../../core/api/apiPath";
import { apiJson, apiSend } from "../../core/api/client";
import type { SponsorCampaign } from "./campaign";

type Fields = Pick<
  SponsorCampaign,
  "sponsor" | "title" | "description" | "enabled" | "startsAt" | "endsAt" | "seconds"
>;

/**
 * An undefined `image` or `video` means that no new file was chosen, and what is stored stays.
 */
interface CampaignDraft extends Fields {
  image?: File | undefined;
  video?: File | undefined;
  removesVideo: boolean;
}

/** Whether users would see anything other than the approved content. */
const changesContent = (draft: CampaignDraft, stored: SponsorCampaign): boolean =>
  Boolean(draft.image || draft.video || draft.removesVideo) ||
  (["title", "description", "sponsor"] as const).some((name) => draft[name] !== stored[name]);

/**
 * Saves the texts, then the files, each with the version that the step before returned. `onStep`
 * receives the campaign as saved so far; a retry continues from there.
 */
export async function saveCampaign(
  id: string,
  stored: SponsorCampaign | undefined,
  draft: CampaignDraft,
  onStep: (campaign: SponsorCampaign) => void,
): Promise<void> {
  const { image, video, removesVideo, ...texts } = draft;
  const needsReview = !stored || changesContent(draft, stored);
  // Editing only `seconds` of an approved campaign keeps it enabled, while a new title switches it
  // off and makes it `PENDING`. This also holds on a retry after a failed upload: the texts then
  // equal the stored ones, but the stored status is already `PENDING`.
  const enabled = texts.enabled && !needsReview && stored.reviewStatus === "APPROVED";
  const fields: Fields = { ...texts, enabled };
  const address = apiPath`/platform/sponsors/${id}`;
  // The order of the spreads matters: stored values replace the two defaults, and the new fields
  // replace the stored ones. A new campaign starts from version 0.
  let campaign: SponsorCampaign = {
    hasImage: false,
    hasVideo: false,
    ...stored,
    ...fields,
    id,
    version: stored?.version ?? 0,
    reviewStatus: needsReview ? "PENDING" : stored.reviewStatus,
  };

  // If `send` rejects, `campaign` stays as it was, `onStep` is not called and the error ends the
  // whole save.
  async function step(send: () => Promise<{ version: number }>, change?: Partial<SponsorCampaign>) {
    const { version } = await send();
    campaign = { ...campaign, ...change, version };
    onStep(campaign);
  }
  // Returns a function, so the version in the address is read when the request starts. With
  // version 4 stored, the texts go out with 4, and if the server answers 5, the image is sent with
  // `?version=5`.
  const upload = (name: "image" | "video", file: File) => () => {
    const body = new FormData();
    body.append(name, file);
    return apiJson<{ version: number }>(`${address}/${name}?version=${campaign.version}`, {
      method: "PUT",
      body,
    });
  };

  await step(() => apiSend(address, { version: campaign.version, ...fields }, "PUT"));
  if (image) await step(upload("image", image), { hasImage: true });
  // A new clip takes precedence over `removesVideo`, so a replacement is one upload without a
  // deletion before it.
  if (video) await step(upload("video", video), { hasVideo: true });
  else if (removesVideo) {
    const remove = () =>
      apiSend<{ version: number }>(
        `${address}/video?version=${campaign.version}`,
        undefined,
        "DELETE",
      );
    await step(remove, { hasVideo: false });
  }
}
