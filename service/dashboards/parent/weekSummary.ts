import { firstName } from "../../../src/core/text/personName";
import type { ParentSubject, ParentWeek } from "../../../src/dashboards/parent/parentDashboard";
import type { Call } from "../../http/call";
import type { User } from "../../store/users";
import { type Period, schoolDaysIn } from "../figures";
import { countText, exerciseCountText, missionCountText } from "./countText";

/** What the family still has to do, even if it is from an earlier week. */
export interface OpenTasks {
  /** Days of absence without an excuse from the parent. */
  unexcused: number;
  /** Homework after its deadline. */
  overdue: number;
}

/**
 * Describes the week in a few sentences. The Polish wording must not depend on the child's gender,
 * and must not inflect the name.
 */
export function weekSummary(
  call: Call,
  { name }: Pick<User, "name">,
  { attendance, stats, subjects, ...week }: Omit<ParentWeek, "summary">,
  { unexcused, overdue }: OpenTasks,
): string[] {
  const first = firstName(name);
  return [
    attendance.counted
      ? attendanceSentence(call, first, attendance)
      : noAttendanceSentence(call, week),
    unexcusedSentence(call, unexcused),
    overdue > 0 ? call.translate(`Zadania po terminie: ${overdue}.`) : "",
    gradesSentence(call, stats),
    ...subjectSentences(call, subjects),
    learningSentence(call, stats),
  ].filter((sentence) => sentence !== "");
}

function attendanceSentence(
  call: Call,
  first: string,
  { attended, counted: all }: ParentWeek["attendance"],
): string {
  return attended === all
    ? call.translate(`${first} ma obecność na wszystkich lekcjach z tych dni.`)
    : call.translate(`${first} ma obecność na ${attended} z ${all} lekcji.`);
}

/**
 * On school days without entries, nobody has recorded attendance, so don't call the week a holiday.
 */
const noAttendanceSentence = (call: Call, week: Period): string =>
  schoolDaysIn(week, call.school).length
    ? call.translate("Z tych dni nie ma wpisów frekwencji.")
    : call.translate("W tych dniach nie było lekcji, był czas na odpoczynek.");

const unexcusedSentence = (call: Call, days: number): string =>
  days
    ? call.translate(
        `Nieobecności do usprawiedliwienia: ${countText(call, days, "dzień", "dni", "dni")}.`,
      )
    : "";

function gradesSentence(call: Call, { grades, average }: ParentWeek["stats"]): string {
  if (!grades) return "";
  const all = countText(call, grades, "nowa ocena", "nowe oceny", "nowych ocen");
  return average === null || grades === 1
    ? call.translate(`W dzienniku: ${all}.`)
    : call.translate(`W dzienniku: ${all}, średnio ${call.formatDecimal(average)}.`);
}

function subjectSentences(call: Call, subjects: readonly ParentSubject[]): string[] {
  const graded = subjects.filter(({ source }) => source === "grades");
  const named = (entries: readonly ParentSubject[]) =>
    entries.map(({ subject }) => withinSentence(call, subject));
  const [hard, second, ...others] = named(graded.filter(({ status }) => status === "help"));
  const [rising] = named(graded.filter(({ trend, status }) => trend === "up" && status !== "help"));
  const help = !hard
    ? graded.length > 0 && call.translate("Żaden przedmiot nie potrzebuje teraz dodatkowej uwagi.")
    : !second
      ? call.translate(`Więcej uwagi potrzebuje teraz ${hard}.`)
      : others.length
        ? call.translate(`Więcej uwagi potrzebują teraz ${hard}, ${second} i inne przedmioty.`)
        : call.translate(`Więcej uwagi potrzebują teraz ${hard} i ${second}.`);
  return [rising && call.translate(`Coraz lepiej idzie ${rising}.`), help].filter(
    (sentence) => typeof sentence === "string",
  );
}

function learningSentence(
  call: Call,
  { exercises, missions, minutes }: ParentWeek["stats"],
): string {
  const done = [
    exercises > 0 && exerciseCountText(call, exercises),
    missions > 0 && missionCountText(call, missions),
  ].filter((part) => part !== false);
  const [one, other] = done;
  if (!one) return "";
  return other
    ? call.translate(`Po lekcjach: ${one} i ${other}, razem około ${minutes} min nauki.`)
    : call.translate(`Po lekcjach: ${one}, razem około ${minutes} min nauki.`);
}

/**
 * Within a Polish sentence, subjects begin with a small letter. English names keep their capital.
 */
function withinSentence(call: Call, subject: string): string {
  const name = call.translate(subject);
  const isAbbreviation = name === name.toUpperCase();
  return name === subject && !isAbbreviation ? name.charAt(0).toLowerCase() + name.slice(1) : name;
}
