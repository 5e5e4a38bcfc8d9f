import type { SchoolTask, SchoolTaskUpdate } from "../../../src/journal/tasks/schoolTasks";
import type { Document } from "../../store/documents";
import type { Store } from "../../store/openStore";

interface StoredTask extends Omit<SchoolTask, "id" | "assigneeName" | "version"> {
  /** Oldest first. */
  updates: SchoolTaskUpdate[];
}

/** A task belongs to whoever assigned it. */
export type TaskDocument = Document<StoredTask>;

export const tasksIn = (store: Store) => store.collection<StoredTask>("schoolTasks");
