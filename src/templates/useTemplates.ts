import { useDeferredValue, useMemo } from "react";
import { useParameters } from "../core/lists/useParameters";
import { useLoad } from "../core/loading/useLoad";
import { isFamily } from "../core/school/roles";
import { useSchool } from "../core/school/SchoolContext";
import { useUiText } from "../core/translation/useUiText";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import { loadAllTemplates, loadTemplateCategory } from "./loadTemplates";
import { searchTemplates } from "./searchTemplates";
import { isTemplateCategory, type TemplateCategoryId } from "./templateCategories";
import { templateAudiencesForRole, templateVisibleToRole } from "./templateRules";

export type Templates = ReturnType<typeof useTemplates>;

const none: readonly DocumentTemplate[] = [];

/** What the address asks for: a category, words, a kind of document, a document to open. */
export function useTemplates() {
  const { role } = useSchool().b.user;
  const { read, change } = useParameters();
  const uiText = useUiText();
  const named = read("kategoria");
  const category = isTemplateCategory(named) ? named : undefined;
  const [typed, id, group] = [read("q"), read("wzor"), read("rodzaj")];
  const query = useDeferredValue(typed.trim());
  const onlyMine = !isFamily(role) && read("dla") === "mnie";

  const wanted = query || (id && !category) ? "all" : category;
  const load = useLoad(wanted, { read: () => readTemplates(wanted) });
  const { data = none } = load;

  const offered = useMemo(
    () =>
      data.filter(
        (template) =>
          templateVisibleToRole(template, role) &&
          (!query || !category || template.category === category),
      ),
    [data, role, query, category],
  );
  const search = useMemo(() => searchTemplates(offered, uiText), [offered, uiText]);
  const found = useMemo(() => {
    const audiences = templateAudiencesForRole(role);
    return (query ? search(query) : offered).filter(
      (template) =>
        (!group || template.group === group) &&
        (!onlyMine || template.audience.some((one) => audiences.has(one))),
    );
  }, [search, offered, query, group, onlyMine, role]);
  const groups = useMemo(() => [...new Set(offered.map(({ group }) => group))], [offered]);
  const opened = data.find((one) => one.id === id && templateVisibleToRole(one, role));

  return {
    role,
    isFamily: isFamily(role),
    category,
    /** What stands in the search field; the lists follow when they can. */
    typed,
    query,
    group,
    onlyMine,
    /** The kinds of document to choose from. */
    groups,
    found,
    opened,
    /** The address names a document that there is not, or not for this user. */
    isMissing: id !== "" && !opened && !category && !query && data.length > 0,
    loading: load.loading,
    error: load.error,
    reload: load.reload,
    change,
  };
}

async function readTemplates(
  wanted: TemplateCategoryId | "all" | undefined,
): Promise<readonly DocumentTemplate[]> {
  try {
    if (!wanted) return none;
    return await (wanted === "all" ? loadAllTemplates() : loadTemplateCategory(wanted));
  } catch {
    throw new Error("Nie udało się wczytać wzorów. Sprawdź połączenie i spróbuj ponownie.");
  }
}
