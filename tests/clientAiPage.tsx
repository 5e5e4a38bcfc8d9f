import { createRoot } from "react-dom/client";
import { ClientAiPolicyPanel } from "../src/assistant/connections/ClientAiPolicyPanel";
import { apiJson } from "../src/core/api/client";
import { loadIcons } from "../src/core/kit/Icon";
import type { Bootstrap } from "../src/core/school/bootstrap";
import { SchoolContext } from "../src/core/school/SchoolContext";

const client = new URLSearchParams(location.search).get("client") ?? "";

void Promise.all([apiJson<Bootstrap>("/bootstrap"), loadIcons()]).then(([b]) =>
  createRoot(document.body).render(
    <SchoolContext value={{ b, refresh: async () => {}, toast: () => {} }}>
      <ClientAiPolicyPanel schoolId={client} />
    </SchoolContext>,
  ),
);
