import { z } from "zod";
import {
  defaultStudioPreferences,
  FAVORITES_LIMIT,
  type Studio,
  type StudioPreferences,
  studioAvatarIds,
  studioSpeed,
  studioVoiceIds,
} from "../../src/assistant/preferences/studioPreferences";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { assistantAccess } from "./allowedAi";

const preferencesIn = ({ store }: Call) =>
  store.collection<Omit<StudioPreferences, "revision">>("studioPreferences");

const preferencesInput = z.object({
  revision: z.number().int(),
  avatar: z.enum(studioAvatarIds),
  voice: z.enum(studioVoiceIds),
  speed: z.number().min(studioSpeed.min).max(studioSpeed.max),
  motion: z.boolean(),
  contrast: z.boolean(),
  favorites: z
    .array(z.string().max(40))
    .transform((keys) => [...new Set(keys)])
    .pipe(z.array(z.string()).max(FAVORITES_LIMIT)),
});

/** How each user likes the assistant and the application to be. */
export const studio: ApiModule = (api) => {
  api.get("/studio", showStudio);
  api.get("/assistant/access", assistantAccess);

  api.put("/studio/preferences", (call): Studio => {
    const { revision, ...wanted } = call.read(preferencesInput);
    preferencesIn(call).saveOwn(call.school.id, call.user.id, wanted, revision);
    return showStudio(call);
  });
};

function showStudio(call: Call): Studio {
  const own = preferencesIn(call).find(call.school.id, call.user.id);
  const preferences = own ? { ...own.data, revision: own.version } : defaultStudioPreferences;
  // Nothing on this machine turns text into speech.
  return { preferences, voiceBridgeConfigured: false };
}
