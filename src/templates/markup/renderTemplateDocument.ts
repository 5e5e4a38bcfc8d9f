import { documentFile } from "../../core/documents/documentFile";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import type { TemplateValues } from "./placeholders";
import { renderTemplateHtml, templateLegalFooterHtml } from "./renderTemplateHtml";

/** The whole printed page: the filled document and its small print. */
export const renderTemplateSheet = (template: DocumentTemplate, values: TemplateValues): string =>
  renderTemplateHtml(template, values) + templateLegalFooterHtml(template);

export const renderTemplateDocument = (
  template: DocumentTemplate,
  values: TemplateValues,
): string => documentFile(template.title, renderTemplateSheet(template, values));
