import { randomUUID } from "node:crypto";
import { z } from "zod";
import {
  type NetworkOverview,
  networkRoles,
  type Organization,
  type OrganizationDetail,
} from "../../../src/administration/networks/networks";
import { requiredText, uuidString } from "../../../src/core/school/fieldRules";
import { leadershipRoles } from "../../../src/core/school/roles";
import { hashTyped } from "../../auth/hashTyped";
import { userIdsWithRoles } from "../../communication/noticeRecipients";
import { deliver } from "../../communication/notify";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import type { User } from "../../store/users";
import { emailAddress, newPassword } from "../accountRules";
import { addMember } from "../addMember";
import {
  checkMayCreate,
  findOrganization,
  managedOrganization,
  mayManageNetworks,
  organizationsOf,
  schoolsFor,
} from "./networkRights";
import { networksIn } from "./networkStore";
import { sharedFigures } from "./sharedFigures";

const reason = z.string().trim().min(10).max(1000);
const acknowledge = z.literal(true);

const organizationInput = z.object({
  name: z.string().trim().min(2).max(200),
  isTest: z.boolean(),
});
const invitationInput = z.object({ schoolId: uuidString, reason });
const decisionInput = z.object({
  version: z.number().int(),
  status: z.enum(["ACTIVE", "REVOKED"]),
  reason,
  acknowledge,
});
const newOperatorInput = z.object({
  schoolId: uuidString,
  name: requiredText(150).min(2),
  email: emailAddress,
  password: newPassword,
  reason,
  acknowledge,
});
const accessInput = z.object({ version: z.number().int(), active: z.boolean(), reason });

/**
 * Organizations that see the figures of several schools. Each school decides whether it shares
 * them. An organization's operators are the users who may see them.
 */
export const schoolNetworks: ApiModule = (api) => {
  api.get("/organizations", showOverview);

  api.get("/organizations/:id", (call): OrganizationDetail => {
    call.allow(networkRoles);
    return showOrganization(call, findOrganization(call, call.params.id));
  });

  api.post("/organizations", { history: inHistory("organizations", "dodano") }, (call) => {
    if (!mayManageNetworks(call)) throw Refusal.forbidden();
    const organization = { id: randomUUID(), ...call.read(organizationInput) };
    checkMayCreate(call, organization.isTest);
    networksIn(call.store).addOrganization(organization);
    return { id: organization.id };
  });

  api.post(
    "/organizations/:id/schools",
    { history: inHistory("organizations", "zaproszono szkołę") },
    (call) => {
      const networks = networksIn(call.store);
      const organization = managedOrganization(call, call.params.id);
      const { schoolId, reason } = call.read(invitationInput);
      checkSchool(call, organization, schoolId);
      call.changedSchoolId = schoolId;
      if (networks.sharingsWith(organization.id).some((sharing) => sharing.schoolId === schoolId)) {
        throw Refusal.field("schoolId", "Ta szkoła ma już zaproszenie do tej organizacji.");
      }
      const organizationId = organization.id;
      networks.saveSharing({ organizationId, schoolId, status: "PENDING", reason, version: 1 });
      logDecision(call, organizationId, schoolId, "PENDING", reason);
      const notice = {
        to: userIdsWithRoles(leadershipRoles, call.store, { schoolId }),
        title: "Zaproszenie do sieci szkół",
        body: organization.name,
        link: "/app/organizations",
        category: "school",
      } as const;
      call.reloadScreens(deliver(call.store, schoolId, notice));
    },
  );

  api.post(
    "/organizations/:id/school-decision",
    { history: inHistory("organizations", "zapisano decyzję szkoły") },
    (call) => {
      call.allow(leadershipRoles);
      const { store, school, params } = call;
      const { version, status, reason } = call.read(decisionInput);
      const sharing = networksIn(store)
        .sharingsBy(school.id)
        .find(({ organizationId }) => organizationId === params.id);
      if (!sharing) throw Refusal.notFound();
      if (sharing.version !== version) throw Refusal.stale();
      networksIn(store).saveSharing({ ...sharing, status, version: version + 1 });
      logDecision(call, params.id, school.id, status, reason);
    },
  );

  api.post(
    "/organizations/:id/operator-accounts",
    {
      history: inHistory("organizations", "utworzono konto operatora"),
      before: hashTyped("password"),
    },
    (call, passwordHash) => {
      const organization = managedOrganization(call, call.params.id);
      const { schoolId, name, email, reason } = call.read(newOperatorInput);
      checkSchool(call, organization, schoolId);
      const user = addMember(call.store, {
        schoolId,
        role: "DISTRICT_ADMIN",
        name,
        email,
        passwordHash,
      });
      setAccess(call, organization, user.id, { version: 0, active: true, reason });
    },
  );

  api.put(
    "/organizations/:id/operators/:userId",
    { history: inHistory("organizations", "zmieniono") },
    (call) => {
      const organization = managedOrganization(call, call.params.id);
      const { userId } = call.params;
      const operators = networksIn(call.store).operatorsOf(organization.id);
      const isKnown = [
        ...operatorAccounts(call, organization).map(({ id }) => id),
        // Include disabled accounts, so that their access can be removed.
        ...operators.map((access) => access.userId),
      ].includes(userId);
      if (!isKnown) throw Refusal.notFound();
      setAccess(call, organization, userId, call.read(accessInput));
    },
  );
};

function showOverview(call: Call): NetworkOverview {
  call.allow(networkRoles);
  const { store, school, user } = call;
  const networks = networksIn(store);
  const names = new Map(networks.organizations().map(({ id, name }) => [id, name]));
  const sharings = leadershipRoles.includes(user.role) ? networks.sharingsBy(school.id) : [];
  return {
    items: organizationsOf(call),
    invitations: sharings.map(({ organizationId, reason, status, version }) => ({
      organizationId,
      name: names.get(organizationId) ?? "",
      reason,
      status,
      version,
    })),
    canManage: mayManageNetworks(call),
  };
}

function showOrganization(call: Call, organization: Organization): OrganizationDetail {
  const { store } = call;
  const networks = networksIn(store);
  const schools = networks.sharingsWith(organization.id).flatMap(({ schoolId, status }) => {
    const school = store.people.school(schoolId);
    if (!school) return [];
    const { id, name, code } = school;
    return { id, name, code, status, ...(status === "ACTIVE" && sharedFigures(store, school)) };
  });
  // Only users who manage the organization may see who else has access, and which other schools
  // exist.
  if (!mayManageNetworks(call)) {
    return { organization, schools, operators: [], availableSchools: [], availableOperators: [] };
  }
  return {
    organization,
    schools,
    operators: networks.operatorsOf(organization.id).flatMap(({ userId, active, version }) => {
      const user = store.people.user(userId);
      return user ? { id: userId, name: user.name, email: user.email, active, version } : [];
    }),
    availableSchools: schoolsFor(call, organization).map(({ id, name, code }) => ({
      id,
      name,
      code,
    })),
    availableOperators: operatorAccounts(call, organization).map(({ id, name, schoolId }) => ({
      id,
      name,
      schoolName: schoolName(store, schoolId),
    })),
  };
}

const schoolName = ({ people }: Store, id: string) => people.school(id)?.name ?? "";

/** The accounts of school authorities, from all schools that the organization may invite. */
const operatorAccounts = (call: Call, organization: Organization): User[] =>
  schoolsFor(call, organization)
    .flatMap(({ id }) => call.store.people.usersOf(id))
    .filter(({ role, active }) => active && role === "DISTRICT_ADMIN");

function checkSchool(call: Call, organization: Organization, schoolId: string): void {
  if (schoolsFor(call, organization).some(({ id }) => id === schoolId)) return;
  throw Refusal.field("schoolId", "Wybierz szkołę z listy.");
}

function setAccess(
  call: Call,
  { id: organizationId }: Organization,
  userId: string,
  { version, active, reason }: z.output<typeof accessInput>,
): void {
  const networks = networksIn(call.store);
  const earlier = networks.operatorsOf(organizationId).find((access) => access.userId === userId);
  if ((earlier?.version ?? 0) !== version) throw Refusal.stale();
  networks.saveOperator({ organizationId, userId, active, version: version + 1 });
  call.changedSchoolId = call.store.people.user(userId)?.schoolId;
  logDecision(call, organizationId, userId, active ? "ACCESS" : "NO_ACCESS", reason);
}

function logDecision(
  { store, user }: Call,
  organizationId: string,
  subjectId: string,
  decision: string,
  reason: string,
): void {
  networksIn(store).logDecision({ organizationId, actorId: user.id, subjectId, decision, reason });
}
