import { useState } from "react";

const DEFAULT_LEVEL = 2;
export const HIGHEST_LEVEL = 13;

const numerals = "I II III IV V VI VII VIII IX X XI XII XIII".split(" ");

/** A numeral, followed by at most one letter: "IV b" and "IVb", but not "Iskierki". */
const numeral = /^[IVX]+(?=\p{L}?(\P{L}|$))/u;

function levelIn(name: string): number {
  const romanLevel = numerals.indexOf(numeral.exec(name)?.[0] ?? "") + 1;
  const level = romanLevel || Number.parseInt(name, 10);
  return level >= 0 && level <= HIGHEST_LEVEL ? level : DEFAULT_LEVEL;
}

/** The level of a new class: the number at the start of its name, until the user changes it. */
export function useClassLevel() {
  const [level, setLevel] = useState(String(DEFAULT_LEVEL));
  const [isChosen, setChosen] = useState(false);
  return {
    level,
    changeLevel(level: string) {
      setChosen(true);
      setLevel(level);
    },
    suggestLevel(name: string) {
      if (!isChosen) setLevel(String(levelIn(name)));
    },
  };
}
