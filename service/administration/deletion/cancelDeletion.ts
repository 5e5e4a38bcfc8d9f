import { z } from "zod";
import { checkPassword, unchangedUser } from "../../auth/checkSecret";
import { confirmSecondFactor } from "../../auth/confirmSecondFactor";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { Store } from "../../store/openStore";
import { sha256 } from "../../store/sha256";
import type { User } from "../../store/users";
import { type Deletion, deletionsIn, latestDeletion } from "./deletionStore";

const tokenInput = z.object({ token: z.string().max(500) });
const accountInput = z.object({
  schoolCode: z.string().max(30),
  email: z.string().max(254),
  password: z.string().max(200),
  otp: z.string().max(20).optional(),
});

/** Restores a disabled learning space for its owner. */
export const cancelDeletion: ApiModule = (api) => {
  api.post("/public/account-deletion/cancel-token", { history: false, access: "open" }, (call) => {
    const { store } = call;
    const found = deletionsIn(store).findAnywhere(sha256(call.read(tokenInput).token));
    const owner = found && store.people.user(found.ownerId);
    // The link of an earlier deletion must not cancel a later one.
    const isLatest = owner && latestDeletion(store, owner)?.id === found.id;
    if (!isLatest || !canBeRestored(found)) {
      throw new Refusal(
        400,
        "Ten link już nie działa: minął termin albo konto usunięto ponownie.",
        "DEAD_LINK",
      );
    }
    return restore(call, owner, found);
  });

  const cancel = {
    history: false,
    access: "open",
    // The deletion has disabled the account.
    before: (call: Call) => checkPassword(call.store, call.read(accountInput), true),
  } as const;
  api.post("/public/account-deletion/cancel", cancel, (call, checked) => {
    const { store } = call;
    const { otp } = call.read(accountInput);
    const user = unchangedUser(store, checked);
    if (!user) {
      throw new Refusal(403, "Nieprawidłowy kod, e-mail lub hasło.", "WRONG_PASSWORD");
    }
    const latest = latestDeletion(store, user);
    if (!latest || !canBeRestored(latest)) {
      throw new Refusal(409, "To konto nie ma zaplanowanego usunięcia.", "NOT_SCHEDULED");
    }
    // A one-time code can't be used again, so don't ask for one if the deletion is already
    // cancelled.
    if (latest.data.status === "SCHEDULED") confirmSecondFactor(store, user, otp);
    return restore(call, user, latest);
  });
};

/**
 * Whether there is still time to restore the space. A space that is already restored counts too,
 * since the response may have been lost.
 */
function canBeRestored({ data: { status, eraseAfter } }: Deletion): boolean {
  const isInTime = eraseAfter > new Date().toISOString();
  return isInTime && (status === "SCHEDULED" || status === "CANCELLED");
}

function restore(call: Call, owner: User, deletion: Deletion): { message: string } {
  const { store } = call;
  if (deletion.data.status === "SCHEDULED") {
    enableAccounts(store, deletion.data.disabled);
    const decidedAt = new Date().toISOString();
    deletionsIn(store).update(owner.schoolId, deletion, {
      ...deletion.data,
      status: "CANCELLED",
      decidedAt,
    });
  }
  const code = store.people.school(owner.schoolId)?.code ?? "";
  return {
    message: call.translate(`Konto znów działa i nic nie zostało usunięte. Kod logowania: ${code}`),
  };
}

function enableAccounts({ people }: Store, userIds: readonly string[]): void {
  for (const id of userIds) {
    const user = people.user(id);
    if (user) people.saveUser({ ...user, active: true });
  }
}
