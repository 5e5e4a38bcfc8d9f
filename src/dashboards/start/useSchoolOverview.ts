import { filled } from "../../core/api/filled";
import { useLoad } from "../../core/loading/useLoad";
import { useSchoolDay } from "../../core/time/useToday";
import type { SchoolOverview } from "./schoolOverview";

/** What the school doesn't send counts as nothing; an unknown count is none at all. */
const wholeOverview = (answer: SchoolOverview): SchoolOverview =>
  filled<SchoolOverview>(
    {
      generatedAt: "",
      counts: {},
      students: [{ id: "", name: "" }],
      assignments: [
        {
          data: { title: "", subject: "", due: "" },
          progress: { submitted: 0, total: 0 },
          children: [{}],
        },
      ],
      events: [{ data: { type: "", title: "", day: "", start: "", location: "" } }],
      absences: [{ data: { day: "" } }],
      grades: [{ data: { value: "", subject: "", category: "", day: "" } }],
    },
    answer,
  );

/** What a start screen tells of the school; of a page left open, each day is another. */
export const useSchoolOverview = () =>
  useLoad<SchoolOverview>(`/school/overview#${useSchoolDay()}`, {
    on: ["vs:school"],
    keepLast: true,
    whole: wholeOverview,
  });
