import type { Plugin } from "vite";
import { publicOrigin } from "../service/publicOrigin.ts";
import { drawQr } from "../service/qrPicture.ts";

const fileName = "brand/download-qr.svg";

/** The picture that leads a phone to the page where the apps are downloaded. */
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
