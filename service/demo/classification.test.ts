/*
 * Fills the same in-memory store three times with later and later dates, and checks what survives:
 * statements that a user has edited, and publications. The steps depend on each other, because
 * each fill meets the edits made before it.
 */
import { expect, it } from "vitest";
import { publicationFor } from "../journal/classification/publications";
import {
  countMissing,
  currentEntries,
  publicationsIn,
  type StatementDocument,
  statementsIn,
} from "../journal/classification/statementStore";
import { openStore } from "../store/openStore";
import { fillDemoSchool } from "./fillDemoSchool";
import { demoSchoolId } from "./ids";

it("adds the statements of final grades for a new term, and keeps those that users have changed", () => {
  const store = openStore(":memory:");
  const statements = statementsIn(store);
  const fill = (day: string) => fillDemoSchool(store, "haslo", new Date(`${day}T10:00:00Z`));
  // Searches by title, so a renamed statement can only be found under its new name.
  const find = (title: string) => {
    const found = statements.list(demoSchoolId).find(({ data }) => data.title === title);
    if (!found) throw new Error(`no ${title}`);
    return found;
  };
  const missing = (one: StatementDocument) =>
    countMissing(one, currentEntries(store, demoSchoolId, one));
  // Undefined if the statement has no publication, hence the `toBeDefined` checks before digests
  // are compared.
  const publicationDigest = (title: string) => {
    const [publication] = publicationsIn(store).list(demoSchoolId, find(title).id);
    return publication && publicationFor(() => true, publication)?.sha256;
  };

  fill("2026-12-10");
  const changed = find("Klasyfikacja śródroczna 4a");
  const missingBefore = missing(changed);
  expect(missingBefore).toBeGreaterThan(0);
  expect(missing(find("Klasyfikacja śródroczna 7b"))).toBe(0);
  // This is last year's statement of the present 5a, which was 4a then.
  const digest = publicationDigest("Klasyfikacja roczna 4a");
  expect(digest).toBeDefined();

  statements.update(demoSchoolId, changed, { ...changed.data, title: "Nasza klasyfikacja" });
  const published = find("Klasyfikacja roczna 4a");
  // Back to draft, although its publication exists. The next fill must leave that publication
  // alone.
  statements.update(demoSchoolId, published, { ...published.data, status: "DRAFT" });
  fill("2026-12-11");
  expect(missing(find("Nasza klasyfikacja"))).toBe(missingBefore);
  expect(publicationDigest("Klasyfikacja roczna 4a"), "a publication never changes").toBe(digest);

  // The second term has begun.
  fill("2027-02-15");
  // The renamed statement stays a draft after the end of its term, while the untouched one of 5a
  // becomes published.
  expect(find("Nasza klasyfikacja").data.status).toBe("DRAFT");
  expect(missing(find("Nasza klasyfikacja"))).toBe(missingBefore);
  expect(find("Klasyfikacja śródroczna 5a").data.status).toBe("PUBLISHED");
  expect(publicationDigest("Klasyfikacja śródroczna 5a")).toBeDefined();
  store.close();
});
