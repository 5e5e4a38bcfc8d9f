import { useEffect, useState } from "react";
import { Form } from "../../core/forms/Form";
import type { FormReader } from "../../core/forms/formReader";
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

// Outside the component: closing the form cancels the materials that have not been started, and the
// next form shows that.
const queue = new WorkQueue<AiGenerationRequest>();

/** One description for several materials of the same lesson. */
export function BundleForm({ count, onStart, onCreated }: WorkshopProgress) {
  const { toast } = useSchool();
  const write = useWrite("lockUntilKnown", { isRefusal: endsAttempt });
  const [isStopped, setStopped] = useState(false);
  useEffect(() => queue.stop, []);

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
    if (done) toast(SAVED_FOR_REVIEW);
  }

  return (
    <Form
      write={write}
      onSubmit={make}
      draftKey="workshop bundle"
      onFoundSaved={() => setStopped(queue.hasCancelledItems)}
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
