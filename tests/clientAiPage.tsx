import { createRoot } from "react-dom/client";
import { ClientAiPolicyPanel } from "../src/assistant/connections/ClientAiPolicyPanel";
import { apiJson } from "../src/core/api/client";
import type { Bootstrap } from "../src/core/school/bootstrap";
import { SchoolContext } from "../src/core/school/SchoolContext";

const client = new URLSearchParams(location.search).get("client") ?? "";

void apiJson<Bootstrap>("/bootstrap").then((b) =>
  createRoot(document.body).render(
    <SchoolContext value={{ b, refresh: async () => {}, toast: () => {} }}>
      <ClientAiPolicyPanel schoolId={client} />
    </SchoolContext>,
  ),
);
