/*
 * Lets teaching staff search the ready sets, open one in variant A or B, and copy it to a class as
 * a draft. The sets are held in memory and don't change between requests; only copying writes a
 * record. Opening a set returns a digest of its content, and the copy request must send it back,
 * so a teacher can't copy a text other than the one shown. Lists get the sets through `showSet`,
 * which removes the tasks and their answers.
 */
import { z } from "zod";
import { uuidString } from "../../../src/core/school/fieldRules";
import { teachingStaffRoles } from "../../../src/core/school/roles";
import { lessonPlanFor } from "../../../src/teaching/lessonPlans/lessonPlans";
import type {
  ReadySet,
  ReadySetDetail,
  ReadySetSearchResult,
} from "../../../src/teaching/questionBank/readySet";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import type { Call } from "../../http/call";
import { numberedPage } from "../../http/numberedPage";
import { Refusal } from "../../http/refusal";
import { wantsEnglish } from "../../http/serverTranslator";
import { checkClassAndPupil } from "../../journal/records/checkRecord";
import { findByWords } from "../findByWords";
import { addDraft } from "./addDraft";
import { readySets, type StoredSet, setDigest, sheetOf } from "./readySets";

/** Three topics with four sets each. */
const PAGE_SIZE = 12;

const variantInput = z.enum(["A", "B"]);
const useInput = z.object({ classId: uuidString, variant: variantInput, digest: z.string() });

/** Prepared quizzes and tests. Only teaching staff may see them, since they contain the answers. */
export const readySetLibrary: ApiModule = (api) => {
  api.get("/assessment/library", (call): ReadySetSearchResult => {
    call.allow(teachingStaffRoles);
    // The exact filters come first, and the search by words then runs on what they leave.
    const found = findByWords(readySets.filter(passes(call)), call.query("q"), searchTextOf);
    const { items, pages } = numberedPage(call, found, PAGE_SIZE);
    return {
      items: items.map((set) => showSet(call, set)),
      total: found.length,
      pages,
      subjects: [...new Set(readySets.map(({ subject }) => subject))],
      stats,
    };
  });

  api.get("/assessment/library/:id", (call): ReadySetDetail => {
    call.allow(teachingStaffRoles);
    const set = findSet(call);
    // A missing or unknown variant shows A instead of failing. Copying is stricter: there the
    // variant must be given correctly.
    const variant = variantInput.catch("A").parse(call.query("variant"));
    // The tasks are left out because the texts of the sheet already contain the questions and the
    // key.
    const { tasks: _, ...data } = sheetOf(set, variant);
    const { topicId } = set;
    return {
      ...showSet(call, set),
      topicId,
      digest: setDigest(set),
      source: "BANK",
      data,
      sources: [],
    };
  });

  api.post(
    "/assessment/library/:id/use",
    { history: inHistory("lekcje", "zmieniono"), activity: "library" },
    (call) => {
      call.allow(teachingStaffRoles);
      const set = findSet(call);
      const { variant, digest } = call.read(useInput);
      // The digest covers both variants, so switching between A and B doesn't require opening the
      // set again.
      if (digest !== setDigest(set)) {
        throw new Refusal(
          409,
          "Ten zestaw ma już nowszą treść. Otwórz go jeszcze raz.",
          "CONFLICT",
        );
      }
      const { classId } = checkClassAndPupil(call, "materials");
      const { subject, type, level, duration } = set;
      // `sheetOf` adds the title, the texts and the tasks in the order of the variant, which
      // together with the fields of the set make up a whole draft.
      const draft = { subject, type, level, duration, variant, ...sheetOf(set, variant) };
      return { id: addDraft(call, classId, draft) };
    },
  );
};

function findSet({ params }: Call<"id">): StoredSet {
  const found = readySets.find(({ id }) => id === params.id);
  if (!found) throw Refusal.notFound("Nie ma takiego zestawu. Poszukaj go w bibliotece.");
  return found;
}

/** Returns a function that applies the filters of the query. */
function passes(call: Call): (set: StoredSet) => boolean {
  const names = ["subject", "grade", "level", "type", "origin", "exam8"];
  // The variables take the values by position, so their order must match `names`.
  const [subject, grade, level, type, origin, exam8] = names.map((name) => call.query(name));
  // A filter that is absent or empty lets every set through. The grade arrives as text: "8"
  // becomes 8 before it is compared with the set's grades.
  return (set) =>
    (!subject || set.subject === subject) &&
    (!grade || set.grades.includes(Number(grade))) &&
    (!level || set.level === level) &&
    (!type || set.type === type) &&
    (!origin || set.origin === origin) &&
    (!exam8 || set.exam8);
}

/**
 * Polish and English texts are joined, so a set can be found in either language, whatever language
 * the list is shown in. Topics without a lesson plan simply add no keywords.
 */
const searchTextOf = ({ topicId, subject, type, title, unit, objectives, english }: StoredSet) =>
  [
    ...[title, unit, subject, type, objectives, english.title, english.objectives],
    ...(lessonPlanFor(topicId)?.keywords ?? []),
  ].join(" ");

const countDistinct = (values: Iterable<string>) => new Set(values).size;

/**
 * Calculated once when the module loads, from all sets, so the filters of a search don't affect
 * these numbers.
 */
const stats: ReadySetSearchResult["stats"] = {
  sets: readySets.length,
  topics: countDistinct(readySets.map(({ topicId }) => topicId)),
  questions: readySets.reduce((sum, { questionCount }) => sum + questionCount, 0),
  subjects: countDistinct(readySets.map(({ subject }) => subject)),
  exam8Topics: countDistinct(readySets.filter(({ exam8 }) => exam8).map(({ topicId }) => topicId)),
};

function showSet({ http }: Call, set: StoredSet): ReadySet {
  const { english, notes: _, tasks: __, topicId: ___, ...shown } = set;
  // The English texts are spread last and replace the Polish title, unit and objectives; the other
  // fields stay as they are.
  return wantsEnglish(http.req.header("Accept-Language")) ? { ...shown, ...english } : shown;
}
