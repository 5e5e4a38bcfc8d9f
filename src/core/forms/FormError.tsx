import { ErrorNotice } from "../kit/ErrorNotice";
import { useForm } from "./FormContext";

/** Why the last write failed; what marked fields were refused for stands beside them. */
export function FormError() {
  const { write, marked } = useForm();
  return <ErrorNotice error={marked.size ? "Sprawdź zaznaczone pola formularza." : write.error} />;
}
