import { z } from "zod";
import { requiredText } from "../../../src/core/school/fieldRules";
import { leadershipRoles } from "../../../src/core/school/roles";
import { warsawDateTime } from "../../../src/core/time/dates";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { archiveFilesIn, saveJournal } from "./archiveFiles";
import { classesOfYear } from "./classesOfYear";
import { composeResults } from "./composeArchiveFile";
import { showYear } from "./showYear";
import { reasonText, versionNumber } from "./yearInput";
import { lockClosingYear } from "./yearLock";
import { noticesOfClosing, noticesOfReopening } from "./yearNotices";
import { archivesIn, findYear, findYearAt, saveYearStep } from "./yearStore";

const closingInput = z.strictObject({
  version: versionNumber,
  councilReference: requiredText(200).min(5),
  reason: reasonText(),
  acknowledge: z.literal(true),
});

const reopeningInput = z.strictObject({ version: versionNumber, reason: reasonText(20) });

/**
 * The slow part of closing a year: archives its journal. Returns undefined if `closeYear` will
 * reject the request, or has already handled it.
 */
export async function archiveJournal(call: Call<"id">) {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version } = call.read(closingInput);
  const year = findYear(call);
  if (year.version !== version || !showYear(call, year).ready) return undefined;
  const unlock = lockClosingYear(call, year.data.year);
  try {
    return await saveJournal(call, year, archivesIn(store).list(school.id, year.id).length + 1);
  } finally {
    // `closeYear` runs right after this function, and the year must still be locked then.
    setImmediate(unlock);
  }
}

/** Closes a complete year: adds its results to the archive, and locks its journal. */
export function closeYear(
  call: Call<"id">,
  archived: Awaited<ReturnType<typeof archiveJournal>>,
): void {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version, councilReference, reason } = call.read(closingInput);
  const year = findYearAt(call, version, "OPEN");
  if (!showYear(call, year).ready) {
    throw new Refusal(
      409,
      "Rok nie jest jeszcze kompletny. Sprawdź publikacje klas i decyzje.",
      "INCOMPLETE",
    );
  }
  if (!archived) throw Refusal.stale();
  const classes = classesOfYear(call, year);
  const step = { what: "CLOSED", about: councilReference, reason } as const;
  const closed = saveYearStep(call, year, step, { status: "CLOSED" });

  const archives = archivesIn(store);
  const earlier = archives.list(school.id, year.id);
  const sequence = earlier.length + 1;
  const previous = earlier[0]?.data.sha256 ?? "";
  const closing = { sequence, councilReference, previous, classes };
  const text = composeResults(call, closed, closing);
  const sha256 = archived.digest.update(text).digest("hex");
  const createdAt = warsawDateTime();
  const archive = archives.add(school.id, year.id, {
    sequence,
    createdAt,
    councilReference,
    sha256,
    classes,
  });
  archiveFilesIn(store).add(school.id, year.id, { text, journal: archived.journal }, archive.id);
  notifyAll(call, noticesOfClosing(store, school.id, year, classes, sequence === 1));
}

/** Unlocks the year for corrections. Its archives and registered documents stay unchanged. */
export function reopenYear(call: Call<"id">): void {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version, reason } = call.read(reopeningInput);
  const year = findYearAt(call, version, "CLOSED");
  saveYearStep(call, year, { what: "REOPENED", about: "", reason }, { status: "OPEN" });
  notifyAll(call, noticesOfReopening(store, school.id, year, reason));
}
