import { warsawDayOf } from "../../../src/core/time/dates";
import type { SafetyFigures } from "../../../src/dashboards/director/directorDashboard";
import { missions } from "../../adventure/missions/missions";
import { startedMissionsIn } from "../../adventure/startedWork";
import type { Call } from "../../http/call";
import { readRecords } from "../../journal/records/findRecords";
import { isWithin, type Period, percentage } from "../figures";
import type { RecentSchoolData } from "./recentSchoolData";

const safetyMissionCount = missions.filter(({ world }) => world === "CyberMiasto").length;

export function safetyFigures(call: Call, recent: RecentSchoolData): SafetyFigures {
  const { store, school } = call;
  // `readRecords` leaves out reports about the user, who must not notice them by a higher count.
  const reports = readRecords(call, "safety");
  const inState = (state: string) => reports.filter(({ status }) => status === state);
  const isTimeWithin = (time: string, period: Period) => isWithin(warsawDayOf(time), period);
  const notes = recent.notes.filter(({ data }) => isWithin(data.day, recent.month));

  const pupils = new Set(
    recent.people.filter(({ role }) => role === "STUDENT").map(({ id }) => id),
  );
  const finished = startedMissionsIn(store)
    .list(school.id)
    .filter(
      ({ ownerId, data }) =>
        data.completedAt && data.world === "CyberMiasto" && pupils.has(ownerId),
    );

  return {
    open: inState("OPEN").length,
    newWeek: reports.filter(({ createdAt }) => isTimeWithin(createdAt, recent.week)).length,
    inProgress: inState("IN_PROGRESS").length,
    // The latest change of a resolved report is the one that closed it.
    resolvedMonth: inState("RESOLVED").filter(({ id, createdAt }) =>
      isTimeWithin(store.records.history(id)[0]?.createdAt ?? createdAt, recent.month),
    ).length,
    behaviourMonth: notes.filter(({ data }) => data.type === "Uwaga").length,
    praiseMonth: notes.filter(({ data }) => data.type === "Pochwała").length,
    dazirodur: {
      pupils: new Set(finished.map(({ ownerId }) => ownerId)).size,
      students: pupils.size,
      progressPct: percentage(finished.length, pupils.size * safetyMissionCount),
      completed: finished.length,
      missions: safetyMissionCount,
    },
  };
}
