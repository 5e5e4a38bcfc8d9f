import { decodeQR } from "qr/decode.js";

// Runs as a worker: a large photo can take long on a phone, and the page must not freeze.
addEventListener("message", ({ data: photo }: MessageEvent<ImageData>) => {
  postMessage(findCode(photo));
});

function findCode(photo: ImageData): string | undefined {
  try {
    return decodeQR(photo);
  } catch {
    // The photo has no readable code.
    return undefined;
  }
}
