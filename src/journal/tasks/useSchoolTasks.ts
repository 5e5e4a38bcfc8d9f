import { useFilters } from "../../core/lists/useFilters";
import { useLoad } from "../../core/loading/useLoad";
import type { SchoolTaskList, TaskFilter } from "./schoolTasks";

/** Loads the school's tasks, one page at a time. */
export function useSchoolTasks() {
  const { filters, change } = useFilters<{ filter: TaskFilter; page: number }>({
    filter: "active",
    page: 1,
  });
  const { filter, page } = filters;
  const tasks = useLoad<SchoolTaskList>(`/school-tasks?state=${filter}&page=${page}`, {
    on: ["vs:school"],
    onFailure: "keep",
    keepLast: true,
  });
  const { data, busy, reload } = tasks;
  const last = Math.max(1, data?.pages ?? 1);
  // When tasks are finished, the open page may no longer exist. Show the last one.
  const isGone = data !== undefined && data.page > last;
  if (isGone && !busy && page !== last) change({ page: last });

  return {
    tasks: { ...tasks, data: isGone ? undefined : data, loading: tasks.loading || isGone },
    filter,
    changeFilter: (next: TaskFilter) => change({ filter: next, page: 1 }),
    pager: {
      page: data?.page ?? page,
      pages: last,
      busy,
      // After an error the requested page is already selected, so pressing it again must reload it.
      turnTo: (next: number) => (next === page ? void reload() : change({ page: next })),
    },
  };
}
