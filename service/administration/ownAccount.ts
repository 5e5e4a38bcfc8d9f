import { z } from "zod";
import type { SignInSession } from "../../src/administration/profile/accountRequests";
import { profileAvatarChoices } from "../../src/administration/profile/profileAvatarChoices";
import { warsawDateTime } from "../../src/core/time/dates";
import { confirmPassword } from "../auth/confirmPassword";
import { hashSecret } from "../auth/secrets";
import type { ApiModule } from "../http/api";
import { Refusal } from "../http/refusal";
import { deleteSessionCookies } from "../http/signIn";

const passwordInput = z.object({
  current: z.string().max(500),
  password: z.string().min(12).max(200),
});
const avatarInput = z.object({ avatar: z.enum(profileAvatarChoices.map(({ id }) => id)) });

/** Changes that users make to their own account. */
export const ownAccount: ApiModule = (api) => {
  api.patch("/profile", { history: false }, (call) => {
    const { avatar } = call.read(avatarInput);
    call.store.people.saveUser({ ...call.user, profile: { ...call.user.profile, avatar } });
  });

  api.post("/auth/password", { history: false }, (call) => {
    const { store, user, session } = call;
    const { current, password } = call.read(passwordInput);
    if (!user.passwordHash) {
      throw new Refusal(
        409,
        "Na to konto wchodzisz kodem PIN. Nowy PIN wyda Ci szkoła.",
        "NO_PASSWORD",
      );
    }
    // Accept the new password, too: an earlier try may have saved it although its response was
    // lost.
    confirmPassword(call, [current, password]);
    store.people.saveUser({ ...user, passwordHash: hashSecret(password) });
    // Sign out everyone who used the old password, and disable the links in old mails.
    store.sessions.endAll(user.id, session.id);
    store.sessions.dropLinks(user.id);
  });

  api.get("/auth/sessions", ({ store, user }): { items: SignInSession[] } => ({
    items: store.sessions.of(user.id).map(({ id, device, createdAt }) => ({
      id,
      device,
      created_at: warsawDateTime(new Date(createdAt)),
    })),
  }));

  api.delete("/auth/sessions/:id", { history: false }, (call) => {
    const { store, user, session, params } = call;
    if (!store.sessions.of(user.id).some(({ id }) => id === params.id)) throw Refusal.notFound();
    store.sessions.end(params.id);
    if (params.id === session.id) deleteSessionCookies(call.http);
  });
};
