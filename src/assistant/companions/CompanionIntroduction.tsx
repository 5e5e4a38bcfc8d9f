import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { CompanionProps } from "./CompanionStage";

/** The companion's introduction, and suggested topics to talk about. */
export function CompanionIntroduction({ persona, view, runner }: CompanionProps) {
  const { caption, isLoading, isPlaying } = view;
  return (
    <section className="card companion-talk">
      <header>
        <p className="eyebrow">TAK MOGĘ CI POMÓC</p>
        <h2>{persona.tag}</h2>
        <p className="lead">{persona.description}</p>
      </header>
      <div className="companion-line">
        <header>
          <h3>Gotowe polskie wypowiedzi</h3>
          <p className="muted">
            Działają bez klucza OpenAI. To przygotowane nagrania syntetyczne, które możesz zatrzymać
            w każdej chwili.
          </p>
        </header>
        <div>
          <button
            type="button"
            className="button primary"
            disabled={isLoading}
            onClick={() => runner.play("greeting")}
          >
            <Icon name="Play" size={18} />
            Poznaj mnie
          </button>
          <button
            type="button"
            className="button"
            disabled={isLoading}
            onClick={() => runner.play("help")}
          >
            <Icon name="Lightbulb" size={18} />
            Krótka wskazówka
          </button>
          <button
            type="button"
            className="icon-button"
            aria-label="Zatrzymaj wypowiedź"
            disabled={!isPlaying && !isLoading}
            onClick={runner.stop}
          >
            <Icon name="Square" size={18} />
          </button>
        </div>
        <p className="companion-caption" aria-live="polite">
          <Icon name={isPlaying ? "AudioLines" : "MessageCircle"} size={20} />
          <span>{isLoading ? "Przygotowuję nagranie…" : caption}</span>
        </p>
      </div>
      <div>
        <h3>Pomysły na rozmowę</h3>
        <ul className="companion-ideas">
          {persona.ideas.map((idea) => (
            <li key={idea}>
              <Icon name="Sparkles" size={18} />
              {idea}
            </li>
          ))}
        </ul>
        <Link className="button text" to="/app/studio">
          Otwórz studio rozmowy
          <Icon name="ArrowRight" size={18} />
        </Link>
      </div>
      <p className="muted">
        Odpowiedzi na własne pytania wymagają skonfigurowanego OpenAI. Asystent pracuje w zakresie
        Twojego konta. Postacie 3D są propozycją do odbioru, dostępną w środowisku TEST.
      </p>
    </section>
  );
}
