import { addDays } from "../../src/core/time/dates";
import { storedExercisesIn } from "../adventure/practice/exercises";
import { skills } from "../adventure/practice/skills/skills";
import type { Store } from "../store/openStore";
import { classTrend } from "./classTrend";
import { createDemoContext, type DemoContext, timestampOf } from "./demoContext";
import { type DemoPupil, demoFamilies } from "./families";
import { abilityOf } from "./grades";
import { demoSchoolId } from "./ids";
import { demoId } from "./seeded";

const DAYS = 60;

/** Adds the pupils' recent exercises, on school days and holidays alike. */
export function addPractice(store: Store, now: string): void {
  const demo = createDemoContext(now);
  for (const family of demoFamilies) {
    const familyHasDemoAccounts = family === demoFamilies[0];
    for (const pupil of family.children) addExercises(store, demo, pupil, familyHasDemoAccounts);
  }
}

function addExercises(
  store: Store,
  demo: DemoContext,
  pupil: DemoPupil,
  familyHasDemoAccounts: boolean,
): void {
  const ability = abilityOf(demo, pupil, "Matematyka");
  const habit = demo.randomFor(`practice:${pupil.id}`).next();
  // A third of the pupils never practise. The others do up to twice a week.
  const share = familyHasDemoAccounts ? 0.3 : Math.max(0, habit - 0.34) / 2.5;
  // In the family with the demo accounts, nobody has practised today, so that visitors can.
  for (let back = familyHasDemoAccounts ? 1 : 0; back <= DAYS; back++) {
    const day = addDays(demo.today, -back);
    const name = `practice:${pupil.id}:${day}`;
    const random = demo.randomFor(name);
    if (!random.happens(share * classTrend(demo, pupil.className, day).eagerness)) continue;
    // Later skills are tried by fewer pupils, and need more help.
    const skillIndex = Math.min(
      random.integerBelow(skills.length),
      familyHasDemoAccounts ? 5 : random.integerBelow(skills.length),
    );
    const needsHelp = random.happens(0.75 - ability * 0.11 + skillIndex * 0.06);
    const hints = needsHelp ? 1 + random.integerBelow(2) : 0;
    const hour = String(7 + random.integerBelow(13)).padStart(2, "0");
    const at = `${day} ${hour}:${10 + random.integerBelow(50)}`;
    if (at > demo.now) continue;
    const completedAt = timestampOf(at);
    storedExercisesIn({ store }).addDemo(demoSchoolId, {
      id: demoId(name),
      ownerId: pupil.id,
      createdAt: completedAt,
      data: {
        skill: skills[skillIndex]?.id ?? "addition",
        size: 2,
        step: 3,
        hinted: false,
        tried: [],
        hints,
        mistakes: needsHelp ? random.integerBelow(3) : 0,
        completedAt,
      },
    });
  }
}
