import { z } from "zod";
import type { AccountDeletionRequest } from "../../../src/administration/deletion/accountDeletion";
import { optionalText } from "../../../src/core/school/fieldRules";
import { deliver } from "../../communication/notify";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import type { User } from "../../store/users";
import { checkNotLastLeader } from "../checkNotLastLeader";
import { clientsFor } from "../platformRights";
import { decidesAs } from "./deciders";
import { type Deletion, deletionsIn, disableAccounts } from "./deletionStore";

const decisionInput = z.object({
  decision: z.enum(["APPROVE", "REJECT"]),
  version: z.number().int(),
  note: optionalText(1000),
});

interface DeletionRequest {
  deletion: Deletion;
  requester: User;
}

/** Requests of users to delete their account, for those who decide about them. */
export const deletionRequests: ApiModule = (api) => {
  api.get("/account-deletion/requests", (call): { items: AccountDeletionRequest[] } => ({
    items: requestsFor(call).map(({ deletion: { id, version, createdAt, data }, requester }) => ({
      id,
      version,
      name: requester.name,
      role: requester.role,
      email: requester.email,
      status: data.status,
      requestedAt: createdAt,
      reason: data.reason,
      subscriptionAcknowledged: data.subscriptionAcknowledged,
      decidedAt: data.decidedAt,
      decisionNote: data.decisionNote,
    })),
  }));

  api.post(
    "/account-deletion/requests/:id/decision",
    { history: inHistory("users", "zapisano decyzję") },
    (call) => {
      const { store, params } = call;
      const requests = requestsFor(call);
      const { decision, version, note } = call.read(decisionInput);
      const found = requests.find(({ deletion }) => deletion.id === params.id);
      if (!found) throw Refusal.notFound();
      const { deletion, requester } = found;
      call.changedSchoolId = requester.schoolId;
      if (version !== deletion.version || deletion.data.status !== "PENDING_SCHOOL") {
        throw Refusal.stale();
      }
      const isRejected = decision === "REJECT";
      if (isRejected && !note) throw Refusal.field("note", "Uzupełnij uzasadnienie.");
      if (!isRejected) checkNotLastLeader(store, requester);
      deletionsIn(store).update(requester.schoolId, deletion, {
        ...deletion.data,
        status: isRejected ? "REJECTED" : "DEACTIVATED",
        decidedAt: new Date().toISOString(),
        decisionNote: note,
        disabled: isRejected ? [] : disableAccounts(store, [requester]),
      });
      if (isRejected) {
        const notice = {
          to: [requester.id],
          title: "Wniosek o usunięcie konta odrzucony",
          body: note,
          link: "/app/profile",
          category: "school",
        } as const;
        call.reloadScreens(deliver(store, requester.schoolId, notice));
        return {
          message: call.translate("Wniosek został odrzucony, a osoba dostała powiadomienie."),
        };
      }
      // Reload the leaders' lists of accounts: saving a form opened from an outdated list would
      // enable the account again.
      call.reloadScreens();
      if (requester.email) {
        call.mail(requester.email, "Twoje konto w VovazEzozer zostało wyłączone", [
          "Dzień dobry!",
          "Twój wniosek o usunięcie konta został przyjęty. Konto jest wyłączone.",
        ]);
      }
      return { message: call.translate("Konto zostało wyłączone.") };
    },
  );
};

/**
 * The requests that the user can decide about, newest first. Nobody can decide about their own
 * request.
 */
function requestsFor(call: Call): DeletionRequest[] {
  const { store, school, user } = call;
  const decider = decidesAs(school, user);
  if (!decider) throw Refusal.forbidden();
  const schools = decider === "PLATFORM" ? clientsFor(call) : [school];
  return schools
    .flatMap(({ id }) => deletionsIn(store).list(id))
    .flatMap((deletion) => {
      const requester = store.people.user(deletion.ownerId);
      const mayDecide = deletion.data.routedTo === decider && deletion.ownerId !== user.id;
      return requester && mayDecide ? [{ deletion, requester }] : [];
    })
    .sort((one, other) => other.deletion.createdAt.localeCompare(one.deletion.createdAt));
}
