import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { ownDocument } from "../rights";
import type { StoredDocument } from "../store/documents";
import type { SampleThread } from "./samples/sampleAnswer";

interface Conversation {
  thread: SampleThread;
}

interface AssistantAnswer {
  question: string;
  text: string;
  isReported?: true;
}

const conversationsIn = ({ store }: Call) =>
  store.collection<Conversation>("assistantConversations");
export const answersIn = ({ store }: Call) => store.collection<AssistantAnswer>("assistantAnswers");

const findConversation = (call: Call, id: string) =>
  ownDocument(
    call,
    conversationsIn(call),
    id,
    new Refusal(404, "Tej rozmowy już nie ma. Zacznij nową.", "CONVERSATION_NOT_FOUND"),
  );

/** The topic and step that a conversation has reached. Undefined for a new conversation. */
export const threadOf = (call: Call, id: string | undefined): SampleThread | undefined =>
  id ? findConversation(call, id).data.thread : undefined;

/**
 * Stores an answer and the state of its conversation. The first answer creates the conversation.
 * The returned `requestId` is the answer's id.
 */
export function saveAnswer(
  call: Call,
  conversationId: string | undefined,
  thread: SampleThread,
  answer: AssistantAnswer,
): { conversationId: string; requestId: string } {
  const { school, user } = call;
  const conversations = conversationsIn(call);
  const conversation = conversationId
    ? conversations.update(school.id, findConversation(call, conversationId), { thread })
    : conversations.add(school.id, user.id, { thread });
  const saved = answersIn(call).add(school.id, user.id, answer);
  return { conversationId: conversation.id, requestId: saved.id };
}

/** Finds the answer that the user rates or reports. */
export const findAnswer = (call: Call, id: string): StoredDocument<AssistantAnswer> =>
  ownDocument(
    call,
    answersIn(call),
    id,
    new Refusal(404, "Tej odpowiedzi nie można już ocenić ani zgłosić.", "REQUEST_NOT_FOUND"),
  );
