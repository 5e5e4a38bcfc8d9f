import { shortenText } from "../../../src/core/text/cutText";
import type { Material } from "../../../src/journal/records/recordRules";
import type { LessonPlan } from "../../../src/teaching/lessonPlans/LessonPlan";
import type { SchoolTopic } from "../../teaching/lessons/schoolTopics";
import { setsOfTopic } from "../../teaching/questionBank/readySets";
import {
  inVariant,
  quizQuestions,
  type Task,
  writeSheet,
} from "../../teaching/questionBank/testSheet";

export interface MaterialRequest
  extends Pick<Material, "subject" | "type" | "level" | "variant" | "duration"> {
  chapter: string;
  objectives: string;
  accessibility: string;
  questionCount: number;
  /** The titles of the sources that the teacher has chosen. */
  sources?: readonly string[];
}

type Body = Pick<Material, "content" | "answerKey" | "rubric" | "questions">;

const pointsAt = { Łatwy: 1, Standard: 2, Zaawansowany: 3 };
const PLACEHOLDER = "[Wpisz własną treść]";

const nothingReady =
  "[Szkic z pustymi miejscami: do tego tematu nie ma tu gotowych treści. Uzupełnij go i usuń tę linię.]";
const tooFewReady =
  "[Gotowych treści do tego tematu jest mniej. Uzupełnij miejsca w nawiasach i usuń tę linię.]";

/**
 * Composes a draft from the library's texts on the topic, since this server has no AI model.
 * Missing parts become placeholders, never tasks on another topic.
 */
export function composeMaterial(request: MaterialRequest, libraryTopic?: SchoolTopic): Material {
  const { subject, type, level, variant, duration, chapter, objectives, accessibility } = request;
  const { sources = [] } = request;
  const hasStages = type in stagesOf;
  // The library has no stories, and some of its topics have no lesson yet.
  const isMissing = type === "Historia" || (hasStages && !libraryTopic?.lesson);
  const topic = isMissing ? undefined : libraryTopic;
  const [set] = topic && !hasStages ? setsOfTopic(topic.topicId) : [];
  const title = set?.title ?? topic?.title;
  return {
    subject,
    type,
    level,
    variant,
    duration,
    title: title ?? shortenText(`${type}: ${chapter.replace(/\s+/g, " ")}`, 150),
    ...(hasStages ? writeStages(request, topic?.lesson) : writeTasks(request, topic)),
    teacherNotes: [
      "Ten szkic złożyła lokalna usługa szkoły z gotowych treści, bez modelu AI.",
      set?.notes ?? topic?.lesson?.differentiation.find((one) => one.level === level)?.tip,
      objectives && `Cele: ${objectives}`,
      accessibility && `Dostosowania do uwzględnienia: ${accessibility}`,
      sources.length > 0 && `Wybrane źródła, do wykorzystania samodzielnie: ${sources.join("; ")}`,
    ]
      .filter(Boolean)
      .join("\n\n"),
    sourceAttribution: title
      ? `Materiał autorski VovazEzozer z biblioteki do tematu „${title}”.`
      : "",
    aiGenerated: true,
  };
}

/** Takes the prepared items, and adds placeholders up to the number that the teacher wants. */
function fillUp<Item>(ready: readonly Item[], count: number, placeholder: Item) {
  const items = Array.from({ length: count }, (_, index) => ready[index] ?? placeholder);
  const notice = ready.length ? tooFewReady : nothingReady;
  return { items, notice: ready.length < count ? `${notice}\n\n` : "" };
}

function writeTasks(request: MaterialRequest, topic?: SchoolTopic): Body {
  const { type, level, variant, questionCount } = request;
  const isCards = type === "Fiszki";
  const points = pointsAt[level];
  const openTask = (prompt: string): Task => ({
    prompt,
    points,
    options: [],
    correct: null,
    solution: "[Wpisz rozwiązanie]",
  });
  // Cards show no options.
  const ready = (topic ? readyTasks(topic, points) : []).filter(
    (task) => !isCards || isAskedAlone(task),
  );
  const available = ready.length ? ready : (topic?.lesson?.worksheet ?? []).map(openTask);
  const { items, notice } = fillUp(available, questionCount, openTask(PLACEHOLDER));
  // Variant C applies the order of variant B twice.
  const ordered =
    variant === "C" ? inVariant(inVariant(items, "B"), "B") : inVariant(items, variant);
  const sheet = isCards ? writeCards(ordered) : writeSheet(ordered);
  return { ...sheet, content: notice + sheet.content, questions: quizQuestions(ordered) };
}

/** Whether the question makes sense without its options. */
const isAskedAlone = ({ prompt }: Task) =>
  !/^(Któr|Wskaż|Wybierz|Zaznacz)|któr\p{L}+ (zdan|równoś|wyraz|słow|przykład)/iu.test(prompt);

/** Cards to cut out and fold, with the answer on the back. */
const writeCards = (tasks: readonly Task[]) => ({
  content: tasks
    .map(({ prompt, options, correct, solution }, index) =>
      [
        `Fiszka ${index + 1}`,
        `Przód: ${prompt}`,
        `Tył: ${(correct !== null && options[correct]) || solution}`,
      ].join("\n"),
    )
    .join("\n\n"),
  answerKey: "",
  rubric: "",
});

/** All questions on a topic, those closest to the level first. */
const readyTasks = ({ topicId }: SchoolTopic, points: number): Task[] =>
  setsOfTopic(topicId)
    .flatMap(({ tasks }) => tasks)
    .sort((one, other) => Math.abs(one.points - points) - Math.abs(other.points - points));

interface Stage {
  name: string;
  text: string;
  /** The duration of this stage in a full lesson. */
  minutes: number;
}

const blank: Stage = { name: "Etap", text: PLACEHOLDER, minutes: 10 };

/**
 * For types of material that consist of stages, not tasks: returns the stages from a lesson of the
 * library.
 */
const stagesOf: Partial<Record<Material["type"], (lesson: LessonPlan, count: number) => Stage[]>> =
  {
    Scenariusz({ flow, activities }, count) {
      const stages = flow.map(({ phase, minutes, activity }) => ({
        name: phase,
        text: activity,
        minutes,
      }));
      const more = activities.map((text) => ({ name: "Do wyboru", text, minutes: 10 }));
      // A shorter lesson still ends with the summary. A longer one gets more activities after its
      // third stage.
      return count < stages.length
        ? [...stages.slice(0, count - 1), ...stages.slice(-1)]
        : [...stages.slice(0, 3), ...more.slice(0, count - stages.length), ...stages.slice(3)];
    },
    Prezentacja: ({ successCriteria, worksheet, activities }, count) =>
      [
        { name: "Czego się dziś nauczymy?", text: successCriteria.join("\n") },
        ...worksheet.map((text) => ({ name: "Spróbuj", text })),
        ...activities.map((text) => ({ name: "Razem", text })),
      ]
        .slice(0, count)
        .map((slide) => ({ ...slide, minutes: 10 })),
    Historia: () => [],
  };

function writeStages(
  { type, questionCount, duration }: MaterialRequest,
  lesson?: LessonPlan,
): Body {
  const ready = lesson ? (stagesOf[type]?.(lesson, questionCount) ?? []) : [];
  const { items, notice } = fillUp(ready, questionCount, blank);
  const totalMinutes = items.reduce((sum, { minutes }) => sum + minutes, 0);
  const isSlides = type === "Prezentacja";
  // Scale the stages, so that together they take the duration that the teacher wants.
  let elapsed = 0;
  const stages = items.map(({ name, text, minutes }, index) => {
    const start = Math.round((elapsed / totalMinutes) * duration);
    elapsed += minutes;
    const end = Math.round((elapsed / totalMinutes) * duration);
    return isSlides ? `${name}\n${text}` : `${index + 1}. ${name} (${end - start} min)\n${text}`;
  });
  const goals = type === "Scenariusz" && lesson ? listOf("Cele", lesson.goals) : "";
  const materials = goals && lesson ? listOf("Przygotuj", lesson.materials) : "";
  return {
    content: notice + goals + materials + stages.join(isSlides ? "\n\n---\n\n" : "\n\n"),
    answerKey: "",
    rubric: "",
    questions: [],
  };
}

const listOf = (heading: string, lines: readonly string[]) =>
  `${heading}\n${lines.map((line) => `– ${line}`).join("\n")}\n\n`;
