import { z } from "zod";
import type { SignInSession } from "../../src/administration/profile/accountRequests";
import { profileAvatarChoices } from "../../src/administration/profile/profileAvatarChoices";
import { warsawDateTime } from "../../src/core/time/dates";
import { knowsPassword, wrongPassword } from "../auth/knowsPassword";
import { hashSecretAsync } from "../auth/secrets";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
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

  const change = { history: false, before: checkPasswords } as const;
  api.post("/auth/password", change, (call, { isRight, passwordHash }) => {
    const { store, user, session } = call;
    if (!user.passwordHash) {
      throw new Refusal(
        409,
        "Na to konto wchodzisz kodem PIN. Nowy PIN wyda Ci szkoła.",
        "NO_PASSWORD",
      );
    }
    if (!isRight) throw wrongPassword();
    store.people.saveUser({ ...user, passwordHash });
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

async function checkPasswords(call: Call) {
  const { current, password } = call.read(passwordInput);
  // Accept the new password, too: an earlier try may have saved it although its response was lost.
  const isRight = await knowsPassword(call, [current, password]);
  return { isRight, passwordHash: isRight ? await hashSecretAsync(password) : "" };
}
