import { useMemo } from "react";
import { isAppPath } from "../../core/addresses";
import { apiPath } from "../../core/api/apiPath";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiText } from "../../core/translation/useUiText";
import {
  joinResults,
  type SearchGroup,
  type SearchItem,
  type SearchResponse,
  searchSchool,
} from "./searchItem";

const PAUSE = 250;

/** Finds features, classes and pupils after each letter, and the server's records after a pause. */
export function useResults(query: string, group: SearchGroup | "all") {
  const { b } = useSchool();
  const uiText = useUiText();
  const trimmedQuery = query.trim();
  const records = useLoad<SearchResponse>(
    trimmedQuery.length < 2 ? undefined : apiPath`/search?q=${trimmedQuery}`,
    { delay: PAUSE },
  );
  const findInSchool = useMemo(() => searchSchool(b, uiText), [b, uiText]);
  const found = useMemo(() => findInSchool(query), [findInSchool, query]);
  const results = useMemo(() => {
    const entries = (records.data?.items ?? []).flatMap((item): SearchItem[] =>
      isAppPath(item.path) ? [{ ...item, group: "Wpisy" }] : [],
    );
    return (entries.length ? joinResults(found, entries) : found).filter(
      (item) => group === "all" || item.group === group,
    );
  }, [found, records.data, group]);
  return { results, records };
}
