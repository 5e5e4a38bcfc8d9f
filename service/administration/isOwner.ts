import type { School, User } from "../store/users";

/** A learning space outside any school has one adult, whose it is. */
export const isOwner = (
  { accountType }: Pick<School, "accountType">,
  { role }: Pick<User, "role">,
): boolean => accountType !== "SCHOOL" && role !== "STUDENT";
