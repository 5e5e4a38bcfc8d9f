import { english as core } from "../../../src/core/english";
import { english as computing } from "../../../src/teaching/lessonPlans/computing/english";
import { english as earlyNumbers } from "../../../src/teaching/lessonPlans/earlyNumbers/english";
import { english as earlyReading } from "../../../src/teaching/lessonPlans/earlyReading/english";
import { english as earlyWorld } from "../../../src/teaching/lessonPlans/earlyWorld/english";
import { english as englishLessons } from "../../../src/teaching/lessonPlans/englishLessons/english";
import { english as geographyAndHistory } from "../../../src/teaching/lessonPlans/geographyAndHistory/english";
import { english as mathsFractions } from "../../../src/teaching/lessonPlans/mathsFractions/english";
import { english as mathsNumbers } from "../../../src/teaching/lessonPlans/mathsNumbers/english";
import { english as mathsShapes } from "../../../src/teaching/lessonPlans/mathsShapes/english";
import { english as nature } from "../../../src/teaching/lessonPlans/nature/english";
import { english as polishLanguage } from "../../../src/teaching/lessonPlans/polishLanguage/english";
import { english as polishReading } from "../../../src/teaching/lessonPlans/polishReading/english";
import { english as scienceAndArts } from "../../../src/teaching/lessonPlans/scienceAndArts/english";
import { english as sportAndTutorTime } from "../../../src/teaching/lessonPlans/sportAndTutorTime/english";
import { english as library } from "../../../src/teaching/lessons/library/english";
import { english as topic } from "../../../src/teaching/lessons/topic/english";

const texts: Record<string, string> = {
  ...core,
  ...computing,
  ...earlyNumbers,
  ...earlyReading,
  ...earlyWorld,
  ...geographyAndHistory,
  ...englishLessons,
  ...mathsFractions,
  ...mathsNumbers,
  ...mathsShapes,
  ...nature,
  ...polishLanguage,
  ...polishReading,
  ...scienceAndArts,
  ...sportAndTutorTime,
  ...library,
  ...topic,
};

/** The client's English translation of a text from the lesson library. Empty if there is none. */
export const englishOf = (polish: string): string => texts[polish] ?? "";
