import { z } from "zod";
import type { AuthenticatorSetup } from "../../src/sign-in/signInRequests";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import { checkCode } from "./confirmSecondFactor";
import { authenticatorQr, newCodeSecret } from "./oneTimeCode";

const codeInput = z.object({ code: z.string().max(20) });

/** One-time codes as the second step of a sign-in. */
export const secondFactorRoutes: ApiModule = (api) => {
  api.post("/auth/mfa/setup", { history: false, access: "pending" }, (call): AuthenticatorSetup => {
    const { store, session, user, school } = call;
    // A password alone must not be enough to set up another phone.
    if (user.mfaSecret) {
      throw new Refusal(
        409,
        "To konto ma już aplikację uwierzytelniającą. Wpisz kod, który pokazuje.",
        "MFA_ENROLLED",
      );
    }
    // After a lost response, return the same secret again: the phone may have scanned it already.
    const secret = session.mfaSecret || newCodeSecret();
    store.sessions.save({ ...session, mfaSecret: secret });
    return { qr: authenticatorQr(secret, school.code, user.email || user.name), secret };
  });

  api.post("/auth/mfa/verify", { history: false, access: "pending" }, (call) => {
    const { store, session, user } = call;
    const { code } = call.read(codeInput);
    const secret = user.mfaSecret || session.mfaSecret;
    if (!secret) {
      throw new Refusal(400, "Najpierw skonfiguruj aplikację uwierzytelniającą.", "MFA_SETUP");
    }
    const mfaStep = checkCode(store, user, { code, secret, errorStatus: 400 });
    store.people.saveUser({ ...user, mfaSecret: secret, mfaStep });
    store.sessions.save({ ...session, mfaPending: false, mfaSecret: "" });
  });
};
