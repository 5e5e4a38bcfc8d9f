import { apiPath } from "../../core/api/apiPath";

interface CampaignVersion {
  id: string;
  version: number;
}

/** The URL from which the operator's browser loads a campaign's image or video for review. */
export const operatorMediaUrl = ({ id, version }: CampaignVersion, kind: "image" | "video") =>
  `/api/v1${apiPath`/platform/sponsors/${id}/${kind}?v=${version}`}`;

/** The same for users who see a live campaign. */
export const sponsoredMediaUrl = ({ id, version }: CampaignVersion, kind: "image" | "video") =>
  `/api/v1${apiPath`/sponsors/${id}/${kind}?v=${version}`}`;
