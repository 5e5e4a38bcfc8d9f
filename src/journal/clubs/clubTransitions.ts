import type { ClubTransition, FullClub } from "./club";

/** The possible next steps for a club, in the order of the buttons. */
export function clubTransitions({
  status,
  enrollmentOpen,
  ended,
}: Pick<FullClub, "status" | "enrollmentOpen" | "ended">): ClubTransition[] {
  if (status === "ARCHIVED") return [];
  if (status === "CANCELLED") return ended ? ["ARCHIVE"] : ["REACTIVATE", "ARCHIVE"];
  const enrollment = enrollmentOpen ? "CLOSE_ENROLLMENT" : "OPEN_ENROLLMENT";
  return ended ? [enrollment, "CANCEL", "ARCHIVE"] : [enrollment, "CANCEL"];
}
