import type { Page } from "@playwright/test";
import { encodeQR } from "qr";

interface Photo {
  /** The colour of the code, then that of the paper. */
  colours?: readonly [string, string];
  width?: number;
  height?: number;
}

/** A photo of a card with a QR code, held at an angle in front of the camera. */
export async function qrCodePhoto(page: Page, text: string, photo: Photo = {}) {
  const { colours = ["#20242c", "#f2ead8"], width = 4000, height = 3000 } = photo;
  const rows = encodeQR(text, "raw", { border: 4 });
  const jpeg = await page.evaluate(
    ({ rows, colours, width, height }) => {
      const canvas = document.createElement("canvas");
      Object.assign(canvas, { width, height });
      const context = canvas.getContext("2d");
      if (!context) throw new Error("This browser has no 2D canvas.");
      context.fillStyle = "#7d6a55";
      context.fillRect(0, 0, width, height);
      context.translate(width * 0.55, height * 0.45);
      context.rotate(2);
      const dot = (Math.min(width, height) * 0.45) / rows.length;
      context.scale(dot, dot);
      context.translate(-rows.length / 2, -rows.length / 2);
      context.fillStyle = colours[1];
      context.fillRect(0, 0, rows.length, rows.length);
      context.fillStyle = colours[0];
      for (const [y, row] of rows.entries()) {
        // Slightly wider than a dot, so that no light lines remain between dark ones.
        for (const [x, isDark] of row.entries()) if (isDark) context.fillRect(x, y, 1.02, 1.02);
      }
      return canvas.toDataURL("image/jpeg", 0.8);
    },
    { rows, colours, width, height },
  );
  const buffer = Buffer.from(jpeg.split(",")[1] ?? "", "base64");
  return { name: "karta.jpg", mimeType: "image/jpeg", buffer };
}
