import { useState } from "react";

const DEFAULT_LEVEL = 2;
export const HIGHEST_LEVEL = 13;

function levelIn(name: string): number {
  const level = Number.parseInt(name, 10);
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
