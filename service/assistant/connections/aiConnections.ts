import { z } from "zod";
import {
  type AiConnectionsState,
  type AiProvider,
  aiProviders,
  isExternal,
  type ProviderTestResponse,
  summaryOf,
} from "../../../src/assistant/connections/aiConnections";
import { leadershipRoles } from "../../../src/core/school/roles";
import { isOwner } from "../../administration/isOwner";
import { clientOf } from "../../administration/platformRights";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { School } from "../../store/users";
import { aiChoicesOf, changeAiChoices } from "./aiChoices";
import { testCentral, testExternal } from "./testConnection";

/**
 * This server stands in for the platform's central AI service. Nobody has checked the quality of
 * its answers.
 */
export const localRouting = { local: { reachable: true, qualityAccepted: false } };

const model = z.string().trim().max(100);
const key = z.string().trim().min(20).max(500).optional();

const testInput = z.object({ provider: z.enum(aiProviders), model: model.optional(), key });
const settingsInput = z.object({
  provider: z.enum(aiProviders),
  model,
  key,
  removeKey: z.boolean(),
  activate: z.boolean(),
  confirmExternal: z.boolean(),
});
const enabledInput = z.object({ enabled: z.boolean(), confirmExternal: z.boolean().optional() });

/**
 * The AI provider of a school or learning space. Its leaders or owner choose it, and so can the
 * platform's operators.
 */
export const aiConnections: ApiModule = (api) => {
  api.get("/ai/connections", (call) => show(call, ownSpace(call)));
  api.post("/ai/connections/test", { history: false }, (call) => test(call, ownSpace(call)));
  api.put("/ai/connections", { history: inHistory("providers", "zmieniono") }, (call) =>
    save(call, ownSpace(call)),
  );
  api.patch("/ai/connections/:provider", { history: inHistory("providers", "zmieniono") }, (call) =>
    setEnabled(call, ownSpace(call), call.params.provider),
  );

  api.get("/platform/clients/:id/ai/connections", (call) => ({
    ...show(call, clientOf(call, call.params.id)),
    routing: localRouting,
  }));
  api.post("/platform/clients/:id/ai/connections/test", { history: false }, (call) =>
    test(call, clientOf(call, call.params.id)),
  );
  api.put(
    "/platform/clients/:id/ai/connections",
    { history: inHistory("providers", "zmieniono") },
    (call) => save(call, clientOf(call, call.params.id)),
  );
  api.patch(
    "/platform/clients/:id/ai/connections/:provider",
    { history: inHistory("providers", "zmieniono") },
    (call) => setEnabled(call, clientOf(call, call.params.id), call.params.provider),
  );
};

function ownSpace({ school, user }: Call): School {
  if (leadershipRoles.includes(user.role) || isOwner(school, user)) return school;
  throw Refusal.forbidden();
}

function show(call: Call, space: School): AiConnectionsState {
  const { active, connections, lastTests } = aiChoicesOf(call.store, space.id);
  const items = aiProviders.map((provider) => {
    const noConnection = { hasKey: false, model: "", updatedAt: "" };
    const own = (isExternal(provider) && connections[provider]) || noConnection;
    const lastTest = lastTests[provider];
    return {
      ...own,
      provider,
      enabled: provider === active,
      lastTest: lastTest ? { ...lastTest, message: call.translate(lastTest.message) } : null,
    };
  });
  // Those that were never used are missing.
  return {
    coreConfigured: true,
    items: items.filter(({ enabled, updatedAt, lastTest }) => enabled || updatedAt || lastTest),
  };
}

function test(call: Call, space: School): ProviderTestResponse {
  const { provider, ...typed } = call.read(testInput);
  const { connections, lastTests } = aiChoicesOf(call.store, space.id);
  const own = isExternal(provider) ? connections[provider] : undefined;
  const model = typed.model ?? own?.model ?? "";
  const result = isExternal(provider)
    ? testExternal(Boolean(typed.key || own?.hasKey), model)
    : testCentral();
  const savedConfiguration = !typed.key && model === (own?.model ?? "");
  const response = { result, savedConfiguration, stored: savedConfiguration };
  if (savedConfiguration) {
    const tests = { ...lastTests, [provider]: summaryOf(response) };
    changeAiChoices(call.store, space.id, { lastTests: tests });
  }
  return { ...response, result: { ...result, message: call.translate(result.message) } };
}

function save(call: Call, space: School): void {
  const { provider, model, key, removeKey, activate, confirmExternal } = call.read(settingsInput);
  const { active, connections } = aiChoicesOf(call.store, space.id);
  checkKeyChange(key, removeKey);
  if (isExternal(provider)) {
    const hasKey = Boolean(key) || (!removeKey && connections[provider]?.hasKey === true);
    if (provider === active && !activate) checkComplete(hasKey, model);
    const own = { hasKey, model, updatedAt: new Date().toISOString() };
    changeAiChoices(call.store, space.id, { connections: { ...connections, [provider]: own } });
  }
  if (activate) activateProvider(call, space, provider, confirmExternal);
  else call.reloadScreens();
}

function setEnabled(call: Call, space: School, name: string): void {
  const provider = aiProviders.find((one) => one === name);
  if (!provider) throw Refusal.notFound();
  const { enabled, confirmExternal = false } = call.read(enabledInput);
  if (enabled) {
    activateProvider(call, space, provider, confirmExternal);
    return;
  }
  const { active } = aiChoicesOf(call.store, space.id);
  if (active === provider) changeAiChoices(call.store, space.id, { active: undefined });
  call.reloadScreens();
}

function activateProvider(
  call: Call,
  space: School,
  provider: AiProvider,
  isConfirmed: boolean,
): void {
  if (isExternal(provider)) {
    const { hasKey = false, model = "" } =
      aiChoicesOf(call.store, space.id).connections[provider] ?? {};
    checkComplete(hasKey, model);
    if (!isConfirmed) {
      throw new Refusal(
        400,
        "Potwierdź zewnętrzne przetwarzanie i koszty, aby włączyć tego dostawcę.",
        "CONFIRMATION_REQUIRED",
      );
    }
  }
  changeAiChoices(call.store, space.id, { active: provider });
  call.reloadScreens();
}

export function checkKeyChange(key: string | undefined, removeKey: boolean): void {
  if (!key || !removeKey) return;
  throw Refusal.field("key", "Wpisz nowy klucz albo usuń zapisany: jedno z dwojga.");
}

/** An enabled provider needs a key and a model. */
function checkComplete(hasKey: boolean, model: string): void {
  if (hasKey && model) return;
  throw new Refusal(
    409,
    "Włączony dostawca potrzebuje klucza i modelu. Uzupełnij je albo najpierw go wyłącz.",
    "NOT_CONFIGURED",
  );
}
