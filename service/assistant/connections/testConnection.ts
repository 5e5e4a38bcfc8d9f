import type {
  CentralServiceProfile,
  ProviderTestResponse,
} from "../../../src/assistant/connections/aiConnections";

type Result = ProviderTestResponse["result"];

/** The test's result if the model's name contains the word. With any other name it succeeds. */
const outcomes: readonly [word: string, status: string][] = [
  ["denied", "UNAUTHORIZED"],
  ["unknown", "MODEL_NOT_FOUND"],
  ["limited", "RATE_LIMITED"],
  ["offline", "NETWORK"],
  ["slow", "TIMEOUT"],
  ["garbled", "INVALID_RESPONSE"],
  ["broken", "PROVIDER_ERROR"],
];

const answeredHere = "Odpowiedziała lokalna usługa szkoły. Nic nie zostało wysłane do dostawcy.";
const nothingToTest = "Do testu potrzebny jest klucz i model.";

const localProfile: CentralServiceProfile = {
  component: "VovazEzozer",
  version: "1.0",
  contract: "local-1",
  mode: "local",
  profileVersion: "1",
  healthQualityAccepted: false,
  qualityAccepted: false,
  readiness: { status: "ready" },
  text: true,
  structuredOutputs: true,
  audio: true,
  cloud: false,
};

/** Simulates the test of an external provider, since this server can't call one. */
export function testExternal(hasKey: boolean, model: string): Result {
  const isComplete = hasKey && model !== "";
  const name = model.toLowerCase();
  const status = isComplete
    ? (outcomes.find(([word]) => name.includes(word))?.[1] ?? "OK")
    : "NOT_CONFIGURED";
  const ok = status === "OK";
  return {
    testedAt: new Date().toISOString(),
    status,
    ok,
    model: model || null,
    message: isComplete ? answeredHere : nothingToTest,
    core: null,
    ...(ok && { modelInfo: { id: model } }),
  };
}

/** Simulates the test of the platform's central AI service. It always succeeds. */
export const testCentral = (): Result => ({
  testedAt: new Date().toISOString(),
  status: "OK",
  ok: true,
  model: null,
  message: answeredHere,
  core: localProfile,
});
