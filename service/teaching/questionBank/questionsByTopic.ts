import { circulation } from "./topics/circulation";
import { constitution } from "./topics/constitution";
import { continents } from "./topics/continents";
import { decimals } from "./topics/decimals";
import { equations } from "./topics/equations";
import { forces } from "./topics/forces";
import { fractions } from "./topics/fractions";
import { linearFunctions } from "./topics/linearFunctions";
import { multiplication } from "./topics/multiplication";
import { orderOfOperations } from "./topics/orderOfOperations";
import { partsOfSpeech } from "./topics/partsOfSpeech";
import { pastSimple } from "./topics/pastSimple";
import { percentages } from "./topics/percentages";
import { pythagoras } from "./topics/pythagoras";
import { spelling } from "./topics/spelling";
import type { TopicQuestions } from "./topics/TopicQuestions";
import { water } from "./topics/water";

/** The keys are the ids of library topics. */
export const questionsByTopic = {
  "mat-ulamki": fractions,
  "math-dziesietne": decimals,
  "math-kolejnosc": orderOfOperations,
  "mat-mnozenie": multiplication,
  "mat-procenty": percentages,
  "math-pitagoras": pythagoras,
  "pol-ortografia": spelling,
  "pol-gramatyka": partsOfSpeech,
  "ang-past": pastSimple,
  "prz-woda": water,
  "geo-kontynenty": continents,
  "his-konstytucja": constitution,
  "bio-czlowiek": circulation,
  "fiz-sily": forces,
  "mat-rownania": equations,
  "mat-funkcja-liniowa": linearFunctions,
} satisfies Record<string, TopicQuestions>;
