import { AvatarPortrait } from "../../assistant/preferences/AvatarPortrait";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";

interface LabAsideProps {
  busy: boolean;
  onOpenAi: () => void;
}

/** Offers to continue with the AI assistant, and explains that the lab works without it. */
export function LabAside({ busy, onOpenAi }: LabAsideProps) {
  const { ai } = useSchool().b;
  return (
    <aside className="lab-aside">
      <section className="lab-assistant">
        <AvatarPortrait small />
        <h2>
          Pomysł jest Twój.
          <br />
          Możesz poprosić o wsparcie.
        </h2>
        <p>
          AI może przygotować propozycję na podstawie wybranego formatu i tematu. Zawsze sprawdzasz
          wynik przed publikacją.
        </p>
        <button type="button" className="button" disabled={busy} onClick={onOpenAi}>
          <Icon name="Sparkles" size={18} />
          Otwórz ten pomysł w AI
        </button>
        <small>
          {ai.configured
            ? "Generowanie uruchomisz w kolejnym formularzu."
            : "Generowanie będzie dostępne po skonfigurowaniu klucza AI."}
        </small>
      </section>
      <section className="lab-hint">
        <Icon name="ShieldCheck" />
        <div>
          <h3>Ty prowadzisz lekcję</h3>
          <p>
            Wybór formatu i zapis szkicu działają bez klucza AI. Żadna ocena ani publikacja nie jest
            automatyczna.
          </p>
        </div>
      </section>
    </aside>
  );
}
