import type { Mesh } from "three";
import { expect, it, vi } from "vitest";
import { visemeMorphNames } from "../../src/assistant/companions/companionSpeech";
import { loadVerifiedAssetManifest } from "../../src/assistant/companions/scene/loadVerifiedAssetManifest";
import { expressionMorphNames } from "../../src/assistant/companions/scene/voiceTimeline";
import { demoSchoolId } from "../demo/ids";
import { openSchool, type Visitor } from "../testing/openSchool";

const folder = "/api/v1/avatar-review";

it.each(["olek", "lena", "mila", "wiktor"])(
  "builds %s with all motions, mouth shapes and expressions",
  async (id) => {
    const parent = await openSchool().as("parent");
    // The loader needs `self`, which browsers have.
    vi.stubGlobal("self", globalThis);
    const { scene, animations } = await loadVerifiedAssetManifest(
      `http://localhost${folder}/${id}/manifest.json`,
      { fetcher: (address) => parent.fetch(new URL(address).pathname) },
    );
    vi.unstubAllGlobals();

    expect(animations.map(({ name }) => name)).toEqual(
      expect.arrayContaining(["Idle", "Greet", "Explain", "Listen", "Encourage", "TalkNatural"]),
    );
    const morphs: string[] = [];
    const broken: string[] = [];
    scene?.traverse((object) => {
      const { geometry, morphTargetDictionary = {} } = object as Mesh;
      morphs.push(...Object.keys(morphTargetDictionary));
      const values = geometry?.getAttribute("position").array ?? [];
      if (![...values].every(Number.isFinite)) broken.push(object.name);
    });
    expect(morphs.toSorted()).toEqual([...visemeMorphNames, ...expressionMorphNames].toSorted());
    expect(broken).toEqual([]);
  },
);

it("returns the companions to test schools only", async () => {
  const school = openSchool();
  const { people } = school.store;
  const status = async (visitor: Visitor, path: string) =>
    (await visitor.fetch(`${folder}/${path}`)).status;
  const teacher = await school.as("teacher");
  expect(await status(teacher, "constructor/manifest.json")).toBe(404);
  expect(await status(teacher, "lena/model.glb")).toBe(200);

  const demo = people.school(demoSchoolId);
  const pupil = people.usersOf(demoSchoolId).find(({ role }) => role === "STUDENT");
  if (!demo || !pupil) throw new Error("The demo school has no pupil.");
  people.saveSchool({ ...demo, id: "real", code: "REAL", isTest: false });
  people.saveUser({ ...pupil, id: "stranger", schoolId: "real" });
  const stranger = await school.asPupil({ id: "stranger" });
  expect(await status(stranger, "lena/manifest.json")).toBe(404);
  expect(await status(stranger, "lena/model.glb")).toBe(404);
});
