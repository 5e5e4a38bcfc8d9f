/*
 * Checks the finished lesson library, first as a whole and then plan by plan. The topic keys and
 * the totals are written out by hand, so adding, moving or removing a plan means changing them
 * here too. One group of tests looks at order, counts, homework, repeated sentences and lookup;
 * the table test at the end runs the same layout and wording checks on each plan. sentencesOf
 * feeds both the search for repeats and the wording checks, so a text field left out of it escapes
 * both.
 */
import { describe, expect, it } from "vitest";
import { lessonLevels, lessonPhases, lessonPlanFor, lessonPlans } from "./lessonPlans";

/** The server's library uses these keys for its topics. */
const topicIds = `
  wcz-liczby20 wcz-liczby100 wcz-zegar wcz-pieniadze wcz-figury wcz-gloski wcz-ortografia
  wcz-pory-roku wcz-przyroda wcz-droga wcz-emocje early-czytanie early-otoczenie
  mat-liczenie mat-mnozenie mat-ulamki mat-procenty math-kolejnosc math-dziesietne math-ujemne
  math-katy math-statystyka math-objetosc math-wyrazenia math-pitagoras
  pol-ortografia pol-gramatyka pol-czytanie pol-zdania pol-lektura pol-srodki pol-formy
  pol-frazeologia pol-rozprawka
  przyroda prz-organizm prz-woda bio-rosliny bio-czlowiek geo-polska geo-kontynenty
  his-sredniowiecze his-rzeczpospolita his-konstytucja
  ang-basic ang-kids ang-family ang-past ang-compare
  inf-kodowanie inf-algorytm inf-internet safe-prywatnosc safe-ai
  fiz-sily chem-reakcje muz-nuty plast-techniki tech-rower wf-zdrowie wychowawcza wych-emocje`
  .trim()
  .split(/\s+/);

describe("the library", () => {
  it("has one plan for every topic, in the order of the topics", () => {
    // The arrays are compared item by item, so a missing, extra, repeated or moved topic fails
    // here, not just a wrong total.
    expect(lessonPlans.map(({ topicId }) => topicId)).toEqual(topicIds);
  });

  it("has the expected number of plans for each subject and class level", () => {
    // The key order in this object does not matter, but a subject spelt differently would add a
    // key of its own and fail. The numbers add up to 62, one for each topic key above.
    expect(countBy(lessonPlans.map(({ subject }) => subject))).toEqual({
      "Edukacja wczesnoszkolna": 13,
      Matematyka: 12,
      "Język polski": 9,
      Przyroda: 3,
      Biologia: 2,
      Geografia: 2,
      Historia: 3,
      "Język angielski": 5,
      Informatyka: 3,
      "Bezpieczeństwo cyfrowe": 2,
      Fizyka: 1,
      Chemia: 1,
      Muzyka: 1,
      Plastyka: 1,
      Technika: 1,
      WF: 1,
      "Godzina wychowawcza": 2,
    });
    const levels = { 1: 14, 2: 19, 3: 18, 4: 24, 5: 27, 6: 31, 7: 22, 8: 16, 9: 1, 10: 1 };
    // A plan counts once for each class level it names, so these numbers add up to 173 although
    // there are only 62 plans.
    expect(countBy(lessonPlans.flatMap(({ grades }) => grades))).toEqual(levels);
    expect(lessonPlanFor("math-pitagoras")?.grades).toEqual([8]);
    // This one plan accounts for the single 9 and the single 10 in the totals above.
    expect(lessonPlanFor("safe-ai")?.grades).toEqual([6, 7, 8, 9, 10]);
    // The key is the length of a plan's materials list and the value is how many plans have that
    // length: 10 + 50 + 2 = 62.
    const materialCounts = { 2: 10, 3: 50, 4: 2 };
    expect(countBy(lessonPlans.map(({ materials }) => materials.length))).toEqual(materialCounts);
  });

  it("gives no written homework to classes 1 to 3, because the law forbids it", () => {
    // One class level from 1 to 3 is enough to bring a plan in, so a plan for classes 3 and 4 has
    // to keep the rule for its class 4 pupils as well.
    const tasks = lessonPlans
      .filter(({ grades }) => grades.some((grade) => grade <= 3))
      .flatMap(({ homework }) => homework.map(({ task }) => task));
    // The pattern ignores case and has no word boundaries, so it also finds longer forms such as
    // “Napiszcie”. Comparing with an empty list makes a failure print the offending tasks.
    expect(tasks.filter((task) => /napisz|zapisz|wpisz|wypisz|narysuj/i.test(task))).toEqual([]);
  });

  it("uses no sentence twice", () => {
    const texts = lessonPlans.flatMap(sentencesOf);
    // indexOf gives the first place of a text, so only its later copies pass the filter: for a, b,
    // a the result is the last a. The list spans all plans, so two different plans may not share a
    // sentence either. Titles, materials and keywords are not in it and may repeat.
    expect(texts.filter((text, index) => texts.indexOf(text) !== index)).toEqual([]);
  });

  // The first item of each row only completes the test name; the second is the key to look up.
  it.each([
    ["in another case", "WCZ-ZEGAR"],
    ["with spaces around it", " wcz-zegar "],
    ["with a number added, which makes it the id of a question set", "wcz-zegar-2"],
    ["that is empty", ""],
  ])("finds no plan for a key %s", (_what, key) => {
    // The exact key has to work first. Otherwise a lookup that found nothing at all would pass the
    // check below.
    expect(lessonPlanFor("wcz-zegar")?.topicId).toBe("wcz-zegar");
    expect(lessonPlanFor(key)).toBeUndefined();
  });
});

// Each plan is paired with its topic id so that %s prints the id in the test name and not the
// whole object. The table is built while the tests are being collected, so the plans must be ready
// as soon as their module is imported.
it.each(lessonPlans.map((plan) => [plan.topicId, plan] as const))(
  "%s fills 45 minutes with short sentences",
  (_id, plan) => {
    // lessonPhases is a list of pairs of phase and minutes, so this fixes the names, the lengths
    // and the order of the phases at once.
    expect(plan.flow.map(({ phase, minutes }) => [phase, minutes])).toEqual(lessonPhases);
    // The phase lengths must add up to the plan's own total, so the two have to be changed
    // together.
    expect(plan.flow.reduce((sum, { minutes }) => sum + minutes, 0)).toBe(plan.minutes);
    // Homework and differentiation each need exactly one entry for each level, in the order of
    // lessonLevels.
    expect(plan.homework.map(({ level }) => level)).toEqual(lessonLevels);
    expect(plan.differentiation.map(({ level }) => level)).toEqual(lessonLevels);

    // The dot does not match a line break, so besides having 11 to 41 characters the title must
    // stay on one line.
    expect(plan.title).toMatch(/^.{11,41}$/);
    expect(plan.offline.length).toBeLessThanOrEqual(113);
    // A phrase has 2 to 29 characters: one that is not a space at each end and up to 27 between
    // them. A space left over from splitting a list, as in “ rabat”, would fail.
    expect(plan.keywords.filter((phrase) => !/^\S.{0,27}\S$/.test(phrase))).toEqual([]);
    expect(plan.keywords.length).toBeGreaterThanOrEqual(5);
    expect(plan.keywords.length).toBeLessThanOrEqual(9);
    // The space after the word is part of the check, so a longer word that merely begins with
    // “Uczeń” does not count.
    expect(plan.goals.filter((goal) => !goal.startsWith("Uczeń "))).toEqual([]);

    const sentences = sentencesOf(plan);
    // A closing quotation mark may follow the final punctuation, but nothing else may, not even a
    // space.
    expect(sentences.filter((text) => !/[.?!…]”?$/.test(text))).toEqual([]);
    // Materials join only now because they are names of things, such as “Kredki”, and would fail
    // the check for a final full stop. The length and typography checks below do apply to them.
    const texts = [...sentences, ...plan.materials];
    // Exactly 105 characters are still allowed. The offline text is left out because it has its
    // own limit of 113 above.
    expect(texts.filter((text) => text !== plan.offline && text.length > 105)).toEqual([]);
    // The texts are printed as they are, so they need real quotation marks, minus signs and dashes.
    expect(texts.filter((text) => /["']|\d ?- ?\d| - /.test(text))).toEqual([]);
  },
);

/**
 * Gathers the texts of one plan that must be whole sentences, unwrapping the activity, task and
 * tip from their objects. Title, materials and keywords are left out because they are not written
 * as sentences. A new sentence field in a plan has to be added here to be checked.
 */
function sentencesOf(plan: (typeof lessonPlans)[number]): string[] {
  return [
    ...plan.goals,
    ...plan.successCriteria,
    ...plan.flow.map(({ activity }) => activity),
    ...plan.activities,
    ...plan.worksheet,
    ...plan.homework.map(({ task }) => task),
    plan.offline,
    ...plan.differentiation.map(({ tip }) => tip),
  ];
}

/**
 * Counts how often each value occurs. Object keys are strings, so 4, 5, 4 gives { "4": 2, "5": 1
 * }, which still equals an expected object written with number keys. A value that does not occur
 * has no key at all, not a zero.
 */
function countBy(values: readonly (string | number)[]): Record<string, number> {
  const counts: Record<string, number> = {};
  // The first time a value turns up it has no count yet, so the sum starts from 0.
  for (const value of values) counts[value] = (counts[value] ?? 0) + 1;
  return counts;
}
