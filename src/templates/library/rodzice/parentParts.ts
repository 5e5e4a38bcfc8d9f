import { markup } from "../markup";
import { parentLetterHeader } from "../parentLetter";

/** The addressee is in the same paragraph as the place and date. */
export const letterToDirector = markup`
  ${parentLetterHeader}
  >> Dyrektor
  >> {{szkola}}
`;

export const letterToFormTutor = markup`
  ${parentLetterHeader}
  >> Wychowawca klasy {{klasa}}
  >> {{szkola}}
`;

export const parentSignature = markup`
  ::podpis Czytelny podpis rodzica (opiekuna prawnego)
`;
