/*
 * Mounts a page of tall sections on which `useScrollReveal` can be tried, with a button that
 * changes the path passed to it.
 */
import { useState } from "react";
import { createRoot } from "react-dom/client";
import { useScrollReveal } from "../src/site/useScrollReveal";

const tall = { height: 700 };

/** Two pages with the same sections, like the pages for two audiences. */
function Pages() {
  // Both paths render the same elements, so React keeps the section nodes and only the hook's
  // argument changes.
  const [path, setPath] = useState("/dla/ucznia");
  useScrollReveal(path);
  return (
    <main id="vx-main">
      <button type="button" style={{ position: "fixed" }} onClick={() => setPath("/dla/rodzica")}>
        Dalej
      </button>
      <section id="first" style={tall} />
      <section id="second" style={tall} />
      <section id="third" style={tall}>
        <section id="inner" />
      </section>
      <section id="hero" className="vx-role-hero" style={tall} />
      <section id="last" style={tall} />
    </main>
  );
}

createRoot(document.body.appendChild(document.createElement("div"))).render(<Pages />);
