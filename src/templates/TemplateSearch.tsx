import type { Ref } from "react";
import { CheckField } from "../core/forms/CheckField";
import { FoldedFilters } from "../core/lists/FoldedFilters";
import { SearchField } from "../core/lists/SearchField";
import { templatePlural, templateTotal } from "./templateRules";
import type { Templates } from "./useTemplates";
import "./TemplateSearch.css";

interface TemplateSearchProps {
  templates: Templates;
  ref: Ref<HTMLElement>;
}

export function TemplateSearch({ templates, ref }: TemplateSearchProps) {
  const { role, isFamily, typed, onlyMine, change } = templates;
  const total = templateTotal(role);
  return (
    <search ref={ref} className="card template-search">
      {/* biome-ignore lint/a11y/noLabelWithoutControl: the search field is the control. */}
      <label className="field">
        Szukaj wzoru
        <SearchField
          label="Szukaj wzoru"
          placeholder="Np. zgoda na wycieczkę, zwolnienie z wf, zaświadczenie"
          maxLength={120}
          value={typed}
          onValue={(q) => change({ q, wzor: "" }, "typing")}
        />
      </label>
      {!isFamily && (
        <FoldedFilters isChosen={onlyMine}>
          <CheckField
            label="Tylko wzory dla mojej roli"
            checked={onlyMine}
            onChecked={(checked) => change({ dla: checked ? "mnie" : "" }, "inPlace")}
          />
        </FoldedFilters>
      )}
      <p className="muted">
        {`${total} ${templatePlural(total)} · wyszukiwanie działa także bez polskich znaków. Każdy wzór dostosuj do statutu i procedur swojej szkoły.`}
      </p>
    </search>
  );
}
