import { useEffect, useRef } from "react";
import { flushSync } from "react-dom";
import { Link, useNavigate } from "react-router";
import { materialDraftState } from "../../assistant/materialDraft";
import { apiSend } from "../../core/api/client";
import { unsentWork } from "../../core/api/unsentWork";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { Icon } from "../../core/kit/Icon";
import { useWrite } from "../../core/loading/useWrite";
import { PageHead } from "../../core/school/PageHead";
import { teachingStaffRoles } from "../../core/school/roles";
import { useSchool } from "../../core/school/SchoolContext";
import { confirmLeave } from "../../core/unsaved/leaving";
import { useKeptState } from "../../core/unsaved/useKeptState";
import { FormatGallery } from "./FormatGallery";
import { LabAside } from "./LabAside";
import { LabCheck } from "./LabCheck";
import { LabEditor } from "./LabEditor";
import { LabSteps } from "./LabSteps";
import {
  aiDraftOf,
  hasTexts,
  isBegun,
  type LabStep,
  type LessonIdea,
  materialOf,
} from "./lessonIdea";
import { type LessonLabFormat, lessonLabFormats } from "./lessonLabFormats";
import "./LessonLabScreen.css";

const ideas = unsentWork<LessonIdea>({ storedAs: "lesson-lab", isUnsent: isBegun });

/** Takes a teacher in three steps from an idea to a private draft. */
export function LessonLabScreen() {
  const { role } = useSchool().b.user;
  if (!teachingStaffRoles.includes(role)) {
    return <ErrorNotice error="Pracownia materiałów jest przeznaczona dla nauczycieli." />;
  }
  return <LessonLab />;
}

function LessonLab() {
  const { b, toast } = useSchool();
  const navigate = useNavigate();
  const write = useWrite("requestIdPerContent");
  const card = useRef<HTMLElement>(null);
  /**
   * Whether the teacher is taking the idea to the AI page. The idea then also stays stored for this
   * screen, so leaving asks no question about unsaved input.
   */
  const isHandedOver = useRef(false);
  const [kept, keep] = useKeptState(ideas, "lesson-lab", {
    whenLeft(idea) {
      if (!isBegun(idea)) return "unchanged";
      // Without a class, step 2 sends the teacher away to create one. In step 1, they can choose
      // another format, which must ask before it deletes texts.
      const createsClass = idea.step === 2 && !b.classes.length;
      return isHandedOver.current || createsClass ? "restorable" : "changed";
    },
  });
  // The class of a kept idea may no longer be one of the user's.
  const schoolClass = b.classes.find(({ id }) => id === kept?.classId) ?? b.classes[0];
  const idea: LessonIdea = {
    format: lessonLabFormats[0],
    step: 1,
    title: "",
    subject: "Matematyka",
    texts: [],
    key: "",
    ...kept,
    classId: schoolClass?.id ?? "",
  };
  const change = (part: Partial<LessonIdea>) => keep({ ...idea, ...part });
  const goTo = (step: LabStep) => {
    // The error was about the last draft; the next save sends another one.
    write.showError("");
    change({ step });
  };
  const { step } = idea;
  useScrollToStep(card, step);

  async function choose(format: LessonLabFormat) {
    if (format.id === idea.format.id || (hasTexts(idea) && !(await confirmLeave()))) return;
    // Only the texts of the sections depend on the format; keep everything else.
    change({ format, texts: [] });
  }

  async function save() {
    const saved = await write.run(
      () => ({ classId: idea.classId, data: materialOf(idea) }),
      (body) => apiSend<{ id: string }>("/records/materials", body),
    );
    if (!saved) return;
    toast("Zapisano prywatny szkic w bibliotece.");
    // If the user has left the screen meanwhile, don't navigate.
    if (!card.current) return;
    // Clear the idea first, so that leaving the page asks no question about unsaved input.
    flushSync(() => keep(undefined));
    navigate(`/app/materials?${new URLSearchParams({ open: saved.result.id })}`);
  }

  return (
    <>
      <PageHead
        overline="OD POMYSŁU DO TWOJEJ LEKCJI"
        title="Pracownia lekcji"
        text="Twórz samodzielnie lub przekaż wybrany kierunek do studia AI."
      >
        <Link className="button icon-on-phone" to="/app/materials">
          <Icon name="FolderOpen" size={18} />
          Moja biblioteka
        </Link>
      </PageHead>
      <LabSteps step={step} busy={write.busy} onStep={goTo} />
      <div className="lab-work">
        <section ref={card} className="card lab-card" tabIndex={-1}>
          {step === 1 && (
            <FormatGallery chosen={idea.format} onChoose={choose} onNext={() => goTo(2)} />
          )}
          {step === 2 && (
            <LabEditor idea={idea} classes={b.classes} onChange={change} onNext={() => goTo(3)} />
          )}
          {step === 3 && (
            <LabCheck
              idea={idea}
              schoolClass={schoolClass}
              action={write}
              onBack={() => goTo(2)}
              onSave={save}
            />
          )}
        </section>
        {step > 1 && (
          <LabAside
            busy={write.busy}
            onOpenAi={() => {
              isHandedOver.current = true;
              navigate("/app/ai", {
                state: materialDraftState(aiDraftOf(idea, schoolClass?.name)),
              });
            }}
          />
        )}
      </div>
    </>
  );
}

/** When the step changes, focuses its card and scrolls to the list of steps above it. */
function useScrollToStep(card: React.RefObject<HTMLElement | null>, step: number): void {
  const shown = useRef(step);
  useEffect(() => {
    if (shown.current === step) return;
    shown.current = step;
    card.current?.focus({ preventScroll: true });
    document.querySelector(".lab-steps")?.scrollIntoView({ block: "nearest" });
  }, [card, step]);
}
