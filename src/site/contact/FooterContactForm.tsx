import { LeaveQuestion } from "../../core/unsaved/LeaveQuestion";
import { ContactForm } from "./ContactForm";

interface FooterContactFormProps {
  id: string;
  isOpen: boolean;
}

/** Folded again, it keeps what was typed. */
export const FooterContactForm = ({ id, isOpen }: FooterContactFormProps) => (
  <>
    <div id={id} hidden={!isOpen}>
      <ContactForm />
    </div>
    {/* Outside of what folds: the question concerns what is folded, too. */}
    <LeaveQuestion />
  </>
);
