import { useState } from "react";
import { useLocation } from "react-router";
import { Form } from "../../core/forms/Form";
import type { FormReader } from "../../core/forms/formReader";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import {
  endsAttempt,
  type GeneratedMaterial,
  generateMaterial,
  sendAgain,
} from "../generation/materialGeneration";
import { useArrival } from "../generation/useArrival";
import { readVoiceDraft } from "../voiceDraft";
import { MaterialPreview } from "./MaterialPreview";
import { StudioFields } from "./StudioFields";
import { StudioSteps } from "./StudioSteps";
import "../generation/Preparation.css";
import "./MaterialStudio.css";

/** A teacher says what to prepare; the school keeps a proposal, and the teacher goes on with it. */
export function MaterialStudioPanel() {
  const { toast } = useSchool();
  const { state } = useLocation();
  const [draft] = useState(() => readVoiceDraft(state));
  const write = useWrite("held", { isRefusal: endsAttempt });
  const [material, setMaterial] = useState<GeneratedMaterial>();
  const preview = useArrival(material?.id);

  async function prepare(form: FormReader) {
    const prepared = await write.run(
      () => readWish(form),
      (request) =>
        write.pending ? sendAgain(request, generateMaterial) : generateMaterial(request),
    );
    if (!prepared) return;
    setMaterial(prepared.answer);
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
          write={write}
          onSubmit={prepare}
          // Each request that another screen hands over has a form of its own.
          keepAs={draft ? `studio ${JSON.stringify(draft)}` : "studio"}
        >
          <StudioFields draft={draft} hasProposal={material !== undefined} />
        </Form>
      </div>
      <section ref={preview} className="card studio-side" tabIndex={-1}>
        {material ? <MaterialPreview material={material} /> : <StudioSteps />}
      </section>
    </div>
  );
}

const readWish = ({ text, number }: FormReader) => ({
  classId: text("classId"),
  subject: text("subject"),
  type: text("type"),
  chapter: text("chapter"),
  objectives: text("objectives"),
  accessibility: text("accessibility"),
  duration: number("duration"),
  questionCount: number("questionCount"),
  level: text("level"),
  variant: text("variant"),
  sourceIds: JSON.parse(text("sourceIds")),
});
