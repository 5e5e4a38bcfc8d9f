import { leadershipRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AiConnectionsPanel } from "./AiConnectionsPanel";
import { SchoolAiLimitsForm } from "./SchoolAiLimitsForm";

/** A school's leaders can also set its AI limits here. The owner of a learning space can't. */
export function AiConnectionsTab() {
  const { role } = useSchool().b.user;
  return (
    <>
      <AiConnectionsPanel embedded />
      {leadershipRoles.includes(role) && <SchoolAiLimitsForm />}
    </>
  );
}
