import { z } from "zod";
import {
  isoDate,
  optionalText,
  requiredText,
  uuidString,
} from "../../../src/core/school/fieldRules";
import {
  classificationStatuses,
  classificationTypes,
  gradingModes,
  maxSubjects,
} from "../../../src/journal/classification/classificationStatement";
import { schoolYearText } from "../schoolYearText";

const subjectsInput = z
  .array(
    z.strictObject({
      id: uuidString,
      name: requiredText(100),
      teacherId: uuidString,
      mode: z.enum(gradingModes),
    }),
  )
  .min(1)
  .max(maxSubjects)
  .superRefine((subjects, { addIssue }) => {
    const nameOf = (index: number) => subjects[index]?.name.toLocaleLowerCase("pl");
    for (const [index, { id }] of subjects.entries()) {
      const earlier = subjects.slice(0, index);
      const message = "Każdy przedmiot zestawienia musi mieć inną nazwę.";
      if (earlier.some((_one, earlierIndex) => nameOf(earlierIndex) === nameOf(index))) {
        addIssue({ code: "custom", path: [index, "name"], message });
      }
      if (earlier.some((one) => one.id === id)) {
        addIssue({ code: "custom", path: [index, "id"], message });
      }
    }
  });

export const newStatementInput = z
  .strictObject({
    classId: uuidString,
    title: requiredText(160),
    year: schoolYearText,
    type: z.enum(classificationTypes),
    from: isoDate,
    to: isoDate,
    subjects: subjectsInput,
  })
  .superRefine(({ year, from, to }, { addIssue }) => {
    const [first, second] = year.split("/");
    const refuse = (path: string, message: string) =>
      addIssue({ code: "custom", path: [path], message });
    if (from < `${first}-09-01`) refuse("from", "Okres musi mieścić się w roku szkolnym.");
    if (to > `${second}-08-31`) refuse("to", "Okres musi mieścić się w roku szkolnym.");
    if (to < from) refuse("to", "Okres nie może kończyć się przed swoim początkiem.");
  });

const reason = z.string().trim().min(5).max(1000);
const version = z.number().int().min(1);

export const setupInput = z.strictObject({
  version,
  subjects: subjectsInput,
  refreshRoster: z.boolean(),
  reason,
});

export const decisionInput = z
  .strictObject({
    version,
    status: z.enum(classificationStatuses),
    reason,
    councilReference: optionalText(200),
  })
  .refine(({ status, councilReference }) => status !== "PUBLISHED" || councilReference.length > 2, {
    path: ["councilReference"],
    error: "Podaj odniesienie do zatwierdzenia przez szkołę.",
  });
