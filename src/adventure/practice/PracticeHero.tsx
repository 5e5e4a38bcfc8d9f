import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { SteppingStones } from "./SteppingStones";
import "./PracticeHero.css";

interface PracticeHeroProps {
  isPupil: boolean;
  busy: boolean;
  onStart: () => void;
}

export function PracticeHero({ isPupil, busy, onStart }: PracticeHeroProps) {
  return (
    <section className={isPupil ? "practice-hero" : "practice-hero for-adults"}>
      <SteppingStones />
      <MascotIllustration />
      <div>
        <p className="eyebrow">DZIŚ WYSTARCZY JEDEN DOBRY KROK</p>
        <h2>{isPupil ? "Rozumiem, więc potrafię." : "Zobacz sposób, nie tylko wynik."}</h2>
        <p>
          Każde ćwiczenie dzielimy na trzy etapy. Wskazówki pomagają ruszyć dalej; wynik wypracowuje
          uczeń. Po trzech samodzielnych ćwiczeniach trudność wzrasta.
        </p>
        {isPupil && (
          <button type="button" className="button primary" disabled={busy} onClick={onStart}>
            Zaczynam · około 5 minut
            <Icon name="ArrowRight" />
          </button>
        )}
      </div>
    </section>
  );
}
