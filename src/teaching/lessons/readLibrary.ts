import { apiJson } from "../../core/api/client";
import { currentLocale } from "../../core/locale/locale";
import { loadLessonPlans } from "../lessonPlans/loadLessonPlans";

/**
 * Loads data from the server's library, which is in Polish. If the user reads English, it also
 * loads the client's lesson plans, which have the English texts of the library's lessons.
 */
export async function readLibrary<T>(path: string, signal?: AbortSignal): Promise<T> {
  const [response] = await Promise.all([apiJson<T>(path, { signal }), loadEnglishLessons()]);
  return response;
}

/** If this fails, the lessons are shown in Polish. */
export async function loadEnglishLessons(): Promise<void> {
  if (currentLocale() === "en") await loadLessonPlans().catch(() => {});
}
