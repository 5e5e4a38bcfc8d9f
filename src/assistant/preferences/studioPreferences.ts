export const studioAvatarIds = ["velta", "maja", "leon"] as const;
/** Piper's own names of its Polish voices. */
export const studioVoiceIds = ["pl_PL-gosia-medium", "pl_PL-darkman-medium"] as const;
export const studioSpeed = { min: 0.7, max: 1.35 };
export const FAVORITES_LIMIT = 8;

/** How a user likes the assistant and the application to be. */
export interface StudioPreferences {
  /** Goes back as it came: a change of an older revision is refused. */
  revision: number;
  avatar: (typeof studioAvatarIds)[number];
  voice: (typeof studioVoiceIds)[number];
  /** Of new spoken answers; 1 is normal. */
  speed: number;
  motion: boolean;
  contrast: boolean;
  /** Keys of the pinned modules, in the order of pinning. */
  favorites: string[];
}

/** What the server answers about them. */
export interface Studio {
  preferences: StudioPreferences;
  /** It can speak new answers aloud. */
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
