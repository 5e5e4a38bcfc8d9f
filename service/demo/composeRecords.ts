import { addSheetGrades } from "./answerSheets";
import { addAssignments } from "./assignments";
import { addAttendance } from "./attendance";
import { createDemoContext, type DemoRecord } from "./demoContext";
import { addGrades } from "./grades";
import { addLessons } from "./lessons";
import { addSharedRecords } from "./sharedRecords";
import { addStaffRecords } from "./staffRecords";
import { addSupportRecords } from "./supportRecords";
import { addTeachingRecords } from "./teachingRecords";
import { addTrips } from "./trips";

/** Returns all records of the demo school at a moment such as "2026-10-05 08:00". */
export function composeRecords(now: string): DemoRecord[] {
  const demo = createDemoContext(now);
  const lessons = addLessons(demo);
  addAttendance(demo, lessons);
  addGrades(demo);
  addSheetGrades(demo);
  addAssignments(demo);
  addTeachingRecords(demo);
  addSharedRecords(demo);
  addSupportRecords(demo);
  addStaffRecords(demo, lessons);
  addTrips(demo);
  // Sort by time, since lists show the record that was written last at the top.
  return demo.records.sort((a, b) => a.createdAt.localeCompare(b.createdAt));
}
