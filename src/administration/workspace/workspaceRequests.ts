import { apiSend } from "../../core/api/client";
import type { AccountType, SchoolClass } from "../../core/school/bootstrap";

export type LearningGroup = Pick<SchoolClass, "id" | "name" | "grade">;

interface SpacePupil {
  id: string;
  name: string;
  email: string;
  class_id: string;
  birth_year: number;
}

/** A learning space outside any school. */
export interface WorkspaceOverview {
  accountType: Exclude<AccountType, "SCHOOL">;
  classes: LearningGroup[];
  students: SpacePupil[];
}

interface NewPupil extends Pick<SpacePupil, "name" | "email"> {
  password: string;
  /** Null while the space has no group. */
  classId: string | null;
  birthYear: number;
  guardianConfirmed: boolean;
}

export const addPupil = (body: NewPupil) => apiSend("/workspace/children", body);

export const addGroup = (body: Omit<LearningGroup, "id">) => apiSend("/workspace/groups", body);
