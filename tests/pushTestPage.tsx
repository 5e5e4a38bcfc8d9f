import { createRoot } from "react-dom/client";
import { PushTestButton } from "../src/communication/notifications/PushTestButton";

createRoot(document.body).render(<PushTestButton userId="ewa" />);
