import { Icon } from "../../core/kit/Icon";
import type { ImportResult } from "./pupilImport";

interface ImportedCardProps {
  result: ImportResult;
  onSave: () => void;
}

/** The result of an import, and the only place where the new accounts' passwords are available. */
export function ImportedCard({ result: { count, access }, onSave }: ImportedCardProps) {
  return (
    <section className="card imported">
      <h2>Import zakończony</h2>
      <p>
        Pobierz początkowe dostępy i przekaż każdej osobie prywatnie. Jeśli potwierdzenie importu
        nie dotarło, ponów zatwierdzenie tego samego podglądu — przez 30 minut od jego przygotowania
        odzyskasz te same dane bez tworzenia kolejnych kont. Nie udostępniaj całego pliku rodzicom
        ani uczniom.
      </p>
      <p>
        Zanim uczniowie będą mogli korzystać z AI, szkoła musi potwierdzić swoje zasady na ekranie
        „Velta AI” i wpisać ich lata urodzenia na ekranie „Konta i uprawnienia”.
      </p>
      <button type="button" className="button primary" onClick={onSave}>
        <Icon name="Download" size={18} />
        Pobierz prywatne dane dostępowe
      </button>
      <p className="muted">{`${count} uczniów · ${access.length} nowych kont.`}</p>
    </section>
  );
}
