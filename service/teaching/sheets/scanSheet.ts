import type { ScanResponse } from "../../../src/teaching/sheets/answerSheet";
import { photoType } from "../../files/photoType";
import { Upload } from "../../http/body";
import type { Call } from "../../http/call";
import { Refusal } from "../../http/refusal";
import { sha256 } from "../../store/sha256";
import { findAnswerSheet, resultsIn, resultsOf, type StoredResult } from "./sheetStore";
import { resultFormatter } from "./showSheet";

/**
 * Accepts a photo of a filled-in sheet. This server can't recognise marks, so it returns every
 * answer as uncertain, and the teacher enters them.
 */
export function scanSheet(call: Call<"id">): Response {
  const sheet = findAnswerSheet(call, call.params.id);
  const { image } = call.body;
  const bytes = image instanceof Upload ? image.bytes : Buffer.alloc(0);
  const type = photoType(bytes);
  if (!type) {
    throw Refusal.field("image", "To nie jest zdjęcie karty. Wybierz plik JPG, PNG lub WebP.");
  }

  const photoDigest = sha256(bytes);
  const earlier = resultsOf(call, sheet.id).find(({ data }) => data.photoDigest === photoDigest);
  const result =
    earlier ?? resultsIn(call.store).add(call.school.id, sheet.id, newResult(photoDigest));
  // The teacher may have the sheet open on a computer while taking photos with the phone.
  if (!earlier) call.reloadScreens([call.user.id]);

  const response: ScanResponse = {
    result: resultFormatter(call, sheet)(result),
    preview: `data:${type};base64,${bytes.toString("base64")}`,
    warnings: result.data.warnings,
    duplicate: earlier !== undefined,
  };
  // Return a `Response`, since plain objects are stored for repeated requests, and the photo must
  // not be stored.
  return new Response(JSON.stringify(response), {
    headers: { "Content-Type": "application/json" },
  });
}

const newResult = (photoDigest: string): StoredResult => ({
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
