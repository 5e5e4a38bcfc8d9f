/*
 * Lets a visitor choose a perspective and go through its steps, with a matching text and picture.
 * The whole state is the perspective and the step number; the heading, text, button labels and
 * progress are derived from them at each render. The tabs change the perspective and go back to
 * the first step, while the list and the two buttons below the screen change only the step. The
 * texts come from demoScenarios, and DemoPicture gets the same two values, so words and drawing
 * stay in step.
 */
import { useRef, useState } from "react";
import { BrandLogo } from "../../core/kit/BrandLogo";
import { IconChip } from "../../core/kit/IconChip";
import { MascotIllustration } from "../../core/kit/MascotIllustration";
import { Tabs } from "../../core/kit/Tabs";
import { LinkArrow } from "../blocks/LinkArrow";
import { scrollIntoViewIfHidden } from "../blocks/scrollIntoViewIfHidden";
import { DemoPicture } from "./DemoPicture";
import { type DemoPerspective, demoScenarios } from "./demoScenarios";
import "./DemoScenario.css";

const { teacher, student, director } = demoScenarios;
/**
 * Tabs takes the names and icons as separate objects. Both have the perspectives as keys, so a
 * chosen tab's value can go straight into the state.
 */
const names = { teacher: teacher.name, student: student.name, director: director.name };
/**
 * Used for the class of the whole example and for the icon chip. Without as const, the values
 * would be typed as plain strings instead of these three tones.
 */
const tones = { teacher: "violet", student: "blue", director: "mint" } as const;
const icons = { teacher: teacher.icon, student: student.icon, director: director.icon };

interface DemoScenarioProps {
  /** The perspective that is selected first. */
  initial?: DemoPerspective;
}

/** A small model of the product, in which a visitor goes through four steps of a user's work. */
export function DemoScenario({ initial = "teacher" }: DemoScenarioProps) {
  // React uses the initial value only for the first render. If the prop changes later, the
  // perspective stays as it is.
  const [perspective, setPerspective] = useState(initial);
  // An index into the steps, from 0 to 3. The back button is disabled at 0 and the next button
  // returns from 3 to 0, so neither leaves the range.
  const [step, setStep] = useState(0);
  const { title, icon, steps } = demoScenarios[perspective];
  // Skips the label, which only the list of steps shows. The fallback gives the destructuring a
  // value for each number: the type of steps guarantees a first entry, but not one for an
  // arbitrary index.
  const [, heading, text] = steps[step] ?? steps[0];
  // True at index 3 of the four steps. The main button then starts again instead of going on.
  const isLast = step === steps.length - 1;

  // Points to the element around the words and picture. It stays mounted when they change, so
  // openStep can scroll to it at any step.
  const screen = useRef<HTMLDivElement>(null);

  /** In a narrow window, the example's screen is below the list of steps. */
  function openStep(index: number) {
    // The new step is rendered only after this handler, so the scrolling works with the screen as
    // it was. The buttons below the screen call setStep directly, as a visitor who clicks them is
    // already beside it.
    setStep(index);
    scrollIntoViewIfHidden(screen.current);
  }

  // The words have the perspective and step as their key, so React replaces them at each change,
  // while the picture is keyed by the perspective alone and keeps its elements from step to step.
  // A text is split at its line breaks into paragraphs with the line as key, so no line may occur
  // twice in one text.
  return (
    <div className={`vx-demo tone-${tones[perspective]}`}>
      <Tabs
        label="Perspektywa przykładu"
        tabs={names}
        icons={icons}
        value={perspective}
        onValue={(chosen) => {
          setPerspective(chosen);
          // Each example starts from its beginning. React batches both updates into one render, so
          // the new perspective doesn't appear with the old step.
          setStep(0);
        }}
      />
      <div className="vx-demo-stage">
        <aside>
          <p className="eyebrow">PRZYKŁADOWY SCENARIUSZ</p>
          <h3>{title}</h3>
          <p>Kliknij kolejne kroki, żeby poznać przebieg pracy.</p>
          <ol>
            {steps.map(([label], index) => (
              <li key={label} className={index < step ? "done" : undefined}>
                <button
                  type="button"
                  aria-current={index === step ? "step" : undefined}
                  onClick={() => openStep(index)}
                >
                  <span>{index + 1}</span>
                  <b>{label}</b>
                  <LinkArrow />
                </button>
              </li>
            ))}
          </ol>
        </aside>
        <div className="vx-demo-window">
          <div ref={screen} className="vx-demo-screen" aria-live="polite">
            <div className="vx-demo-bar">
              <BrandLogo small />
              <span>{`PRZYKŁAD · ${step + 1}/${steps.length}`}</span>
            </div>
            {perspective === "student" && <MascotIllustration />}
            <div key={`${perspective} ${step}`} className="vx-demo-words">
              <IconChip name={icon} tone={tones[perspective]} size={30} />
              <h3>{heading}</h3>
              {text.split("\n").map((line) => (
                <p key={line}>{line}</p>
              ))}
              {perspective === "teacher" && step === 1 && (
                <ul>
                  <li>Karta pracy</li>
                  <li>Quiz</li>
                  <li>Praca domowa</li>
                </ul>
              )}
            </div>
            <DemoPicture key={perspective} perspective={perspective} step={step} />
          </div>
          <div className="vx-demo-controls">
            <button
              type="button"
              className="button"
              disabled={step === 0}
              onClick={() => setStep(step - 1)}
            >
              Wstecz
            </button>
            <button
              type="button"
              className="button primary"
              onClick={() => setStep(isLast ? 0 : step + 1)}
            >
              {isLast ? "Zacznij od nowa" : "Kolejny krok"}
              <LinkArrow />
            </button>
          </div>
        </div>
      </div>
      <p className="vx-demo-note">
        To interaktywna ilustracja z przygotowaną treścią. Nie uruchamia modelu AI i nie zapisuje
        danych szkoły.
      </p>
    </div>
  );
}
