import { english as clientEnglish } from "../src/core/english";
import { english as frameEnglish } from "../src/frame/english";
import { english as gradeEnglish } from "../src/journal/grades/english";
import { gradeCategories } from "../src/journal/grades/gradeValues";
import {
  behaviourGrades,
  predictedPeriodLabels,
  predictedSubjects,
} from "../src/journal/grades/predictedGrades";
import { english as recordEnglish } from "../src/journal/records/english";
import { attendanceStatuses } from "../src/journal/records/recordOptions";
import { english as administrationEnglish } from "./administration/english";
import { english as adventureEnglish } from "./adventure/english";
import { missionEnglish } from "./adventure/missions/missionEnglish";
import { english as practiceEnglish } from "./adventure/practice/english";
import { english as assistantEnglish } from "./assistant/english";
import { english as developmentEnglish } from "./dashboards/development/english";
import { english as parentEnglish } from "./dashboards/parent/english";
import { english } from "./english";
import { historyScreens } from "./history";
import { createServerTranslator } from "./http/serverTranslator";

/** Words from records that notifications quote. Their English comes from the client's own texts. */
export const quotedWords = [
  ...predictedSubjects,
  ...behaviourGrades,
  ...Object.values(predictedPeriodLabels),
  ...gradeCategories,
  ...attendanceStatuses,
];

const clientTexts: Record<string, string> = {
  ...frameEnglish,
  ...gradeEnglish,
  ...recordEnglish,
  ...clientEnglish,
};
const words = [...quotedWords, ...historyScreens].map((word) => [word, clientTexts[word] ?? word]);

/** Translates the server's own Polish sentences into the language of a request. */
export const translator = createServerTranslator({
  ...Object.fromEntries(words),
  ...administrationEnglish,
  ...adventureEnglish,
  ...missionEnglish,
  ...practiceEnglish,
  ...assistantEnglish,
  ...developmentEnglish,
  ...parentEnglish,
  ...english,
});
