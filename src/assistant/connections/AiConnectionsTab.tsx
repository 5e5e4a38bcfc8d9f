import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AiConnectionsPanel } from "./AiConnectionsPanel";
import { SchoolAiLimitsForm } from "./SchoolAiLimitsForm";

/** A school's leaders set its limits beside its connections; an own space has none. */
export function AiConnectionsTab() {
  const { role } = useSchool().b.user;
  return (
    <>
      <AiConnectionsPanel embedded />
      {leadershipRoles.includes(role) && <SchoolAiLimitsForm />}
    </>
  );
}
