/*
 * Sets the readers that documents of the teachers' council can share.
 */
import type { TemplateAudience } from "../../templateCategories";

/**
 * Has the same three roles as organisationAudience but in another order, which gives a different
 * audience line in an outline.
 */
export const councilAudience: readonly TemplateAudience[] = ["LEADERSHIP", "TEACHER", "SECRETARY"];
