import { useState } from "react";
import { apiSend } from "../../../core/api/client";
import { ConflictNotice } from "../../../core/forms/ConflictNotice";
import { Form } from "../../../core/forms/Form";
import type { FormReader } from "../../../core/forms/formReader";
import { dropInput } from "../../../core/forms/keptInput";
import { ErrorNotice } from "../../../core/kit/ErrorNotice";
import { Icon } from "../../../core/kit/Icon";
import { LoadingState } from "../../../core/kit/LoadingState";
import { useLoad } from "../../../core/loading/useLoad";
import { useWrite } from "../../../core/loading/useWrite";
import { useSchool } from "../../../core/school/SchoolContext";
import { AgePolicyHistory } from "./AgePolicyHistory";
import { AgeRules } from "./AgeRules";
import type { AgePolicy, AgeRule, AiAgeFeature, SavedAgePolicy } from "./agePolicy";
import "./AgePolicyEditor.css";

const DRAFT_KEY = "ai-age-policy";

/** Which AI features pupils may use at which age. */
export function AgePolicyEditor() {
  const { b, toast } = useSchool();
  const policy = useLoad<AgePolicy>("/ai/age-policy");
  const history = useLoad<{ items: SavedAgePolicy[] }>("/ai/age-policy/history", {
    onFailure: "keep",
  });
  const write = useWrite("requestIdPerContent");
  const [loadCount, setLoadCount] = useState(0);
  // An example pupil, for whom the form shows what the rules allow.
  const [example, setExample] = useState({
    year: String(new Date().getUTCFullYear() - 10),
    feature: "tutor" as AiAgeFeature,
  });

  function loadSaved() {
    dropInput(b.user.id, DRAFT_KEY);
    setLoadCount(loadCount + 1);
    write.clear();
    void policy.reload();
    void history.reload();
  }

  async function save(form: FormReader) {
    const rules: AgeRule[] = JSON.parse(form.text("rules"));
    const saved = await write.run(
      () => ({ version: policy.data?.version, rules }),
      (body) => apiSend<{ policy: AgePolicy; savedVersion: number }>("/ai/age-policy", body, "PUT"),
    );
    if (!saved) return;
    policy.change(() => saved.result.policy);
    toast(`Zapisano politykę grup wieku — wersja ${saved.result.savedVersion}.`);
    void history.reload();
  }

  return (
    <section className="age-policy">
      <header className="age-policy-head">
        <div>
          <p className="eyebrow">ŚWIADOME ZASADY. WSPÓLNA ODPOWIEDZIALNOŚĆ.</p>
          <h2>
            AI dopasowane do wieku
            {(policy.data || !policy.error) && (
              <span className="badge">
                {policy.data ? `Wersja ${policy.data.version}` : "Wczytywanie"}
              </span>
            )}
          </h2>
          <p className="lead">
            Dodatkowe ograniczenia dla kont uczniów, osobno dla każdej funkcji.
          </p>
        </div>
        <p className="note info">
          <Icon name="Info" />
          <span>
            Zaznaczenie opcji dopuszcza funkcję tylko w tej grupie wieku. Nadal obowiązują główne
            przełączniki szkoły, minimalny wiek, zgody opiekunów i konfiguracja dostawcy. Te
            ustawienia nie włączają AI.
          </span>
        </p>
      </header>
      <ErrorNotice error={policy.error || history.error} />
      {policy.data ? (
        <Form
          key={`${policy.data.version} ${loadCount}`}
          write={write}
          onSubmit={save}
          draftKey={DRAFT_KEY}
          detectsConflicts
        >
          <ErrorNotice error={write.error} />
          <ConflictNotice />
          <AgeRules
            saved={policy.data.rules}
            example={example}
            onExample={setExample}
            onLoadSaved={loadSaved}
          />
        </Form>
      ) : (
        <>
          {!policy.error && <LoadingState />}
          <button type="button" className="button" onClick={loadSaved}>
            Ponów wczytanie polityki
          </button>
        </>
      )}
      {history.data && <AgePolicyHistory versions={history.data.items} />}
    </section>
  );
}
