import { randomInt } from "node:crypto";
import { z } from "zod";
import {
  accountLimits,
  isSchoolRole,
  type PupilLoginCard,
  type SchoolAccount,
  schoolRoles,
} from "../../src/administration/accounts/schoolAccount";
import { uuidString } from "../../src/core/school/fieldRules";
import { leadershipRoles } from "../../src/core/school/roles";
import { surname } from "../../src/core/text/personName";
import { polishOrder } from "../../src/core/text/polishOrder";
import { pinKey, secretGuesses } from "../auth/guesses";
import { hashTyped } from "../auth/hashTyped";
import { hashSecretAsync } from "../auth/secrets";
import { qrPicture } from "../files/qrPicture";
import { inHistory } from "../history";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { publicOrigin } from "../publicOrigin";
import { bySurname } from "../rights";
import type { User } from "../store/users";
import { checkBirthYear, emailAddress, newPassword, personName } from "./accountRules";
import { addMember, findJustAdded } from "./addMember";
import { checkNotLastLeader } from "./checkNotLastLeader";
import { disableAccounts } from "./deletion/deletionStore";

const accountInput = z.strictObject({
  name: personName,
  classIds: z.array(uuidString).max(1000),
  childIds: z.array(uuidString).max(1000),
  birthYear: z.number().int().min(accountLimits.firstBirthYear).nullable(),
});
const newInput = accountInput.extend({
  email: emailAddress,
  password: newPassword,
  role: z.enum(schoolRoles),
});
const changeInput = accountInput.extend({ active: z.boolean() });

type AccountInput = z.output<typeof accountInput>;

/** The accounts of a school, which only its leaders manage. */
export const accounts: ApiModule = (api) => {
  api.get("/users", (call) => {
    call.allow(leadershipRoles);
    return { items: listAccounts(call) };
  });

  const addUser = { history: inHistory("users", "dodano"), before: hashTyped("password") };
  api.post("/users", addUser, (call, passwordHash) => {
    call.allow(leadershipRoles);
    const { email, password, role, ...input } = call.read(newInput);
    const member = { schoolId: call.school.id, name: input.name, email, role };
    // If the response was lost, a repeated request finds the account that the first one created.
    const user =
      findJustAdded(call.store, member, password) ??
      addMember(call.store, { ...member, passwordHash });
    saveAccount(call, user, input);
    return { id: user.id };
  });

  api.patch("/users/:id", { history: inHistory("users", "zmieniono") }, (call) => {
    const user = findAccount(call);
    const { active, ...input } = call.read(changeInput);
    if (!active) {
      checkNotLastLeader(call.store, user);
      disableAccounts(call.store, [user]);
    }
    saveAccount(call, { ...user, name: input.name, active }, input);
  });

  api.post(
    "/users/:id/pin",
    { history: inHistory("users", "wydano nowy PIN"), before: makePin },
    (call, { pin, pinHash }): PupilLoginCard => {
      const pupil = findAccount(call);
      if (pupil.role !== "STUDENT") {
        throw new Refusal(409, "Kartę logowania dostają tylko uczniowie.", "NOT_A_PUPIL");
      }
      if (!pupil.active) {
        throw new Refusal(
          409,
          "To konto jest wyłączone, więc karta by nie działała. Najpierw je włącz.",
          "INACTIVE",
        );
      }
      call.store.people.saveUser({ ...pupil, pinHash });
      // Sign out everyone who used the old PIN.
      call.store.sessions.endAll(pupil.id);
      secretGuesses(call.store).forget(pinKey(pupil.id));
      const query = new URLSearchParams({ school: call.school.code, student: pupil.id });
      const path = `/logowanie?${query}`;
      // The client accepts only codes with the public address.
      return { pin, url: call.origin + path, qr: qrPicture(publicOrigin + path) };
    },
  );
};

async function makePin() {
  const pin = String(randomInt(100_000_000)).padStart(8, "0");
  return { pin, pinHash: await hashSecretAsync(pin) };
}

/** Sorted by surname. Adults come before pupils with the same surname. */
function listAccounts({ store, school }: Call): SchoolAccount[] {
  const { people } = store;
  const classIds = people.classIdsByUser(school.id);
  const isPupil = ({ role }: User) => Number(role === "STUDENT");
  return [...people.usersOf(school.id)]
    .sort(
      (one, other) =>
        polishOrder(surname(one.name), surname(other.name)) ||
        isPupil(one) - isPupil(other) ||
        bySurname(one, other),
    )
    .map(({ id, name, email, role, active, profile }) => ({
      id,
      name,
      email,
      role,
      active,
      classIds: classIds.get(id) ?? [],
      birthYear: profile.birthYear ?? null,
      ...(role === "PARENT" && { childIds: people.childrenOf(id) }),
    }));
}

/** Returns an account that the user may manage as a school leader. */
function findAccount(call: Call<"id">): User {
  call.allow(leadershipRoles);
  const user = call.store.people.user(call.params.id);
  if (user?.schoolId !== call.school.id) throw Refusal.notFound();
  if (!isSchoolRole(user.role)) {
    throw Refusal.forbidden("Tym kontem nie zarządza szkoła.");
  }
  return user;
}

function saveAccount(call: Call, user: User, { classIds, childIds, birthYear }: AccountInput) {
  const { people } = call.store;
  const schoolClassIds = new Set(people.classesOf(call.school.id).map(({ id }) => id));
  if (!classIds.every((id) => schoolClassIds.has(id))) {
    throw Refusal.field("classIds", "Wybierz klasy z listy.");
  }
  const isPupil = (id: string) => {
    const child = people.user(id);
    return child?.schoolId === call.school.id && child.role === "STUDENT";
  };
  if (!childIds.every(isPupil)) throw Refusal.field("childIds", "Wybierz uczniów z listy.");
  if (birthYear) checkBirthYear(birthYear);
  const year = user.role === "STUDENT" && birthYear ? birthYear : undefined;
  people.saveUser({ ...user, profile: { ...user.profile, birthYear: year } });
  people.setClasses(user.id, classIds);
  people.setChildren(user.id, user.role === "PARENT" ? childIds : []);
  call.reloadScreens();
}
