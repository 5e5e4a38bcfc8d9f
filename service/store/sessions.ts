import { Listeners } from "../../src/core/Listeners";
import type { SchoolDatabase } from "./openDatabase";
import { sha256 } from "./sha256";
import { authenticatorSecrets, type Vault } from "./vault";

export interface Session {
  id: string;
  /** Only a hash of the token is stored, so nobody can sign in with what the database contains. */
  tokenHash: string;
  userId: string;
  device: string;
  mfaPending: boolean;
  /**
   * The authenticator secret that the user has been shown in this session, but has not confirmed
   * yet.
   */
  mfaSecret: string;
  createdAt: string;
  expiresAt: string;
}

export type LinkPurpose = "reset" | "magic";

interface OneTimeLink {
  tokenHash: string;
  /** Empty if the link was requested for an account that does not exist. */
  userId: string;
  purpose: LinkPurpose;
  expiresAt: string;
}

type SessionRow = Omit<Session, "mfaPending"> & { mfaPending: number };

/** Sessions, and the one-time links for signing in or resetting a password. */
export function sessionStore(database: SchoolDatabase, vault: Vault) {
  const { toColumn, fromColumn } = authenticatorSecrets(vault);
  const byToken = database.prepare<[string, string], SessionRow>(
    "SELECT * FROM sessions WHERE tokenHash = ? AND expiresAt > ?",
  );
  const ofUser = database.prepare<[string, string], SessionRow>(
    "SELECT * FROM sessions WHERE userId = ? AND expiresAt > ? ORDER BY createdAt DESC",
  );
  const save = database.prepare<SessionRow>(`
    INSERT INTO sessions (id, tokenHash, userId, device, mfaPending, mfaSecret, createdAt, expiresAt)
    VALUES (@id, @tokenHash, @userId, @device, @mfaPending, @mfaSecret, @createdAt, @expiresAt)
    ON CONFLICT (id) DO UPDATE SET mfaPending = @mfaPending, mfaSecret = @mfaSecret`);
  const remove = database.prepare<[string]>("DELETE FROM sessions WHERE id = ?");
  const removeOfUser = database.prepare<[string, string]>(
    "DELETE FROM sessions WHERE userId = ? AND id <> ?",
  );
  const addLink = database.prepare<OneTimeLink>(`
    INSERT INTO links (tokenHash, userId, purpose, expiresAt)
    VALUES (@tokenHash, @userId, @purpose, @expiresAt)`);
  const takeLink = database.prepare<[string, string], OneTimeLink>(
    "DELETE FROM links WHERE tokenHash = ? AND expiresAt > ? RETURNING *",
  );
  const dropLinks = database.prepare<[string]>("DELETE FROM links WHERE userId = ?");
  const expireSessions = database.prepare<[string]>("DELETE FROM sessions WHERE expiresAt <= ?");
  const expireLinks = database.prepare<[string]>("DELETE FROM links WHERE expiresAt <= ?");

  const now = () => new Date().toISOString();
  const endListeners = new Listeners();
  const notifyEnd = () => {
    // Wait until the transaction is over, since the listeners check whether their session still
    // exists.
    queueMicrotask(endListeners.notify);
  };
  const read = (row: SessionRow): Session => ({
    ...row,
    mfaPending: row.mfaPending === 1,
    mfaSecret: fromColumn(row.mfaSecret),
  });

  return {
    find(token: string): Session | undefined {
      const row = byToken.get(sha256(token), now());
      return row && read(row);
    },
    of: (userId: string): Session[] => ofUser.all(userId, now()).map(read),
    save: (session: Session) =>
      save.run({
        ...session,
        mfaPending: Number(session.mfaPending),
        mfaSecret: toColumn(session.mfaSecret),
      }),
    end(id: string) {
      remove.run(id);
      notifyEnd();
    },
    endAll(userId: string, exceptId = "") {
      removeOfUser.run(userId, exceptId);
      notifyEnd();
    },
    /** Adds a listener that is called after sessions have ended. */
    onEnd: endListeners.listen,

    addLink: (link: OneTimeLink) => addLink.run(link),
    /** Returns a link and deletes it, since it works only once. */
    takeLink: (token: string) => takeLink.get(sha256(token), now()),
    dropLinks: (userId: string) => dropLinks.run(userId),

    removeExpired() {
      expireSessions.run(now());
      expireLinks.run(now());
    },
  };
}
