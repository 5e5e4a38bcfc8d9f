/** What the school's entries add up to, as a file. */
export const schoolReport = { path: "/export/report.pdf", fileName: "VovazEzozer-raport.pdf" };
