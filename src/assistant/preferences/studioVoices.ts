import type { StudioPreferences } from "./studioPreferences";

interface StudioVoice {
  id: StudioPreferences["voice"];
  name: string;
  description: string;
  sample: string;
}

export const studioVoices: readonly StudioVoice[] = [
  {
    id: "pl_PL-gosia-medium",
    // untranslated: a name
    name: "Gosia",
    description: "Polski głos żeński",
    sample: "/audio/studio/gosia.wav",
  },
  {
    id: "pl_PL-darkman-medium",
    // untranslated: a name
    name: "Darkman",
    description: "Polski głos męski",
    sample: "/audio/studio/darkman.wav",
  },
];
