import type { SchoolTask, SchoolTaskUpdate } from "../../../src/journal/tasks/schoolTasks";
import type { StoredDocument } from "../../store/documents";
import type { Store } from "../../store/openStore";

interface StoredTask extends Omit<SchoolTask, "id" | "assigneeName" | "version"> {
  /** Oldest first. */
  updates: SchoolTaskUpdate[];
}

/** The owner is the user who assigned the task. */
export type TaskDocument = StoredDocument<StoredTask>;

export const tasksIn = (store: Store) => store.collection<StoredTask>("schoolTasks");
