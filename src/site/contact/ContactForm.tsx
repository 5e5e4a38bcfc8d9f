import { useRef, useState } from "react";
import { LeadForm } from "./LeadForm";
import { LeadReceiptView } from "./LeadReceiptView";
import type { LeadReceipt } from "./leadReceipt";
import { startingRole } from "./leadRules";
import { useSelectedPlan } from "./useSelectedPlan";
import "./ContactForm.css";

interface ContactFormProps {
  /** The group that the visitor belongs to, such as "Samorząd". It preselects the form's role. */
  audience?: string;
  /** The id of the section, which is also the fragment of links to the form. */
  id?: string;
}

/** The contact form, and the receipt after sending. */
export function ContactForm({ audience = "Szkoła", id = "formularz" }: ContactFormProps) {
  const [receipt, setReceipt] = useState<LeadReceipt>();
  const selected = useSelectedPlan();
  const section = useRef<HTMLElement>(null);

  function startOver() {
    setReceipt(undefined);
    section.current?.focus();
  }

  return (
    <section
      ref={section}
      className="card vx-form"
      id={id}
      tabIndex={-1}
      aria-labelledby={`${id}-title`}
    >
      <h2 id={`${id}-title`}>{receipt ? "Twoje zgłoszenie" : "Jak możemy pomóc?"}</h2>
      {receipt ? (
        <LeadReceiptView receipt={receipt} onNew={startOver} />
      ) : (
        <LeadForm
          id={id}
          startingRole={startingRole(audience)}
          selected={selected}
          onSent={setReceipt}
        />
      )}
    </section>
  );
}
