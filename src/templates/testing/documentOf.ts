import type { DocumentTemplate } from "../library/DocumentTemplate";

/** A document for tests, which state what matters to them. */
export const documentOf = (more: Partial<DocumentTemplate>): DocumentTemplate => ({
  id: "pismo",
  category: "rodzice",
  group: "pisma",
  title: "",
  description: "",
  audience: [],
  fields: [],
  body: "",
  ...more,
});
