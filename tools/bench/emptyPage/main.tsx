import { createRoot } from "react-dom/client";

/** The smallest possible page with this framework. */
const root = document.getElementById("root");
if (root) createRoot(root).render(<main />);
