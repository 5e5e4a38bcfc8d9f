import { documentFile } from "../../core/documents/documentFile";
import type { DocumentTemplate } from "../library/DocumentTemplate";
import type { TemplateValues } from "./placeholders";
import { renderTemplateHtml, templateLegalFooterHtml } from "./renderTemplateHtml";

/** The content of the printed document: its filled text, and the legal notes below. */
export const renderTemplateSheet = (template: DocumentTemplate, values: TemplateValues): string =>
  renderTemplateHtml(template, values) + templateLegalFooterHtml(template);

/** The same content as a complete HTML file. */
export const renderTemplateDocument = (
  template: DocumentTemplate,
  values: TemplateValues,
): string => documentFile(template.title, renderTemplateSheet(template, values));
