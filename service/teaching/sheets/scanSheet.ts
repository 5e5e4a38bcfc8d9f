import type { ScanAnswer } from "../../../src/teaching/sheets/answerSheet";
import { Upload } from "../../http/body";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { photoType } from "../../photoType";
import { sha256 } from "../../sha256";
import { findSheet, resultsIn, resultsOf, type StoredResult } from "./sheetStore";
import { resultViewer } from "./showSheet";

/**
 * Takes the photo of a filled-in sheet. Nothing recognises marks here: every answer is left to the
 * teacher, and the answer says so.
 */
export function scanSheet(call: Call<"id">): Response {
  const sheet = findSheet(call, call.params.id);
  const { image } = call.body;
  const bytes = image instanceof Upload ? image.bytes : Buffer.alloc(0);
  const type = photoType(bytes);
  if (!type) {
    throw Refusal.field("image", "To nie jest zdjęcie karty. Wybierz plik JPG, PNG lub WebP.");
  }

  const photoDigest = sha256(bytes);
  const earlier = resultsOf(call, sheet.id).find(({ data }) => data.photoDigest === photoDigest);
  const result =
    earlier ?? resultsIn(call.store).add(call.school.id, sheet.id, unread(photoDigest));
  // The sheet may be open on the teacher's computer while the phone takes the photos.
  if (!earlier) call.announce([call.user.id]);

  const answer: ScanAnswer = {
    result: resultViewer(call, sheet)(result),
    preview: `data:${type};base64,${bytes.toString("base64")}`,
    warnings: result.data.warnings,
    duplicate: earlier !== undefined,
  };
  // A plain object would be kept for a repeated request, and the photo with it.
  return new Response(JSON.stringify(answer), { headers: { "Content-Type": "application/json" } });
}

const unread = (photoDigest: string): StoredResult => ({
  photoDigest,
  marks: {},
  studentNumber: null,
  warnings: ["QR_MISSING"],
  corrections: {},
  openPoints: {},
  extraPoints: null,
  studentId: "",
  gradeId: "",
});
