import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import type { ScanResponse } from "./answerSheet";
import { prepareSheetPhoto } from "./prepareSheetPhoto";

const fileNames: Record<string, string> = { "image/png": "karta.png", "image/webp": "karta.webp" };

/** Sends a photo to the server, which reads the marks on it. */
export async function sendSheetPhoto(sheetId: string, photo: Blob): Promise<ScanResponse> {
  const image = await prepareSheetPhoto(photo);
  const form = new FormData();
  form.append("image", image, fileNames[image.type] ?? "karta.jpg");
  return apiJson(apiPath`/paper/sheets/${sheetId}/scan`, { method: "POST", body: form });
}

/** On a phone, takes a photo of a sheet or lets the user choose one. */
export async function takeSheetPhoto(fromGallery: boolean): Promise<Blob | undefined> {
  try {
    const { takePhoto } = await import("../../core/phone/takePhoto");
    return await takePhoto({
      fromGallery,
      quality: 90,
      width: 2400,
      promptLabelHeader: "Zdjęcie karty odpowiedzi",
      promptLabelPhoto: "Wybierz z galerii",
      promptLabelPicture: "Zrób zdjęcie",
    });
  } catch {
    throw new Error(
      "Nie udało się zrobić zdjęcia. Sprawdź uprawnienia aparatu w ustawieniach telefonu.",
    );
  }
}
