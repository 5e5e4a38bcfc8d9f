import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { visibleTo } from "../../rights";
import { type ClubDocument, clubsIn } from "./clubStore";
import { canManage, maySee } from "./showClub";

/** Returns the club in the path. Responds with 404 if the user may not see it. */
export function findClub(call: Call<"id">): ClubDocument {
  const { store, school, user, params } = call;
  const club = clubsIn(store).find(school.id, params.id);
  if (!club || !maySee(call, visibleTo(store, user), club)) throw Refusal.notFound();
  return club;
}

export function findManagedClub(call: Call<"id">): ClubDocument {
  const club = findClub(call);
  if (!canManage(call, club)) throw Refusal.forbidden();
  return club;
}
