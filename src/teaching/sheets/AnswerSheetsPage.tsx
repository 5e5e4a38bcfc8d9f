import { useState } from "react";
import { EmptyState } from "../../core/kit/EmptyState";
import { useFilters } from "../../core/lists/useFilters";
import { useQueryParameters } from "../../core/lists/useQueryParameters";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AnswerSheetCreateDialog } from "./AnswerSheetCreateDialog";
import { AnswerSheetDetail } from "./AnswerSheetDetail";
import { AnswerSheetList } from "./AnswerSheetList";
import { sheetClassChoices } from "./sheetClassChoices";

/** Paper tests: teachers print answer sheets, photograph the filled ones and grade them. */
export function AnswerSheetsPage() {
  const { b } = useSchool();
  const { read, change } = useQueryParameters();
  const { filters, change: changeFilters } = useFilters({ classId: "" });
  const [creating, setCreating] = useState(false);
  const classes = sheetClassChoices(b);
  const openId = read("open");
  const open = (id: string) => change({ open: id }, "step");

  if (!teachingStaffRoles.includes(b.user.role)) {
    return (
      <EmptyState
        title="Karty odpowiedzi prowadzą nauczyciele"
        text="Wynik sprawdzianu zobaczysz w ocenach po zatwierdzeniu go przez nauczyciela."
      />
    );
  }
  if (openId) {
    return <AnswerSheetDetail key={openId} sheetId={openId} onBack={() => open("")} />;
  }
  return (
    <>
      <AnswerSheetList
        classes={classes}
        classId={filters.classId}
        onClass={(classId) => changeFilters({ classId })}
        onCreate={() => setCreating(true)}
        onOpen={open}
      />
      {creating && (
        <AnswerSheetCreateDialog
          classes={classes}
          onClose={() => setCreating(false)}
          onSaved={(id) => {
            setCreating(false);
            open(id);
          }}
        />
      )}
    </>
  );
}
