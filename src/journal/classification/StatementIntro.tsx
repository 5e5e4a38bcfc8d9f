import { Icon } from "../../core/kit/Icon";

/** Shown until the user selects a statement of final grades. */
export function StatementIntro({ isStaff }: { isStaff: boolean }) {
  return (
    <div className="card statement-intro">
      <Icon name="GraduationCap" size={34} />
      <h2>Od ocen do rozmowy o postępach</h2>
      <p>
        {isStaff
          ? "Najpierw dyrekcja wybiera skład klasy i nauczycieli przedmiotów. Każdy nauczyciel wpisuje i potwierdza własne oceny. Po sprawdzeniu kompletności dyrekcja publikuje zestawienie rodzinom."
          : "Wybierz opublikowane zestawienie. Zobaczysz wyłącznie swoje oceny lub oceny dzieci powiązanych z Twoim kontem."}
      </p>
      <p className="muted">
        Oceny nie są wyliczane automatycznie ze średniej ani ustalane przez AI.
      </p>
    </div>
  );
}
