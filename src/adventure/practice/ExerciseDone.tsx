import { focusContent } from "../step/focusContent";
import { SuccessMedal } from "../step/SuccessMedal";

export function ExerciseDone({ onClose }: { onClose: () => void }) {
  return (
    <div className="modal-body exercise-done" tabIndex={-1} ref={focusContent}>
      <SuccessMedal icon="Medal" size={68} />
      <h3>Udało Ci się przejść całą drogę!</h3>
      <p>Opowiedz własnymi słowami, jak to obliczasz. Potem odpocznij przez chwilę od ekranu.</p>
      <button type="button" className="button primary" onClick={onClose}>
        Zapisano · wróć do ścieżki
      </button>
    </div>
  );
}
