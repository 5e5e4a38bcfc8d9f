import { useState } from "react";
import { apiJson } from "../../core/api/client";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import type { SchoolClass } from "../../core/school/bootstrap";
import type { MaterialRecord } from "../MaterialRecord";
import { joinSets, materialSets, type SheetSetPage, setsPath } from "./sheetSet";

export const sheetSources = {
  library: "Gotowe zestawy",
  bank: "Bank kartkówek i sprawdzianów",
  material: "Moje materiały",
};
export type SheetSource = keyof typeof sheetSources;

/** A search is sent once the user has not typed for this many milliseconds. */
const TYPING_PAUSE = 300;

interface SetFilters {
  source: SheetSource;
  query: string;
  schoolClass: SchoolClass | undefined;
}

/**
 * The sets of questions from which the teacher can create an answer sheet. `key` identifies the
 * request; the teacher's choice is valid only for the same key.
 */
export function useSheetSets({ source, query, schoolClass }: SetFilters) {
  const classId = schoolClass?.id ?? "";
  const isMaterial = source === "material";
  const path = isMaterial ? "/records/materials" : setsPath(source, query, schoolClass?.grade);
  const key = `${path}#${classId}`;
  const first = useLoad<SheetSetPage>(key, {
    on: ["vs:school"],
    onFailure: "keep",
    delay: query.trim() ? TYPING_PAUSE : 0,
    async read(signal) {
      if (!isMaterial) return apiJson<SheetSetPage>(`${path}&page=1`, { signal });
      const { items } = await apiJson<{ items: MaterialRecord[] }>(path, { signal });
      return { items: materialSets(items, classId) };
    },
  });
  const more = useAction();
  const [moreKey, setMoreKey] = useState("");
  const [joined, setJoined] = useState<{ key: string; page: SheetSetPage }>();

  const shown = joined?.key === key && first.data ? joined.page : first.data;
  const { items = [], page = 1, pages = 1 } = shown ?? {};

  const loadMore = () => {
    setMoreKey(key);
    return more.run(async () => {
      const next = await apiJson<SheetSetPage>(`${path}&page=${page + 1}`);
      setJoined({ key, page: { ...next, items: joinSets(items, next.items) } });
    });
  };

  return {
    key,
    items,
    loading: first.loading,
    error: first.error || (moreKey === key ? more.error : ""),
    retry: first.error ? first.reload : undefined,
    more: page < pages && !first.loading ? { load: loadMore, busy: more.busy } : undefined,
  };
}
