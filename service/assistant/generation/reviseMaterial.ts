import { cutText } from "../../../src/core/text/cutText";
import type { Material } from "../../../src/journal/records/recordRules";

interface Remarks extends Pick<Material, "level"> {
  instructions: string;
}

const SUFFIX = " (do poprawy)";

/**
 * Returns the same text with the teacher's remarks, since this server has no AI model to rewrite
 * it.
 */
export const reviseMaterial = (material: Material, { instructions, level }: Remarks): Material => ({
  ...material,
  level,
  title: cutText(material.title.replace(SUFFIX, ""), 200 - SUFFIX.length) + SUFFIX,
  teacherNotes: cutText(
    [
      "To kopia bez zmian w treści: lokalna usługa szkoły działa bez modelu AI.",
      `Uwagi do wprowadzenia: ${instructions}`,
      material.teacherNotes,
    ]
      .filter(Boolean)
      .join("\n\n"),
    8000,
  ),
  aiGenerated: true,
});
