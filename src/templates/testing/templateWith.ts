import type { DocumentTemplate } from "../library/DocumentTemplate";

/** Creates a template for a test, which passes only the parts that matter to it. */
export const templateWith = (more: Partial<DocumentTemplate>): DocumentTemplate => ({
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
