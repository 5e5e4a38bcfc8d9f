import type { Plugin } from "vite";
import { drawQr } from "../service/files/qrPicture.ts";
import { publicOrigin } from "../service/publicOrigin.ts";

const fileName = "brand/download-qr.svg";

/** Creates the QR code that leads a phone to the download page of the apps. */
export function downloadQr(): Plugin {
  const draw = () => drawQr(`${publicOrigin}/pobierz`);
  return {
    name: "download-qr",
    configureServer({ middlewares }) {
      middlewares.use(`/${fileName}`, (_request, response) => {
        response.setHeader("Content-Type", "image/svg+xml");
        response.end(draw());
      });
    },
    generateBundle() {
      this.emitFile({ type: "asset", fileName, source: draw() });
    },
  };
}
