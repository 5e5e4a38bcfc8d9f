import { useState } from "react";
import { ApiError } from "../../core/api/apiError";
import { Field } from "../../core/forms/Field";
import { Form } from "../../core/forms/Form";
import { FormFields } from "../../core/forms/FormFields";
import type { FormReader } from "../../core/forms/formReader";
import { ErrorNotice } from "../../core/kit/ErrorNotice";
import type { Loaded } from "../../core/loading/useLoad";
import { useWrite } from "../../core/loading/useWrite";
import { useSchool } from "../../core/school/SchoolContext";
import { useUiText } from "../../core/translation/useUiText";
import { useMaterialTypeLabel } from "../../core/translation/useUiWord";
import type { MaterialRecord } from "../../teaching/MaterialRecord";
import { LostResponseNote } from "../generation/LostResponseNote";
import { levelChoices } from "../generation/levelChoices";
import { refusesForm, requestRevision, sendOnce } from "../generation/materialGeneration";
import { WorkshopSubmitButton } from "./WorkshopSubmitButton";
import { SAVED_FOR_REVIEW, type WorkshopProgress } from "./workshopProgress";

/** Someone else has changed the material since it was loaded. */
const isOutdated = (status?: number) => status === 409;

interface RevisionFormProps extends WorkshopProgress {
  library: Loaded<{ items: MaterialRecord[] }>;
}

/** Creates a new draft from a material in the library and the teacher's instructions. */
export function RevisionForm({ count, onStart, onCreated, library }: RevisionFormProps) {
  const materials = library.data?.items ?? [];
  const titles = materials.map(({ data }) => data.title);
  const { toast } = useSchool();
  const uiText = useUiText();
  const materialType = useMaterialTypeLabel();
  const [restarts, setRestarts] = useState(0);
  const write = useWrite("lockUntilKnown", { isRefusal: refusesForm });

  async function revise({ text }: FormReader) {
    onStart();
    const revised = await write.run(
      () => ({
        materialId: text("materialId"),
        version: materials.find(({ id }) => id === text("materialId"))?.version ?? 0,
        instructions: text("instructions"),
        level: text("level"),
      }),
      async (request) => {
        try {
          return await sendOnce(request, requestRevision, write.pending);
        } catch (failure) {
          if (failure instanceof ApiError && isOutdated(failure.status)) void library.reload();
          throw failure;
        }
      },
    );
    if (!revised) return;
    onCreated(revised.result);
    toast(SAVED_FOR_REVIEW);
  }

  return (
    <Form
      key={restarts}
      write={write}
      onSubmit={revise}
      draftKey="workshop revision"
      // A request from before the form was closed and reopened has succeeded: the library has a new
      // material. Without a new form, the next press would create it again.
      onEarlierWriteDone={() => {
        void library.reload();
        setRestarts(restarts + 1);
      }}
    >
      <ErrorNotice error={library.error} />
      <FormFields>
        <Field
          label="Materiał do poprawy"
          name="materialId"
          wide
          required
          choices={[
            { value: "", label: "Wybierz z biblioteki" },
            ...materials.map(({ id, data }) => ({
              value: id,
              // The materials of a bundle may all have the same title.
              label:
                titles.indexOf(data.title) === titles.lastIndexOf(data.title)
                  ? data.title
                  : `${data.title} · ${uiText(materialType(data.type))}`,
              untranslated: true,
            })),
          ]}
        />
        <Field
          label="Twoje uwagi"
          name="instructions"
          rows={6}
          required
          minLength={8}
          maxLength={4000}
          placeholder="Zachowaj temat, ale skróć polecenia. Dodaj dwa zadania praktyczne i dokładniejsze kryteria oceniania. Zrób wariant dla uczniów potrzebujących więcej ćwiczeń."
        />
        <Field label="Docelowy poziom" name="level" wide choices={levelChoices} />
      </FormFields>
      <p className="muted">
        Powstanie nowy szkic. Dotychczasowy materiał i jego historia pozostaną zachowane.
      </p>
      <WorkshopSubmitButton
        label="Przygotuj poprawioną propozycję"
        againLabel="Sprawdź wynik poprzedniej próby"
        count={count}
        lostResponseNote={<LostResponseNote />}
      />
    </Form>
  );
}
