import { encodeQR } from "qr";

/** Returns a QR code as a `data:` URL for an image. */
export const qrPicture = (text: string): string =>
  `data:image/svg+xml;base64,${Buffer.from(drawQr(text)).toString("base64")}`;

/** Returns a QR code as SVG. Scanners need a white margin, which is four dots wide. */
export function drawQr(text: string): string {
  const rows = encodeQR(text, "raw", { border: 4 });
  const side = rows.length;
  const dots = rows
    .flatMap((row, y) => row.map((isDark, x) => (isDark ? `M${x} ${y}h1v1h-1z` : "")))
    .join("");
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" shape-rendering="crispEdges"><path fill="#fff" d="M0 0h${side}v${side}H0z"/><path d="${dots}"/></svg>`;
}
