/*
 * Loads document templates by category, importing a category's folder only through its own loader.
 * Opening one category goes through loadTemplateCategory, and loadAllTemplates calls the same
 * function for every category, so both share the loaders in one map. A category without a matching
 * module gives an empty list, while an import that fails is passed on as a rejection by the
 * loader's callback.
 */
import { lazyLibrary } from "../core/loading/lazyLibrary";
import type { DocumentTemplate } from "./library/DocumentTemplate";
import { type TemplateCategoryId, templateCategories } from "./templateCategories";

/**
 * The part of a category module that is used here. The type argument of import.meta.glob only
 * asserts this shape, so a templates.ts without a "templates" export still compiles and is then
 * treated as empty.
 */
interface CategoryModule {
  templates: readonly DocumentTemplate[];
}

/** Each category is a folder that loads when it is first opened. */
const templateCategoryModules = import.meta.glob<CategoryModule>("./library/*/templates.ts");

/**
 * Built once with one loader for each category id, so repeated calls for a category reach the same
 * lazyLibrary instead of creating a new one.
 */
const templateCategoryCache = new Map(
  templateCategories.map(({ id }) => [
    id,
    lazyLibrary(async () => {
      // The key must be spelled exactly as the glob reports it, for example
      // "./library/wycieczki/templates.ts" for the id "wycieczki". An id without such a file finds
      // no import function, so the call is skipped and module is undefined.
      const module = await templateCategoryModules[`./library/${id}/templates.ts`]?.();
      return module?.templates ?? [];
    }),
  ]),
);

/**
 * Both an id that is not in the map and a category without templates end as an empty array, so
 * callers need no check for undefined.
 */
export const loadTemplateCategory = async (
  id: TemplateCategoryId,
): Promise<readonly DocumentTemplate[]> => (await templateCategoryCache.get(id)?.()) ?? [];

/**
 * Returns a new array, so sorting or changing it leaves the lists of the single categories as they
 * were.
 */
export async function loadAllTemplates(): Promise<DocumentTemplate[]> {
  // Starts every load before any is awaited, so the categories load side by side.
  const categories = templateCategories.map(({ id }) => loadTemplateCategory(id));
  // Promise.all keeps the order of templateCategories whichever load finishes first, and flat then
  // removes one level: lists of 5, 3 and 4 templates give 12 entries. One failed category rejects
  // the whole call.
  return (await Promise.all(categories)).flat();
}
