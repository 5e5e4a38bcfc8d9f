/** What the server found in one line of a list of pupils. */
export interface ImportPreviewRow {
  /** The line's number in the text; the header is line 1. */
  line: number;
  name: string;
  email: string;
  class: string;
  parentEmail: string;
  /** Why the line can't be imported; empty if it can. */
  errors: string[];
  /** For the error at the same index, the number of the other line that it mentions. */
  otherLines?: (number | null)[];
}

/** A checked list that is not imported yet. */
export interface ImportPreview {
  id: string;
  /** The number of pupils in the text. */
  count: number;
  /** No line has an error. */
  valid: boolean;
  items: ImportPreviewRow[];
}

export interface ImportResult {
  /** The number of imported pupils. */
  count: number;
  /**
   * The sign-in data of each new account. The server returns it again only if the same preview is
   * imported again.
   */
  access: object[];
}

export const importColumns = ["name", "email", "class", "parentName", "parentEmail"] as const;
