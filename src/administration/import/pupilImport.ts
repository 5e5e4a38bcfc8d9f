/** What the service has found in one line of a list of pupils. */
export interface ImportPreviewRow {
  /** The line's number in the text; the header has the first. */
  line: number;
  name: string;
  email: string;
  class: string;
  parentEmail: string;
  /** Why the line can't be imported; empty when it can. */
  errors: string[];
  /** By the place of an error, the number of the other line that it names. */
  otherLines?: (number | null)[];
}

/** A checked list, which nobody has saved yet. */
export interface ImportPreview {
  id: string;
  /** How many pupils the text names. */
  count: number;
  /** No line has an error. */
  valid: boolean;
  items: ImportPreviewRow[];
}

export interface ImportResult {
  /** How many pupils were imported. */
  count: number;
  /** What each new account signs in with; nobody can read it again. */
  access: object[];
}

export const importColumns = ["name", "email", "class", "parentName", "parentEmail"] as const;
