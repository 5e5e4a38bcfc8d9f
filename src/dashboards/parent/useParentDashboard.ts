import { useState } from "react";
import { useLoad } from "../../core/loading/useLoad";
import { useReaderPath } from "../../core/loading/useReaderPath";
import { useAskedAbout } from "../../core/school/lastChosen";
import { useSchoolDay } from "../../core/time/useToday";
import type { ParentDashboardData } from "./parentDashboard";
import { wholeDashboard } from "./wholeDashboard";

/** The dashboard of the chosen child; at first the school chooses. An answer stays until the next. */
export function useParentDashboard() {
  const [chosen, setChosen] = useState("");
  const path = chosen
    ? `/dashboard/parent?studentId=${encodeURIComponent(chosen)}`
    : "/dashboard/parent";
  // Of a page left open, each day is another.
  const dashboard = useLoad<ParentDashboardData>(useReaderPath(`${path}#${useSchoolDay()}`), {
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
    whole: wholeDashboard,
  });

  /** Each press loads, also the one after a failure. */
  const choose = (id: string) => (id === chosen ? void dashboard.reload() : setChosen(id));
  const shown = dashboard.data?.child?.id;
  useAskedAbout(shown);
  /** The figures shown are still those of another child. */
  const switching = dashboard.busy && chosen !== "" && shown !== undefined && shown !== chosen;
  return { ...dashboard, choose, switching };
}
