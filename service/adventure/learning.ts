/*
 * Lets a user browse the missions and lets pupils answer them step by step. A pupil's place in a
 * mission is a single number, the count of finished steps, which is also the index of the next
 * step to answer. Only a right answer to exactly that step moves it on, and earlier steps can be
 * answered again without effect. The last step stamps the completion time and grants the points.
 */
import { z } from "zod";
import type {
  LearningOverview,
  MissionAnswerResult,
  OpenMissionStep,
} from "../../src/adventure/quests/learning";
import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import { Refusal } from "../http/refusal";
import { lands } from "./lands";
import type { Mission } from "./missions/Mission";
import { missions } from "./missions/missions";
import { levelOf, missionProgressOf } from "./pupilProgress";
import { type StartedMission, startedMissionId, startedMissionsIn } from "./startedWork";

/**
 * Only the lower bounds are checked here. The upper ones depend on the mission, so the answer
 * route checks them against its steps and options.
 */
const answerInput = z.object({ step: z.number().int().min(0), answer: z.number().int().min(0) });

/**
 * The pupils' missions. The client gets an option's explanation only after the pupil has
 * chosen it.
 */
export const learning: ApiModule = (api) => {
  // Sends the number of steps but not their content, so the replies can't leak through the list.
  // The grades are copied because the catalogue's array is read-only.
  api.get(
    "/learning",
    (call): LearningOverview => ({
      xp: levelOf(call, call.user.id).xp,
      worlds: lands.map((land) => ({ ...land, description: call.translate(land.description) })),
      missions: missions.map(({ id, world, title, skill, description, ...mission }) => ({
        id,
        world,
        title: call.translate(title),
        skill: call.translate(skill),
        description: call.translate(description),
        minutes: mission.minutes,
        xp: mission.xp,
        steps: mission.steps.length,
        grades: [...mission.grades],
      })),
      progress: missionProgressOf(call, call.user.id).map(({ missionId, completedAt, step }) => ({
        missionId,
        completed: completedAt !== "",
        step,
      })),
    }),
  );

  api.get("/learning/:id", (call): OpenMissionStep => {
    const mission = findMission(call);
    // Without a record the user is at step 0. This is also what adults see, as only pupils can
    // answer.
    const step = findStarted(call, mission)?.data.step ?? 0;
    const total = mission.steps.length;
    // After the last step the index is 3, where there is no step, so a completed mission shows its
    // first question again.
    const { prompt, options } = mission.steps[step] ?? mission.steps[0];
    return {
      id: mission.id,
      title: call.translate(mission.title),
      skill: call.translate(mission.skill),
      completed: step >= total,
      step,
      total,
      question: {
        prompt: call.translate(prompt),
        options: options.map(([text]) => call.translate(text)),
      },
    };
  });

  api.post(
    "/learning/:id/answer",
    { history: false, activity: "missions" },
    (call): MissionAnswerResult => {
      // Runs before anything is read or saved, so other roles can't create progress.
      call.allow(["STUDENT"]);
      const mission = findMission(call);
      const { step, answer } = call.read(answerInput);
      const started = findStarted(call, mission);
      const finishedSteps = started?.data.step ?? 0;
      const question = mission.steps[step];
      // Earlier steps are let through, because an answer may be sent twice. With one finished
      // step, steps 0 and 1 are accepted and step 2 is refused. A step past the end of the mission
      // has no question and gets the same refusal.
      if (!question || step > finishedSteps) {
        throw new Refusal(
          409,
          "Ta misja jest na innym kroku. Otwórz ją jeszcze raz.",
          "STEP_MOVED",
        );
      }
      const chosen = question.options[answer];
      // The schema sets no upper limit for the answer, so an index past the last option ends here.
      if (!chosen) throw Refusal.field("answer", "Wybierz jedną z podanych wartości.");

      // Only the chosen option's reply is sent. After a wrong answer it is a hint, and nothing in
      // the response tells which option is right.
      const explanation = call.translate(chosen[1]);
      if (answer !== question.right)
        return { correct: false, explanation, completed: false, xp: 0 };
      // After a lost response, the client sends the same answer again. It is still right, but
      // counts only once.
      if (step === finishedSteps) saveStep(call, mission, started);
      // Worked out from the answered step and not from the stored progress, so a repeated last
      // answer gets the same result as the first. The points named here are a report, and saveStep
      // is what grants them.
      const completed = step + 1 === mission.steps.length;
      return { correct: true, explanation, completed, xp: completed ? mission.xp : 0 };
    },
  );
};

/**
 * Compares ids in the catalogue, so an unknown id from the address ends in a "not found" refusal
 * and callers always get a mission.
 */
function findMission(call: Call<"id">): Mission {
  const mission = missions.find(({ id }) => id === call.params.id);
  if (!mission) throw Refusal.notFound("Nie ma takiej misji. Wybierz inną na mapie.");
  return mission;
}

/**
 * The record's id is made from the pupil and the mission, so each pair has one record, which can
 * be found without a search. The result is undefined until the first right answer.
 */
const findStarted = (call: Call, mission: Mission) =>
  startedMissionsIn(call.store).find(call.school.id, startedMissionId(call.user.id, mission.id));

/**
 * Call this only when the answered step is the next unfinished one, since it adds 1 without
 * checking. From no record the step becomes 1, and from a stored 2 it becomes 3, which completes a
 * mission of three steps.
 */
function saveStep(call: Call, mission: Mission, started: ReturnType<typeof findStarted>): void {
  const { id: missionId, world, steps, xp } = mission;
  const step = (started?.data.step ?? 0) + 1;
  const isCompleted = step === steps.length;
  const completedAt = isCompleted ? new Date().toISOString() : "";
  // Points stay 0 until the mission is completed, so a sum over all begun missions counts only
  // finished ones.
  const next: StartedMission = { missionId, world, step, completedAt, xp: isCompleted ? xp : 0 };
  const { store, school, user } = call;
  if (started) startedMissionsIn(store).update(school.id, started, next);
  else startedMissionsIn(store).add(school.id, user.id, next, startedMissionId(user.id, missionId));
  // Update the progress on the pupil's other screens and on the parents' screens.
  if (isCompleted) call.reloadScreens([user.id, ...store.people.guardiansOf(user.id)]);
}
