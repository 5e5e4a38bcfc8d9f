import { formatDay } from "../../core/time/dates";
import type { TemplateLegalBasis } from "../library/DocumentTemplate";

/** The date when the law was last checked, in the current language. */
export const verifiedDay = ({ verified }: TemplateLegalBasis): string =>
  formatDay(verified, { day: "numeric", month: "long", year: "numeric" });
