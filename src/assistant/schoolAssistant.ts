import { apiJson, apiOrigin, authHeaders } from "../core/api/client";
import { reportSignedOut } from "../core/api/signInGuard";
import { currentLocale } from "../core/locale/locale";
import { isNativeApp } from "../core/phone/platform";
import { createAssistantClient } from "./protocol/assistantClient";

/** Whether the school allows the user to use the assistant, and if not, why. */
export interface AssistantAccess {
  enabled: boolean;
  allowed: boolean;
  message?: string;
}

export const loadAssistantAccess = () => apiJson<AssistantAccess>("/assistant/access");

export const assistantEndpoint = `${apiOrigin}/api/ai-assistant`;

/** The assistant's client with the signed-in user's session. */
export const openSchoolAssistant = () =>
  createAssistantClient({
    endpoint: assistantEndpoint,
    // The server explains refusals in the page's language.
    headers: async () => ({ ...(await authHeaders()), "Accept-Language": currentLocale() }),
    credentials: isNativeApp ? "omit" : "include",
    async fetch(input, options) {
      const response = await fetch(input, { ...options, cache: "no-store" });
      if (response.status === 401) reportSignedOut();
      return response;
    },
  });
