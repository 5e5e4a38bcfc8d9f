import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AiConnectionsPanel } from "./AiConnectionsPanel";
import { SchoolAiLimitsForm } from "./SchoolAiLimitsForm";

/** A school's leaders also set its limits here; a learning space has none. */
export function AiConnectionsTab() {
  const { role } = useSchool().b.user;
  return (
    <>
      <AiConnectionsPanel embedded />
      {leadershipRoles.includes(role) && <SchoolAiLimitsForm />}
    </>
  );
}
