import { withDefaults } from "../../core/api/withDefaults";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { AgePolicyEditor } from "./agePolicy/AgePolicyEditor";
import { SchoolSettingsForm } from "./SchoolSettingsForm";
import type { SchoolSettingsAnswer } from "./schoolSettings";

const addDefaults = (answer: SchoolSettingsAnswer) =>
  withDefaults<SchoolSettingsAnswer>({ name: "", settings: {} }, answer);

/** The school's data and what it allows. */
export function SchoolSettingsPage() {
  const loaded = useLoad<SchoolSettingsAnswer>("/settings", {
    addDefaults,
    on: ["vs:school"],
    onFailure: "keep",
  });
  return (
    <LoadedPart from={loaded}>
      {(school) => (
        <>
          <PageHead title="Ustawienia szkoły" text="Zasady i dane Twojej placówki." />
          <SchoolSettingsForm school={school} />
          <AgePolicyEditor />
        </>
      )}
    </LoadedPart>
  );
}
