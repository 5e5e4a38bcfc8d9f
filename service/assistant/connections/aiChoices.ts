import type { ClientAiPolicy } from "../../../src/assistant/connections/aiConfig";
import { defaultAiSettings } from "../../../src/assistant/connections/aiConfig";
import type {
  AiProvider,
  ExternalAiProvider,
  ProviderTestSummary,
} from "../../../src/assistant/connections/aiConnections";
import type { Store } from "../../store/openStore";
import type { School } from "../../store/users";

interface Connection {
  /**
   * Only whether there is a key. The key itself is not stored, since this server would never use
   * it.
   */
  hasKey: boolean;
  model: string;
  updatedAt: string;
}

/** The AI settings of a school or learning space. */
interface AiChoices {
  /** Undefined means the central service. */
  active?: AiProvider;
  connections: Partial<Record<ExternalAiProvider, Connection>>;
  lastTests: Partial<Record<AiProvider, ProviderTestSummary>>;
  policy: ClientAiPolicy;
}

const choicesIn = (store: Store) => store.collection<AiChoices>("aiChoices");

export const aiChoicesOf = (store: Store, schoolId: string): AiChoices =>
  choicesIn(store).find(schoolId, schoolId)?.data ?? defaultChoices(store.people.school(schoolId));

function defaultChoices(school: School | undefined): AiChoices {
  // A real school must first confirm that AI may process its pupils' data.
  const minorProcessingApproved = school?.accountType !== "SCHOOL" || school.isTest;
  const settings = { ...defaultAiSettings, minorProcessingApproved };
  return { connections: {}, lastTests: {}, policy: { enabled: true, hasKey: false, settings } };
}

export function changeAiChoices(store: Store, schoolId: string, change: Partial<AiChoices>): void {
  const choices = choicesIn(store);
  const own = choices.find(schoolId, schoolId);
  if (own) choices.update(schoolId, own, { ...own.data, ...change });
  else choices.add(schoolId, "", { ...aiChoicesOf(store, schoolId), ...change }, schoolId);
}
