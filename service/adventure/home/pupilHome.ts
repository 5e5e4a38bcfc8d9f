/*
 * Serves a pupil's start screen and dashboard, both computed from the store on each request.
 * Started missions and exercises are gathered once per calculation and handed to plain functions
 * that rank suggestions or add up progress. Those functions compare and group by the Polish texts,
 * so translation has to come after them, just before the answer is returned. The pupil's day is
 * the calendar day in Warsaw, and one shared check decides what belongs to it.
 */
import type { SchoolHomeData, SuggestedStep } from "../../../src/adventure/home/schoolHome";
import type { StudentDashboardSummary } from "../../../src/adventure/home/studentDashboard";
import { warsawDayOf, warsawToday } from "../../../src/core/time/dates";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { visibleTo } from "../../rights";
import { missions } from "../missions/missions";
import { practisedToday } from "../practice/exercises";
import { skillsForSchoolTests } from "../practice/skillsForSchoolTests";
import { badgesOf, levelOf, missionProgressOf } from "../pupilProgress";
import { exercisesIn } from "../startedWork";
import { subjectProgress } from "./subjectProgress";
import { suggestSteps } from "./suggestSteps";
import { todaysExams } from "./todaysExams";

/** The data for a pupil's start screen: today's suggestions, and the pupil's progress. */
export const pupilHome: ApiModule = (api) => {
  api.get("/school/home", (call): SchoolHomeData => {
    // Other roles may open this route too. They get an empty path, while badges and level are
    // still counted for their own id.
    const isPupil = call.user.role === "STUDENT";
    // Exams come before suggestions, because they can be taken only until a set time.
    return {
      path: isPupil ? [...todaysExams(call), ...suggestions(call)] : [],
      badges: badgesOf(call, call.user.id).badges,
      ...levelOf(call, call.user.id),
    };
  });

  api.get("/dashboard/student", (call): StudentDashboardSummary => {
    call.allow(["STUDENT"]);
    const work = startedWorkOf(call);
    // Unfinished missions have an empty completedAt, which isToday rejects. The filter makes a new
    // array, so sorting it leaves work.missions untouched for subjectProgress below.
    const finishedToday = work.missions
      .filter(({ completedAt }) => isToday(completedAt))
      .sort((one, other) => one.completedAt.localeCompare(other.completedAt));
    return {
      todayDone: {
        missions: finishedToday.flatMap(({ missionId }) => {
          // Progress holds only the mission's id, so the texts come from the catalogue. An id that
          // is no longer there is left out instead of failing the whole dashboard.
          const mission = missions.find(({ id }) => id === missionId);
          if (!mission) return [];
          const { id, title, world, minutes } = mission;
          return { id, title: call.translate(title), world: call.translate(world), minutes };
        }),
        skills: practisedToday(work.exercises),
      },
      ...badgesOf(call, call.user.id),
      subjects: subjectProgress(work, gradeOf(call)).map((subject) => ({
        ...subject,
        skills: subject.skills.map((skill) => ({ ...skill, name: call.translate(skill.name) })),
      })),
      ...levelOf(call, call.user.id),
    };
  });
};

/**
 * The subtitle reaches call.translate as one joined text, for example "Las Liczb · nowa misja".
 */
const suggestions = (call: Call): SuggestedStep[] =>
  suggestSteps(startedWorkOf(call), skillsForSchoolTests(call), gradeOf(call), isToday).map(
    (step) => ({
      ...step,
      title: call.translate(step.title),
      subtitle: call.translate(step.subtitle),
    }),
  );

/** Finished and unfinished missions and exercises. */
const startedWorkOf = (call: Call) => ({
  missions: missionProgressOf(call, call.user.id),
  exercises: exercisesIn(call.store)
    .list(call.school.id, call.user.id)
    .map(({ data }) => data),
});

/**
 * The empty string means "not finished" and has to be ruled out before the day is worked out. The
 * day is Warsaw's: 22:30 UTC on 1 July is already 2 July there.
 */
const isToday = (moment: string) => moment !== "" && warsawDayOf(moment) === warsawToday();

/**
 * Only the first visible class counts. A pupil without a class gets grade 0, which goes into the
 * grade comparisons like any other number.
 */
const gradeOf = ({ store, user }: Call) => visibleTo(store, user).classes[0]?.grade ?? 0;
