import { useState } from "react";
import { useLocation } from "react-router";

/**
 * The statement that shows: the one that the address names at each visit of it, until the user
 * chooses another. A notification may lead here while the screen is open.
 */
export function useSelectedStatement(): [string, (id: string) => void] {
  const { key: visit, search } = useLocation();
  const wanted = new URLSearchParams(search).get("open") ?? "";
  const [choice, setChoice] = useState({ visit, id: wanted });
  const selected = choice.visit === visit || !wanted ? choice.id : wanted;
  return [selected, (id) => setChoice({ visit, id })];
}
