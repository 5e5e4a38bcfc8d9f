import { useEffect, useRef, useState } from "react";
import { reducedMotion } from "../../core/kit/reducedMotion";
import { type ShowcasePerspective, showcasePerspectives } from "./showcasePerspectives";

/** How many milliseconds each screen is visible. The bar in ScreenShowcase.css takes as long. */
const SCREEN_DURATION = 7000;

/** The visible screen: changes every few seconds until the visitor uses the showcase. */
export function useShowcase(initial: string | undefined) {
  const [perspective, setPerspective] = useState(
    () => showcasePerspectives.find(({ id }) => id === initial) ?? showcasePerspectives[0],
  );
  const [index, setIndex] = useState(0);
  const [isStopped, setStopped] = useState(false);
  const [isVisible, setVisible] = useState(false);
  const { screens } = perspective;
  const isRunning = !isStopped && isVisible && !reducedMotion().matches;

  const element = useRef<HTMLDivElement>(null);
  useEffect(() => {
    if (!element.current || !("IntersectionObserver" in window)) return;
    const observer = new IntersectionObserver(
      (changes) => setVisible(changes.at(-1)?.isIntersecting ?? false),
      { threshold: 0.35 },
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, []);

  useEffect(() => {
    if (!isRunning) return;
    const timer = setTimeout(() => setIndex((index + 1) % screens.length), SCREEN_DURATION);
    return () => clearTimeout(timer);
  }, [isRunning, index, screens]);

  return {
    element,
    perspective,
    screen: screens[index] ?? screens[0],
    isRunning,
    /** Stops the automatic changes for good. */
    stop: () => setStopped(true),
    openPerspective(next: ShowcasePerspective) {
      setPerspective(next);
      setIndex(0);
      setStopped(true);
    },
    openScreen(next: number) {
      setIndex(next);
      setStopped(true);
    },
  };
}
