/*
 * Turns the selected topics into a curriculum outline for one class. The form starts with values
 * derived from the topics, and TopicOrder adds their order as a hidden field. On submit, `save`
 * collects the fields, sends them to the server and keeps the id of the new outline. That id
 * switches the dialog from the form to a confirmation with a link to the outline.
 */
import { useState } from "react";
import { apiSend } from "../../../core/api/client";
import { Field } from "../../../core/forms/Field";
import { FormDialog } from "../../../core/forms/FormDialog";
import { FormFields } from "../../../core/forms/FormFields";
import type { FormReader } from "../../../core/forms/formReader";
import { useWrite } from "../../../core/loading/useWrite";
import type { SchoolClass } from "../../../core/school/bootstrap";
import { useSchool } from "../../../core/school/SchoolContext";
import { announce } from "../../../core/school/schoolEvents";
import { cutText } from "../../../core/text/cutText";
import type { LibraryTopic } from "../libraryTopic";
import { SavedDialog } from "../SavedDialog";
import { TopicOrder } from "./TopicOrder";

interface CurriculumOutlineDialogProps {
  /** All of one subject, in the order in which the user selected them. */
  topics: readonly LibraryTopic[];
  schoolClass: SchoolClass;
  onClose: () => void;
}

/**
 * Shared by the form and the confirmation, so the dialog keeps its title after saving.
 */
const title = "Rozkład z wybranych tematów";

/** Creates a curriculum outline for the class from the selected topics. */
export function CurriculumOutlineDialog(props: CurriculumOutlineDialogProps) {
  const { topics, schoolClass, onClose } = props;
  const { toast } = useSchool();
  // The same object runs the request in `save` and is handed to FormDialog, which ties the form to
  // the state of that request.
  const write = useWrite("requestIdPerContent");
  // Empty until the server has returned an id. A value here means that the outline exists, and the
  // form is no longer shown.
  const [savedId, setSavedId] = useState("");
  // The first topic can speak for all because they share one subject. "Inne" is used only if the
  // list is empty.
  const subject = topics[0]?.subject ?? "Inne";

  async function save({ text, number }: FormReader) {
    // The first function builds the request body and the second one sends it. `topicIds` arrives
    // as JSON text from the hidden input in TopicOrder, so it is parsed back into an array in the
    // order set by the teacher.
    const saved = await write.run(
      () => ({
        classId: schoolClass.id,
        subject,
        title: text("title").trim(),
        objectives: text("objectives").trim(),
        hours: number("hours"),
        topicIds: JSON.parse(text("topicIds")),
      }),
      (body) => apiSend<{ id: string }>("/assessment/library/outline", body),
    );
    // Without a result there is no id to link to, so the form stays open and nothing is announced.
    if (!saved) return;
    setSavedId(saved.result.id);
    // TopicProgressOutline names the same event for its load, which is how its outline cards learn
    // about the new outline.
    announce("vs:school");
    toast("Rozkład materiału został zapisany.");
  }

  if (savedId) {
    return (
      <SavedDialog
        title={title}
        to={`/app/curriculum?${new URLSearchParams({ open: savedId })}`}
        link="Otwórz rozkład"
        onClose={onClose}
      >
        Zapisano rozkład w dokumentacji klasy.
      </SavedDialog>
    );
  }
  // The draft key holds the class and the topic ids in order, so another class or selection gets
  // its own draft. The hours start at one for each topic, for example 5 for five topics. The
  // joined objectives are cut to 12,000 characters, the same limit as the field has.
  return (
    <FormDialog
      wide
      title={title}
      write={write}
      onSubmit={save}
      onClose={onClose}
      draftKey={`outline ${schoolClass.id} ${topics.map(({ topicId }) => topicId).join(" ")}`}
      submit={{ label: "Zapisz rozkład" }}
    >
      <p>
        <b translate="no">{schoolClass.name}</b>
        {" · "}
        {subject}
      </p>
      <FormFields>
        <Field
          name="title"
          label="Nazwa rozkładu"
          wide
          required
          maxLength={200}
          defaultValue={cutText(`Rozkład · ${subject}`, 200)}
        />
        <Field
          name="objectives"
          label="Cele i wymagania"
          rows={5}
          required
          maxLength={12_000}
          defaultValue={cutText(topics.map(({ objectives }) => objectives).join("\n"), 12_000)}
        />
        <Field
          name="hours"
          label="Planowane godziny"
          type="number"
          required
          min={1}
          max={1500}
          defaultValue={topics.length}
        />
        <TopicOrder topics={topics} />
      </FormFields>
      <p className="note info">
        Ustal kolejność i wymagania dla swojej klasy. Zapis nie tworzy terminów zajęć ani nie
        potwierdza realizacji. Godziny w rozkładzie zatwierdzasz osobno; powiązane zrealizowane
        tematy wynikają z wpisów w dzienniku.
      </p>
    </FormDialog>
  );
}
