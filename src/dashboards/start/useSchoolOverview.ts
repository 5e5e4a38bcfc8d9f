import { withDefaults } from "../../core/api/withDefaults";
import { useLoad } from "../../core/loading/useLoad";
import { useWarsawToday } from "../../core/time/useToday";
import type { SchoolOverview } from "./schoolOverview";

/** Adds defaults for missing keys. A missing count stays undefined, since it is unknown. */
const addOverviewDefaults = (response: SchoolOverview): SchoolOverview =>
  withDefaults<SchoolOverview>(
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
    response,
  );

/**
 * Loads the data of the start pages. The date in the key reloads it if the page stays open
 * overnight.
 */
export const useSchoolOverview = () =>
  useLoad<SchoolOverview>(`/school/overview#${useWarsawToday()}`, {
    on: ["vs:school"],
    keepLast: true,
    addDefaults: addOverviewDefaults,
  });
