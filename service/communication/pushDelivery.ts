import { z } from "zod";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";

const platform = z.enum(["android", "ios"]);
const registrationInput = z.strictObject({
  token: z.string().min(1).max(4096),
  platform,
  appBuild: z.number().int().optional(),
  resume: z.boolean().optional(),
});

/** No message leaves this machine for a phone, and each address says so plainly. */
export const pushDelivery: ApiModule = (api) => {
  api.get("/push/status", () => ({ configured: false }));

  api.post("/push/register", { history: false }, (call) => {
    call.read(registrationInput);
    return { linked: false };
  });

  api.post("/push/probes", { history: false }, (call) => {
    call.read(z.strictObject({ platform }));
    return {
      state: "REJECTED",
      message: call.say(
        "Ta szkoła działa na Twoim komputerze i nie wysyła powiadomień na telefon.",
      ),
    };
  });

  // No test was ever accepted, so there is none to ask for or to confirm.
  api.get("/push/probes/:id", () => {
    throw Refusal.notFound();
  });
  api.post("/push/probes/:id/confirm", { history: false }, () => {
    throw Refusal.notFound();
  });
};
