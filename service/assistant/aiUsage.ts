import type { AiUsageItem } from "../../src/assistant/usage/aiUsage";
import { warsawToday } from "../../src/core/time/dates";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import type { Store } from "../store/openStore";
import { aiChoicesOf } from "./connections/aiChoices";

/** One entry for each month, task, model and status. The month is stored as the `ownerId`. */
export const usesIn = (store: Store) => store.collection<AiUsageItem>("aiUsage");

/** The average number of letters in a token. */
const LETTERS_PER_TOKEN = 4;

interface AiUsageSum extends Omit<AiUsageItem, "model" | "requests"> {
  count: number;
}

interface AiUse {
  /** The kind of request, as the list shows it. */
  task: string;
  question?: string;
  answer?: string;
  failed?: boolean;
  /**
   * True for materials and summaries: they count for the provider that the school has chosen. All
   * other requests count for the platform's central AI service.
   */
  byChosenProvider?: boolean;
}

/** Counts a request to AI, without storing its content. */
export function countUse(call: Call, use: AiUse): void {
  const { store, school } = call;
  const { task, question = "", answer = "", failed, byChosenProvider: byChosen } = use;
  const { active, connections } = aiChoicesOf(store, school.id);
  const isExternal = byChosen && (active === "openai" || active === "claude");
  const model = (isExternal && connections[active]?.model) || "tavenor-local";
  const status = failed ? "FAILED" : "SUCCESS";
  const month = warsawToday().slice(0, 7);
  const id = [month, task, model, status].join(" ");
  const before = usesIn(store).find(school.id, id);
  const { requests = 0, inputTokens = 0, outputTokens = 0 } = before?.data ?? {};
  const counted = {
    task,
    model,
    status,
    requests: requests + 1,
    inputTokens: inputTokens + Math.ceil(question.length / LETTERS_PER_TOKEN),
    outputTokens: outputTokens + Math.ceil(answer.length / LETTERS_PER_TOKEN),
  };
  if (before) usesIn(store).update(school.id, before, counted);
  else usesIn(store).add(school.id, month, counted, id);
}

/** The school's AI usage of all time, with one row for each task and outcome. */
export function totalAiUsage(store: Store, schoolId: string): AiUsageSum[] {
  const rows = new Map<string, AiUsageSum>();
  for (const { data } of usesIn(store).list(schoolId)) {
    const { task, status, requests, inputTokens, outputTokens } = data;
    const key = `${task} ${status}`;
    const sum = rows.get(key) ?? { task, status, count: 0, inputTokens: 0, outputTokens: 0 };
    rows.set(key, {
      ...sum,
      count: sum.count + requests,
      inputTokens: sum.inputTokens + inputTokens,
      outputTokens: sum.outputTokens + outputTokens,
    });
  }
  return [...rows.values()].sort((one, other) => other.count - one.count);
}

/** The school's AI usage of this month. */
export const aiUsage: ApiModule = (api) => {
  api.get("/ai/usage", (call): { items: AiUsageItem[] } => ({
    items: usesIn(call.store)
      .list(call.school.id, warsawToday().slice(0, 7))
      .map(({ data }) => ({ ...data, task: call.translate(data.task) }))
      .sort((one, other) => other.requests - one.requests),
  }));
};
