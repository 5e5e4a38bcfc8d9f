import { useState } from "react";
import { useSearchParams } from "react-router";
import { EmptyState } from "../../core/kit/EmptyState";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { AnswerSheetCreateDialog } from "./AnswerSheetCreateDialog";
import { AnswerSheetDetail } from "./AnswerSheetDetail";
import { AnswerSheetList } from "./AnswerSheetList";
import { sheetClassChoices } from "./sheetClassChoices";

/** Tests on paper: their answer sheets are printed, photographed and graded here. */
export function AnswerSheetsPage() {
  const { b } = useSchool();
  const [address, setAddress] = useSearchParams();
  const [classId, setClassId] = useState("");
  const [creating, setCreating] = useState(false);
  const classes = sheetClassChoices(b);
  const openId = address.get("open");

  if (!teachingStaffRoles.includes(b.user.role)) {
    return (
      <EmptyState
        title="Karty odpowiedzi prowadzą nauczyciele"
        text="Wynik sprawdzianu zobaczysz w ocenach po zatwierdzeniu go przez nauczyciela."
      />
    );
  }
  if (openId) {
    return <AnswerSheetDetail key={openId} sheetId={openId} onBack={() => setAddress({})} />;
  }
  return (
    <>
      <AnswerSheetList
        classes={classes}
        classId={classId}
        onClass={setClassId}
        onCreate={() => setCreating(true)}
        onOpen={(id) => setAddress({ open: id })}
      />
      {creating && (
        <AnswerSheetCreateDialog
          classes={classes}
          onClose={() => setCreating(false)}
          onSaved={(id) => {
            setCreating(false);
            setAddress({ open: id });
          }}
        />
      )}
    </>
  );
}
