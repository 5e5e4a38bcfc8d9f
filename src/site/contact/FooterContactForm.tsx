import { LeaveQuestion } from "../../core/unsaved/LeaveQuestion";
import { ContactForm } from "./ContactForm";

interface FooterContactFormProps {
  id: string;
  isOpen: boolean;
}

/** The form keeps its input when it is collapsed. */
export const FooterContactForm = ({ id, isOpen }: FooterContactFormProps) => (
  <>
    <div id={id} hidden={!isOpen}>
      <ContactForm />
    </div>
    {/* Outside the collapsible part, to ask before leaving also when the form is collapsed. */}
    <LeaveQuestion />
  </>
);
