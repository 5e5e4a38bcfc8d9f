import { z } from "zod";
import { requiredText } from "../../../src/core/school/fieldRules";
import { leadershipRoles } from "../../../src/core/school/roles";
import { warsawDateTime } from "../../../src/core/time/dates";
import { notifyAll } from "../../communication/notify";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { classesOfYear } from "./classesOfYear";
import { composeArchiveFile } from "./composeArchiveFile";
import { showYear } from "./showYear";
import { reasonText, versionNumber } from "./yearInput";
import { noticesOfClosing, noticesOfReopening } from "./yearNotices";
import { archiveFilesIn, archivesIn, findYearAt, saveYearStep } from "./yearStore";

const closingInput = z.strictObject({
  version: versionNumber,
  councilReference: requiredText(200).min(5),
  reason: reasonText(),
  acknowledge: z.literal(true),
});

const reopeningInput = z.strictObject({ version: versionNumber, reason: reasonText(20) });

/** Closes a complete year: archives its data and locks its journal. */
export function closeYear(call: Call<"id">): void {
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
  const classes = classesOfYear(call, year);
  const step = { what: "CLOSED", about: councilReference, reason } as const;
  const closed = saveYearStep(call, year, step, { status: "CLOSED" });

  const archives = archivesIn(store);
  const earlier = archives.list(school.id, year.id);
  const sequence = earlier.length + 1;
  const previous = earlier[0]?.data.sha256 ?? "";
  const closing = { sequence, councilReference, previous, classes };
  const { sha256, text } = composeArchiveFile(call, closed, closing);
  const createdAt = warsawDateTime();
  const archive = archives.add(school.id, year.id, {
    sequence,
    createdAt,
    councilReference,
    sha256,
    classes,
  });
  archiveFilesIn(store).add(school.id, year.id, { text }, archive.id);
  notifyAll(call, noticesOfClosing(store, school.id, year.data.year, classes, sequence === 1));
}

/** Unlocks the year for corrections. Its archives and registered documents stay unchanged. */
export function reopenYear(call: Call<"id">): void {
  call.allow(leadershipRoles);
  const { store, school } = call;
  const { version, reason } = call.read(reopeningInput);
  const year = findYearAt(call, version, "CLOSED");
  saveYearStep(call, year, { what: "REOPENED", about: "", reason }, { status: "OPEN" });
  notifyAll(call, noticesOfReopening(store, school.id, year.data.year, reason));
}
