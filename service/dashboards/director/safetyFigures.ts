import { warsawDayOf } from "../../../src/core/time/dates";
import type { SafetyFigures } from "../../../src/dashboards/director/directorDashboard";
import { missions } from "../../adventure/missions/missions";
import { startedMissionsIn } from "../../adventure/startedWork";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { isWithin, percentage } from "../figures";
import type { SchoolMonths } from "./schoolMonths";

const safetyMissions = missions.filter(({ world }) => world === "CyberMiasto").length;

export function safetyFigures(call: Call, months: SchoolMonths): SafetyFigures {
  const { store, school } = call;
  // Without reports about the user, since a higher count would warn them.
  const reports = readRecords(call, "safety");
  const inState = (state: string) => reports.filter(({ status }) => status === state);
  const isRecent = (moment: string, period: typeof months.week) =>
    isWithin(warsawDayOf(moment), period);
  const notes = months.notes.filter(({ data }) => isWithin(data.day, months.month));

  const pupils = new Set(
    months.people.filter(({ role }) => role === "STUDENT").map(({ id }) => id),
  );
  const finished = startedMissionsIn(store)
    .list(school.id)
    .filter(
      ({ ownerId, data }) =>
        data.completedAt && data.world === "CyberMiasto" && pupils.has(ownerId),
    );

  return {
    open: inState("OPEN").length,
    newWeek: reports.filter(({ createdAt }) => isRecent(createdAt, months.week)).length,
    inProgress: inState("IN_PROGRESS").length,
    // The latest change of a resolved report is the one that closed it.
    resolvedMonth: inState("RESOLVED").filter(({ id, createdAt }) =>
      isRecent(store.records.history(id)[0]?.createdAt ?? createdAt, months.month),
    ).length,
    behaviourMonth: notes.filter(({ data }) => data.type === "Uwaga").length,
    praiseMonth: notes.filter(({ data }) => data.type === "Pochwała").length,
    dazirodur: {
      pupils: new Set(finished.map(({ ownerId }) => ownerId)).size,
      students: pupils.size,
      progressPct: percentage(finished.length, pupils.size * safetyMissions),
      completed: finished.length,
      missions: safetyMissions,
    },
  };
}
