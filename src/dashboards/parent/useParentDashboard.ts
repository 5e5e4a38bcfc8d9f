import { useState } from "react";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import { useRememberChild } from "../../core/school/lastChosen";
import { useWarsawToday } from "../../core/time/useToday";
import { addParentDefaults } from "./addParentDefaults";
import type { ParentDashboardData } from "./parentDashboard";

/**
 * Loads the selected child's dashboard. Until the parent selects a child, the server chooses one.
 * The old data stays until the new data has loaded.
 */
export function useParentDashboard() {
  const [chosen, setChosen] = useState("");
  const path = chosen
    ? `/dashboard/parent?studentId=${encodeURIComponent(chosen)}`
    : "/dashboard/parent";
  // The date after `#` isn't sent. When it changes, the data reloads, in case the page stays open
  // overnight.
  const dashboard = useLoad<ParentDashboardData>(useLocalizedPath(`${path}#${useWarsawToday()}`), {
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
    addDefaults: addParentDefaults,
  });

  // The selected child is no longer in this parent's care.
  if (chosen && dashboard.error && !dashboard.data) setChosen("");

  /** Pressing the selected child again reloads the data, for example after an error. */
  const choose = (id: string) => (id === chosen ? void dashboard.reload() : setChosen(id));
  const shown = dashboard.data?.child?.id;
  useRememberChild(shown);
  /** Whether the shown data still belongs to another child. */
  const switching = dashboard.busy && chosen !== "" && shown !== undefined && shown !== chosen;
  return { ...dashboard, choose, switching };
}
