import type { DocumentTemplate } from "../library/DocumentTemplate";

/** Creates a document for a test, which passes only the parts that matter to it. */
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
