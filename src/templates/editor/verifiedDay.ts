import { formatDay } from "../../core/time/dates";
import type { TemplateLegalBasis } from "../library/DocumentTemplate";

/** The day on which the law was last checked, in the language shown. */
export const verifiedDay = ({ verified }: TemplateLegalBasis): string =>
  formatDay(verified, { day: "numeric", month: "long", year: "numeric" });
