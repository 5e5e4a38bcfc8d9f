import { apiPath } from "../../core/api/apiPath";
import { downloadApiFile } from "../../core/files/saveOrShareFile";
import { MAX_COPIES } from "./answerSheet";

const fileNames = {
  all: "VovazEzozer-arkusz.pdf",
  sheet: "VovazEzozer-karty-odpowiedzi.pdf",
  test: "VovazEzozer-zadania.pdf",
};

/** One copy for each pupil, up to the limit of one print; one copy for a class without pupils. */
export const sheetCopies = (pupils: number) => Math.max(1, Math.min(pupils, MAX_COPIES));

/** Downloads the questions with their answer sheet, only the sheets, or only the questions. */
export const downloadSheetPdf = (sheetId: string, part: keyof typeof fileNames, copies = 1) =>
  downloadApiFile(
    `${apiPath`/paper/sheets/${sheetId}/pdf`}?part=${part}&copies=${copies}`,
    fileNames[part],
  );

export const downloadSheetResults = (sheetId: string) =>
  downloadApiFile(
    apiPath`/paper/sheets/${sheetId}/results.csv`,
    "VovazEzozer-karty-odpowiedzi.csv",
  );
