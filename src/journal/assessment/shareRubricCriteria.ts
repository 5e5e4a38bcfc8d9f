import { copyText } from "../../core/text/copyText";

export interface RubricCriterion {
  name: string;
  points: number;
  description: string;
}

export interface RubricProposal {
  criteria: RubricCriterion[];
  guidance: string;
}

/**
 * Opens the device's share sheet with the criteria, or copies them where files can't be shared.
 * Returns whether copying worked, or undefined if the share sheet was shown.
 */
export async function shareRubricCriteria(rubric: RubricProposal): Promise<boolean | undefined> {
  const files = [criteriaFile(rubric)];
  if (navigator.canShare?.({ files })) {
    // The browser also rejects when the user cancels.
    await navigator.share({ files }).catch(() => {});
    return undefined;
  }
  const lines = rubric.criteria.map(
    ({ name, points, description }) => `${name} (${points} pkt): ${description}`,
  );
  return copyText(lines.join("\n"));
}

function criteriaFile({ criteria, guidance }: RubricProposal): File {
  const parts = criteria.map(
    ({ name, points, description }) => `${name} (${points} pkt)\n${description}`,
  );
  const text = [...parts, guidance].join("\n\n");
  return new File([text], "kryteria.txt", { type: "text/plain;charset=utf-8" });
}
