import type { TemplateAudience, TemplateCategoryId, TemplateGroup } from "../templateCategories";

/** One ready document: its form, and its text in the markup that `parseTemplateBlocks` reads. */
export interface DocumentTemplate {
  /** Unique in the whole library; part of addresses and file names. */
  id: string;
  category: TemplateCategoryId;
  group: TemplateGroup;
  title: string;
  /** One or two sentences, searched like the title. */
  description: string;
  audience: readonly TemplateAudience[];
  legal?: TemplateLegalBasis;
  /** The school must fit the document to its own statute and procedures. */
  adjustToStatute?: boolean;
  /** For the school's staff only. */
  confidential?: boolean;
  /** The filled document may be sent as a message. */
  messageReady?: boolean;
  /** Further words by which the search finds it. */
  keywords?: readonly string[];
  fields: readonly TemplateField[];
  body: string;
}

export interface TemplateField {
  /** The name of its placeholder in the body. */
  key: string;
  label: string;
  type: "text" | "textarea" | "date" | "number" | "select";
  required: boolean;
  prefill?: PrefillSource;
  hint?: string;
  /** The choices of a `select`. */
  options?: readonly string[];
  /** The longest input; without it the type decides. */
  max?: number;
}

/** What the form knows before anybody types. */
export type PrefillSource =
  "school" | "today" | "schoolYear" | "parentName" | "staffName" | "className" | "studentName";

export interface TemplateLegalBasis {
  references: readonly { act: string; article: string; url: string }[];
  /** The day on which the law was last checked. */
  verified: string;
  note?: string;
}
