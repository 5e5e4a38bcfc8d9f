import { Link } from "react-router";
import { useSchool } from "../../core/school/SchoolContext";
import { aiTabsFor } from "../page/aiTabs";
import type { StudioConversation } from "./useConversation";

/** Settings for reading responses aloud, and for turning the microphone on again afterwards. */
export function VoiceOptions({ conversation }: { conversation: StudioConversation }) {
  const { runner, view, studio, canHear, capability, capabilityError } = conversation;
  const { tab, readsAloud, listensAgain } = view;
  const { b } = useSchool();
  const { user, ai } = b;
  const mayListenAgain =
    canHear && studio.canReadAloud && ai.configured && readsAloud && tab === "conversation";
  const standardReason =
    user.role === "STUDENT"
      ? "Głos ucznia wymaga polskiego rozpoznawania mowy na urządzeniu (Android lub iPhone) i zgody opiekuna."
      : "Użyj polskiego rozpoznawania mowy na urządzeniu (Android lub iPhone) albo wpisz tekst.";

  return (
    <section className="card studio-options">
      <div>
        <h2>Ty kontrolujesz rozmowę</h2>
        <p>
          Mikrofon uruchamia się po naciśnięciu. Zatrzymuje się po wyjściu z widoku lub przełączeniu
          aplikacji w tło.
        </p>
        <p className="muted">
          Tryb lokalny: mikrofon wymaga polskiego rozpoznawania mowy na urządzeniu — w aplikacji na
          Androida lub iPhone’a. W przeglądarce możesz wpisać tekst. Polskie próbki pozostają
          dostępne.
        </p>
        {!canHear && (capability || capabilityError) && (
          <p className="muted">{capabilityError || capability?.reason || standardReason}</p>
        )}
      </div>
      <div>
        <label>
          <input
            type="checkbox"
            checked={readsAloud}
            onChange={({ target }) => runner.setReadsAloud(target.checked)}
          />
          Czytaj nowe odpowiedzi wybranym głosem, gdy usługa jest dostępna.
        </label>
        <label>
          <input
            type="checkbox"
            checked={listensAgain}
            disabled={!mayListenAgain}
            onChange={({ target }) => runner.setListensAgain(target.checked)}
          />
          Po odczycie odpowiedzi ponownie włącz mikrofon. Pierwszą wypowiedź rozpocznę przyciskiem.
        </label>
        {aiTabsFor(b).includes("tutor") && (
          <Link className="button text" to="/app/ai" state={{ aiTab: "tutor" }}>
            Otwórz pełną historię rozmów
          </Link>
        )}
      </div>
    </section>
  );
}
