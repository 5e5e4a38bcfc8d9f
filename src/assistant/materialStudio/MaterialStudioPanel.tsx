import { useState } from "react";
import { useLocation } from "react-router";
import { Form } from "../../core/forms/Form";
import type { FormReader } from "../../core/forms/formReader";
import { unsentForms } from "../../core/forms/keptInput";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import { generateMaterial, refusesForm, sendOnce } from "../generation/materialGeneration";
import { useScrollToResult } from "../generation/useScrollToResult";
import { readMaterialDraft } from "../materialDraft";
import { MaterialPreview } from "./MaterialPreview";
import { MaterialStudioFields } from "./MaterialStudioFields";
import { MaterialStudioSteps } from "./MaterialStudioSteps";
import "../generation/Preparation.css";
import "./MaterialStudio.css";

const noDraft = { type: "", chapter: "", className: "" };

/** The draft of the last studio form that was left without a generated material. */
function lastUnsentDraft(userId: string): typeof noDraft | undefined {
  const last = unsentForms.read(userId, "studio").at(-1);
  // The form's `draftKey` below contains the draft as JSON.
  return last && JSON.parse(last.id);
}

/**
 * The teacher describes a material, the server saves a proposal, and the teacher continues with it.
 */
export function MaterialStudioPanel() {
  const { b, toast } = useSchool();
  const { state } = useLocation();
  const [draft, setDraft] = useState(
    () => readMaterialDraft(state) ?? lastUnsentDraft(b.user.id) ?? noDraft,
  );
  const [restarts, setRestarts] = useState(0);
  const write = useWrite("lockUntilKnown", { isRefusal: refusesForm });
  const [material, setMaterial] = useState<MaterialRecord>();
  const preview = useScrollToResult(material?.id);

  async function prepare(form: FormReader) {
    const prepared = await write.run(
      () => readRequest(form),
      (request) => sendOnce(request, generateMaterial, write.pending),
    );
    if (!prepared) return;
    setMaterial(prepared.result);
    toast("Materiał zapisany do przeglądu.");
  }

  return (
    <div className="preparation studio">
      <div className="preparation-brief">
        <header>
          <h2>
            <Icon name="WandSparkles" size={22} />
            Co przygotujemy?
          </h2>
          <p className="lead">Ty określasz kierunek. Velta proponuje treść.</p>
        </header>
        <Form
          key={restarts}
          write={write}
          onSubmit={prepare}
          // Unsent input is stored separately for each draft.
          draftKey={`studio ${JSON.stringify(draft)}`}
          needsClass
          // The user came back before the material was ready. Without a new form, the next press would
          // create it again.
          onEarlierWriteDone={() => {
            setDraft(noDraft);
            setRestarts(restarts + 1);
          }}
        >
          <MaterialStudioFields draft={draft} hasProposal={material !== undefined} />
        </Form>
      </div>
      <section ref={preview} className="card studio-side" tabIndex={-1}>
        {material ? <MaterialPreview material={material} /> : <MaterialStudioSteps />}
      </section>
    </div>
  );
}

const readRequest = ({ text, number }: FormReader) => ({
  classId: text("classId"),
  subject: text("subject"),
  type: JSON.parse(text("type")),
  chapter: text("chapter"),
  objectives: text("objectives"),
  accessibility: text("accessibility"),
  duration: number("duration"),
  questionCount: number("questionCount"),
  level: text("level"),
  variant: text("variant"),
  sourceIds: JSON.parse(text("sourceIds")),
});
