import { isFamily, leadershipRoles, type Role, specialistRoles } from "../core/school/roles";
import { plural } from "../core/text/plural";
import type { DocumentTemplate, TemplateField } from "./library/DocumentTemplate";
import {
  type TemplateAudience,
  type TemplateCategory,
  templateCategories,
} from "./templateCategories";

const maxMessageLength = 12_000;

/** Families see only documents for them that are not confidential. Staff see the whole library. */
export function templateVisibleToRole(template: DocumentTemplate, role: Role): boolean {
  if (!isFamily(role)) return true;
  return template.audience.includes(role) && !template.confidential;
}

/** How many documents of a category the user can see. */
export function templateCountForRole(category: TemplateCategory, role: Role): number {
  if (role === "PARENT") return category.forParents;
  return role === "STUDENT" ? category.forStudents : category.count;
}

/** How many documents of the whole library the user can see. */
export const templateTotal = (role: Role): number =>
  templateCategories.reduce((sum, category) => sum + templateCountForRole(category, role), 0);

/** The audiences to which the user belongs. */
export function templateAudiencesForRole(role: Role): ReadonlySet<TemplateAudience> {
  if (isFamily(role)) return new Set([role]);
  if (leadershipRoles.includes(role)) return new Set(["LEADERSHIP", "SECRETARY"]);
  if (specialistRoles.includes(role)) return new Set(["SPECIALIST"]);
  return new Set(["TEACHER", "HOMEROOM"]);
}

export const canSendTemplateAsMessage = (template: DocumentTemplate, text: string): boolean =>
  Boolean(template.messageReady) && !template.confidential && text.length <= maxMessageLength;

export const templateFileName = ({ id }: DocumentTemplate): string => `wzor-${id}.html`;

export const templateFieldMaxLength = ({ max, type }: TemplateField): number =>
  max || (type === "textarea" ? 3000 : 300);

export const templatePlural = (count: number): string => plural(count, "wzór", "wzory", "wzorów");
