import type { Role } from "../../core/school/roles";
import { ownEntry } from "../../core/text/ownEntry";

/** A school's decision about sharing its figures. */
const sharingStateLabels = {
  PENDING: "Oczekuje na szkołę",
  ACTIVE: "Udostępnianie aktywne",
  REVOKED: "Dostęp cofnięty",
} as const;

export type SharingState = keyof typeof sharingStateLabels;

export const sharingStateLabel = (status: string): string =>
  ownEntry(sharingStateLabels, status) ?? status;

export const networkRoles: readonly Role[] = [
  "SUPER_ADMIN",
  "CORVANTA_ADMIN",
  "SCHOOL_ADMIN",
  "DIRECTOR",
  "VICE_DIRECTOR",
  "DISTRICT_ADMIN",
];

/** A network of schools or a school authority. */
export interface Organization {
  id: string;
  name: string;
  /** Contains only test data. */
  isTest: boolean;
}

/** An organization that asks for, or already has, the figures of the user's school. */
export interface SharingInvitation {
  organizationId: string;
  name: string;
  reason: string;
  status: SharingState;
  version: number;
}

export interface NetworkOverview {
  items: Organization[];
  invitations: SharingInvitation[];
  canManage: boolean;
}

export interface NetworkSchool {
  id: string;
  name: string;
  code: string;
  status: SharingState;
  students?: number | null;
  teachers?: number | null;
  classes?: number | null;
  /** In per cent; null if there are so few entries that they would reveal individual pupils. */
  attendance?: number | null;
}

/** A user who may see an organization's figures. The platform's operators are other users. */
export interface NetworkOperator {
  id: string;
  name: string;
  email: string;
  active: boolean;
  version: number;
}

export interface OrganizationDetail {
  organization: Pick<Organization, "name">;
  schools: NetworkSchool[];
  operators: NetworkOperator[];
  availableSchools: { id: string; name: string; code: string }[];
  availableOperators: { id: string; name: string; schoolName: string }[];
}
