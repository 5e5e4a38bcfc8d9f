import { useState } from "react";
import { keptFilters } from "../../core/lists/keptFilters";
import { useSchool } from "../../core/school/SchoolContext";
import type { RecordStart } from "./recordDefaults";
import { extrasOf } from "./recordExtras";
import type { RecordKindKey } from "./recordKinds";

/** What the next new record's form starts with, and whether it opens right after a save. */
export function useNextRecord(kind: RecordKindKey) {
  const { user } = useSchool().b;
  const { next } = extrasOf(kind);
  const [start, setStart] = useState<RecordStart>(() => ({
    // The subject that was last selected in the gradebook.
    data: keptFilters(user.id, { subject: "" }),
  }));
  const [wantsAnother, setWantsAnother] = useState(false);
  const [saved, setSaved] = useState(0);

  return {
    start,
    /** A new key for each form, so that it does not show the input of the one before. */
    formKey: saved,
    another: next && { label: next.label, wanted: wantsAnother, onChange: setWantsAnother },
    /** The next form starts with the class of the list's filter, not of the last record. */
    forgetClass: () => setStart({ ...start, classId: undefined }),
    afterSave(sent: RecordStart) {
      setStart(next?.startAfter(sent) ?? {});
      setSaved(saved + 1);
    },
  };
}
