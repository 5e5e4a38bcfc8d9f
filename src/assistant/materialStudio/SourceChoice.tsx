import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { CheckField } from "../../core/forms/CheckField";
import { useFormValue } from "../../core/forms/useFormValue";
import { useLoad } from "../../core/loading/useLoad";
import type { SchoolRecord } from "../../journal/records/schoolRecord";
import { MAX_SOURCES } from "../generation/materialGeneration";

type Source = SchoolRecord<{ title: string }>;

const kinds = ["documents", "curriculum", "materials"];

/** Loads all sources, whatever class they are for. A list that fails to load is left out. */
const loadSources = async (signal: AbortSignal): Promise<Source[]> =>
  (
    await Promise.all(
      kinds.map((kind) =>
        apiJson<{ items: Source[] }>(apiPath`/records/${kind}`, { signal }).then(
          ({ items }) => items,
          () => [],
        ),
      ),
    )
  ).flat();

/** Lets the user select sources for the AI. The form sends their ids as `sourceIds`. */
export function SourceChoice({ classId }: { classId: string }) {
  const { data: sources } = useLoad("sources", { read: loadSources });
  const [ids, setIds] = useFormValue<string[]>("sourceIds", []);
  const shown = sources?.filter((source) => !source.classId || source.classId === classId) ?? [];
  const chosen = shown.map(({ id }) => id).filter((id) => ids.includes(id));

  return (
    <fieldset className="studio-sources">
      <legend>Źródła z Twojej biblioteki (maksymalnie 5)</legend>
      <input type="hidden" name="sourceIds" value={JSON.stringify(chosen)} />
      {sources?.length === 0 && (
        <p className="muted">Dodaj materiały w bibliotece lub dokumentach szkoły.</p>
      )}
      <div translate="no">
        {shown.map(({ id, data }) => (
          <CheckField
            key={id}
            name={`sourceIds.${id}`}
            label={data.title}
            checked={chosen.includes(id)}
            disabled={chosen.length >= MAX_SOURCES && !chosen.includes(id)}
            onChecked={(on) => setIds(on ? [...chosen, id] : chosen.filter((one) => one !== id))}
          />
        ))}
      </div>
    </fieldset>
  );
}
