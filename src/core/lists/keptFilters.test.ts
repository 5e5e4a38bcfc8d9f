import { afterEach, expect, it, vi } from "vitest";
import { writePendingState } from "../locale/historyEntry";
import { filterState, keepFilters, keptFilters } from "./keptFilters";

/** A browser whose current history entry was opened by a link. */
function arriveBy(state: unknown) {
  const history = {
    state: { usr: state, key: "here", place: 3 } as object,
    replaceState(next: object) {
      this.state = next;
    },
  };
  vi.stubGlobal("history", history);
  return history;
}
afterEach(() => vi.unstubAllGlobals());

const start = { classId: "", subject: "" };

it("applies a link's filters if the list has them, and keeps them for the same user only", () => {
  const history = arriveBy({ ...filterState({ classId: "5a", week: 2 }), voiceDraft: "kept" });
  expect(keptFilters("anna", start)).toEqual({ classId: "5a" });

  keepFilters("here", "anna", { classId: "5a", subject: "Fizyka" });
  keepFilters("gone", "anna", { classId: "6b" });
  expect(keptFilters("anna", { ...start, week: 1 })).toEqual({
    classId: "5a",
    subject: "Fizyka",
    week: 2,
  });
  expect(keptFilters("ewa", start)).toEqual({});
  writePendingState();
  expect(history.state).toMatchObject({ key: "here", place: 3, usr: { voiceDraft: "kept" } });

  keepFilters("here", "ewa", { subject: "Historia" });
  expect(keptFilters("ewa", start)).toEqual({ subject: "Historia" });
});
