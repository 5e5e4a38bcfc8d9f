import { useId, useState } from "react";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import { LoadingState } from "../../core/kit/LoadingState";
import { Modal } from "../../core/kit/Modal";
import { TabList, tabPanel } from "../../core/kit/TabList";
import { classesThisYear } from "../../core/school/classesThisYear";
import { NoClassNotice } from "../../core/school/NoClassNotice";
import { useSchool } from "../../core/school/SchoolContext";
import type { LessonPlan } from "../lessonPlans/LessonPlan";
import { CopySetToClass } from "./CopySetToClass";
import type { ReadySetDetail } from "./readySet";
import { SetPlan } from "./SetPlan";
import { SetSheet } from "./SetSheet";
import { SetSources } from "./SetSources";
import { SetTools } from "./SetTools";
import { useSetCopy } from "./useSetCopy";
import type { SetPreview } from "./useSetPreview";
import "./SetPreviewDialog.css";

interface SetPreviewDialogProps {
  preview: SetPreview;
  set: ReadySetDetail;
  plan: LessonPlan | undefined;
  isPlanLoading: boolean;
  /** The class that the user chose last, here or in the list; may be empty. */
  chosenClassId: string;
  onClass: (classId: string) => void;
}

const tabs = { set: "Zestaw zadań", plan: "Scenariusz lekcji" } as const;
const icons = { set: "FileCheck2", plan: "Presentation" } as const;

/** A set as pupils see it, with its answer key and the lesson plan that belongs to it. */
export function SetPreviewDialog(props: SetPreviewDialogProps) {
  const { preview, set, plan, isPlanLoading, chosenClassId, onClass } = props;
  const { b } = useSchool();
  const suggested =
    classesThisYear(b).find(({ grade }) => set.grades.includes(grade)) ?? b.classes[0];
  // The classes can arrive in another order while the dialog is open.
  const [firstId] = useState(suggested?.id);
  /** The class for which the user copies the set. */
  const classId = chosenClassId || (firstId ?? suggested?.id ?? "");
  const [tab, setTab] = useState<keyof typeof tabs>("set");
  const [showsKey, setShowsKey] = useState(false);
  const copying = useSetCopy(preview);
  const id = useId();
  const hasPlan = plan !== undefined || isPlanLoading;
  const showsPlan = tab === "plan" && hasPlan;

  return (
    <Modal wide plainTitle title={set.title} onClose={() => copying.busy || preview.close()}>
      <div className="modal-body">
        {hasPlan && (
          <div className="set-tabs">
            <TabList
              label="Widok materiału"
              tabs={tabs}
              icons={icons}
              value={tab}
              onValue={setTab}
              id={id}
            />
          </div>
        )}
        <div {...(hasPlan && tabPanel(id, tab))}>
          {showsPlan &&
            (plan ? <SetPlan plan={plan} set={set} classId={classId} /> : <LoadingState />)}
          {!showsPlan && (
            <div className="set-preview">
              <div className="set-side">
                <SetTools
                  preview={preview}
                  set={set}
                  locked={copying.busy}
                  showsKey={showsKey}
                  onShowsKey={setShowsKey}
                />
                <p className="set-aim" translate="no">
                  {set.objectives}
                </p>
                <SetSources set={set} />
                <p className="set-note">
                  Powstaje niezależny prywatny szkic. Sprawdź treść i klucz, potem zatwierdź
                  publikację w materiałach. Wariant B zmienia kolejność; pytania pozostają te same.
                </p>
              </div>
              {preview.busy ? <LoadingState /> : <SetSheet set={set} showsKey={showsKey} />}
            </div>
          )}
        </div>
      </div>
      {!showsPlan && (
        <footer className="modal-foot set-use">
          <ErrorNotice error={copying.error || preview.error} />
          <NoClassNotice />
          <CopySetToClass
            classId={classId}
            onClass={onClass}
            busy={copying.busy}
            blocked={preview.busy}
            onCopy={() => copying.copySet(set, classId)}
          />
        </footer>
      )}
    </Modal>
  );
}
