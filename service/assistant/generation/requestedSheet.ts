import { z } from "zod";
import { schoolSubjects } from "../../../src/core/school/fieldRules";
import { difficultyLevels, materialTypes } from "../../../src/journal/records/recordOptions";
import { composeMaterial } from "./composeMaterial";
import { namedTopic } from "./namedTopic";

/** The message with which the client asks the assistant for a pupils' sheet. */
const wording =
  /Format: (?<type>[^.]+)\. Przedmiot: (?<subject>[^.]+)\. Poziom klasy: (?<grade>\d+)\. Czas: (?<duration>\d+) minut\. Liczba zadań\/etapów: (?<questionCount>\d+)\. Trudność: (?<level>[^.]+)\. Temat i moje wskazówki: (?<chapter>.+)\. Przygotuj tylko treść do arkusza UCZNIA/s;

const sheetInput = z.object({
  type: z.enum(materialTypes),
  subject: schoolSubjects,
  grade: z.coerce.number(),
  duration: z.coerce.number(),
  questionCount: z.coerce.number().max(12),
  level: z.enum(difficultyLevels),
  chapter: z.string(),
});

/** Returns the pupils' sheet if the message asks for one. Undefined for any other message. */
export function requestedSheet(message: string): string | undefined {
  const { data } = sheetInput.safeParse(wording.exec(message)?.groups);
  if (!data) return undefined;
  const request = { ...data, variant: "A", objectives: "", accessibility: "" } as const;
  return composeMaterial(request, namedTopic(data)).content;
}
