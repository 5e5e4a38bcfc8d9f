import { withDefaults } from "../../core/api/withDefaults";
import { LoadedPart } from "../../core/lists/LoadedPart";
import { useLoad } from "../../core/loading/useLoad";
import { PageHead } from "../../core/school/PageHead";
import { AgePolicyEditor } from "./agePolicy/AgePolicyEditor";
import { SchoolSettingsForm } from "./SchoolSettingsForm";
import type { SchoolSettingsResponse } from "./schoolSettings";

const addDefaults = (response: SchoolSettingsResponse) =>
  withDefaults<SchoolSettingsResponse>({ name: "", settings: {} }, response);

/** The school's data and what it allows. */
export function SchoolSettingsPage() {
  const loaded = useLoad<SchoolSettingsResponse>("/settings", {
    addDefaults,
    on: ["vs:school"],
    onFailure: "keep",
  });
  return (
    <LoadedPart from={loaded}>
      {(school) => (
        <>
          <PageHead title="Ustawienia szkoły" text="Zasady i dane Twojej placówki." />
          <SchoolSettingsForm
            school={school}
            onSaved={(saved) => loaded.change((old) => ({ ...old, ...saved }))}
          />
          <AgePolicyEditor />
        </>
      )}
    </LoadedPart>
  );
}
