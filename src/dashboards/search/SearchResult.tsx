import { Icon } from "../../core/kit/Icon";
import type { SearchGroup, SearchItem } from "./searchItem";
import "./SearchResult.css";

const iconClasses: Record<SearchGroup, string> = {
  Funkcje: "feature",
  Klasy: "class",
  Uczniowie: "pupil",
  Wpisy: "entry",
};

interface SearchResultProps {
  item: SearchItem;
  onOpen: () => void;
  onFocus: () => void;
}

export function SearchResult({ item, onOpen, onFocus }: SearchResultProps) {
  const { title, description, group, icon } = item;
  const isUserContent = group === "Uczniowie" || group === "Wpisy";
  return (
    <button type="button" className="search-result" onClick={onOpen} onFocus={onFocus}>
      <span className={`result-icon ${iconClasses[group]}`}>
        <Icon name={icon} size={20} />
      </span>
      <span className="result-text">
        <b translate={isUserContent ? "no" : undefined}>{title}</b>
        <small>
          <span>{group}</span>
          {" · "}
          {description}
        </small>
      </span>
      <Icon name="ArrowUpRight" size={16} />
    </button>
  );
}
