import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { useSchool } from "../../core/school/SchoolContext";

/** Emergency contacts, which help sooner than a form. */
export function EmergencyContacts() {
  const { safetyContact } = useSchool().b.school.settings;
  return (
    <section className="help-emergency">
      <h2>Najpierw Twoje bezpieczeństwo</h2>
      <p>Jeśli sytuacja jest pilna, porozmawiaj od razu z zaufanym dorosłym.</p>
      <p className="help-danger">
        {"W bezpośrednim zagrożeniu zadzwoń pod "}
        <span>
          <a href="tel:112">
            <b>112</b>
          </a>
          .
        </span>
      </p>
      <p className="help-wait">
        Nie czekaj na odpowiedź w aplikacji. Zapisane zgłoszenie nie jest potwierdzeniem, że ktoś je
        już odczytał.
      </p>
      <div className="help-contact">
        <p>
          <Icon name="UserRound" size={22} />
          <span>
            <b>Kontakt wskazany przez szkołę</b>
            {safetyContact ? (
              <span translate="no">{safetyContact}</span>
            ) : (
              <span>Wychowawca, pedagog lub dyrekcja szkoły</span>
            )}
          </span>
        </p>
        <Link className="button text" to="/app/messages">
          <Icon name="Mail" size={18} />
          Otwórz wiadomości
        </Link>
      </div>
    </section>
  );
}
