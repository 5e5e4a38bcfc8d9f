import type { Organization, SharingState } from "../../../src/administration/networks/networks";
import type { SchoolDatabase } from "../../store/openDatabase";
import type { Store } from "../../store/openStore";

/** Whether a school shares its figures with an organization. */
export interface Sharing {
  organizationId: string;
  schoolId: string;
  status: SharingState;
  reason: string;
  version: number;
}

/** Whether a user may see an organization's figures. */
interface OperatorAccess {
  organizationId: string;
  userId: string;
  active: boolean;
  version: number;
}

interface Decision {
  organizationId: string;
  actorId: string;
  /** The id of the school or user that the decision is about. */
  subjectId: string;
  decision: string;
  reason: string;
}

type OrganizationRow = Omit<Organization, "isTest"> & { isTest: number };
type OperatorRow = Omit<OperatorAccess, "active"> & { active: number };

/** Organizations, the schools that share figures with them, and the users who may see figures. */
export const networksIn = (store: Store) => store.part(networkStore);

function networkStore(database: SchoolDatabase) {
  const organizations = database.prepare<[], OrganizationRow>(
    "SELECT * FROM organizations ORDER BY rowid",
  );
  const addOrganization = database.prepare<OrganizationRow>(
    "INSERT INTO organizations (id, name, isTest) VALUES (@id, @name, @isTest)",
  );
  const sharingsWith = database.prepare<[string], Sharing>(
    "SELECT * FROM sharings WHERE organizationId = ? ORDER BY rowid",
  );
  const sharingsBy = database.prepare<[string], Sharing>(
    "SELECT * FROM sharings WHERE schoolId = ? ORDER BY rowid",
  );
  const saveSharing = database.prepare<Sharing>(`
    INSERT INTO sharings (organizationId, schoolId, status, reason, version)
    VALUES (@organizationId, @schoolId, @status, @reason, @version)
    ON CONFLICT DO UPDATE SET status = @status, reason = @reason, version = @version`);
  const operatorsOf = database.prepare<[string], OperatorRow>(
    "SELECT * FROM operators WHERE organizationId = ? ORDER BY rowid",
  );
  const saveOperator = database.prepare<OperatorRow>(`
    INSERT INTO operators (organizationId, userId, active, version)
    VALUES (@organizationId, @userId, @active, @version)
    ON CONFLICT DO UPDATE SET active = @active, version = @version`);
  const logDecision = database.prepare<Decision & { createdAt: string }>(`
    INSERT INTO networkDecisions
      (organizationId, createdAt, actorId, subjectId, decision, reason)
    VALUES (@organizationId, @createdAt, @actorId, @subjectId, @decision, @reason)`);

  return {
    organizations: (): Organization[] =>
      organizations.all().map((row) => ({ ...row, isTest: row.isTest === 1 })),
    addOrganization: (organization: Organization) =>
      addOrganization.run({ ...organization, isTest: Number(organization.isTest) }),
    /** One entry for each school that the organization has invited. */
    sharingsWith: (organizationId: string) => sharingsWith.all(organizationId),
    /** One entry for each organization that has invited the school. */
    sharingsBy: (schoolId: string) => sharingsBy.all(schoolId),
    saveSharing: (sharing: Sharing) => saveSharing.run(sharing),
    operatorsOf: (organizationId: string): OperatorAccess[] =>
      operatorsOf.all(organizationId).map((row) => ({ ...row, active: row.active === 1 })),
    saveOperator: (access: OperatorAccess) =>
      saveOperator.run({ ...access, active: Number(access.active) }),
    logDecision: (decision: Decision) =>
      logDecision.run({ ...decision, createdAt: new Date().toISOString() }),
  };
}
