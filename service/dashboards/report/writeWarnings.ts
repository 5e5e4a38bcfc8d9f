import { warsawToday } from "../../../src/core/time/dates";
import { atRiskReasonText } from "../../../src/dashboards/warnings/atRiskReasonText";
import type { Paper } from "../../files/printPaper";
import type { Call } from "../../http/call";
import { findAtRisk } from "../atRisk";

/** Writes which pupils need help now, with all reasons. */
export function writeWarnings(call: Call, paper: Paper): void {
  paper.heading("Uczniowie, którym warto teraz pomóc");
  const classes = findAtRisk(call, warsawToday()).filter(({ atRisk }) => atRisk.length);
  if (!classes.length) paper.line("Żaden uczeń nie spełnia dziś reguł wczesnego ostrzegania.");
  for (const { className, atRisk } of classes) {
    for (const { name, reasons } of atRisk) {
      paper.field(`${name}, ${className}`, reasons.map(atRiskReasonText).join("\n"));
    }
  }
  paper.note("To wskazówka do rozmowy i wsparcia, nie ocena ucznia.");
}
