import { Icon } from "../../../core/kit/Icon";
import type { IconName } from "../../../core/kit/iconRegistry";
import { useLocale } from "../../../core/locale/LocaleProvider";
import { intlLocaleTag } from "../../../core/locale/locale";
import "./LibraryFigures.css";

interface LibraryFiguresProps {
  figures: readonly { icon: IconName; value: number; label: string }[];
  /** In one line, in place of one below the other. */
  inline?: boolean;
}

/** How much there is of what. */
export function LibraryFigures({ figures, inline }: LibraryFiguresProps) {
  useLocale();
  const format = new Intl.NumberFormat(intlLocaleTag());
  return (
    <ul className={inline ? "library-figures inline" : "library-figures"}>
      {figures.map(({ icon, value, label }) => (
        <li key={label}>
          <Icon name={icon} size={16} />
          <b>{format.format(value)}</b>
          <span>{label}</span>
        </li>
      ))}
    </ul>
  );
}
