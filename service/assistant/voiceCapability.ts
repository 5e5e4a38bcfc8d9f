import type { VoicePermission } from "../../src/assistant/voice/voiceCapability";
import type { ApiModule } from "../http/api";
import { reasonAgainst } from "./allowedAi";

/** Whether the user may control the app by voice. The recording never leaves the phone. */
export const voiceCapability: ApiModule = (api) => {
  api.get("/voice/capability", (call): VoicePermission => {
    const against = reasonAgainst(call, "voice");
    if (against) return { allowed: false, reason: call.translate(against) };
    if (call.http.req.header("X-VovazEzozer-Native")) return { allowed: true };
    // A browser also has the permission, but voice control needs the phone app.
    const reason = call.translate("Głos działa w aplikacji na telefonie. Tutaj wpisz polecenie.");
    return { allowed: true, reason };
  });
};
