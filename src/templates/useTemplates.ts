import { useDeferredValue, useMemo } from "react";
import { useQueryParameters } from "../core/lists/useQueryParameters";
import { useLoad } from "../core/loading/useLoad";
import { isFamily } from "../core/school/roles";
import { useSchool } from "../core/school/SchoolContext";
import { useUiText } from "../core/translation/useUiText";
import { createTemplateSearch } from "./createTemplateSearch";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import { loadAllTemplates, loadTemplateCategory } from "./loadTemplates";
import { isTemplateCategory, type TemplateCategoryId } from "./templateCategories";
import { templateAudiencesForRole, templateVisibleToRole } from "./templateRules";

export type Templates = ReturnType<typeof useTemplates>;

const none: readonly DocumentTemplate[] = [];

/**
 * The templates that match the address: a category, a search, a kind of document, or one open
 * template.
 */
export function useTemplates() {
  const { role } = useSchool().b.user;
  const { read, change } = useQueryParameters();
  const uiText = useUiText();
  const categoryInAddress = read("kategoria");
  const category = isTemplateCategory(categoryInAddress) ? categoryInAddress : undefined;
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
  const search = useMemo(() => createTemplateSearch(offered, uiText), [offered, uiText]);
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
    /** The text in the search field. `query`, which filters the list, may update a little later. */
    typed,
    query,
    group,
    onlyMine,
    /** The kinds of document to choose from. */
    groups,
    found,
    opened,
    /**
     * Whether the template in the address does not exist or is not for this user. Always false
     * while a category or a search is open.
     */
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
