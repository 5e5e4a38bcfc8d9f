import type { SeriesPreview } from "../../../src/journal/planner/lessonSeries";
import { recordKinds } from "../../../src/journal/records/recordKinds";
import { inHistory } from "../../history";
import type { ApiModule } from "../../http/api";
import { previewSeries, saveSeries } from "./lessonSeries";
import { readPlannerWeek } from "./plannerWeek";

/** The weekly planner, and series of lessons. */
export const planner: ApiModule = (api) => {
  api.get("/planner", readPlannerWeek);

  api.post("/planner/series/preview", { history: false }, (call): SeriesPreview => {
    call.allow(recordKinds.lessons.write);
    return previewSeries(call);
  });

  api.post(
    "/planner/series",
    { history: inHistory("planner", "dodano"), activity: "lessons" },
    (call) => {
      call.allow(recordKinds.lessons.write);
      return saveSeries(call);
    },
  );
};
