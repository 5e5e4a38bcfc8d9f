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
    {/* Outside the collapsible part, as the question is also about collapsed input. */}
    <LeaveQuestion />
  </>
);
