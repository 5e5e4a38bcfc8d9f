import { createRoot } from "react-dom/client";

/** The least that a page of this framework can be. */
const root = document.getElementById("root");
if (root) createRoot(root).render(<main />);
