import { randomUUID } from "node:crypto";
import { z } from "zod";
import type { ImportPreview, ImportResult } from "../../../src/administration/import/pupilImport";
import { leadershipRoles } from "../../../src/core/school/roles";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { addMember } from "../addMember";
import { classNamed, findFaults } from "./findFaults";
import { type InitialAccess, initialAccess } from "./initialAccess";
import { type ListedPupil, listedPupils } from "./listedPupils";

/** How long after the preview a leader can import the list and get its passwords. */
const LIFETIME = 30 * 60_000;

const previewInput = z.strictObject({
  csv: z.string().max(2_000_000),
  delimiter: z.enum([";", ",", "\t"]),
});

/** A list without faults, and the passwords of its new users. */
interface Prepared {
  leaderId: string;
  pupils: readonly ListedPupil[];
  access: InitialAccess;
}

/**
 * Imports whole classes with their parents from a spreadsheet: first a preview, then everything at
 * once.
 */
export const pupilImport: ApiModule = (api) => {
  const prepared = new Map<string, Prepared>();

  api.post("/import/preview", { history: false, limit: 5_000_000 }, (call): ImportPreview => {
    call.allow(leadershipRoles);
    const { store, school, user } = call;
    const { csv, delimiter } = call.read(previewInput);
    const pupils = listedPupils(csv, delimiter);
    const faults = findFaults(store, school, pupils);
    const valid = [...faults.values()].every((found) => !found.length);
    const id = randomUUID();
    if (valid) {
      for (const [other, { leaderId, access }] of prepared) {
        // Keep imported lists, since the leader may need their passwords again.
        if (leaderId === user.id && !access.isSaved(store)) forget(other);
      }
      prepared.set(id, { leaderId: user.id, pupils, access: initialAccess(store, school, pupils) });
      setTimeout(() => forget(id), LIFETIME).unref();
    }
    return {
      id,
      count: countPupils(pupils),
      valid,
      items: pupils.map(({ line, name, email, className, parentEmail }) => ({
        line,
        name,
        email,
        class: className,
        parentEmail,
        errors: (faults.get(line) ?? []).map(({ reason }) => call.translate(reason)),
        otherLines: (faults.get(line) ?? []).map(({ otherLine }) => otherLine ?? null),
      })),
    };
  });

  function forget(id: string): void {
    prepared.get(id)?.access.stop();
    prepared.delete(id);
  }

  api.post(
    "/import/:id/commit",
    {
      // Wait until all passwords are hashed.
      before: async ({ params }) => prepared.get(params.id)?.access.ready,
      history: inHistory("imports", "zaimportowano dane"),
    },
    (call): ImportResult => {
      call.allow(leadershipRoles);
      const list = prepared.get(call.params.id);
      if (list?.leaderId !== call.user.id) {
        throw new Refusal(
          404,
          "Ten podgląd już wygasł. Sprawdź dane przed importem jeszcze raz.",
          "PREVIEW_GONE",
        );
      }
      if (!list.access.isSaved(call.store)) savePupils(call, list);
      return { count: countPupils(list.pupils), access: list.access.entries };
    },
  );
};

/** A pupil with two parents has two lines. */
const countPupils = (pupils: readonly ListedPupil[]) =>
  new Set(pupils.map(({ line, email }) => email.toLowerCase() || line)).size;

function savePupils(call: Call, { pupils, access }: Prepared): void {
  const { store, school } = call;
  const { people } = store;
  const faults = findFaults(store, school, pupils);
  // If a user got an account after the preview, their password in the list is wrong.
  const isOutdated = access.entries.some(({ email }) => people.userByEmail(school.id, email));
  if (isOutdated || [...faults.values()].some((found) => found.length)) {
    throw new Refusal(
      409,
      "Od sprawdzenia ktoś zmienił klasy lub konta szkoły. Sprawdź dane przed importem jeszcze raz.",
      "SCHOOL_CHANGED",
    );
  }
  const findOrAdd = (role: "STUDENT" | "PARENT", name: string, email: string) =>
    people.userByEmail(school.id, email) ??
    addMember(store, { schoolId: school.id, role, name, email, ...access.accountFor(email) });

  for (const { name, email, className, parentName, parentEmail } of pupils) {
    const pupil = findOrAdd("STUDENT", name, email);
    people.joinClass(classNamed(store, school, className)?.id ?? "", pupil.id);
    if (parentEmail) people.addGuardian(findOrAdd("PARENT", parentName, parentEmail).id, pupil.id);
  }
  call.reloadScreens();
}
