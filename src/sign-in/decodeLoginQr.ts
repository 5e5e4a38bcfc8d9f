import { UNREACHABLE } from "../core/api/apiError";
import { drawPhoto } from "../core/photos/drawPhoto";
import { parseStudentLoginLink, type StudentLoginLink } from "./studentLoginLink";

/** Reads the QR code on a pupil's card from a photo. Its errors have texts for the user. */
export async function decodeLoginQr(photo: Blob): Promise<StudentLoginLink> {
  const canvas = await drawPhoto(photo, 1600);
  const text = await findQrCode(canvas);
  if (text === undefined) {
    throw new Error("Nie widzę kodu QR na zdjęciu. Ustaw kod w środku kadru i spróbuj ponownie.");
  }
  const link = parseStudentLoginLink(text);
  if (!link) throw new Error("Ten kod QR nie jest kodem logowania VovazEzozer.");
  return link;
}

function findQrCode(canvas: HTMLCanvasElement): Promise<string | undefined> {
  const pixels = canvas.getContext("2d")?.getImageData(0, 0, canvas.width, canvas.height);
  const worker = new Worker(new URL("./qrCodeWorker.ts", import.meta.url), { type: "module" });
  return new Promise<string | undefined>((resolve, reject) => {
    worker.onmessage = ({ data }) => resolve(data);
    // The worker's script loads on first use, which can fail.
    worker.onerror = () => reject(new Error(UNREACHABLE));
    worker.postMessage(pixels);
  }).finally(() => worker.terminate());
}
