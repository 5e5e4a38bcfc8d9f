/*
 * Shows questions as native details elements, which open and close in the browser without any
 * React state.
 */
import { Icon } from "../../core/kit/Icon";
import { generalFaq } from "./generalFaq";
import { SectionHeading } from "./SectionHeading";
import "./FaqSection.css";

/**
 * A pair rather than an object, so lists stay compact; the position decides which text is the
 * question.
 */
export type FaqItem = readonly [question: string, answer: string];

/**
 * The general questions appear only when items is left out; an empty list shows the heading alone.
 * The question is the React key, so it must be unique within a list.
 */
export const FaqSection = ({ items = generalFaq }: { items?: readonly FaqItem[] }) => (
  <section className="vx-faq vx-wide">
    <SectionHeading
      title="Dobrze wiedzieć przed pierwszym krokiem"
      text="Konkretne odpowiedzi na najczęstsze pytania."
    />
    <div>
      {items.map(([question, answer]) => (
        <details key={question}>
          <summary>
            {question}
            <Icon name="Plus" size={18} />
          </summary>
          <p>{answer}</p>
        </details>
      ))}
    </div>
  </section>
);
