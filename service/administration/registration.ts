import { randomBytes } from "node:crypto";
import { z } from "zod";
import { hashTyped } from "../auth/hashTyped";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import { emailAddress, newPassword, personName } from "./accountRules";
import { addMember } from "./addMember";
import { createSpace, ownerRoles } from "./createSpace";

const registrationInput = z.object({
  name: personName,
  email: emailAddress,
  password: newPassword,
  accountType: z.enum(["TEACHER", "FAMILY"]),
  terms: z.literal(true),
});
const tokenInput = z.object({ token: z.string().max(500).nullable() });

/** Registration of adults without a school, who get a learning space. */
export const registration: ApiModule = (api) => {
  const register = { history: false, access: "open", before: hashTyped("password") } as const;
  api.post("/public/register", register, (call, passwordHash) => {
    const { name, email, accountType } = call.read(registrationInput);
    const token = randomBytes(32).toString("base64url");
    call.store.registrations.add(token, { name, email, accountType, passwordHash });
    // Leave out the name: it may hold any text, and the address may be a stranger's.
    call.mailOnRequest(email, "Potwierdź swój adres w VovazEzozer", [
      "Dzień dobry!",
      "Ktoś zakłada na ten adres własną przestrzeń nauki w VovazEzozer. Jeśli to Ty, otwórz link i potwierdź adres:",
      call.link(`/potwierdz?token=${token}`),
      "Link działa przez dwa dni. Jeśli to nie Ty, zignoruj tę wiadomość: konto nie powstanie.",
    ]);
    return {
      message: call.translate(
        "Sprawdź pocztę: wysłaliśmy Ci link, którym potwierdzisz adres. Działa przez dwa dni.",
      ),
    };
  });

  api.post("/public/verify-email", { history: false, access: "open" }, (call) => {
    const { store } = call;
    const found = store.registrations.find(call.read(tokenInput).token ?? "");
    if (!found) {
      throw new Refusal(
        400,
        "Ten link wygasł lub jest niepełny. Otwórz go jeszcze raz z wiadomości albo zarejestruj się ponownie.",
        "DEAD_LINK",
      );
    }
    // Already confirmed. Return the code again: the first response may have been lost, and the user
    // can't sign in without the code.
    if (found.schoolCode) return { schoolCode: found.schoolCode };
    const { name, email, accountType, passwordHash, createdAt: termsAcceptedAt } = found;
    const { id: schoolId, code: schoolCode } = createSpace(store, { name, accountType });
    const role = ownerRoles[accountType];
    addMember(store, { schoolId, role, name, email, passwordHash, profile: { termsAcceptedAt } });
    store.registrations.confirm(found, schoolCode);
    call.mail(email, "Twój kod logowania do VovazEzozer", [
      `Twoja przestrzeń nauki jest gotowa. Kod logowania: ${schoolCode}`,
      "Tym samym kodem loguje się każdy, komu utworzysz w niej konto.",
      call.link(`/logowanie?school=${schoolCode}`),
    ]);
    return { schoolCode };
  });
};
