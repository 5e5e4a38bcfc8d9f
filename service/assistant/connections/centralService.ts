import type { ProviderTestResponse } from "../../../src/assistant/connections/aiConnections";
import { summaryOf } from "../../../src/assistant/connections/aiConnections";
import type {
  CentralServiceStatus,
  SafetyGate,
} from "../../../src/assistant/connections/centralService";
import { checkPlatformOwner } from "../../administration/platformRights";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { aiChoicesOf, changeAiChoices } from "./aiChoices";
import { testCentral } from "./testConnection";

/**
 * What is switched on or approved in the AI service. The platform's operators see this, but can't
 * change it.
 */
const gates: readonly SafetyGate[] = [
  {
    id: "server",
    state: "OPEN",
    label: "Rozmowy tekstowe",
    detail: "Odpowiada lokalna usługa szkoły, bez modelu AI.",
  },
  {
    id: "quality",
    state: "REQUIRED",
    label: "Jakość odpowiedzi",
    detail: "Odpowiedzi są przykładowe i nikt ich nie odebrał.",
  },
  {
    id: "cloud",
    state: "NOT_OFFERED",
    label: "Przetwarzanie w chmurze",
    detail: "Rozmowy nie opuszczają tego komputera.",
  },
];

/** The status of the connection to the central AI service, for which this server stands in. */
export const centralService: ApiModule = (api) => {
  api.get("/platform/ai/tavenor", (call): CentralServiceStatus => {
    checkPlatformOwner(call);
    const { lastTests } = aiChoicesOf(call.store, call.school.id);
    const lastTest = lastTests.core && {
      ...lastTests.core,
      message: call.translate(lastTests.core.message),
    };
    return {
      server: {
        maskedOrigin: "http://127.•.•.1",
        managedDefault: true,
        kind: "loopback",
        keyConfigured: true,
        tenantConfigured: true,
        globalEnabled: true,
        contract: "local-1",
      },
      assistantWidget: { configured: true },
      usage: countChoices(call),
      gates: gates.map(({ id, state, label, detail }) => ({
        id,
        state,
        label: call.translate(label),
        detail: call.translate(detail),
      })),
      lastTest: lastTest ?? null,
    };
  });

  api.post("/platform/ai/tavenor/test", { history: false }, (call): ProviderTestResponse => {
    checkPlatformOwner(call);
    const result = testCentral();
    const response = { result, savedConfiguration: true, stored: true };
    const { lastTests } = aiChoicesOf(call.store, call.school.id);
    const tests = { ...lastTests, core: summaryOf(response) };
    changeAiChoices(call.store, call.school.id, { lastTests: tests });
    return { ...response, result: { ...result, message: call.translate(result.message) } };
  });
};

function countChoices({ store }: Call): CentralServiceStatus["usage"] {
  const counts = { core: 0, claude: 0, openai: 0, none: 0 };
  for (const { id } of store.people.schools()) {
    const { active } = aiChoicesOf(store, id);
    // Count only spaces that have made a choice.
    if (active) counts[active]++;
  }
  return counts;
}
