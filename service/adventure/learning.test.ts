/*
 * Tests the mission routes through requests made as a pupil and as a parent. All tests share one
 * school, so answers saved by one test are still there for the next. Tests that need an untouched
 * mission therefore ask for one at run time instead of naming it, and points are compared with the
 * total read beforehand.
 */
import { beforeAll, describe, expect, it } from "vitest";
import { openSchool, type Visitor } from "../testing/openSchool";
import { missions } from "./missions/missions";

const school = openSchool();
let pupil: Visitor;
let parent: Visitor;
// The visitors must be ready before any test runs, since the tests use them without checking.
beforeAll(async () => {
  [pupil, parent] = await Promise.all([school.as("student"), school.as("parent")]);
});

/** Finds a mission that the pupil has not started. */
async function freshMission() {
  const { progress } = (await pupil.get("/learning")).body;
  const begun = progress.map(({ missionId }: { missionId: string }) => missionId);
  // The catalogue is searched in order, so repeated calls return the same mission until the pupil
  // answers its first step correctly.
  const mission = missions.find(({ id }) => !begun.includes(id));
  if (!mission) throw new Error("The pupil has started all missions.");
  return mission;
}

it("doesn't send the replies to the options until the pupil answers", async () => {
  const mission = await freshMission();
  const responses = [await pupil.get("/learning"), await pupil.get(`/learning/${mission.id}`)];
  for (const { status, text } of responses) {
    expect(status).toBe(200);
    // The second element of an option is its reply. An option may be missing, so undefined values
    // are filtered out before the search in the response.
    const replies = mission.steps.flatMap(({ options }) => options.map((option) => option?.[1]));
    // Comparing with an empty list, rather than a yes or no, makes a failure print the replies
    // that were sent too early.
    expect(replies.filter((reply) => reply && text.includes(reply))).toEqual([]);
  }
});

describe("a mission", () => {
  it("continues after right answers, and counts a repeated answer once", async () => {
    const mission = await freshMission();
    // The pupil may already have points from other missions, so only the increase can be checked.
    const { xp: before } = (await pupil.get("/learning")).body;
    const answer = async (step: number, isRight: boolean) => {
      const right = mission.steps[step]?.right ?? 0;
      // Picks a wrong option that exists, as each step has at least three: if 2 is right, (2 + 1)
      // % 3 gives 0.
      const body = { step, answer: isRight ? right : (right + 1) % 3 };
      return (await pupil.post(`/learning/${mission.id}/answer`, body)).body;
    };

    expect(await answer(0, false)).toMatchObject({ correct: false, completed: false, xp: 0 });
    // The wrong answer must not have moved the pupil on.
    expect((await pupil.get(`/learning/${mission.id}`)).body).toMatchObject({ step: 0, total: 3 });
    // Step 1 can't be answered while step 0 is unfinished.
    expect(await answer(1, true)).toMatchObject({ code: "STEP_MOVED" });

    const results = [];
    // The answers go one after another, because each depends on the step saved before it. The
    // second 0 and the second 2 stand for answers sent again.
    for (const step of [0, 0, 1, 2, 2]) results.push(await answer(step, true));
    expect(results.map(({ correct, completed, xp }) => [correct, completed, xp])).toEqual([
      [true, false, 0],
      [true, false, 0],
      [true, false, 0],
      [true, true, mission.xp],
      [true, true, mission.xp],
    ]);
    expect(results[4]).toEqual(results[3]);

    const { xp, progress } = (await pupil.get("/learning")).body;
    // The last step was answered twice, and both replies named the points, but the total may grow
    // only once.
    expect(xp).toBe(before + mission.xp);
    expect(progress).toContainEqual({ missionId: mission.id, completed: true, step: 3 });
    expect((await pupil.get(`/learning/${mission.id}`)).body.completed).toBe(true);
  });

  it("can be read but not answered by adults", async () => {
    const id = missions[0]?.id;
    expect((await parent.get(`/learning/${id}`)).body).toMatchObject({ step: 0, completed: false });
    // The role is checked before the answer is judged, so even a well-formed answer is refused.
    expect((await parent.post(`/learning/${id}/answer`, { step: 0, answer: 0 })).status).toBe(403);
    expect((await parent.get("/learning")).body).toMatchObject({ xp: 0, progress: [] });
  });

  // "constructor" exists on every plain object, so looking missions up by key could find it by
  // accident. Answer 9 passes the input schema but matches no option, while step -1 already fails
  // the schema.
  it.each([
    ["/learning/constructor/answer", { step: 0, answer: 0 }, 404],
    [`/learning/${missions[0]?.id}/answer`, { step: 0, answer: 9 }, 400],
    [`/learning/${missions[0]?.id}/answer`, { step: -1, answer: 0 }, 400],
  ])("rejects the answer to %s with %o", async (path, body, status) => {
    expect((await pupil.post(path, body)).status).toBe(status);
  });
});
