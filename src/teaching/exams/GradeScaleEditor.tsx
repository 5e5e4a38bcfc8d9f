import { apiJson, apiSend } from "../../core/api/client";
import { checkNewest } from "../../core/forms/checkNewest";
import { FormDialog } from "../../core/forms/FormDialog";
import type { FormReader } from "../../core/forms/formReader";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useAction } from "../../core/loading/useAction";
import { useLoad } from "../../core/loading/useLoad";
import { useSchool } from "../../core/school/SchoolContext";
import { GradeScaleRows, readScale } from "./GradeScaleRows";
import { defaultGradeScale, type GradeScale, type SchoolGradeScale } from "./gradeScale";
import { gradeScaleProblem } from "./gradeScaleSchema";

const address = "/assessment/grade-scale";

/** Edits the school's own thresholds, or restores the default ones. */
export function GradeScaleEditor({ onClose }: { onClose: () => void }) {
  const { toast } = useSchool();
  const write = useAction();
  const loaded = useLoad<Partial<SchoolGradeScale>>(address, {
    on: ["vs:school"],
    onFailure: "keep",
  });

  async function send(scale: GradeScale | null, message: string) {
    const saved = await write.run(async () => {
      const newest = await apiJson<SchoolGradeScale>(address);
      const sent = { scale: scale ?? defaultGradeScale };
      checkNewest({ sent, shown: loaded.data ?? {}, newest });
      return apiSend<SchoolGradeScale>(address, { scale }, "PUT");
    });
    if (!saved) return;
    loaded.change(() => saved.result);
    toast(message);
  }

  function save(form: FormReader) {
    const scale = readScale(form);
    const problem = gradeScaleProblem(scale);
    if (problem) write.showError(problem);
    else void send(scale, "Skala ocen została zapisana.");
  }

  return (
    <FormDialog
      title="Skala proponowanych ocen"
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey="grade-scale"
      detectsConflicts
      stored={loaded.data}
      submit={{ label: "Zapisz skalę", blocked: !loaded.data }}
    >
      <p className="lead">
        Według tej skali system proponuje ocenę z procentu zdobytych punktów. Propozycja nigdy nie
        trafia do dziennika sama — nauczyciel zawsze wybiera i zatwierdza ocenę.
      </p>
      <LoadedPart from={loaded}>
        {({ custom, scale }) => (
          <>
            <p>
              <b>
                {custom ? "Szkoła korzysta z własnej skali." : "Obowiązuje domyślna skala ocen."}
              </b>{" "}
              <span>Najniższy próg musi wynosić 0%, a wyższy próg daje wyższą ocenę.</span>
            </p>
            <GradeScaleRows scale={scale?.length ? scale : defaultGradeScale}>
              <button
                type="button"
                className="button text"
                disabled={!custom || write.busy}
                onClick={() => send(null, "Przywrócono domyślną skalę ocen.")}
              >
                Przywróć domyślną skalę
              </button>
            </GradeScaleRows>
          </>
        )}
      </LoadedPart>
    </FormDialog>
  );
}
