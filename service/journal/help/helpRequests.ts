import { type OwnReport, ownReportsLimit } from "../../../src/journal/help/ownReports";
import type { ApiModule } from "../../http/api";

/** What becomes of a user's own reports, without a word of what the school writes about them. */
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
