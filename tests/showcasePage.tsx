import { createRoot } from "react-dom/client";
import { MemoryRouter } from "react-router";
import { SchoolDayTabs } from "../src/site/showcase/SchoolDayTabs";
import { ScreenShowcase } from "../src/site/showcase/ScreenShowcase";

// A page for `showcase.spec.ts`, which scrolls down until the showcase is no longer visible.
createRoot(document.body.appendChild(document.createElement("div"))).render(
  <MemoryRouter>
    <ScreenShowcase initial="samorzadu" />
    <div style={{ height: 2000 }} />
    <SchoolDayTabs />
  </MemoryRouter>,
);
