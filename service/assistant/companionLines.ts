import type { LineCaption } from "../../src/assistant/companions/companionLines";
import { companionPersonas } from "../../src/assistant/companions/companionPersonas";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { pitchOf, speakInTones } from "./speakInTones";

/**
 * The sound and text of two fixed sentences for each companion, a figure that stands for the AI
 * assistant. This is a trial, so only test schools hear them.
 */
export const companionLines: ApiModule = (api) => {
  for (const line of ["greeting", "help"] as const) {
    const speak = (call: Call<"id">) => {
      const persona = companionPersonas.find(({ id }) => id === call.params.id);
      if (!persona || !call.school.isTest) throw Refusal.notFound();
      const { speed, voice } = persona;
      return speakInTones(persona[line], { speed, pitch: pitchOf[voice] });
    };
    api.get(`/avatar-review/:id/${line}.wav`, (call) => {
      const headers = { "Content-Type": "audio/wav" };
      return new Response(speak(call).sound, { headers });
    });
    api.get(`/avatar-review/:id/${line}.json`, (call): LineCaption => {
      const { spokenText, cues } = speak(call);
      return { text: spokenText, cues };
    });
  }
};
