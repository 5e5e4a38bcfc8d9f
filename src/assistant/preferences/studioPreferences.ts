export const studioAvatarIds = ["velta", "maja", "leon"] as const;
/** The names of the Polish voices in the Piper speech engine. */
export const studioVoiceIds = ["pl_PL-gosia-medium", "pl_PL-darkman-medium"] as const;
export const studioSpeed = { min: 0.7, max: 1.35 };
export const FAVORITES_LIMIT = 8;

/** The user's settings for the assistant and the application. */
export interface StudioPreferences {
  /** Sent back with each change: the server rejects a change of an older revision. */
  revision: number;
  avatar: (typeof studioAvatarIds)[number];
  voice: (typeof studioVoiceIds)[number];
  /** The speed of new spoken responses; 1 is normal. */
  speed: number;
  motion: boolean;
  contrast: boolean;
  /** Keys of the pinned modules, in the order in which they were pinned. */
  favorites: string[];
}

/** The server's response about the preferences. */
export interface StudioResponse {
  preferences: StudioPreferences;
  /** The server can read the assistant's responses aloud. */
  voiceBridgeConfigured: boolean;
}

export const defaultStudioPreferences: StudioPreferences = {
  revision: 0,
  avatar: "velta",
  voice: "pl_PL-gosia-medium",
  speed: 1,
  motion: true,
  contrast: false,
  favorites: [],
};
