import { MascotIllustration } from "../../core/kit/MascotIllustration";

const steps = [
  { title: "Opisz temat", text: "Rozdział, cele, poziom i czas." },
  { title: "Sprawdź propozycję", text: "Edytuj zadania, klucz i punktację." },
  { title: "Zatwierdź materiał", text: "Świadomie wybierz gotową wersję." },
  { title: "Udostępnij", text: "PDF, tablica, quiz lub zadanie." },
];

/** Explains the steps before there is a proposal. */
export function MaterialStudioSteps() {
  return (
    <>
      <header className="studio-welcome">
        <MascotIllustration />
        <div>
          <p className="eyebrow">WIĘCEJ MIEJSCA NA TWÓJ POMYSŁ</p>
          <h2>
            <span>Dobry materiał</span> <span>zaczyna się od Ciebie.</span>
          </h2>
          <p className="lead">
            Opisz temat tak, jak opowiadasz o nim drugiemu nauczycielowi. Im więcej kontekstu, tym
            trafniejsza propozycja.
          </p>
        </div>
      </header>
      <div className="studio-steps">
        <h3>Ty decydujesz na każdym etapie</h3>
        <ol>
          {steps.map(({ title, text }) => (
            <li key={title}>
              <b>{title}</b>
              <p>{text}</p>
            </li>
          ))}
        </ol>
      </div>
    </>
  );
}
