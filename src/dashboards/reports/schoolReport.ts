/** The summary of the school's entries, as a PDF file. */
export const schoolReport = { path: "/export/report.pdf", fileName: "VovazEzozer-raport.pdf" };
