import { Link } from "react-router";
import { Icon } from "../../../core/kit/Icon";
import { teachingStaffRoles } from "../../../core/school/roles";
import { useSchool } from "../../../core/school/SchoolContext";
import { RecordPdfButton } from "../RecordPdfButton";
import { hasQuiz } from "../recordRights";
import type { SchoolRecord } from "../schoolRecord";

interface MaterialActionsProps {
  record: SchoolRecord;
  onError: (error: string) => void;
  /** Opens the dialog that sends the material to a class as an assignment. */
  onOpenDialog: () => void;
}

/** What teachers can do with a material, and the quiz that everyone can answer. */
export function MaterialActions({ record, onError, onOpenDialog }: MaterialActionsProps) {
  const { role } = useSchool().b.user;
  const isTeacher = teachingStaffRoles.includes(role);
  return (
    <>
      {isTeacher && record.status === "PUBLISHED" && (
        <button type="button" className="button primary" onClick={onOpenDialog}>
          Wyślij jako zadanie
          <Icon name="Send" size={18} />
        </button>
      )}
      {isTeacher && (
        <Link className="button" to={`/app/board?material=${record.id}`}>
          <Icon name="Presentation" size={18} />
          Pokaż na tablicy
        </Link>
      )}
      {isTeacher && (
        <RecordPdfButton
          recordId={record.id}
          fileName="VovazEzozer-klucz.pdf"
          withKey
          onError={onError}
        >
          PDF · klucz odpowiedzi
        </RecordPdfButton>
      )}
      {hasQuiz(record) && (
        <Link className="button primary" to={`/app/quiz/${record.id}`}>
          Rozwiąż quiz
        </Link>
      )}
    </>
  );
}
