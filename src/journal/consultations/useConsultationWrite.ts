import { abandonWrite } from "../../core/forms/keptInput";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { announce } from "../../core/school/schoolEvents";

/** The name under which the unsent input for a decision or a new slot is stored. */
export const consultationDraftKey = (name: string) => `consultation ${name}`;

/** The write of a consultation dialog. Only status 400 means for certain that nothing was saved. */
export function useConsultationWrite(name: string, onClose: () => void) {
  const { user } = useSchool().b;
  const write = useWrite("lockUntilKnown", { isRefusal: (status) => status === 400 });
  const draftKey = consultationDraftKey(name);

  function close() {
    onClose();
    if (!write.pending) return;
    // The reloaded list shows whether the write was saved.
    abandonWrite(user.id, draftKey);
    announce("vs:school");
  }

  return { write, draftKey, close };
}
