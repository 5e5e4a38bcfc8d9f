import { Icon } from "../../core/kit/Icon";
import { PageHead } from "../../core/school/PageHead";
import "./NetworksHead.css";

/** The title, and the rule for sharing figures. */
export function NetworksHead({ onCreate }: { onCreate?: () => void }) {
  return (
    <div className="networks-head">
      <PageHead
        overline="WSPÓLNA PERSPEKTYWA"
        title={
          <>
            Sieci szkół <br />i organy prowadzące
          </>
        }
        text="Kontrolowane udostępnianie danych zbiorczych między placówkami."
      >
        {onCreate && (
          <button type="button" className="button primary" onClick={onCreate}>
            <Icon name="Network" size={18} />
            Nowa organizacja
          </button>
        )}
      </PageHead>
      <section className="sharing-rule">
        <Icon name="Landmark" size={28} />
        <div>
          <h2>Dostęp potwierdza każda szkoła</h2>
          <p>
            Zaproszenie nie daje dostępu. Dyrekcja sprawdza podstawę udostępnienia i podejmuje
            decyzję. Operatorzy sieci widzą wyłącznie dane zbiorcze aktywnie powiązanych szkół. Ten
            panel nie udostępnia dzienników poszczególnych dzieci, czatów ani dokumentacji
            specjalisty.
          </p>
        </div>
        <img src="/art/networks-town.svg" width="250" height="144" alt="" />
      </section>
    </div>
  );
}
