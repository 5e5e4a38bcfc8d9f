import { leaveWriteBehind } from "../../core/forms/keptInput";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";

/** The name under which the input for a decision, or for a new slot, waits. */
export const consultationForm = (name: string) => `consultation ${name}`;

/** The write of a consultation dialog: only the answer 400 says for certain what became of it. */
export function useConsultationWrite(name: string, onClose: () => void) {
  const { user } = useSchool().b;
  const write = useWrite("held", { isRefusal: (status) => status === 400 });
  const keepAs = consultationForm(name);

  function close() {
    onClose();
    if (!write.pending) return;
    // The list tells what became of it.
    leaveWriteBehind(user.id, keepAs);
    announce("vs:school");
  }

  return { write, keepAs, close };
}
