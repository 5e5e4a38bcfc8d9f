import { IconChip } from "../../core/kit/IconChip";
import "./TogetherCard.css";

/** A ten-minute activity for a parent and their child. */
export function TogetherCard() {
  return (
    <section className="card together">
      <header>
        <IconChip name="HeartHandshake" tone="orange" />
        <h2>10 minut razem</h2>
      </header>
      <h3>Mały sklep, wielkie odkrycia</h3>
      <p>
        Przygotuj 12 klocków i trzy miseczki. Poproś dziecko, aby rozdzieliło klocki po równo.
        Następnie zamieńcie się rolami: dziecko wymyśla sposób podziału, a Ty próbujesz go opisać.
      </p>
      <p className="together-question">
        <b>Pytanie na koniec:</b> skąd wiesz, że każda grupa jest równa?
      </p>
      <p className="muted">
        Ćwiczenie redakcyjne do wykonania offline. Dostosuj trudność do dziecka.
      </p>
    </section>
  );
}
