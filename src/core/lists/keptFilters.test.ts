import { afterEach, expect, it, vi } from "vitest";
import { writePendingState } from "../locale/historyEntry";
import { filterState, keepFilters, keptFilters } from "./keptFilters";

/** A browser whose current history entry has the key `here` and was opened by a link. */
function openByLink(state: unknown) {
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

it("restores the filters that a link or the same user has set, if the list has them", () => {
  const history = openByLink({ ...filterState({ classId: "5a", week: 2 }), voiceDraft: "kept" });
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
