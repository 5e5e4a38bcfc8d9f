import type { TemplateAudience, TemplateCategoryId, TemplateGroup } from "../templateCategories";

/** One ready document: its form, and its text in the markup that `parseTemplateBlocks` reads. */
export interface DocumentTemplate {
  /** Unique in the whole library, since addresses and file names contain it. */
  id: string;
  category: TemplateCategoryId;
  group: TemplateGroup;
  title: string;
  /** One or two sentences. The search looks here, too. */
  description: string;
  audience: readonly TemplateAudience[];
  legal?: TemplateLegalBasis;
  /** Whether the school must adapt the document to its own statute and procedures. */
  adjustToStatute?: boolean;
  /** Whether only the school's staff may see it. */
  confidential?: boolean;
  /** Whether the filled document can be sent as a message. */
  messageReady?: boolean;
  /** More words for the search. */
  keywords?: readonly string[];
  fields: readonly TemplateField[];
  body: string;
}

export interface TemplateField {
  /** The name of the field's placeholder in the body. */
  key: string;
  label: string;
  type: "text" | "textarea" | "date" | "number" | "select";
  required: boolean;
  prefill?: PrefillSource;
  hint?: string;
  /** Only for a `select`. */
  options?: readonly string[];
  /** The maximum length of the input; by default it depends on the type. */
  max?: number;
}

/** The data with which a field can be filled in advance. */
export type PrefillSource =
  "school" | "today" | "schoolYear" | "parentName" | "staffName" | "className" | "studentName";

export interface TemplateLegalBasis {
  references: readonly { act: string; article: string; url: string }[];
  /** The date when the law was last checked. */
  verified: string;
  note?: string;
}
