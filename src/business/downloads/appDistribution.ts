import type { CommerceScope } from "../seller";

/** Where the phone apps are to be had. */
export interface AppDistribution {
  version: number;
  androidUrl: string;
  /** Empty while there is none. */
  iosUrl: string;
  iosPublished: boolean;
}

/** As its operator edits it. */
export interface EditedDistribution extends AppDistribution {
  scope: CommerceScope;
}

/** What anybody may know of it. */
export interface PublicDownloads {
  androidAvailable: boolean;
  androidUrl: string;
  iosAvailable: boolean;
  iosUrl: string;
}

/** What holds until an operator says otherwise, for the public server of this origin. */
export const firstDistribution = (origin: string): AppDistribution => ({
  version: 0,
  androidUrl: `${origin}/downloads/latest.apk`,
  iosUrl: "",
  iosPublished: false,
});
