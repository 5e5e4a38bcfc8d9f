import { z } from "zod";
import { hasQuiz } from "../../src/journal/records/recordRights";
import type { MaterialQuestion } from "../../src/journal/records/recordRules";
import type { QuizPaper, QuizResult } from "../../src/teaching/quiz/quizPaper";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { readRecord, showRecord } from "../journal/records/findRecords";
import type { Store } from "../store/openStore";
import { isKind, type StoredRecord } from "../store/records";
import { sha256 } from "../store/sha256";

interface StoredAttempt extends QuizResult {
  answers: Record<string, number>;
}

/** One attempt for each material and pupil. Its id consists of both ids. */
export const quizAttemptsIn = (store: Store) => store.collection<StoredAttempt>("quizAttempts");
const attemptId = ({ user }: Call, materialId: string) => `${materialId}:${user.id}`;

const handInInput = z.object({ answers: z.record(z.string(), z.number().int()) });

/**
 * The multiple-choice questions of a published material. Pupils answer them once, and the server
 * scores them.
 */
export const quiz: ApiModule = (api) => {
  api.get("/quiz/:id", (call): QuizPaper => {
    const { id, data } = findMaterial(call);
    const { title, questions } = data;
    return {
      title,
      questions: withTextIds(questions).map(({ id, prompt, options, points }) => ({
        id,
        prompt,
        options,
        points,
      })),
      attempt: findAttempt(call, id),
    };
  });

  api.post("/quiz/:id", { history: false, activity: "quiz" }, (call): QuizResult => {
    call.allow(["STUDENT"]);
    const { id, data } = findMaterial(call);
    // After a lost response, the pupil's client sends the answers again.
    const earlier = findAttempt(call, id);
    if (earlier) return earlier;
    const { answers } = call.read(handInInput);
    const result = score(withTextIds(data.questions), answers);
    quizAttemptsIn(call.store).add(
      call.school.id,
      call.user.id,
      { ...result, answers },
      attemptId(call, id),
    );
    return result;
  });
};

function findMaterial(call: Call<"id">): StoredRecord<"materials"> {
  const record = readRecord(call, call.params.id);
  if (!isKind(record, "materials") || !hasQuiz(showRecord(call, record))) {
    throw Refusal.notFound("Nie znaleziono quizu. Mógł zostać zmieniony lub wycofany.");
  }
  return record;
}

function findAttempt(call: Call, materialId: string): QuizResult | undefined {
  const found = quizAttemptsIn(call.store).find(call.school.id, attemptId(call, materialId));
  return found && { score: found.data.score, total: found.data.total };
}

/**
 * Makes ids from the texts of the questions, so that an answer counts only if the pupil saw the
 * same words in the same order. The count gives repeated questions different ids.
 */
function withTextIds(questions: readonly MaterialQuestion[]): MaterialQuestion[] {
  const counts = new Map<string, number>();
  return questions.map((question) => {
    const text = JSON.stringify([question.prompt, question.options]);
    const count = (counts.get(text) ?? 0) + 1;
    counts.set(text, count);
    return { ...question, id: sha256(`${count} ${text}`).slice(0, 24) };
  });
}

function score(
  questions: readonly MaterialQuestion[],
  answers: Record<string, number>,
): QuizResult {
  const given = new Map(Object.entries(answers));
  const isComplete = questions.every(
    ({ id, options }) => options[given.get(id) ?? -1] !== undefined,
  );
  if (!isComplete || given.size !== questions.length) {
    throw new Refusal(
      409,
      "Nauczyciel zmienił pytania tego quizu. Sprawdź odpowiedzi i oddaj go jeszcze raz.",
      "QUIZ_CHANGED",
    );
  }
  const points = (counted: readonly MaterialQuestion[]) =>
    counted.reduce((sum, question) => sum + question.points, 0);
  return {
    score: points(questions.filter(({ id, correct }) => given.get(id) === correct)),
    total: points(questions),
  };
}
