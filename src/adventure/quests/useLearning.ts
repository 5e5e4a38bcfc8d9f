import { apiJson } from "../../core/api/client";
import { useLoad } from "../../core/loading/useLoad";
import { useLocale } from "../../core/locale/LocaleProvider";
import type { StudentDashboardSummary } from "../home/studentDashboard";
import type { LearningOverview } from "./learning";

/**
 * The missions and badges. The server translates them, so a new language loads them again. New XP
 * loads the badges again.
 */
export function useLearning(isPupil: boolean) {
  const locale = useLocale();
  const learning = useLoad<LearningOverview>(`${locale} learning`, {
    async read(signal) {
      const response = await apiJson<Partial<LearningOverview>>("/learning", { signal });
      return { xp: 0, worlds: [], missions: [], progress: [], ...response };
    },
    onFailure: "keep",
    keepLast: true,
  });
  const xp = learning.data?.xp;
  const badges = useLoad<Partial<StudentDashboardSummary>>(
    isPupil ? `${locale} badges ${xp}` : undefined,
    { read: (signal) => apiJson("/dashboard/student", { signal }), keepLast: true },
  );
  return {
    learning,
    badges: badges.data?.badges,
    moreBadges: badges.data?.moreBadges ?? [],
  };
}
