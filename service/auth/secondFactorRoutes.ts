import { z } from "zod";
import type { AuthenticatorSetup } from "../../src/sign-in/signInRequests";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import { Guesses } from "./guesses";
import { acceptedStep, enrolmentPicture, newCodeSecret } from "./oneTimeCode";

const codeInput = z.object({ code: z.string().max(20) });

/** The one-time codes that complete a sign-in. */
export const secondFactorRoutes: ApiModule = (api) => {
  const guesses = new Guesses();

  api.post("/auth/mfa/setup", { access: "pending" }, (call): AuthenticatorSetup => {
    const { store, session, user, school } = call;
    // A password alone must not be enough to put another phone in place of the owner's.
    if (user.mfaSecret) {
      throw new Refusal(
        409,
        "To konto ma już aplikację uwierzytelniającą. Wpisz kod, który pokazuje.",
        "MFA_ENROLLED",
      );
    }
    // The same secret again after a lost answer: the phone may already have read it.
    const secret = session.mfaSecret || newCodeSecret();
    store.sessions.save({ ...session, mfaSecret: secret });
    return { qr: enrolmentPicture(secret, school.code, user.email || user.name), secret };
  });

  api.post("/auth/mfa/verify", { access: "pending" }, (call) => {
    const { store, session, user } = call;
    const { code } = call.read(codeInput);
    const secret = user.mfaSecret || session.mfaSecret;
    if (!secret) {
      throw new Refusal(400, "Najpierw skonfiguruj aplikację uwierzytelniającą.", "MFA_SETUP");
    }
    let step: number | undefined;
    const right = guesses.check(user.id, () => {
      step = acceptedStep(secret, code.replace(/\s/g, ""), user.mfaStep);
      return step !== undefined;
    });
    if (!right || step === undefined) {
      throw new Refusal(
        400,
        "Kod jest nieprawidłowy lub został już użyty. Wpisz aktualny kod z aplikacji.",
        "WRONG_CODE",
      );
    }
    store.people.saveUser({ ...user, mfaSecret: secret, mfaStep: step });
    store.sessions.save({ ...session, mfaPending: false, mfaSecret: "" });
  });
};
