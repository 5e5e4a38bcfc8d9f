import { randomBytes } from "node:crypto";
import { z } from "zod";
import type {
  AccountDeletionState,
  DeletionResponse,
} from "../../../src/administration/deletion/accountDeletion";
import { optionalText } from "../../../src/core/school/fieldRules";
import { platformAdminRoles } from "../../../src/core/school/roles";
import { addDays, warsawMoment, warsawToday } from "../../../src/core/time/dates";
import { confirmSecondFactor } from "../../auth/confirmSecondFactor";
import { knowsPassword, wrongPassword } from "../../auth/knowsPassword";
import { deliver } from "../../communication/notify";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { deleteSessionCookies } from "../../http/signIn";
import { sha256 } from "../../store/sha256";
import { isLastLeader, lastLeaderMessage } from "../checkNotLastLeader";
import { hasRenewingPlan } from "../commerce/orders";
import { isOwner } from "../isOwner";
import { decidesAs, requiredDecider, usersWhoDecide } from "./deciders";
import { deletionsIn, disableAccounts, latestDeletion, newDeletion } from "./deletionStore";

const GRACE_DAYS = 14;

const deletionInput = z.object({
  password: z.string().max(200),
  confirm: z.literal(true),
  otp: z.string().max(20).optional(),
  reason: optionalText(1000),
  subscriptionAcknowledged: z.literal(true).optional(),
});
type DeletionInput = z.output<typeof deletionInput>;

/**
 * The owner of a learning space can delete it without approval. Other users can ask for the
 * deletion of their account.
 */
export const accountDeletion: ApiModule = (api) => {
  api.get("/account-deletion", describeState);

  api.post(
    "/account-deletion",
    {
      history: inHistory("users", "wniosek o usunięcie konta"),
      before: (call) => knowsPassword(call, [call.read(deletionInput).password], mayUsePin(call)),
    },
    (call, isRight): DeletionResponse => {
      const { store, user, school } = call;
      const input = call.read(deletionInput);
      const protectedReason = protectedReasonOf(call);
      if (protectedReason) throw new Refusal(409, protectedReason, "PROTECTED");
      if (hasRenewingPlan(store, user) && !input.subscriptionAcknowledged) {
        throw new Refusal(
          409,
          "Twój abonament wciąż się odnawia. Potwierdź, że odnawianie jest wyłączone albo je wyłączysz.",
          "SUBSCRIPTION_ACTIVE",
        );
      }
      if (!isRight) throw wrongPassword(mayUsePin(call));
      confirmSecondFactor(store, user, input.otp);
      return isOwner(school, user) ? disableSpace(call, input) : requestDeletion(call, input);
    },
  );

  api.delete(
    "/account-deletion",
    { history: inHistory("users", "wniosek o usunięcie konta") },
    (call) => {
      const { store, school, user } = call;
      const latest = latestDeletion(store, user);
      if (latest?.data.status === "PENDING_SCHOOL") {
        const decidedAt = new Date().toISOString();
        deletionsIn(store).update(school.id, latest, {
          ...latest.data,
          status: "CANCELLED",
          decidedAt,
        });
        const deciders = usersWhoDecide(store, school, latest.data.routedTo);
        call.reloadScreens(deciders.map(({ id }) => id));
      } else if (latest?.data.status !== "CANCELLED") {
        throw new Refusal(409, "Ten wniosek został już rozpatrzony. Odśwież stronę.", "DECIDED");
      }
      return { message: call.translate("Wniosek został wycofany. Twoje konto działa bez zmian.") };
    },
  );
};

const mayUsePin = ({ user }: Call) => user.pinHash !== "";

/** Why the account can't be deleted. Empty if it can. */
function protectedReasonOf({ store, user }: Call): string {
  if (platformAdminRoles.includes(user.role)) {
    return "To konto obsługuje platformę i nie można go usunąć z profilu.";
  }
  return isLastLeader(store, user) ? lastLeaderMessage : "";
}

function describeState(call: Call): AccountDeletionState {
  const { store, school, user } = call;
  const isPersonal = isOwner(school, user);
  const latest = latestDeletion(store, user);
  const protectedReason = protectedReasonOf(call);
  return {
    kind: isPersonal ? "PERSONAL" : "MANAGED",
    protected: protectedReason !== "",
    protectedReason: call.translate(protectedReason),
    graceDays: GRACE_DAYS,
    members: isPersonal ? membersOf(call).length - 1 : 0,
    routedTo: requiredDecider(school, user),
    pinAllowed: mayUsePin(call),
    requiresOtp: user.mfaSecret !== "",
    subscriptionActive: hasRenewingPlan(store, user),
    request: latest && {
      status: latest.data.status,
      requestedAt: latest.createdAt,
      routedTo: latest.data.routedTo,
      decisionNote: latest.data.decisionNote,
    },
    review: { allowed: decidesAs(school, user) !== undefined },
  };
}

const membersOf = ({ store, school }: Call) =>
  store.people.usersOf(school.id).filter(({ active }) => active);

/**
 * Disables the owner's whole learning space at once. A link in a mail restores it until it is
 * erased.
 */
function disableSpace(call: Call, input: DeletionInput): DeletionResponse {
  const { store, school, user } = call;
  const token = randomBytes(32).toString("base64url");
  // The mail names only the day, so the link must work until the end of that day.
  const eraseAfter = warsawMoment(`${addDays(warsawToday(), GRACE_DAYS)} 23:59`).toISOString();
  const deletion = {
    ...newDeletion("OWNER", input),
    status: "SCHEDULED",
    eraseAfter,
    disabled: disableAccounts(store, membersOf(call)),
  } as const;
  deletionsIn(store).add(school.id, user.id, deletion, sha256(token));
  call.mail(user.email, "Twoje konto w VovazEzozer zostało wyłączone", [
    "Dzień dobry!",
    `Konto i powiązane z nim konta są wyłączone. Dane osobowe usuniemy po ${call.formatDay(eraseAfter)}.`,
    "Jeśli zmienisz zdanie, do tego dnia przywrócisz wszystko tym linkiem:",
    call.link(`/usuwanie-konta?anuluj=${token}`),
  ]);
  deleteSessionCookies(call.http);
  return {
    status: "SCHEDULED",
    eraseAfter,
    emailSent: true,
    message: call.translate("Konto zostało wyłączone."),
  };
}

/** Asks the users who decide about the account, unless a request is already pending. */
function requestDeletion(call: Call, input: DeletionInput): DeletionResponse {
  const { store, school, user } = call;
  if (latestDeletion(store, user)?.data.status !== "PENDING_SCHOOL") {
    const decider = requiredDecider(school, user);
    const request = deletionsIn(store).add(school.id, user.id, newDeletion(decider, input));
    for (const { id, schoolId } of usersWhoDecide(store, school, decider)) {
      const notifiedIds = deliver(store, schoolId, {
        to: [id],
        title: "Wniosek o usunięcie konta",
        body: user.name,
        link: `/app/profile?open=${request.id}`,
        category: "school",
      });
      if (schoolId === school.id) call.reloadScreens(notifiedIds);
    }
  }
  return {
    status: "PENDING_SCHOOL",
    eraseAfter: "",
    emailSent: false,
    message: call.translate("Wniosek został wysłany. Do czasu decyzji konto działa bez zmian."),
  };
}
