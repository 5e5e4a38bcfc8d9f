import type { Role } from "../../../src/core/school/roles";
import { foldSearchText } from "../../../src/core/search/searchText";
import { requestedSheet } from "../generation/requestedSheet";
import { isDistress } from "./isDistress";
import type { Audience } from "./sampleTopic";
import { fallbackAnswers, sampleTopics } from "./sampleTopics";

/** The state of a conversation, from which the next answer continues. */
export interface SampleThread {
  /** Empty if no topic was found. */
  topic: string;
  step: number;
}

interface SampleAnswer {
  text: string;
  thread: SampleThread;
  /** The message shows distress, and the text says where to find help. */
  isDistress: boolean;
}

const forChild =
  "Dziękuję, że o tym piszesz. To ważne i nie musisz radzić sobie z tym w pojedynkę. Powiedz o tym jak najszybciej dorosłemu, któremu ufasz: w domu, wychowawcy albo pedagogowi. W aplikacji możesz też otworzyć „Poproś o pomoc”. Jeśli ktoś jest w niebezpieczeństwie teraz, zadzwoń pod 112. Telefon zaufania dla dzieci i młodzieży 116 111 działa przez całą dobę.";

const forAdult =
  "Dziękuję, że o tym piszesz. To ważne i nie musisz radzić sobie z tym w pojedynkę. Porozmawiaj o tym z kimś, komu ufasz. Jeśli ktoś jest w niebezpieczeństwie teraz, zadzwoń pod 112. Jeśli chodzi o dziecko, wysłuchaj go spokojnie, powiedz: „Dobrze, że mi o tym mówisz”, i jeszcze dziś porozmawiaj z wychowawcą, pedagogiem albo psychologiem szkolnym. W aplikacji możesz też otworzyć „Poproś o pomoc”. Dziecko może samo zadzwonić pod 116 111: telefon zaufania dla dzieci i młodzieży działa przez całą dobę.";

const distressAnswers: Record<Audience, string> = {
  pupil: forChild,
  parent: forAdult,
  staff: forAdult,
};

export const audienceOf = (role: Role): Audience => {
  if (role === "STUDENT") return "pupil";
  return role === "PARENT" ? "parent" : "staff";
};

/**
 * Chooses an answer by the words of the question. Each follow-up question on a topic gets its next
 * answer.
 */
export function sampleAnswer(
  audience: Audience,
  message: string,
  before?: SampleThread,
): SampleAnswer {
  // Check this first: a teacher who wants a sheet on bullying is not in trouble.
  const sheet = audience === "staff" && requestedSheet(message);
  if (sheet) {
    const thread = { topic: "", step: 0 };
    return { text: `${sampleLabel(before)}\n\n${sheet}`, thread, isDistress: false };
  }
  if (isDistress(message)) {
    return { text: distressAnswers[audience], thread: { topic: "", step: 0 }, isDistress: true };
  }
  const text = ` ${foldSearchText(replaceSigns(message))} `;
  const isMentioned = (word: string) => text.includes(` ${word}`);
  const found = sampleTopics.find(
    (topic) => topic.answers[audience] && topic.words.some(isMentioned),
  );
  const topic = found?.id ?? before?.topic ?? "";
  const step = before?.topic === topic ? before.step + 1 : 0;
  const answers =
    sampleTopics.find(({ id }) => id === topic)?.answers[audience] ?? fallbackAnswers[audience];
  // After the last answer on a topic, continue with the open question, which fits any reply.
  const answer = answers[step] ?? fallbackAnswers[audience].at(-1) ?? "";
  return {
    text: `${sampleLabel(before)}\n\n${answer}`,
    thread: { topic, step },
    isDistress: false,
  };
}

/** Pupils copy tasks from their book, so replace signs such as 3/4 and 3 · 4 with words. */
const replaceSigns = (message: string) =>
  message.replace(/\d\s*\/\s*\d/, " ułamek ").replace(/\d\s*[·×*x]\s*\d/i, " mnożenie ");

/** The label comes first, since most answers end with a question to the user. */
const sampleLabel = (before?: SampleThread) =>
  before
    ? "Odpowiedź przykładowa"
    : "Odpowiedź przykładowa: na tym komputerze nie działa żaden model AI.";
