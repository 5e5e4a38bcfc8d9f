import type { StudioPreferences } from "./studioPreferences";

interface StudioVoice {
  id: StudioPreferences["voice"];
  name: string;
  description: string;
  sample: string;
}

const gosia: StudioVoice = {
  id: "pl_PL-gosia-medium",
  // untranslated: a name
  name: "Gosia",
  description: "Polski głos żeński",
  sample: "/audio/studio/gosia.wav",
};

/** The voices that the user can choose for the assistant. */
export const studioVoices: readonly StudioVoice[] = [
  gosia,
  {
    id: "pl_PL-darkman-medium",
    // untranslated: a name
    name: "Darkman",
    description: "Polski głos męski",
    sample: "/audio/studio/darkman.wav",
  },
];

/** The voice with this id; Gosia's for an unknown one. */
export const studioVoice = (id: string) => studioVoices.find((one) => one.id === id) ?? gosia;
