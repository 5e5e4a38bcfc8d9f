import { useEffect, useState } from "react";
import { onUserLeft } from "../../core/api/tabUser";
import { Form } from "../../core/forms/Form";
import type { FormReader } from "../../core/forms/formReader";
import { hasKeptInput, prefillForm } from "../../core/forms/keptInput";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import {
  type AiGenerationRequest,
  endsAttempt,
  generateMaterial,
  sendOnce,
} from "../generation/materialGeneration";
import { BundleFields } from "./BundleFields";
import { WorkQueue } from "./WorkQueue";
import { SAVED_FOR_REVIEW, type WorkshopProgress } from "./workshopProgress";

const draftKey = "workshop bundle";

// Outside the component: closing the form cancels the materials that have not been started, and the
// next form shows that.
let queue = new WorkQueue<AiGenerationRequest>();
let isFormOpen = false;
// The next user has no cancelled materials.
onUserLeft(() => {
  queue = new WorkQueue();
});

/** One description for several materials of the same lesson. */
export function BundleForm({ count, onStart, onCreated }: WorkshopProgress) {
  const { b, toast } = useSchool();
  const write = useWrite("lockUntilKnown", { isRefusal: endsAttempt });
  const [isStopped, setStopped] = useState(
    () => queue.cancelled.length > 0 && hasKeptInput(b.user.id, draftKey),
  );
  const [restarts, setRestarts] = useState(0);
  useEffect(() => {
    isFormOpen = true;
    return () => {
      isFormOpen = false;
      queue.pause();
    };
  }, []);

  async function make(form: FormReader) {
    setStopped(false);
    onStart();
    const done = await write.run(
      () => ({ requests: readRequests(form) }),
      // After a lost response the whole list is run again, but nothing in it is created twice.
      ({ requests }) =>
        queue.run(requests, async (request) =>
          onCreated(await sendOnce(request, generateMaterial, write.pending)),
        ),
    );
    if (!done) return;
    toast(SAVED_FOR_REVIEW);
    if (!isFormOpen) keepRest();
  }

  /** The next form begins with the materials that closing this one has cancelled. */
  function keepRest() {
    const [cancelled] = queue.cancelled;
    if (!cancelled) return;
    const types = queue.cancelled.map(({ type }) => type);
    prefillForm(b.user.id, draftKey, fieldsFor(cancelled, types));
  }

  return (
    <Form
      key={restarts}
      write={write}
      onSubmit={make}
      draftKey={draftKey}
      // The user came back before the material was ready. Without a new form, it would still be
      // selected, and the next press would create it again.
      onEarlierWriteDone={() => {
        keepRest();
        setStopped(queue.cancelled.length > 0);
        setRestarts(restarts + 1);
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
