import { apiPath } from "../../core/api/apiPath";

interface Shown {
  id: string;
  version: number;
}

/** Where the browser itself loads a campaign's picture or clip, for the operator to judge it. */
export const operatorMedia = ({ id, version }: Shown, kind: "image" | "video") =>
  `/api/v1${apiPath`/platform/sponsors/${id}/${kind}?v=${version}`}`;

/** The same for those who see a material on the air. */
export const sponsoredMedia = ({ id, version }: Shown, kind: "image" | "video") =>
  `/api/v1${apiPath`/sponsors/${id}/${kind}?v=${version}`}`;
