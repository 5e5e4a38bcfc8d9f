import { type OwnReport, ownReportsLimit } from "../../../src/journal/help/ownReports";
import type { ApiModule } from "../../http/api";

/** The problems that the user has reported, with their status, but without the school's notes. */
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
