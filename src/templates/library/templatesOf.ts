import type { TemplateCategoryId } from "../templateCategories";
import type { DocumentTemplate } from "./DocumentTemplate";

/** A document as written in its category's folder, which decides the category. */
export type TemplateRecord = Omit<DocumentTemplate, "category">;

export const templatesOf = (
  category: TemplateCategoryId,
  records: readonly TemplateRecord[],
): readonly DocumentTemplate[] => records.map((record) => ({ ...record, category }));
