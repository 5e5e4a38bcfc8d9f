export const english: Record<string, string> = {
  "Przygotowuję postać…": "Getting the character ready…",
  "Widok 3D jest niedostępny na tym urządzeniu. Nadal możesz korzystać z napisów, głosu i rozmowy.":
    "The 3D view isn’t available on this device. You can still use the captions, the voice and the conversation.",
  "Interaktywny model 3D. Obróć przeciągnięciem.": "Interactive 3D model. Drag to turn it.",
  "Nieprawidłowa ścieżka modelu.": "This isn’t the address of a model.",
  "Brak modelu.": "There is no model.",
};
