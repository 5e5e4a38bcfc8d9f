import { z } from "zod";
import { actionNamePattern } from "../../src/assistant/protocol/checks";
import { assistantLimits } from "../../src/assistant/protocol/limits";
import { assistantMessages } from "../../src/assistant/protocol/messages";
import { uuidString } from "../../src/core/school/fieldRules";
import type { ApiModule } from "../http/api";
import { Upload } from "../http/body";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { countUse } from "./aiUsage";
import { checkAi, isAllowed } from "./allowedAi";
import { findAnswer, saveAnswer, threadOf } from "./conversations";
import { allowsReports, reportAsTicket } from "./reportAsTicket";
import { isDistress } from "./samples/isDistress";
import { sampleActionCall, sampleActionResult } from "./samples/sampleActionCall";
import { audienceOf, sampleAnswer } from "./samples/sampleAnswer";
import { sampleSpeech } from "./samples/sampleSpeech";
import { greetings } from "./samples/sampleTopics";
import { streamAnswer, willFail } from "./streamAnswer";

const MAX_RECORDING_BYTES = 9_000_000;

const chatInput = z.object({
  message: z.string().trim().min(1).max(assistantLimits.message),
  conversationId: uuidString.optional(),
  context: z.looseObject({}).optional(),
  actions: z
    .array(z.object({ name: z.string().regex(actionNamePattern) }))
    .max(assistantLimits.actions)
    .default([]),
  actionResults: z
    .array(
      z.object({
        name: z.string(),
        ok: z.boolean(),
        summary: z.string().max(assistantLimits.actionSummary),
      }),
    )
    .max(assistantLimits.actionResults)
    .default([]),
});

const ratingInput = z.object({ rating: z.union([z.literal(1), z.literal(-1)]) });

/** The API of the floating assistant and of the panels that use the same protocol. */
export const assistantApi: ApiModule = (api) => {
  api.get("/config", (call) => {
    checkAi(call, "assistant");
    return {
      appName: "VovazEzozer",
      voice: { enabled: isAllowed(call, "voice") },
      actions: true,
      greeting: call.translate(greetings[audienceOf(call.user.role)]),
      feedback: { enabled: true, allowReports: allowsReports(call) },
    };
  });

  api.post("/chat", { history: false, activity: "ai" }, chat);

  // Here, `requestId` is the id of the answer that the user rates or reports.
  api.post("/ratings", { history: false, isForeignId: true }, (call) => {
    const { rating } = call.read(ratingInput);
    findAnswer(call, call.requestId);
    countRating(call, rating);
  });

  api.post("/reports", { history: false, isForeignId: true }, reportAsTicket);

  // The client reads answers aloud with the device's own voice instead.
  api.post("/speech", { history: false }, () => {
    throw new Refusal(403, "Na tym komputerze głos czyta urządzenie.", "VOICE_DISABLED");
  });

  api.post("/transcribe", { history: false, limit: MAX_RECORDING_BYTES }, (call) => {
    checkAi(call, "assistant");
    checkAi(call, "voice");
    if (!(call.body.audio instanceof Upload)) {
      throw new Refusal(400, assistantMessages.invalid, "INVALID_AUDIO");
    }
    countUse(call, { task: "Pytanie głosem", answer: sampleSpeech });
    return { text: sampleSpeech };
  });
};

const openingHint = "Mogę też coś otworzyć, na przykład: „Otwórz plan”.";
const offersScreens = (actions: readonly { name: string }[]) =>
  actions.some(({ name }) => name === "navigate_to");

function chat(call: Call): Response {
  checkAi(call, "assistant");
  const { message, conversationId, actions, actionResults } = call.read(chatInput);
  const before = threadOf(call, conversationId);
  // "Pomoc: tata mnie bije" asks for help, not for a screen.
  const isForHelp = isDistress(message);
  const action = actionResults.length || isForHelp ? undefined : sampleActionCall(message, actions);
  const answer = actionResults.length
    ? { text: actionResults.map(sampleActionResult).join(" "), thread: before }
    : sampleAnswer(audienceOf(call.user.role), message, before);
  const thread = answer.thread ?? { topic: "", step: 0 };
  // If no topic matches, the user may have wanted to open a screen.
  const mayOpen = !before && !thread.topic && !isForHelp && offersScreens(actions);
  const answerText = mayOpen ? `${answer.text}\n\n${openingHint}` : answer.text;
  const text = action ? "Mogę to dla Ciebie otworzyć." : answerText;
  const saved = saveAnswer(call, conversationId, thread, { question: message, text });
  const task = "Asystent w aplikacji";
  countUse(call, { task, question: message, answer: text, failed: willFail(message) });
  return streamAnswer(call.http, message, { text, action, ...saved });
}

/** Counts ratings without the user's name, as the rating form promises. */
function countRating({ store, school }: Call, rating: 1 | -1): void {
  const counts = store.collection<{ up: number; down: number }>("assistantRatings");
  const own = counts.find(school.id, school.id);
  const { up, down } = own?.data ?? { up: 0, down: 0 };
  const next = rating === 1 ? { up: up + 1, down } : { up, down: down + 1 };
  if (own) counts.update(school.id, own, next);
  else counts.add(school.id, "", next, school.id);
}
