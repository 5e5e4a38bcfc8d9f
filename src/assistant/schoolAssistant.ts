import { apiJson, apiOrigin, authHeaders } from "../core/api/client";
import { signInLost } from "../core/api/signInGuard";
import { currentLocale } from "../core/locale/locale";
import { isNativeApp } from "../core/phone/platform";
import { createAssistantClient } from "./protocol/assistantClient";

/** Whether the school lets the user talk to the assistant, and why not. */
export interface AssistantAccess {
  enabled: boolean;
  allowed: boolean;
  message?: string;
}

export const loadAssistantAccess = () => apiJson<AssistantAccess>("/assistant/access");

export const assistantEndpoint = `${apiOrigin}/api/ai-assistant`;

/** Talks to the assistant as the signed-in user. */
export const openSchoolAssistant = () =>
  createAssistantClient({
    endpoint: assistantEndpoint,
    // Why something is refused is said in the language of the page.
    headers: async () => ({ ...(await authHeaders()), "Accept-Language": currentLocale() }),
    credentials: isNativeApp ? "omit" : "include",
    async fetch(input, options) {
      const response = await fetch(input, options);
      if (response.status === 401) signInLost();
      return response;
    },
  });
