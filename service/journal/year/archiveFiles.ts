import { createHash, type Hash } from "node:crypto";
import { setImmediate } from "node:timers/promises";
import { promisify } from "node:util";
import { gunzipSync, gzip } from "node:zlib";
import type { Call } from "../../http/call";
import type { Store } from "../../store/openStore";
import { composeJournal } from "./composeArchiveFile";
import type { YearDocument } from "./yearStore";

/** The journal at the start of an archive's file. */
interface SavedJournal {
  /** The ids of its parts are this name and a number. */
  name: string;
  parts: number;
}

interface ArchiveFile {
  /** The end of the file, or the whole file in archives of earlier versions. */
  text: string;
  journal?: SavedJournal;
}

/**
 * The file of each archive, by archive id. Files are stored apart, since each is megabytes in size
 * and is read only for a download.
 */
export const archiveFilesIn = (store: Store) => store.collection<ArchiveFile>("schoolYearPackages");

const journalPartsIn = (store: Store) =>
  store.collection<{ gzip: string }>("schoolYearPackageParts");

const compress = promisify(gzip);
const PART_LENGTH = 1_000_000;

/**
 * Saves the journal for the next archive of a year, and returns it with the digest of its text.
 * This takes minutes at a large school, so other requests are handled in between. If the year stays
 * open after all, the next try replaces these parts.
 */
export async function saveJournal(
  { store, school }: Pick<Call, "store" | "school">,
  year: YearDocument,
  sequence: number,
): Promise<{ journal: SavedJournal; digest: Hash }> {
  const journal = { name: `${year.id}:${sequence}`, parts: 0 };
  const digest = createHash("sha256");
  let text = "";
  async function savePart(): Promise<void> {
    digest.update(text);
    const part = { gzip: (await compress(text)).toString("base64") };
    const id = `${journal.name}:${journal.parts++}`;
    store.write(() => journalPartsIn(store).add(school.id, year.id, part, id));
    text = "";
  }
  for (const next of composeJournal({ store, school }, year)) {
    text += next;
    if (text.length > PART_LENGTH) await savePart();
    await setImmediate();
  }
  await savePart();
  return { journal, digest };
}

/** The text of an archive's file, in parts. */
export function* readArchiveFile(
  store: Store,
  schoolId: string,
  { text, journal }: ArchiveFile,
): Generator<string> {
  for (let part = 0; part < (journal?.parts ?? 0); part++) {
    const found = journalPartsIn(store).find(schoolId, `${journal?.name}:${part}`);
    if (!found) throw new Error("A part of the archive is missing.");
    yield gunzipSync(Buffer.from(found.data.gzip, "base64")).toString();
  }
  yield text;
}
