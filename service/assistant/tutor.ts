import { z } from "zod";
import { assistantLimits } from "../../src/assistant/protocol/limits";
import type {
  AiChatMessage,
  AiChatResponse,
  AiConversation,
  AiConversationSummary,
} from "../../src/assistant/tutor/tutor";
import { uuidString } from "../../src/core/school/fieldRules";
import { cutText } from "../../src/core/text/cutText";
import type { ApiModule } from "../http/api";
import { Upload } from "../http/body";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { ownDocument } from "../rights";
import { countUse } from "./aiUsage";
import { checkAi } from "./allowedAi";
import { audienceOf, type SampleThread, sampleAnswer } from "./samples/sampleAnswer";
import { sampleSpeech } from "./samples/sampleSpeech";
import { speakInTones } from "./speakInTones";

interface Conversation {
  title: string;
  messages: AiChatMessage[];
  thread: SampleThread;
}

/** The size limit for a photo or recording, including the rest of the form. */
const MAX_UPLOAD_BYTES = 8_500_000;
const MAX_TITLE_LENGTH = 60;

const conversationsIn = ({ store }: Call) => store.collection<Conversation>("tutorConversations");

const chatInput = z.object({
  conversationId: uuidString.optional(),
  message: z.string().trim().min(1).max(assistantLimits.message),
  mode: z.enum(["tutor", "parent", "assistant"]),
  companion: z.boolean().optional(),
});

const speechInput = z.object({
  conversationId: uuidString,
  messageIndex: z.number().int().min(0),
});

/** Private conversations with the tutor. Only the user can read them. */
export const tutor: ApiModule = (api) => {
  api.get("/ai/conversations", (call): { items: AiConversationSummary[] } => ({
    items: conversationsIn(call)
      .list(call.school.id, call.user.id)
      .map(({ id, data }) => ({ id, title: data.title })),
  }));

  api.get("/ai/conversations/:id", (call): AiConversation => {
    const { id, data } = findOwn(call, call.params.id);
    return { id, messages: data.messages };
  });

  api.delete("/ai/conversations/:id", { history: false }, (call) => {
    const { id } = findOwn(call, call.params.id);
    conversationsIn(call).remove(call.school.id, id);
    call.store.operations.deleteForConversation(call.user.id, id);
  });

  api.post("/ai/chat", { history: false, activity: "ai", conversationOf }, chat);
  api.post(
    "/ai/vision",
    { history: false, activity: "ai", conversationOf, limit: MAX_UPLOAD_BYTES },
    explainPhoto,
  );

  api.post(
    "/ai/transcribe",
    { history: false, activity: "ai", conversationOf, limit: MAX_UPLOAD_BYTES },
    (call) => {
      checkAi(call, "voice");
      if (!(call.body.audio instanceof Upload)) throw unreadable();
      countUse(call, { task: "Pytanie głosem", answer: sampleSpeech });
      return { text: sampleSpeech };
    },
  );

  api.post("/ai/speech", { history: false, activity: "ai" }, (call) => {
    checkAi(call, "voice");
    const { conversationId, messageIndex } = call.read(speechInput);
    const answer = ownAnswer(call, conversationId, messageIndex);
    countUse(call, { task: "Odpowiedź głosem", question: answer });
    return new Response(speakInTones(answer).sound, { headers: { "Content-Type": "audio/wav" } });
  });
};

/**
 * The id of the conversation that a response names. Undefined if it names none, and for answers to
 * users in distress: the server doesn't store these responses.
 */
export const conversationOf = (response: object): string | undefined =>
  "conversationId" in response && !("safety" in response)
    ? String(response.conversationId)
    : undefined;

const findOwn = (call: Call, id: string) =>
  ownDocument(
    call,
    conversationsIn(call),
    id,
    Refusal.notFound("Tej rozmowy już nie ma. Zacznij nową."),
  );

/** Returns the tutor's answer at this index of the user's own conversation. */
export function ownAnswer(call: Call, conversationId: string, index: number): string {
  const message = findOwn(call, conversationId).data.messages[index];
  if (message?.role !== "assistant") throw Refusal.notFound();
  return message.content;
}

function chat(call: Call): AiChatResponse {
  checkAi(call);
  const { conversationId, message } = call.read(chatInput);
  const conversation = conversationId ? findOwn(call, conversationId) : undefined;
  const before = conversation?.data;
  const answer = sampleAnswer(audienceOf(call.user.role), message, before?.thread);
  countUse(call, { task: "Rozmowa z korepetytorem", question: message, answer: answer.text });
  // Don't store messages of a user in distress: the user decides whom to tell.
  if (answer.isDistress) {
    return { reply: answer.text, conversationId: conversationId ?? "", safety: true };
  }
  const messages = [...(before?.messages ?? []), ...exchange(message, answer.text)];
  const data = {
    title: before?.title ?? cutText(message, MAX_TITLE_LENGTH),
    messages,
    thread: answer.thread,
  };
  const { id } = conversation
    ? conversationsIn(call).update(call.school.id, conversation, data)
    : conversationsIn(call).add(call.school.id, call.user.id, data);
  return { reply: answer.text, answerIndex: messages.length - 1, conversationId: id };
}

const exchange = (question: string, answer: string): AiChatMessage[] => [
  { role: "user", content: question },
  { role: "assistant", content: answer },
];

const photoSteps = `Zdjęcie dotarło. Na tym komputerze nikt go nie odczyta, ale możesz zacząć od trzech małych kroków.

1. Przepisz jednym zdaniem, czego szuka zadanie.
2. Wypisz, co jest już podane.
3. Narysuj to, o czym jest zadanie.

Który z nich jest dla Ciebie najtrudniejszy?`;

/** The first bytes of photos from browsers and phones, in hexadecimal. */
const photoStarts = ["ffd8ff", "89504e47", "52494646"];

function explainPhoto(call: Call): AiChatResponse {
  checkAi(call, "vision");
  const { image } = call.body;
  const start = image instanceof Upload ? image.bytes.subarray(0, 4).toString("hex") : "";
  if (!photoStarts.some((known) => start.startsWith(known))) throw unreadable();
  const question = "Pokaż zadanie ze zdjęcia";
  countUse(call, { task: "Analiza zdjęcia zadania", answer: photoSteps });
  const { id } = conversationsIn(call).add(call.school.id, call.user.id, {
    title: question,
    messages: exchange(question, photoSteps),
    thread: { topic: "", step: 0 },
  });
  return { reply: photoSteps, conversationId: id };
}

const unreadable = () =>
  new Refusal(400, "Tego pliku nie udało się odczytać. Wybierz inny.", "INVALID_FILE");
