import { z } from "zod";
import {
  type AiSchoolConfig,
  type ClientAiPolicy,
  outputTokenLimits,
} from "../../../src/assistant/connections/aiConfig";
import { optionalText, requiredText } from "../../../src/core/school/fieldRules";
import { leadershipRoles } from "../../../src/core/school/roles";
import { clientOf } from "../../administration/platformRights";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import { aiChoicesOf, changeAiChoices } from "./aiChoices";
import { checkKeyChange } from "./aiConnections";

/**
 * The settings that a school's leaders can change. The client sends the others, too, but saving
 * them could undo a change by the platform's operators.
 */
const schoolSettings = z.object({
  maxOutputTokens: z.number().int().min(outputTokenLimits.min).max(outputTokenLimits.max),
  policyVersion: requiredText(80),
  minorProcessingApproved: z.boolean(),
});

const policyInput = z.object({
  enabled: z.boolean(),
  // An old kind of key, which no AI request uses. Only `hasKey` is stored.
  key: z.string().max(500).optional(),
  removeKey: z.boolean(),
  settings: schoolSettings.extend({
    voice: z.boolean(),
    vision: z.boolean(),
    model: requiredText(100),
    transcriptionModel: optionalText(100),
    speechModel: optionalText(100),
  }),
});

/** AI settings of a school or learning space that apply to every provider. */
export const aiPolicy: ApiModule = (api) => {
  api.get("/ai/config", (call): AiSchoolConfig => {
    call.allow(leadershipRoles);
    return { settings: aiChoicesOf(call.store, call.school.id).policy.settings };
  });

  api.put("/ai/config", { history: inHistory("providers", "zmieniono") }, (call) => {
    call.allow(leadershipRoles);
    const { settings } = call.read(z.object({ settings: schoolSettings }));
    const { policy } = aiChoicesOf(call.store, call.school.id);
    const changed = { ...policy, settings: { ...policy.settings, ...settings } };
    changeAiChoices(call.store, call.school.id, { policy: changed });
    call.reloadScreens();
  });

  api.get("/platform/clients/:id/ai", (call): ClientAiPolicy => {
    const client = clientOf(call, call.params.id);
    return aiChoicesOf(call.store, client.id).policy;
  });

  api.put("/platform/clients/:id/ai", { history: inHistory("providers", "zmieniono") }, (call) => {
    const client = clientOf(call, call.params.id);
    const { enabled, key, removeKey, settings } = call.read(policyInput);
    checkKeyChange(key, removeKey);
    const { policy } = aiChoicesOf(call.store, client.id);
    const changed = {
      enabled,
      hasKey: !removeKey && (Boolean(key) || policy.hasKey),
      settings: { ...policy.settings, ...settings },
    };
    changeAiChoices(call.store, client.id, { policy: changed });
    call.reloadScreens();
  });
};
