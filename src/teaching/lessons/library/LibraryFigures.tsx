import { Icon } from "../../../core/kit/Icon";
import type { IconName } from "../../../core/kit/iconRegistry";
import { useLocale } from "../../../core/locale/LocaleProvider";
import { formatNumber } from "../../../core/text/formatNumber";
import "./LibraryFigures.css";

interface LibraryFiguresProps {
  figures: readonly { icon: IconName; value: number; label: string }[];
  /** All in one line instead of one below the other. */
  inline?: boolean;
}

/** Numbers with their labels. */
export function LibraryFigures({ figures, inline }: LibraryFiguresProps) {
  // Renders the component again when the language changes.
  useLocale();
  return (
    <ul className={inline ? "library-figures inline" : "library-figures"}>
      {figures.map(({ icon, value, label }) => (
        <li key={label}>
          <Icon name={icon} size={16} />
          <b>{formatNumber(value, 0)}</b>
          <span>{label}</span>
        </li>
      ))}
    </ul>
  );
}
