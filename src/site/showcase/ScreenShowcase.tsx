/*
 * Lets a visitor browse app screens by perspective, shown on a laptop and, where a mobile picture
 * exists, on a phone. `useShowcase` owns the current perspective and screen and whether the
 * showcase is running; this component draws that state and reports clicks back to it. Entering the
 * area with the pointer or focusing something inside it calls `stop`. Which device is in front is
 * local state, as it doesn't affect what is shown. The tab row follows the perspective through an
 * effect, while scrolling to the devices happens only when a visitor opens a screen.
 */
import { useEffect, useRef, useState } from "react";
import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { scrollIntoViewIfHidden } from "../blocks/scrollIntoViewIfHidden";
import { twoDigits } from "../blocks/twoDigits";
import { LaptopFrame, PhoneFrame } from "./DeviceFrames";
import { showcasePerspectives } from "./showcasePerspectives";
import { useShowcase } from "./useShowcase";
import "../../core/kit/Tabs.css";
import "./ScreenShowcase.css";

interface ScreenShowcaseProps {
  /** The perspective that is selected first. */
  initial?: string;
}

/** Real screens on a laptop and a phone, from the selected perspective. */
export function ScreenShowcase({ initial }: ScreenShowcaseProps) {
  const showcase = useShowcase(initial);
  // The active tab and list item are found with `===`, so the hook has to return the very objects
  // from `showcasePerspectives`, not copies of them. `openScreen` is called through `showcase`
  // because a function below has the same name.
  const { perspective, screen, isRunning, stop } = showcase;
  // The value ends up in the class `front-laptop` or `front-phone`, and the stylesheet does the
  // rest. Neither device is removed when the other comes forward.
  const [front, setFront] = useState<"laptop" | "phone">("laptop");

  // On a phone the tabs are wider than the window, so scroll to the selected one.
  const tabs = useRef<HTMLDivElement>(null);
  // The effect depends on the perspective and not on a click, so it also runs after the first
  // render and whenever the hook changes the perspective. It scrolls the tab row alone, so the
  // page doesn't jump.
  useEffect(() => {
    // The tab is found by its `data-id`, which must stay on the buttons. The id is placed inside a
    // quoted selector, so it must not contain a double quote.
    const tab = tabs.current?.querySelector<HTMLElement>(`[data-id="${perspective.id}"]`);
    // Subtracting the row's own offset gives the tab's place within the row, and the 60 pixels
    // keep part of the previous tab visible. With a tab at 400 and the row at 20, the row scrolls
    // to 400 - 20 - 60 = 320. For the first tab the result can be negative, which the browser
    // treats as 0.
    if (tab) tabs.current?.scrollTo({ left: tab.offsetLeft - tabs.current.offsetLeft - 60 });
  }, [perspective]);

  // Marks the box around the devices, without the caption, as the place to scroll to.
  const stage = useRef<HTMLDivElement>(null);

  /** On a phone the images are above the list and may be out of view, so scroll to them. */
  function openScreen(index: number) {
    // The box around the devices stays mounted when the screen changes, so the scroll below
    // doesn't have to wait for the new picture.
    showcase.openScreen(index);
    scrollIntoViewIfHidden(stage.current);
  }

  // Each device is wrapped in a button that calls this with its own name; the parameter type
  // follows the state, so a third device would have to be added there first.
  function bringForward(device: typeof front) {
    setFront(device);
    // A click often comes after a pointer entry or focus that has already called `stop`, so `stop`
    // must accept repeated calls.
    stop();
  }

  // React's `onFocus` also fires for elements inside, so tabbing to any button here counts as use
  // of the showcase. `element` gives the hook the outer box. The points and the running marker
  // belong to the current screen's list item only. `|| undefined` removes `aria-current` from the
  // other items instead of writing "false". The devices sit inside buttons, which works because
  // the frames are built from elements allowed there.
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the handlers only detect that the visitor is using the showcase.
    <div ref={showcase.element} className="vx-showcase" onPointerEnter={stop} onFocus={stop}>
      <div ref={tabs} className="tabs" role="tablist" aria-label="Wybierz perspektywę">
        {showcasePerspectives.map((one) => (
          <button
            key={one.id}
            type="button"
            role="tab"
            data-id={one.id}
            aria-selected={one === perspective}
            onClick={() => showcase.openPerspective(one)}
          >
            <Icon name={one.icon} size={18} />
            {one.name}
          </button>
        ))}
      </div>
      <ol className="vx-screens" aria-label={`Ekrany: ${perspective.name}`}>
        {perspective.screens.map((one, index) => (
          <li key={one.id} className={one === screen ? "active" : undefined}>
            <button
              type="button"
              aria-current={one === screen || undefined}
              onClick={() => openScreen(index)}
            >
              <small>{twoDigits(index + 1)}</small>
              <b>{one.title}</b>
              <span>{one.text}</span>
            </button>
            {one === screen && (
              <ul>
                {one.points.map((point) => (
                  <li key={point}>
                    <Icon name="Check" size={15} />
                    {point}
                  </li>
                ))}
              </ul>
            )}
            {one === screen && isRunning && <i aria-hidden="true" />}
          </li>
        ))}
      </ol>
      <div className="vx-stage-side">
        <div ref={stage} className={`vx-stage front-${front}`} aria-live="polite">
          <button
            type="button"
            aria-label={`Pokaż na pierwszym planie widok komputera: ${screen.title}`}
            onClick={() => bringForward("laptop")}
          >
            <LaptopFrame screen={screen} />
          </button>
          {screen.mobile && (
            <button
              type="button"
              aria-label={`Pokaż na pierwszym planie widok telefonu: ${screen.title}`}
              onClick={() => bringForward("phone")}
            >
              <PhoneFrame screen={screen} />
            </button>
          )}
        </div>
        <p className="vx-caption">
          <span>
            <Icon name="MonitorSmartphone" size={16} />
            Prawdziwe ekrany aplikacji VovazEzozer · przykładowa szkoła
          </span>
          {screen.link && (
            <Link to={screen.link} className="vx-text-link">
              Poznaj funkcję
              <Icon name="ArrowRight" size={16} className="vx-arrow" />
            </Link>
          )}
        </p>
      </div>
    </div>
  );
}
