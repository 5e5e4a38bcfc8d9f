import { PageLink } from "../../core/kit/PageLink";
import { useSchool } from "../../core/school/SchoolContext";

/** The help page for users without a school. */
export function HelpWithoutSchool() {
  const { accountType } = useSchool().b.entitlements;
  const role = accountType === "TEACHER" ? "nauczyciela" : "rodzica";
  return (
    <section className="card help-without-school">
      <h2>Porozmawiaj z kimś, komu ufasz</h2>
      <p>
        Twoja przestrzeń indywidualna nie ma szkolnego zespołu prowadzącego zgłoszenia. Skontaktuj
        się bezpośrednio z rodzicem, wychowawcą lub pedagogiem.
      </p>
      <PageLink className="button" to={`/kontakt?dla=${role}&temat=Wsparcie+techniczne`}>
        Pomoc techniczna VovazEzozer
      </PageLink>
    </section>
  );
}
