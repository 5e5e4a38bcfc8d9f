import type { AccountType, SchoolClass, SchoolSettings } from "../../src/core/school/bootstrap";
import type { Role } from "../../src/core/school/roles";
import type { CachedRead } from "./cacheUntilChanged";
import type { SchoolDatabase } from "./openDatabase";
import { authenticatorSecrets, type Vault } from "./vault";

/** A school, or the learning space of a teacher or family outside any school. */
export interface School {
  id: string;
  code: string;
  name: string;
  accountType: AccountType;
  isTest: boolean;
  version: number;
  settings: SchoolSettings;
}

/** Other data and choices of a user. Modules add their own keys. */
interface UserProfile {
  avatar?: string;
  /** "ALL" for the platform's owner. Other operators only manage test schools. */
  platformScope?: string;
  /** Only for pupils. It decides which AI features they may use. */
  birthYear?: number;
  [key: string]: unknown;
}

export interface User {
  id: string;
  schoolId: string;
  role: Role;
  name: string;
  /** Can be empty, for example if a pupil signs in with a PIN. */
  email: string;
  passwordHash: string;
  pinHash: string;
  active: boolean;
  mfaRequired: boolean;
  /** Empty until the user has confirmed an authenticator. */
  mfaSecret: string;
  /** The time step of the last accepted code, so that no code is accepted twice. */
  mfaStep: number;
  createdAt: string;
  profile: UserProfile;
}

export type StoredClass = Required<SchoolClass> & { schoolId: string };

type SchoolRow = Omit<School, "isTest" | "settings"> & { isTest: number; settings: string };
type UserRow = Omit<User, "active" | "mfaRequired" | "profile"> & {
  active: number;
  mfaRequired: number;
  profile: string;
};

/** Schools, their users and classes. */
export function userStore(database: SchoolDatabase, cached: CachedRead, vault: Vault) {
  const { toColumn, fromColumn } = authenticatorSecrets(vault);
  const schoolById = database.prepare<[string], SchoolRow>("SELECT * FROM schools WHERE id = ?");
  const schoolByCode = database.prepare<[string], SchoolRow>(
    "SELECT * FROM schools WHERE code = ?",
  );
  const allSchools = database.prepare<[], SchoolRow>("SELECT * FROM schools ORDER BY rowid");
  const saveSchool = database.prepare<SchoolRow>(`
    INSERT INTO schools (id, code, name, accountType, isTest, version, settings)
    VALUES (@id, @code, @name, @accountType, @isTest, @version, @settings)
    ON CONFLICT (id) DO UPDATE SET code = @code, name = @name, version = @version,
      settings = @settings`);
  const userById = database.prepare<[string], UserRow>("SELECT * FROM users WHERE id = ?");
  const userByEmail = database.prepare<[string, string], UserRow>(
    // Without the last condition, SQLite can't use the index, which leaves out empty addresses.
    "SELECT * FROM users WHERE schoolId = ? AND email = ? AND email <> ''",
  );
  const usersOfSchool = database.prepare<[string], UserRow>(
    "SELECT * FROM users WHERE schoolId = ? ORDER BY rowid",
  );
  const saveUser = database.prepare<UserRow>(`
    INSERT INTO users (id, schoolId, role, name, email, passwordHash, pinHash, active, mfaRequired,
      mfaSecret, mfaStep, createdAt, profile)
    VALUES (@id, @schoolId, @role, @name, @email, @passwordHash, @pinHash, @active, @mfaRequired,
      @mfaSecret, @mfaStep, @createdAt, @profile)
    ON CONFLICT (id) DO UPDATE SET role = @role, name = @name, email = @email,
      passwordHash = @passwordHash, pinHash = @pinHash, active = @active,
      mfaRequired = @mfaRequired, mfaSecret = @mfaSecret, mfaStep = @mfaStep, profile = @profile`);
  const classById = database.prepare<[string], StoredClass>("SELECT * FROM classes WHERE id = ?");
  // The first class in this order is one of the current year, if there is any.
  const byYear = `
    classes.year = (SELECT settings ->> 'year' FROM schools WHERE id = schoolId) DESC,
    classes.year DESC, grade, name`;
  const classesOfSchool = database.prepare<[string], StoredClass>(
    `SELECT * FROM classes WHERE schoolId = ? ORDER BY ${byYear}`,
  );
  const saveClass = database.prepare<StoredClass>(`
    INSERT INTO classes (id, schoolId, name, grade, teacherId, year)
    VALUES (@id, @schoolId, @name, @grade, @teacherId, @year)
    ON CONFLICT (id) DO UPDATE SET name = @name, grade = @grade, teacherId = @teacherId,
      year = @year`);
  const membershipsOfSchool = database.prepare<[string], { classId: string; userId: string }>(`
    SELECT classId, userId FROM memberships JOIN classes ON classes.id = classId
    WHERE schoolId = ? ORDER BY ${byYear}`);
  const joinClass = database.prepare<[string, string]>(
    "INSERT OR IGNORE INTO memberships (classId, userId) VALUES (?, ?)",
  );
  const leaveClass = database.prepare<[string, string]>(
    "DELETE FROM memberships WHERE classId = ? AND userId = ?",
  );
  const leaveClasses = database.prepare<[string]>("DELETE FROM memberships WHERE userId = ?");
  const childrenOf = database.prepare<[string], { childId: string }>(
    "SELECT childId FROM guardians WHERE parentId = ?",
  );
  const guardiansOf = database.prepare<[string], { parentId: string }>(
    "SELECT parentId FROM guardians WHERE childId = ?",
  );
  const addGuardian = database.prepare<[string, string]>(
    "INSERT OR IGNORE INTO guardians (parentId, childId) VALUES (?, ?)",
  );
  const deleteGuardianships = database.prepare<[string]>(
    "DELETE FROM guardians WHERE parentId = ?",
  );

  const readUser = (row: UserRow): User => ({
    ...row,
    mfaSecret: fromColumn(row.mfaSecret),
    active: row.active === 1,
    mfaRequired: row.mfaRequired === 1,
    profile: JSON.parse(row.profile),
  });

  return {
    schools: (): School[] => allSchools.all().map(readSchool),
    school: (id: string) => readFound(schoolById.get(id)),
    schoolByCode: (code: string) => readFound(schoolByCode.get(code.trim())),
    saveSchool(school: School) {
      const settings = JSON.stringify(school.settings);
      saveSchool.run({ ...school, isTest: Number(school.isTest), settings });
    },

    user(id: string): User | undefined {
      const row = userById.get(id);
      return row && readUser(row);
    },
    /** Returns "" if no user has this id. */
    nameOf: (id: string): string => userById.get(id)?.name ?? "",
    userByEmail(schoolId: string, email: string): User | undefined {
      const row = email.trim() ? userByEmail.get(schoolId, email.trim()) : undefined;
      return row && readUser(row);
    },
    usersOf: (schoolId: string): readonly User[] =>
      cached(["users"], `users ${schoolId}`, () => usersOfSchool.all(schoolId).map(readUser)),
    saveUser(user: User) {
      saveUser.run({
        ...user,
        mfaSecret: toColumn(user.mfaSecret),
        active: Number(user.active),
        mfaRequired: Number(user.mfaRequired),
        profile: JSON.stringify(user.profile),
      });
    },

    schoolClass: (id: string) => classById.get(id),
    classesOf: (schoolId: string): readonly StoredClass[] =>
      cached(["schools", "classes"], `classes ${schoolId}`, () => classesOfSchool.all(schoolId)),
    saveClass: (entry: StoredClass) => saveClass.run(entry),
    /** Returns the class ids of each user of the school, pupils and staff alike. */
    classIdsByUser: (schoolId: string): ReadonlyMap<string, string[]> =>
      cached(["schools", "classes", "memberships"], `class ids ${schoolId}`, () => {
        const byUser = new Map<string, string[]>();
        for (const { classId, userId } of membershipsOfSchool.all(schoolId)) {
          const classIds = byUser.get(userId);
          if (classIds) classIds.push(classId);
          else byUser.set(userId, [classId]);
        }
        return byUser;
      }),
    joinClass: (classId: string, userId: string) => joinClass.run(classId, userId),
    leaveClass: (classId: string, userId: string) => leaveClass.run(classId, userId),
    /** Makes the user a member of exactly these classes. */
    setClasses(userId: string, classIds: readonly string[]) {
      leaveClasses.run(userId);
      for (const classId of classIds) joinClass.run(classId, userId);
    },

    childrenOf: (parentId: string) => childrenOf.all(parentId).map(({ childId }) => childId),
    guardiansOf: (childId: string) => guardiansOf.all(childId).map(({ parentId }) => parentId),
    addGuardian: (parentId: string, childId: string) => addGuardian.run(parentId, childId),
    /** Makes the user the guardian of exactly these children. */
    setChildren(parentId: string, childIds: readonly string[]) {
      deleteGuardianships.run(parentId);
      for (const childId of childIds) addGuardian.run(parentId, childId);
    },
  };
}

const readFound = (row: SchoolRow | undefined) => row && readSchool(row);

const readSchool = (row: SchoolRow): School => ({
  ...row,
  isTest: row.isTest === 1,
  settings: JSON.parse(row.settings),
});
