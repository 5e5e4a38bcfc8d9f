import type { Page } from "@playwright/test";
import { toDataURL } from "qrcode";

interface Photo {
  /** The colour of the code, then that of the paper. */
  colours?: readonly [string, string];
  width?: number;
  height?: number;
}

/** A photo of a card with a QR code, held at an angle in front of the camera. */
export async function qrCodePhoto(page: Page, text: string, photo: Photo = {}) {
  const { colours = ["#20242c", "#f2ead8"], width = 4000, height = 3000 } = photo;
  const code = await toDataURL(text, { color: { dark: colours[0], light: colours[1] }, scale: 16 });
  const jpeg = await page.evaluate(
    async ({ code, width, height }) => {
      const image = new Image();
      image.src = code;
      await image.decode();
      const canvas = document.createElement("canvas");
      Object.assign(canvas, { width, height });
      const context = canvas.getContext("2d");
      if (!context) throw new Error("This browser has no 2D canvas.");
      context.fillStyle = "#7d6a55";
      context.fillRect(0, 0, width, height);
      context.translate(width * 0.55, height * 0.45);
      context.rotate(2);
      const side = Math.min(width, height) * 0.45;
      context.drawImage(image, -side / 2, -side / 2, side, side);
      return canvas.toDataURL("image/jpeg", 0.8);
    },
    { code, width, height },
  );
  const buffer = Buffer.from(jpeg.split(",")[1] ?? "", "base64");
  return { name: "karta.jpg", mimeType: "image/jpeg", buffer };
}
