import { useState } from "react";
import { keptFilters } from "../../core/lists/keptFilters";
import { useSchool } from "../../core/school/SchoolContext";
import type { RecordContent } from "./recordDefaults";
import { extrasOf } from "./recordExtras";
import type { RecordKindKey } from "./recordKinds";

/** What the next new record's form starts with. */
export function useNextRecord(kind: RecordKindKey) {
  const { user } = useSchool().b;
  const { contentAfter } = extrasOf(kind);
  const [initial, setInitial] = useState<RecordContent>(() => ({
    // The subject that was selected in the gradebook, if its link has opened this page.
    data: keptFilters(user.id, { subject: "" }),
  }));
  const [savedCount, setSavedCount] = useState(0);

  return {
    initial,
    /** A new key for each form, so that it does not show the input of the one before. */
    formKey: savedCount,
    /** The next form starts with the class of the list's filter, not of the last record. */
    forgetClass: () => setInitial({ ...initial, classId: undefined }),
    afterSave(sent: RecordContent) {
      // Most teachers have one subject.
      setInitial(contentAfter?.(sent) ?? { data: { subject: sent.data?.subject } });
      setSavedCount(savedCount + 1);
    },
  };
}
