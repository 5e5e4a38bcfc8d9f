import { Link } from "react-router";
import { Icon } from "../../core/kit/Icon";
import type { ModuleCatalogueEntry } from "../catalogue/buildModuleCatalogue";
import "./ModuleTile.css";

interface ModuleTileProps {
  entry: ModuleCatalogueEntry;
  pinned: boolean;
  /** Whether a pin is being saved. The star then keeps focus, but pressing it does nothing. */
  isSaving: boolean;
  disabled: boolean;
  onPin: () => void;
}

export function ModuleTile({ entry, pinned, isSaving, disabled, onPin }: ModuleTileProps) {
  const { id, title, description, icon, group, color, path } = entry;
  return (
    <li className={`module tone-${color}${pinned ? " pinned" : ""}`}>
      <span className="module-icon">
        <Icon name={icon} size={27} />
      </span>
      <small>{group}</small>
      <h2 id={`module-${id}`}>{title}</h2>
      <p>{description}</p>
      <Link id={`open-${id}`} to={path} aria-labelledby={`open-${id} module-${id}`}>
        Otwórz
        <Icon name="ArrowUpRight" size={18} />
      </Link>
      <button
        type="button"
        className="icon-button module-star"
        aria-label={pinned ? `Odepnij ${title}` : `Przypnij ${title}`}
        aria-pressed={pinned}
        aria-disabled={isSaving || undefined}
        disabled={disabled}
        onClick={onPin}
      >
        <Icon name="Star" size={19} />
      </button>
    </li>
  );
}
