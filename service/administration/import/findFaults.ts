import type { Store } from "../../store/openStore";
import type { School, StoredClass, User } from "../../store/users";
import { emailAddress, personName } from "../accountRules";
import { isSameName } from "../isSameName";
import type { ListedPupil } from "./listedPupils";

type Person = "pupil" | "parent";

interface Fault {
  reason: string;
  /** The number of the other line that the reason mentions. */
  otherLine?: number;
}

const sentences = {
  pupil: {
    role: "STUDENT",
    noName: "Brakuje imienia i nazwiska ucznia",
    noEmail: "Brakuje adresu e-mail ucznia",
    badEmail: "Adres e-mail ucznia jest niepełny",
    emailInOtherLine: (line: number) => `Adres ucznia ma już inna osoba w wierszu ${line}`,
    emailOfOtherAccount: (name: string) => `Adres ucznia ma już w szkole inne konto: ${name}`,
    disabledAccount: "Konto ucznia jest wyłączone",
  },
  parent: {
    role: "PARENT",
    noName: "Brakuje imienia i nazwiska opiekuna",
    noEmail: "Brakuje adresu e-mail opiekuna",
    badEmail: "Adres e-mail opiekuna jest niepełny",
    emailInOtherLine: (line: number) => `Adres opiekuna ma już inna osoba w wierszu ${line}`,
    emailOfOtherAccount: (name: string) => `Adres opiekuna ma już w szkole inne konto: ${name}`,
    disabledAccount: "Konto opiekuna jest wyłączone",
  },
} as const;

/** Finds a class of the current year by the name in the list. */
export const classNamed = ({ people }: Store, school: School, name: string) =>
  people
    .classesOf(school.id)
    .find((one) => one.year === school.settings.year && isSameName(one.name, name));

/**
 * Returns the reasons why pupils can't be imported, by line number. It never guesses what a line
 * means, since a stranger could then see a child's data.
 */
export function findFaults(
  store: Store,
  school: School,
  pupils: readonly ListedPupil[],
): Map<number, Fault[]> {
  const { people } = store;
  const classIds = people.classIdsByUser(school.id);
  const emailOwners = new Map<string, { who: Person; name: string; line: number }>();
  const firstLines = new Map<string, ListedPupil>();

  return new Map(pupils.map((pupil) => [pupil.line, faultsOf(pupil)]));

  function faultsOf(pupil: ListedPupil): Fault[] {
    const { cellCount, name, email, parentName, parentEmail } = pupil;
    if (cellCount !== 5) return [{ reason: `Liczba kolumn w wierszu to ${cellCount}, a nie 5` }];
    const texts = [name, email, pupil.className, parentName, parentEmail];
    if (texts.some((text) => /[\uFFFD\p{Cc}]/u.test(text))) {
      return [{ reason: "Wiersz ma nieczytelne znaki: zapisz plik w kodowaniu UTF-8" }];
    }
    const hasParent = parentName !== "" || parentEmail !== "";
    return [
      ...faultsOfPerson("pupil", name, email, pupil.line),
      ...faultsOfClass(pupil),
      ...(hasParent ? faultsOfPerson("parent", parentName, parentEmail, pupil.line) : []),
    ];
  }

  function faultsOfPerson(who: Person, name: string, email: string, line: number): Fault[] {
    const reasons = sentences[who];
    const faults = personName.safeParse(name).success ? [] : [{ reason: reasons.noName }];
    if (!email) return [...faults, { reason: reasons.noEmail }];
    if (!emailAddress.safeParse(email).success) return [...faults, { reason: reasons.badEmail }];

    const address = email.toLowerCase();
    const owner = emailOwners.get(address);
    if (!owner) emailOwners.set(address, { who, name, line });
    else if (owner.who !== who || !isSameName(owner.name, name)) {
      return [...faults, { reason: reasons.emailInOtherLine(owner.line), otherLine: owner.line }];
    }
    const known = people.userByEmail(school.id, email);
    if (!known) return faults;
    if (known.role !== reasons.role || !isSameName(known.name, name)) {
      return [...faults, { reason: reasons.emailOfOtherAccount(known.name) }];
    }
    return known.active ? faults : [...faults, { reason: reasons.disabledAccount }];
  }

  /** A pupil has only one class in a year. Their further lines are only for further parents. */
  function faultsOfClass(pupil: ListedPupil): Fault[] {
    const { name, className, email, parentEmail } = pupil;
    if (!className) return [{ reason: "Brakuje klasy" }];
    const schoolClass = classNamed(store, school, className);
    if (!schoolClass) return [{ reason: `Klasy ${className} nie ma w tym roku szkolnym` }];

    const key = email.toLowerCase();
    const first = firstLines.get(key);
    if (key && !first) firstLines.set(key, pupil);
    if (first && isSameName(first.name, name)) {
      const otherLine = first.line;
      if (!isSameName(first.className, className)) {
        return [{ reason: `Uczeń ma inną klasę w wierszu ${otherLine}`, otherLine }];
      }
      if (!parentEmail || first.parentEmail.toLowerCase() === parentEmail.toLowerCase()) {
        return [{ reason: `Ten uczeń jest już w wierszu ${otherLine}`, otherLine }];
      }
    }
    const other = otherClassOf(people.userByEmail(school.id, email), schoolClass);
    return other ? [{ reason: `Uczeń jest już w klasie ${other.name}` }] : [];
  }

  function otherClassOf(pupil: User | undefined, { id, year }: StoredClass) {
    const own = classIds.get(pupil?.id ?? "") ?? [];
    if (own.includes(id)) return undefined;
    return own.map((one) => people.schoolClass(one)).find((one) => one?.year === year);
  }
}
