/*
 * Flattens the pupils at risk from their classes into one field per pupil, judged by today's date
 * in Warsaw.
 */
import { warsawToday } from "../../../src/core/time/dates";
import { atRiskReasonText } from "../../../src/dashboards/warnings/atRiskReasonText";
import type { TextPdf } from "../../files/createTextPdf";
import type { Call } from "../../http/call";
import { findAtRisk } from "../atRisk";

/** Writes which pupils need help now, with all reasons. */
export function writeWarnings(call: Call, pdf: TextPdf): void {
  pdf.heading("Uczniowie, którym warto teraz pomóc");
  // Dropping classes without such pupils makes an empty list mean that nobody is at risk, which
  // the next line relies on.
  const classes = findAtRisk(call, warsawToday()).filter(({ atRisk }) => atRisk.length);
  if (!classes.length) pdf.line("Żaden uczeń nie spełnia dziś reguł wczesnego ostrzegania.");
  for (const { className, atRisk } of classes) {
    for (const { name, reasons } of atRisk) {
      // Each reason goes on its own line under the pupil.
      pdf.field(`${name}, ${className}`, reasons.map(atRiskReasonText).join("\n"));
    }
  }
  pdf.note("To wskazówka do rozmowy i wsparcia, nie ocena ucznia.");
}
