import type { ReviewFlag } from "../../business/reviews/review";
import { Icon } from "../../core/kit/Icon";
import { ownEntry } from "../../core/text/ownEntry";
import "./ReviewFlagList.css";

/** A code without a label is shown as it is. */
const flagLabels: Record<ReviewFlag, string> = {
  PROFANITY: "Wulgaryzmy lub obraźliwe słowa",
  LINK: "Link do strony internetowej",
  EMAIL: "Adres e-mail",
  PHONE: "Numer telefonu",
  SHOUTING: "Tekst pisany wielkimi literami",
  TOO_LONG: "Bardzo długa treść",
  REPEATED_CHARACTERS: "Powtarzane znaki",
};

/** What the content filter found in a review. */
export function ReviewFlagList({ flags }: { flags: readonly string[] }) {
  if (!flags.length) return null;
  return (
    <ul className="review-flags">
      {flags.map((flag) => (
        <li key={flag} className={flag === "PROFANITY" ? "badge bad" : "badge warn"}>
          <Icon name={flag === "PROFANITY" ? "ShieldAlert" : "AlertCircle"} size={14} />
          {ownEntry(flagLabels, flag) ?? flag}
        </li>
      ))}
    </ul>
  );
}
