import { useEffect } from "react";
import { reducedMotion } from "../core/kit/reducedMotion";

/** The top of a page is visible immediately. */
const heroes = ".vx-home-hero, .vx-role-hero";

/** Shows the lower sections of a page with an animation when the visitor scrolls to them. */
export function useScrollReveal(path: string): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another path has other sections.
  useEffect(() => {
    if (reducedMotion().matches || !("IntersectionObserver" in window)) return;
    document.documentElement.classList.add("vx-motion");

    const observer = new IntersectionObserver(
      (entries) => {
        for (const { isIntersecting, target } of entries) {
          if (!isIntersecting) continue;
          target.classList.add("is-visible");
          observer.unobserve(target);
        }
      },
      { rootMargin: "0px 0px -6% 0px", threshold: 0.06 },
    );
    for (const section of document.querySelectorAll("#vx-main section")) {
      if (section.parentElement?.closest("section") || section.matches(heroes)) continue;
      // React reuses a section that the last page also had, with the attributes that were set here.
      section.removeAttribute("data-reveal");
      section.classList.remove("is-visible");
      if (section.getBoundingClientRect().top <= innerHeight * 0.92) continue;
      section.setAttribute("data-reveal", "");
      observer.observe(section);
    }
    return () => observer.disconnect();
  }, [path]);
}
