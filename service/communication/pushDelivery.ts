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

/** This server can't send push notifications, and each endpoint says so. */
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
      message: call.translate(
        "Ta szkoła działa na Twoim komputerze i nie wysyła powiadomień na telefon.",
      ),
    };
  });

  // No test notification is ever sent, so there is none to read or confirm.
  api.get("/push/probes/:id", () => {
    throw Refusal.notFound();
  });
  api.post("/push/probes/:id/confirm", { history: false }, () => {
    throw Refusal.notFound();
  });
};
