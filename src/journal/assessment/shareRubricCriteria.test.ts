import { afterEach, expect, it, vi } from "vitest";
import { shareRubricCriteria } from "./shareRubricCriteria";

const rubric = {
  criteria: [
    { name: "Obliczenia", points: 6, description: "Działania są poprawne." },
    { name: "Opis", points: 4, description: "Kolejne kroki są jasne." },
  ],
  guidance: "Przeczytaj przed użyciem.",
};

afterEach(() => vi.unstubAllGlobals());

it("shares a text file if the device can, and reports no error if the user cancels", async () => {
  const share = vi.fn(async (_data: { files: File[] }) => {
    throw new DOMException("cancelled", "AbortError");
  });
  vi.stubGlobal("navigator", { canShare: () => true, share });
  expect(await shareRubricCriteria(rubric)).toBeUndefined();

  const file = share.mock.calls[0]?.[0].files[0];
  expect(file?.name).toBe("kryteria.txt");
  expect(await file?.text()).toBe(
    "Obliczenia (6 pkt)\nDziałania są poprawne.\n\nOpis (4 pkt)\nKolejne kroki są jasne.\n\nPrzeczytaj przed użyciem.",
  );
});

it("copies the criteria if the device can't share files", async () => {
  const writeText = vi.fn(async () => {});
  vi.stubGlobal("navigator", { canShare: () => false, clipboard: { writeText } });
  expect(await shareRubricCriteria(rubric)).toBe(true);
  expect(writeText).toHaveBeenCalledWith(
    "Obliczenia (6 pkt): Działania są poprawne.\nOpis (4 pkt): Kolejne kroki są jasne.",
  );
});
