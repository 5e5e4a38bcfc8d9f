import type { AssistantAccess } from "../../src/assistant/schoolAssistant";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";

type AiUse = "ai" | "voice" | "vision";

const refusals: Record<AiUse, () => Refusal> = {
  ai: () =>
    new Refusal(
      403,
      "Szkoła wyłączyła asystenta AI. Pozostałe funkcje działają.",
      "ASSISTANT_DISABLED",
    ),
  voice: () => new Refusal(403, "Szkoła wyłączyła głos w rozmowach z AI.", "VOICE_DISABLED"),
  vision: () => new Refusal(403, "Szkoła wyłączyła analizę zdjęć przez AI.", "VISION_DISABLED"),
};

/** Whether the school has left this use of AI switched on. */
export const isAllowed = ({ school: { settings } }: Call, use: AiUse): boolean =>
  settings.aiEnabled !== false && settings[`${use}Enabled`] !== false;

/** Refuses what the school has switched off, for everybody there. */
export function checkAi(call: Call, use: AiUse = "ai"): void {
  if (!isAllowed(call, "ai")) throw refusals.ai();
  if (!isAllowed(call, use)) throw refusals[use]();
}

export function assistantAccess(call: Call): AssistantAccess {
  const allowed = isAllowed(call, "ai");
  return allowed
    ? { enabled: true, allowed }
    : { enabled: false, allowed, message: call.say(refusals.ai().message) };
}
