import { z } from "zod";
import {
  type AgePolicy,
  agePolicyRulesSchema,
  aiAgeBands,
  type SavedAgePolicy,
} from "../../src/administration/settings/agePolicy/agePolicy";
import { leadershipRoles } from "../../src/core/school/roles";
import { inHistory } from "../history";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";

/** How many versions the history shows. */
const MAX_VERSIONS = 30;

const policiesIn = ({ store }: Call) =>
  store.collection<Omit<SavedAgePolicy, "createdAt">>("aiAgePolicies");

/** Until the school saves its own rules, only the minimum age in its settings applies. */
const defaultPolicy: AgePolicy = {
  version: 0,
  rules: aiAgeBands.map(({ id: band }) => ({ band, tutor: true, voice: true, vision: true })),
};

export function agePolicyOf(call: Call): AgePolicy {
  const { version, rules } = policiesIn(call).list(call.school.id)[0]?.data ?? defaultPolicy;
  return { version, rules };
}

const policyInput = z.object({ version: z.number().int(), rules: agePolicyRulesSchema });

/** Which pupils may use which AI features. Every saved version is kept. */
export const agePolicies: ApiModule = (api) => {
  api.get("/ai/age-policy", (call): AgePolicy => {
    call.allow(leadershipRoles);
    return agePolicyOf(call);
  });

  api.get("/ai/age-policy/history", (call): { items: SavedAgePolicy[] } => {
    call.allow(leadershipRoles);
    const versions = policiesIn(call).list(call.school.id).slice(0, MAX_VERSIONS);
    return { items: versions.map(({ createdAt, data }) => ({ ...data, createdAt })) };
  });

  api.put(
    "/ai/age-policy",
    { history: inHistory("settings", "zmieniono") },
    (call): { policy: AgePolicy; savedVersion: number } => {
      call.allow(leadershipRoles);
      const { version, rules } = call.read(policyInput);
      if (version !== agePolicyOf(call).version) {
        throw new Refusal(
          409,
          "Ktoś zapisał nowe zasady w międzyczasie. Wczytaj zapisane zasady i zmień je ponownie.",
          "CONFLICT",
        );
      }
      const policy = { version: version + 1, rules };
      policiesIn(call).add(call.school.id, call.user.id, { ...policy, actor: call.user.name });
      return { policy, savedVersion: policy.version };
    },
  );
};
