import { Icon } from "../../core/kit/Icon";
import { FoldedFilters } from "../../core/lists/FoldedFilters";
import { SearchField } from "../../core/lists/SearchField";
import { type CatalogueGroup, catalogueGroupColours } from "../catalogue/buildModuleCatalogue";
import "./ModuleFilter.css";

export interface ModuleChoice {
  query: string;
  group: CatalogueGroup | "all";
  onlyPinned: boolean;
}

interface ModuleFilterProps {
  groups: CatalogueGroup[];
  choice: ModuleChoice;
  onChoice: (changed: Partial<ModuleChoice>) => void;
}

export function ModuleFilter({ groups, choice, onChoice }: ModuleFilterProps) {
  const { query, group, onlyPinned } = choice;
  return (
    <div className="module-filter">
      <SearchField
        label="Znajdź moduł"
        placeholder="Czego dziś potrzebujesz?"
        value={query}
        onValue={(query) => onChoice({ query })}
      />
      <FoldedFilters isChosen={onlyPinned || group !== "all"}>
        <button
          type="button"
          className={onlyPinned ? "button primary" : "button"}
          aria-pressed={onlyPinned}
          onClick={() => onChoice({ onlyPinned: !onlyPinned })}
        >
          <Icon name="Star" size={18} />
          Tylko przypięte
        </button>
        <fieldset className="module-groups" aria-label="Grupa">
          <button
            type="button"
            className="module-group"
            aria-pressed={group === "all"}
            onClick={() => onChoice({ group: "all" })}
          >
            Wszystkie
          </button>
          {groups.map((name) => (
            <button
              key={name}
              type="button"
              className={`module-group tone-${catalogueGroupColours[name]}`}
              aria-pressed={group === name}
              onClick={() => onChoice({ group: name })}
            >
              {name}
            </button>
          ))}
        </fieldset>
      </FoldedFilters>
    </div>
  );
}
