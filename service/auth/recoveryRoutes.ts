import { randomBytes } from "node:crypto";
import { z } from "zod";
import type { SignInResult } from "../../src/sign-in/signInRequests";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import type { Store } from "../store/openStore";
import type { LinkPurpose } from "../store/sessions";
import { sha256 } from "../store/sha256";
import type { User } from "../store/users";
import { secretGuesses } from "./guesses";
import { hashTyped } from "./hashTyped";
import { startSession } from "./startSession";

const LINK_LIFETIME = 60 * 60_000;

const resetInput = z.object({
  schoolCode: z.string().max(500),
  email: z.string().max(500),
});
const tokenInput = z.object({
  token: z.string().max(500),
  password: z.string().min(12).max(200).optional(),
});

/** Password reset, and signing in with a one-time link. */
export const recoveryRoutes: ApiModule = (api) => {
  api.post("/auth/request-reset", { history: false, access: "open" }, (call) => {
    const { schoolCode, email } = call.read(resetInput);
    const school = call.store.people.schoolByCode(schoolCode);
    const user = school && call.store.people.userByEmail(school.id, email);
    // Make a link even if there is no such account: neither the response nor its time may tell
    // whether the account exists.
    const link = call.link(makeLink(call.store, "reset", user));
    if (user?.active) {
      // Don't greet the user by name: the owner of a space can enter any text as a name, and so
      // send a message to a stranger.
      call.mailOnRequest(user.email, "Nowe hasło do VovazEzozer", [
        "Dzień dobry!",
        "Ktoś poprosił o nowe hasło do tego konta. Aby je ustawić, otwórz link:",
        link,
        "Link działa raz, przez godzinę. Jeśli to nie Ty, zignoruj tę wiadomość: hasło się nie zmieni.",
      ]);
    }
    return {
      message: call.translate(
        "Jeśli takie konto istnieje, wysłaliśmy na jego adres link ważny przez godzinę.",
      ),
    };
  });

  const consume = { history: false, access: "open", before: hashTyped("password") } as const;
  api.post("/auth/consume-token", consume, (call, passwordHash): SignInResult => {
    const { store } = call;
    const { token, password } = call.read(tokenInput);
    const link = store.sessions.takeLink(token);
    const user = link && store.people.user(link.userId);
    if (!link || !user?.active) throw password ? deadResetLink() : deadLink();
    // A "magic" link signs the user in without a password.
    if (link.purpose === "magic") return startSession(call, user);

    if (!password) throw new Refusal(400, "Podaj nowe hasło.", "PASSWORD_MISSING");
    const changed = { ...user, passwordHash };
    store.people.saveUser(changed);
    secretGuesses(store).forget(user.id);
    // Sign out everyone who used the old password.
    store.sessions.endAll(user.id);
    store.sessions.dropLinks(user.id);
    return startSession(call, changed);
  });
};

/** Makes a one-time link and returns its path on the client's recovery page. */
export function makeLink(store: Store, purpose: LinkPurpose, user?: User): string {
  const token = randomBytes(32).toString("base64url");
  const expiresAt = new Date(Date.now() + LINK_LIFETIME).toISOString();
  store.sessions.addLink({
    tokenHash: sha256(token),
    userId: user?.id ?? "",
    purpose,
    expiresAt,
  });
  return `/odzyskaj?token=${token}${purpose === "magic" ? "&purpose=magic" : ""}`;
}

/** The first try may have set the password although its response was lost. */
const deadResetLink = () =>
  new Refusal(
    400,
    "Ten link wygasł lub został już użyty. Jeśli przed chwilą ustawiono nowe hasło, zaloguj się nim. W innym razie poproś o nowy link na stronie logowania.",
    "DEAD_LINK",
  );

const deadLink = () =>
  new Refusal(
    400,
    "Ten link wygasł lub został już użyty. Poproś o nowy na stronie logowania.",
    "DEAD_LINK",
  );
