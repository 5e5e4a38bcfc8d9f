/** A PDF report on the last 30 days. Its content depends on the user's role. */
export const schoolReport = { path: "/export/report.pdf", fileName: "VovazEzozer-raport.pdf" };
