import { type FormEvent, useId, useState } from "react";
import { Link, useNavigate } from "react-router";
import { type MaterialDraft, materialDraftState } from "../../assistant/materialDraft";
import { Icon } from "../../core/kit/Icon";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { useSchool } from "../../core/school/SchoolContext";
import { lessonDraft } from "./lessonDraft";
import "./AiRequestCard.css";

const aiLessonChips: { type: MaterialDraft["type"]; label: string }[] = [
  { type: "Scenariusz", label: "Scenariusz lekcji" },
  { type: "Karta pracy", label: "Karta pracy" },
  { type: "Quiz", label: "Quiz" },
  { type: "Prezentacja", label: "Prezentacja" },
];

const linksWithoutAi = [
  { to: "/app/questionbank", label: "Gotowe zestawy" },
  { to: "/app/lekcje", label: "Pomoc w lekcji" },
  { to: "/app/lab", label: "Pracownia lekcji" },
];

interface AiRequestCardProps {
  /** The IDs of the teacher's own classes. */
  ownClassIds: readonly string[];
  /** The name of the class to use if the text names none. */
  defaultClass?: string;
}

/** Passes the teacher's description of a lesson to the AI page. */
export function AiRequestCard({ ownClassIds, defaultClass }: AiRequestCardProps) {
  const { classes, ai } = useSchool().b;
  const [text, setText] = useState("");
  const navigate = useNavigate();
  const titleId = useId();
  const open = (type: MaterialDraft["type"]) =>
    navigate("/app/ai", {
      state: materialDraftState(lessonDraft(type, text, { classes, ownClassIds, defaultClass })),
    });

  function submit(event: FormEvent) {
    event.preventDefault();
    open("Scenariusz");
  }

  return (
    <section className="card ai-request on-tab-start" aria-labelledby={titleId}>
      <h2 id={titleId}>
        <Icon name="Sparkles" size={22} />
        Przygotuj lekcję z AI
      </h2>
      <p>
        Opisz klasę, temat i czas. Velta przygotuje propozycję, a Ty zdecydujesz, co trafi do
        uczniów.
      </p>
      <search aria-label="Przygotuj lekcję z AI">
        <form onSubmit={submit}>
          <input
            type="text"
            value={text}
            maxLength={2000}
            placeholder="Klasa 4, ułamki zwykłe, 45 minut"
            aria-label="Klasa, temat i czas lekcji"
            onChange={(event) => setText(event.target.value)}
          />
          <button type="submit" className="icon-button" aria-label="Przygotuj scenariusz lekcji">
            <Icon name="ArrowRight" size={20} />
          </button>
        </form>
      </search>
      <p className="muted">Spróbuj też:</p>
      <div className="ai-chips">
        {aiLessonChips.map(({ type, label }) => (
          <button key={type} type="button" className="button" onClick={() => open(type)}>
            {label}
          </button>
        ))}
      </div>
      <p className="muted">
        {ai.configured
          ? "Wolisz bez AI?"
          : "Generator AI nie jest jeszcze włączony. Skorzystaj z gotowych treści:"}{" "}
        {linksWithoutAi.map(({ to, label }, index) => (
          <span key={to}>
            {index > 0 && " · "}
            <Link to={to}>{label}</Link>
          </span>
        ))}
      </p>
      <div className="ai-mascot">
        <p aria-hidden="true">
          AI zawsze
          <br />
          gotowy do pomocy!
        </p>
        <MascotIllustration />
      </div>
    </section>
  );
}
