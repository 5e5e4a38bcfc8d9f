import { useId, useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { gradeRangeLabel } from "./gradeRangeLabel";
import type { PracticeTogetherIdea } from "./parentDashboard";
import "./PracticeTogetherCard.css";

export function PracticeTogetherCard({ together }: { together: PracticeTogetherIdea }) {
  const [index, setIndex] = useState(0);
  const [open, setOpen] = useState(false);
  const stepsId = useId();
  const ideas = [together, ...(together.alternatives ?? [])];
  const shownIndex = index % ideas.length;
  const idea = ideas[shownIndex] ?? together;
  const about = [idea.subject, gradeRangeLabel(idea.grades)].filter(Boolean);
  const fitsReason = shownIndex === 0 || idea.fits;

  return (
    <section className="card practise-together">
      <header>
        <span className="together-heart">
          <Icon name="Heart" fill="currentColor" />
        </span>
        <div>
          <p className="eyebrow">{`POĆWICZ RAZEM · ${idea.minutes} MIN BEZ EKRANU`}</p>
          <h2>{idea.title}</h2>
          <p className="lead">
            {idea.goal}
            {about.length > 0 && (
              <>
                {" · "}
                <span className="together-about">{about.join(", ")}</span>
              </>
            )}
          </p>
        </div>
      </header>
      <p className="together-reason">
        <Icon name={fitsReason ? "Lightbulb" : "Sparkles"} size={19} />
        <span>
          {fitsReason
            ? together.reason
            : "Inny pomysł na wspólne chwile bez ekranu — do wyboru według nastroju i czasu."}
        </span>
      </p>
      <ul className="together-things" aria-label="Potrzebne rzeczy">
        {idea.materials.map((thing) => (
          <li key={thing}>{thing}</li>
        ))}
      </ul>
      <div className="together-actions">
        <button
          type="button"
          className="button"
          aria-expanded={open}
          aria-controls={stepsId}
          onClick={() => setOpen(!open)}
        >
          <Icon name={open ? "ChevronDown" : "ChevronRight"} size={18} />
          {open ? "Ukryj instrukcję" : "Pokaż instrukcję krok po kroku"}
        </button>
        {ideas.length > 1 && (
          <>
            <p className="muted" role="status">
              {`Pomysł ${shownIndex + 1} z ${ideas.length}`}
            </p>
            <button
              type="button"
              className="button text"
              onClick={() => {
                setIndex((shownIndex + 1) % ideas.length);
                setOpen(false);
              }}
            >
              <Icon name="RefreshCw" size={16} />
              Inny pomysł
            </button>
          </>
        )}
      </div>
      <div id={stepsId} hidden={!open}>
        {open && <IdeaSteps idea={idea} />}
      </div>
      <footer>
        <p>Krótkie zadania, wielkie efekty. Chwal za próbę i wysiłek, nie tylko za wynik.</p>
        <MascotIllustration />
      </footer>
    </section>
  );
}

function IdeaSteps({ idea }: { idea: PracticeTogetherIdea }) {
  const { steps, talk = [], easier, harder } = idea;
  return (
    <div className="together-steps">
      <ol>
        {steps.map((step) => (
          <li key={step}>{step}</li>
        ))}
      </ol>
      {talk.length > 0 && (
        <p className="together-talk">
          <Icon name="MessagesSquare" size={19} />
          <span>
            <b>Porozmawiajcie:</b> <span>{talk.join(" ")}</span>
          </span>
        </p>
      )}
      {(easier || harder) && (
        <div className="together-levels">
          {easier && (
            <p>
              <Icon name="ArrowDown" size={16} />
              <span>
                <b>Łatwiej:</b> <span>{easier}</span>
              </span>
            </p>
          )}
          {harder && (
            <p>
              <Icon name="ArrowUp" size={16} />
              <span>
                <b>Trudniej:</b> <span>{harder}</span>
              </span>
            </p>
          )}
        </div>
      )}
    </div>
  );
}
