import { Avatar } from "../../core/kit/Avatar";
import { roleLabels } from "../../core/school/roles";
import { stripTestMarker } from "../../core/text/personName";
import type { Contact } from "./directMessages";

interface ContactOptionProps {
  id: string;
  contact: Contact;
  isActive: boolean;
  onChoose: () => void;
}

/**
 * A person in the list of recipients, with their role, and with the children's names for a parent.
 */
export function ContactOption({ id, contact, isActive, onChoose }: ContactOptionProps) {
  const name = stripTestMarker(contact.name);
  return (
    // biome-ignore lint/a11y/useKeyWithClickEvents: the search field handles the keys.
    <div
      ref={isActive ? scrollIntoView : undefined}
      id={id}
      role="option"
      tabIndex={-1}
      aria-selected={isActive}
      // Keeps focus in the search field. Otherwise a phone would close its keyboard and open it
      // again.
      onMouseDown={(event) => event.preventDefault()}
      onClick={onChoose}
    >
      <Avatar name={name} initials />
      <p>
        <b translate="no">{name}</b>
        {" · "}
        {roleLabels[contact.role]}
        {contact.children && <small translate="no">{contact.children.join(", ")}</small>}
      </p>
    </div>
  );
}

const scrollIntoView = (option: HTMLElement | null) => option?.scrollIntoView({ block: "nearest" });
