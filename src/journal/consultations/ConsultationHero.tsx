/*
 * Shows the heading of the consultations page with a text and a main button suited to the viewer.
 * Staff get a button that calls onPublish; parents and pupils get a link that jumps to the list on
 * the same page.
 */
import { Icon } from "../../core/kit/Icon";
import type { ConsultationParty } from "./consultationSlot";
import "./ConsultationHero.css";

/**
 * Typed by party, so each kind of viewer must have a text and the lookup below needs no fallback.
 */
const texts: Record<ConsultationParty, { title: string; text: string }> = {
  staff: {
    title: "Zarezerwuj czas na dobrą rozmowę.",
    text: "Udostępnij termin swojej klasie. Rodzic wybierze spotkanie, a Ty zobaczysz rezerwację od razu.",
  },
  parent: {
    title: "Porozmawiajmy o Twoim dziecku.",
    text: "Wybierz wolny termin u nauczyciela, potwierdź rezerwację i dodaj spotkanie do kalendarza.",
  },
  pupil: {
    title: "Ważne rozmowy. Wspólne wsparcie.",
    text: "Zobacz terminy rozmów Twojej rodziny ze szkołą oraz ich aktualny status.",
  },
};

interface ConsultationHeroProps {
  /**
   * Used for the heading texts and to choose between the button and the link.
   */
  party: ConsultationParty;
  /** The ID of the list, for the link that parents and pupils see. */
  listId: string;
  /**
   * Not used for parents and pupils, who have no publish button.
   */
  onPublish: () => void;
}

export function ConsultationHero({ party, listId, onPublish }: ConsultationHeroProps) {
  const { title, text } = texts[party];
  return (
    <header className="consultation-hero">
      <div>
        <p className="eyebrow">SZKOŁA ZACZYNA SIĘ OD ROZMOWY</p>
        <h1>{title}</h1>
        <p className="lead">{text}</p>
        {party === "staff" ? (
          <button type="button" className="button primary" onClick={onPublish}>
            <Icon name="CalendarPlus" size={18} />
            Dodaj termin konsultacji
          </button>
        ) : (
          <a className="button primary" href={`#${listId}`}>
            {party === "parent" ? "Wybierz termin" : "Zobacz spotkania"}
            <Icon name="ArrowDown" size={18} />
          </a>
        )}
      </div>
      <figure>
        <img src="/art/marketing/avatar-teacher.webp" alt="" width={480} height={480} />
        <figcaption>Przestrzeń na dialog</figcaption>
      </figure>
    </header>
  );
}
