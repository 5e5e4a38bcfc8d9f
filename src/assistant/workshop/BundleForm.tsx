import { useEffect, useState } from "react";
import { onUserLeft } from "../../core/api/tabUser";
import { Form } from "../../core/forms/Form";
import type { FormReader } from "../../core/forms/formReader";
import { hasKeptInput, prefillForm } from "../../core/forms/keptInput";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import {
  type AiGenerationRequest,
  generateMaterial,
  refusesForm,
  sendOnce,
} from "../generation/materialGeneration";
import { BundleFields } from "./BundleFields";
import { WorkQueue } from "./WorkQueue";
import { SAVED_FOR_REVIEW, type WorkshopProgress } from "./workshopProgress";

const draftKey = "workshop bundle";

// Outside the component: closing the form cancels the materials that have not been started, and the
// next form shows that.
let queue = new WorkQueue<AiGenerationRequest>();
/** Renders the open form again with what is kept of it. Undefined if no form is open. */
let restartForm: (() => void) | undefined;
onUserLeft(() => {
  // The rest would be created in the next user's name.
  queue.stop();
  queue = new WorkQueue();
});

/** One description for several materials of the same lesson. */
export function BundleForm({ count, onStart, onCreated }: WorkshopProgress) {
  const { b, toast } = useSchool();
  const write = useWrite("lockUntilKnown", { isRefusal: refusesForm });
  const [isStopped, setStopped] = useState(
    () => queue.cancelled.length > 0 && hasKeptInput(b.user.id, draftKey),
  );
  const [restarts, setRestarts] = useState(0);
  useEffect(() => {
    restartForm = () => setRestarts((before) => before + 1);
    return () => {
      restartForm = undefined;
      queue.pause();
    };
  }, []);

  async function make(form: FormReader) {
    const ownQueue = queue;
    let rest: readonly AiGenerationRequest[] = [];
    setStopped(false);
    onStart();
    const done = await write.run(
      () => ({ requests: readRequests(form) }),
      // After a lost response the whole list is run again, but nothing in it is created twice.
      ({ requests }) =>
        queue.run(requests, async (request) => {
          onCreated(await sendOnce(request, generateMaterial, write.pending));
          rest = requests.slice(requests.indexOf(request) + 1);
        }),
    );
    // The user has signed out meanwhile, so the open form belongs to another session.
    if (queue !== ownQueue) return;
    if (done) {
      toast(SAVED_FOR_REVIEW);
      // Closing the form has cancelled the rest.
      if (!restartForm) selectOnly(queue.cancelled);
    } else if (!write.operation()) {
      // The server has refused a material. The next press must not create those before it again.
      selectOnly(rest);
      if (rest.length) restartForm?.();
    }
  }

  /** Makes the next form begin with these materials. Without any, it stays as it is. */
  function selectOnly(requests: readonly AiGenerationRequest[]) {
    const [first] = requests;
    if (!first) return;
    const types = requests.map(({ type }) => type);
    prefillForm(b.user.id, draftKey, fieldsFor(first, types));
  }

  return (
    <Form
      key={restarts}
      write={write}
      onSubmit={make}
      draftKey={draftKey}
      needsClass
      // The user came back before the material was ready. Without a new form, it would still be
      // selected, and the next press would create it again.
      onEarlierWriteDone={() => {
        selectOnly(queue.cancelled);
        setStopped(queue.cancelled.length > 0);
        restartForm?.();
      }}
    >
      <BundleFields
        count={count}
        isStopped={isStopped}
        onStop={() => {
          queue.stop();
          setStopped(true);
        }}
      />
    </Form>
  );
}

function readRequests({ text, number }: FormReader): AiGenerationRequest[] {
  const types: string[] = JSON.parse(text("types"));
  return types.map((type) => ({
    requestId: crypto.randomUUID(),
    classId: text("classId"),
    subject: text("subject"),
    type,
    chapter: text("chapter"),
    objectives: text("objectives"),
    duration: number("duration"),
    questionCount: 6,
    level: text("level"),
    variant: "A",
    sourceIds: [],
    accessibility: text("accessibility"),
  }));
}

/** The values with which the form would make these requests. */
function fieldsFor(
  { classId, subject, chapter, objectives, duration, level, accessibility }: AiGenerationRequest,
  types: readonly string[],
): Record<string, string> {
  return {
    ...{ classId, subject, chapter, objectives, level, accessibility },
    duration: `${duration}`,
    types: JSON.stringify(types),
  };
}
