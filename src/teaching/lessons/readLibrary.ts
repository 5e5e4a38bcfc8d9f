import { apiJson } from "../../core/api/client";
import { currentLocale } from "../../core/locale/locale";
import { loadLessonPlans } from "../lessonPlans/loadLessonPlans";

/**
 * Reads from the school's library. It answers in Polish; the English of its lessons comes with the
 * client's own plans, and is there when the answer is shown.
 */
export async function readLibrary<T>(path: string, signal?: AbortSignal): Promise<T> {
  const [answer] = await Promise.all([apiJson<T>(path, { signal }), loadEnglish()]);
  return answer;
}

/** Without it the lessons are still read, in Polish. */
export async function loadEnglish(): Promise<void> {
  if (currentLocale() === "en") await loadLessonPlans().catch(() => {});
}
