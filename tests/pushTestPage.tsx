import { createRoot } from "react-dom/client";
import { PushTestButton } from "../src/communication/notifications/PushTestButton";

// A page for `pushTest.spec.ts` with only the button that tests push notifications.
createRoot(document.body).render(<PushTestButton userId="ewa" />);
