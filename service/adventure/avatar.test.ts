/*
 * Tests the avatar endpoints through a demo school, signed in as a pupil, a sibling and a parent.
 * The tests read the current avatar first, because each save must name the revision that it
 * changes. The second test also edits the pupil's missions directly in the store, to move the
 * level down and up without playing.
 */
import { beforeAll, expect, it } from "vitest";
import { avatarDefaults } from "../../src/adventure/avatar/avatarConfig";
import { demoFamilies } from "../demo/families";
import { demoSchoolId } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";
import { startedMissionId, startedMissionsIn } from "./startedWork";

const school = openSchool();
/**
 * Must be the pupil that signs in as "student", since removing this pupil's missions has to bring
 * that visitor down to 0 points.
 */
const pupilId = demoFamilies[0]?.children[0]?.id ?? "";
const path = "/me/avatar";
let pupil: Visitor;

beforeAll(async () => {
  pupil = await school.as("student");
});

const save = (config: object, revision: number) => pupil.send("PUT", path, { config, revision });

it("saves a change to the current version, and accepts it again after a lost response", async () => {
  const { config, revision } = (await pupil.get(path)).body;
  const first = { ...config, hair: "bob", shoes: "from a later client" };
  const saved = await save(first, revision);
  expect(saved.body).toEqual({ revision: revision + 1 });
  expect((await save(first, revision)).body).toEqual(saved.body);
  // A different avatar with the old revision is a conflict, while the identical one above counts
  // as a repeat.
  expect((await save({ ...first, hair: "wavy" }, revision)).status).toBe(409);
  expect((await pupil.get(path)).body).toMatchObject({ config: first, ...saved.body });
});

it("allows unlocked options, and those that the avatar already has", async () => {
  const missions = startedMissionsIn(school.store);
  for (const { id } of missions.list(demoSchoolId, pupilId)) missions.remove(demoSchoolId, id);
  const { config, revision, level, xp } = (await pupil.get(path)).body;
  expect({ level, xp }).toEqual({ level: 1, xp: 0 });
  for (const locked of [{ hair: "buns" }, { pet: "owl" }, { pet: "dragon" }]) {
    expect((await save({ ...config, ...locked }, revision)).body.code).toBe("LOCKED_OPTION");
  }

  const mission = {
    missionId: "a",
    world: "Las Liczb",
    step: 3,
    completedAt: "2026-01-01",
    xp: 250,
  };
  missions.add(demoSchoolId, pupilId, mission, startedMissionId(pupilId, "a"));
  const worn = { ...config, hair: "buns" };
  expect((await save(worn, revision)).status).toBe(200);
  // Without the mission the pupil is back at 0 points, so "buns" is locked again. The save still
  // passes because the avatar already wears it.
  missions.remove(demoSchoolId, startedMissionId(pupilId, "a"));
  expect((await save({ ...worn, skin: "s4" }, revision + 1)).status).toBe(200);
});

it("returns the default avatar to a new pupil, and rejects adults", async () => {
  const sibling = await school.asPupil(demoFamilies[0]?.children[1]);
  expect((await sibling.get(path)).body).toMatchObject({ config: avatarDefaults, revision: 0 });
  expect((await (await school.as("parent")).get(path)).status).toBe(403);
});
