import type { Lead, LeadStatus } from "../../../src/business/lead";
import { Refusal } from "../../http/refusal";
import type { SchoolDatabase } from "../../store/openDatabase";
import type { Store } from "../../store/openStore";

/** A lead: a message to the platform's owner from a visitor of the public pages. */
interface StoredLead {
  id: string;
  reference: string;
  status: LeadStatus;
  version: number;
  createdAt: string;
  /** When the lead was closed. Empty while it is open. */
  closedAt: string;
  data: Lead;
}

interface StoredReply {
  id: string;
  leadId: string;
  authorId: string;
  message: string;
  createdAt: string;
}

type LeadRow = Omit<StoredLead, "data"> & { data: string };

const read = (row: LeadRow): StoredLead => ({ ...row, data: JSON.parse(row.data) });

/** The leads, and the platform owner's replies to them. */
export const leadsIn = (store: Store) => store.part(leadStore);

function leadStore(database: SchoolDatabase) {
  const all = database.prepare<[], LeadRow>(
    "SELECT * FROM leads ORDER BY status = 'NEW' DESC, createdAt DESC, rowid DESC",
  );
  const byId = database.prepare<[string], LeadRow>("SELECT * FROM leads WHERE id = ?");
  const add = database.prepare<LeadRow>(`
    INSERT INTO leads (id, reference, status, version, createdAt, closedAt, data)
    VALUES (@id, @reference, @status, @version, @createdAt, @closedAt, @data)`);
  const setStatus = database.prepare<Pick<StoredLead, "id" | "status" | "closedAt">>(`
    UPDATE leads SET status = @status, closedAt = @closedAt, version = version + 1,
      hasContract = hasContract OR (status = 'WON' AND @status = 'CLOSED')
    WHERE id = @id`);
  const countSince = database.prepare<[string], { count: number }>(
    "SELECT count(*) AS count FROM leads WHERE createdAt > ?",
  );
  const byReference = database.prepare<[string], { id: string }>(
    "SELECT id FROM leads WHERE reference = ?",
  );
  const deleteClosed = database.prepare<[string]>(
    "DELETE FROM leads WHERE closedAt <> '' AND closedAt < ? AND NOT hasContract",
  );
  const repliesTo = database.prepare<[string], StoredReply>(
    "SELECT * FROM leadReplies WHERE leadId = ? ORDER BY createdAt, rowid",
  );
  const addReply = database.prepare<StoredReply>(`
    INSERT INTO leadReplies (id, leadId, authorId, message, createdAt)
    VALUES (@id, @leadId, @authorId, @message, @createdAt)`);

  return {
    /** Leads with the status NEW come first. Within both groups, the newest comes first. */
    all: (): StoredLead[] => all.all().map(read),
    find(id: string): StoredLead {
      const row = byId.get(id);
      if (!row) throw Refusal.notFound();
      return read(row);
    },
    countSince: (moment: string) => countSince.get(moment)?.count ?? 0,
    isTaken: (reference: string) => byReference.get(reference) !== undefined,
    add: (lead: StoredLead) => add.run({ ...lead, data: JSON.stringify(lead.data) }),
    /** Closing a won lead marks it as one with a contract. */
    setStatus({ id, status: before }: StoredLead, status: LeadStatus) {
      if (status === before) return;
      const closedAt = status === "CLOSED" ? new Date().toISOString() : "";
      setStatus.run({ id, status, closedAt });
    },
    /** Deletes leads without a contract that were closed before this moment, and their replies. */
    deleteClosed: (before: string) => deleteClosed.run(before),
    repliesTo: (leadId: string) => repliesTo.all(leadId),
    addReply: (reply: StoredReply) => addReply.run(reply),
  };
}
