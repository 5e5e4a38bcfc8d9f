import { useEffect } from "react";
import { prefersMotion } from "./prefersMotion";

/** What a page begins with shows at once. */
const heroes = ".vx-home-hero, .vx-role-hero";

/** Lets the sections further down a page appear as its reader comes to them. */
export function useScrollReveal(path: string): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another path shows other sections.
  useEffect(() => {
    if (!prefersMotion() || !("IntersectionObserver" in window)) return;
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
      // React keeps a section that the last page has shown, too, and with it what was marked there.
      section.removeAttribute("data-reveal");
      section.classList.remove("is-visible");
      if (section.getBoundingClientRect().top <= innerHeight * 0.92) continue;
      section.setAttribute("data-reveal", "");
      observer.observe(section);
    }
    return () => observer.disconnect();
  }, [path]);
}
