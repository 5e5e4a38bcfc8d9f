import type { School, User } from "../store/users";

/** Whether the user owns the learning space. Each space has only one adult. */
export const isOwner = (
  { accountType }: Pick<School, "accountType">,
  { role }: Pick<User, "role">,
): boolean => accountType !== "SCHOOL" && role !== "STUDENT";
