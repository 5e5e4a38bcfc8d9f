import type { ReactNode } from "react";
import { plural } from "../../../core/text/plural";
import { pointsWord } from "../../charts/changeText";
import type { ClassAttentionEntry } from "../directorDashboard";
import type { DirectorFormats } from "../directorFormats";

interface AttentionRowText {
  description: ReactNode;
  recommendation: string;
}

/** The problem in a class, and what may help. */
export function attentionRowText(
  entry: ClassAttentionEntry,
  { n, pct, signed }: DirectorFormats,
): AttentionRowText {
  switch (entry.area) {
    case "ATTENDANCE": {
      const { rate, change, absences = 0 } = entry.values;
      const points = typeof change === "number" && ` (${signed(change, 1)} ${pointsWord()})`;
      return {
        description: (
          <>
            {`Frekwencja ${pct(rate)} w 7 dni`}
            {points}
            {", "}
            {`${n(absences)} ${plural(absences, "nieobecność", "nieobecności", "nieobecności")}`}
          </>
        ),
        recommendation: "Rozmowa z wychowawcą, kontakt z rodzicami.",
      };
    }
    case "ENGAGEMENT": {
      const { active, students, actions, prevActions = 0 } = entry.values;
      return {
        description: (
          <>
            {`${n(active)} z ${n(students)} uczniów aktywnych w 7 dni`}
            {prevActions > 0 && `; ${n(actions)} działań wobec ${n(prevActions)} tydzień wcześniej`}
          </>
        ),
        recommendation: "Zmotywować uczniów, wsparcie wychowawcy.",
      };
    }
    case "RESULTS": {
      const { avg, grades, independentPct } = entry.values;
      return avg !== null && avg < 3
        ? {
            description: `Średnia ocen ${n(avg, 2)} z ${n(grades)} ${plural(grades, "oceny", "ocen", "ocen")} (60 dni)`,
            recommendation: "Zajęcia wyrównawcze, analiza przyczyn.",
          }
        : {
            description: `${pct(independentPct)} ćwiczeń rozwiązanych samodzielnie (60 dni)`,
            recommendation: "Powtórka z nauczycielem, ćwiczenia z podpowiedziami.",
          };
    }
    default: {
      const { warnings, praise } = entry.values;
      return {
        description: (
          <>
            {`${n(warnings)} ${plural(warnings, "uwaga", "uwagi", "uwag")} w ostatnich 30 dniach`}
            {praise > 0 && ", "}
            {praise > 0 && `${n(praise)} ${plural(praise, "pochwała", "pochwały", "pochwał")}`}
          </>
        ),
        recommendation: "Rozmowa z pedagogiem, działania profilaktyczne.",
      };
    }
  }
}
