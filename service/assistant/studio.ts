import { z } from "zod";
import { companionPersonas } from "../../src/assistant/companions/companionPersonas";
import {
  defaultStudioPreferences,
  FAVORITES_LIMIT,
  type StudioPreferences,
  type StudioResponse,
  studioAvatarIds,
  studioSpeed,
  studioVoiceIds,
} from "../../src/assistant/preferences/studioPreferences";
import type { SpokenReply } from "../../src/assistant/studio/studioSpeech";
import { uuidString } from "../../src/core/school/fieldRules";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { countUse } from "./aiUsage";
import { assistantAccess, checkAi } from "./allowedAi";
import { pitchOf, speakInTones } from "./speakInTones";
import { conversationOf, ownAnswer } from "./tutor";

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

const speechInput = z.object({
  conversationId: uuidString,
  messageIndex: z.number().int().min(0),
  voice: z.enum(studioVoiceIds),
  avatar: z.enum([...studioAvatarIds, ...companionPersonas.map(({ id }) => id)]),
  speed: z.number().min(studioSpeed.min).max(studioSpeed.max),
});

/** Each user's preferences for the assistant and the app, and answers that are read aloud. */
export const studio: ApiModule = (api) => {
  api.get("/studio", showStudio);
  api.get("/assistant/access", assistantAccess);

  api.put("/studio/preferences", { history: false }, (call): StudioResponse => {
    const { revision, ...preferences } = call.read(preferencesInput);
    preferencesIn(call).saveOwn(call.school.id, call.user.id, preferences, revision);
    return showStudio(call);
  });

  api.post(
    "/studio/speech",
    { history: false, activity: "ai", conversationOf },
    (call): SpokenReply => {
      checkAi(call, "voice");
      const { conversationId, messageIndex, voice, speed } = call.read(speechInput);
      const reply = ownAnswer(call, conversationId, messageIndex);
      countUse(call, { task: "Odpowiedź głosem", question: reply });
      const { sound, cues, ...spoken } = speakInTones(reply, { speed, pitch: pitchOf[voice] });
      return { ...spoken, audio: Buffer.from(sound).toString("base64"), visemes: cues };
    },
  );
};

function showStudio(call: Call): StudioResponse {
  const own = preferencesIn(call).find(call.school.id, call.user.id);
  const preferences = own ? { ...own.data, revision: own.version } : defaultStudioPreferences;
  return { preferences, voiceBridgeConfigured: true };
}
