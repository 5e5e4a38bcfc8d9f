import { useState } from "react";
import { useForm } from "./FormContext";

/** How often the form was saved: as a key it empties a field that must not keep what it held. */
export function useSaves(): number {
  const { busy, pending, error } = useForm().write;
  const [{ wasBusy, saves }, setState] = useState({ wasBusy: busy, saves: 0 });
  if (busy !== wasBusy) {
    const isSaved = wasBusy && !pending && !error;
    setState({ wasBusy: busy, saves: isSaved ? saves + 1 : saves });
  }
  return saves;
}
