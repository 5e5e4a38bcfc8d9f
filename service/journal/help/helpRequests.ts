import { type OwnReport, ownReportsLimit } from "../../../src/journal/help/ownReports";
import type { ApiModule } from "../../http/api";

/** The status of the user's own reports, without the school's notes about them. */
export const helpRequests: ApiModule = (api) => {
  api.get("/records/safety/mine", ({ store, school, user }): { items: OwnReport[] } => {
    const items: OwnReport[] = store.records
      .list(school.id, "safety")
      .filter(({ ownerId }) => ownerId === user.id)
      .slice(0, ownReportsLimit)
      .map(({ id, status, createdAt, data }) => ({ id, title: data.title, status, createdAt }));
    return { items };
  });
};
