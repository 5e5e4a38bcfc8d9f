import { useState } from "react";
import { useForm } from "./FormContext";

/** Counts successful saves. Used as a `key`, it clears a field after each of them. */
export function useSaveCount(): number {
  const { busy, pending, error } = useForm().write;
  const [{ wasBusy, saves }, setState] = useState({ wasBusy: busy, saves: 0 });
  if (busy !== wasBusy) {
    const isSaved = wasBusy && !pending && !error;
    setState({ wasBusy: busy, saves: isSaved ? saves + 1 : saves });
  }
  return saves;
}
