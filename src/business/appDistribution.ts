import type { CommerceScope } from "./seller";

/** The download addresses of the phone apps. */
export interface AppDistribution {
  /** The version of these settings, not of an app. Every change increases it. */
  version: number;
  androidUrl: string;
  /** Empty if there is none yet. */
  iosUrl: string;
  iosPublished: boolean;
}

/** The settings as the operator edits them. */
export interface EditedDistribution extends AppDistribution {
  scope: CommerceScope;
}

/** The public part of the settings. */
export interface PublicDownloads {
  androidAvailable: boolean;
  androidUrl: string;
  iosAvailable: boolean;
  iosUrl: string;
}

/** The defaults until an operator changes them, for the public server at this origin. */
export const defaultDistributionFor = (origin: string): AppDistribution => ({
  version: 0,
  androidUrl: `${origin}/downloads/latest.apk`,
  iosUrl: "",
  iosPublished: false,
});
