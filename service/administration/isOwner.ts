import type { School, User } from "../store/users";

/** Whether the user owns a learning space, which has only one adult. A school has no owner. */
export const isOwner = (
  { accountType }: Pick<School, "accountType">,
  { role }: Pick<User, "role">,
): boolean => accountType !== "SCHOOL" && role !== "STUDENT";
