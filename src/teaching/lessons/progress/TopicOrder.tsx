/*
 * Shows the topics as an ordered list with buttons to move each one up or down. The order is kept
 * as a list of topic ids under the form value "topicIds", and a hidden input hands it to the form
 * as JSON, which the outline dialog parses on saving.
 */
import { useRef } from "react";
import { flushSync } from "react-dom";
import { useFormValue } from "../../../core/forms/useFormValue";
import { Icon } from "../../../core/kit/Icon";
import type { LibraryTopic } from "../libraryTopic";
import "./TopicOrder.css";

/** Lets the teacher put the topics into the order in which the class will have them. */
export function TopicOrder({ topics }: { topics: readonly LibraryTopic[] }) {
  const [order, setOrder] = useFormValue(
    "topicIds",
    topics.map(({ topicId }) => topicId),
  );
  const list = useRef<HTMLOListElement>(null);

  // Takes the id out and puts it back one place away. With a, b, c, `move(0, 1)` first leaves b, c
  // and then inserts a at index 1, giving b, a, c.
  function move(from: number, steps: 1 | -1) {
    const moved = order[from];
    if (moved === undefined) return;
    // `flushSync` updates the page before the next lines run. Without it they would look for the
    // buttons in the old order.
    flushSync(() => setOrder(order.toSpliced(from, 1).toSpliced(from + steps, 0, moved)));
    // The pressed button has moved with its topic, and is disabled if the topic is now first or
    // last.
    const [up, down] = list.current?.children[from + steps]?.querySelectorAll("button") ?? [];
    // The up button comes first in each row, and this relies on that order.
    const [pressed, other] = steps < 0 ? [up, down] : [down, up];
    // A disabled button cannot take focus. If a topic moves up to first place, focus goes to its
    // down button instead.
    (pressed?.disabled ? other : pressed)?.focus();
  }

  return (
    <div className="wide topic-order">
      <input type="hidden" name="topicIds" value={JSON.stringify(order)} />
      <ol ref={list}>
        {order.map((id, index) => {
          // Falls back to the id if the order holds a topic that is not in `topics`.
          const title = topics.find(({ topicId }) => topicId === id)?.title ?? id;
          return (
            <li key={id}>
              <span>{title}</span>
              <button
                type="button"
                className="icon-button"
                aria-label={`Przenieś wyżej: ${title}`}
                disabled={index === 0}
                onClick={() => move(index, -1)}
              >
                <Icon name="ArrowUp" size={18} />
              </button>
              <button
                type="button"
                className="icon-button"
                aria-label={`Przenieś niżej: ${title}`}
                disabled={index === order.length - 1}
                onClick={() => move(index, 1)}
              >
                <Icon name="ArrowDown" size={18} />
              </button>
            </li>
          );
        })}
      </ol>
    </div>
  );
}
