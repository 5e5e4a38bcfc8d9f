/*
 * Gives help at /pomoc to people who may have no access to their account, so it loads no data
 * itself and shows fixed text in a BarePage. Only the title and description for the page's
 * metadata are translated explicitly.
 */
import { Link } from "react-router";
import { usePageMeta } from "../../core/translation/usePageMeta";
import { useUiText } from "../../core/translation/useUiText";
import { BarePage } from "./BarePage";

/** Help for users who can't sign in. */
export function HelpPage() {
  const uiText = useUiText();
  // The product name is added after the lookup, so uiText receives just the phrase "Pomoc dla
  // użytkownika" and not the phrase with the suffix.
  usePageMeta(
    "/pomoc",
    `${uiText("Pomoc dla użytkownika")} · VovazEzozer`,
    uiText("Gdzie szukać pomocy, gdy nie możesz się zalogować lub chcesz coś zgłosić."),
  );
  return (
    <BarePage title="Pomoc dla użytkownika">
      <div className="card">
        <h1>Jak możemy pomóc?</h1>
        <h2>Dostęp do szkoły</h2>
        <p>
          Kod szkoły i dane konta otrzymasz od administratora placówki. Jeśli nie możesz się
          zalogować, sprawdź kod szkoły lub poproś administratora o pomoc.
        </p>
        <h2>Zgłoszenia</h2>
        <p>
          Po zalogowaniu otwórz Pomoc i zgłoszenia. W sprawach dotyczących bezpieczeństwa dziecka
          skontaktuj się bezpośrednio z zaufanym dorosłym lub szkołą. W bezpośrednim zagrożeniu
          zadzwoń pod 112.
        </p>
        <Link to="/" className="button">
          Wróć do strony głównej
        </Link>
      </div>
    </BarePage>
  );
}
