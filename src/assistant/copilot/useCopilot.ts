import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiSend } from "../../core/api/client";
import { unsentWork } from "../../core/api/unsentWork";
import { useSchool } from "../../core/school/SchoolContext";
import { guardInput } from "../../core/unsaved/leaving";
import { findGeneration, generateMaterial, loadAiStatus } from "../generation/materialGeneration";
import { loadAssistantAccess, openSchoolAssistant } from "../schoolAssistant";
import { type CopilotRequests, CopilotRunner } from "./CopilotRunner";
import { type CopilotWork, newWork } from "./copilotWork";

const keptWork = unsentWork<CopilotWork>({ storedAs: "copilot" });
const KEY = "copilot";

const requests: CopilotRequests = {
  loadStatus: loadAiStatus,
  loadAccess: loadAssistantAccess,
  findGeneration,
  generate: generateMaterial,
  async saveDraft(id, write) {
    // Not every server returns the whole record.
    const version = (write.version ?? 0) + 1;
    if (!id) return { version, ...(await apiSend<{ id: string }>("/records/materials", write)) };
    const saved = await apiSend<{ version?: number } | null>(
      apiPath`/records/materials/${id}`,
      write,
      "PATCH",
    );
    return { id, version: saved?.version ?? version };
  },
};

/** The signed-in teacher's copilot. Unsaved text survives the end of the session. */
export function useCopilot() {
  const { user, classes } = useSchool().b;
  const [runner] = useState(
    () =>
      new CopilotRunner({
        client: openSchoolAssistant(),
        requests,
        work: keptWork.read(user.id, KEY) ?? newWork(classes[0]?.id ?? ""),
      }),
  );
  useEffect(() => runner.open(), [runner]);
  const firstClass = classes[0]?.id;
  useEffect(() => {
    // The user may have got their first class only after they had begun to write.
    if (firstClass && !runner.view().brief.classId) runner.changeBrief({ classId: firstClass });
  }, [runner, firstClass]);
  useEffect(
    () =>
      runner.subscribe(() => {
        const work = runner.unfinished();
        if (work) keptWork.keep(user.id, KEY, work);
        else keptWork.drop(user.id, KEY);
      }),
    [runner, user.id],
  );
  useLayoutEffect(
    () =>
      guardInput({
        element: () => document.body,
        state() {
          if (!runner.hasUnsavedSheet()) return "unchanged";
          // Without a class, the page sends the teacher away to create one.
          return runner.view().brief.classId ? "changed" : "restorable";
        },
        drop: runner.allowDiscard,
      }),
    [runner],
  );
  return { runner, view: useSyncExternalStore(runner.subscribe, runner.view) };
}
