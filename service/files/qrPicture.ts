import QRCode from "qrcode";

/** Returns a QR code as a `data:` URL for an image. */
export const qrPicture = (text: string): string =>
  `data:image/svg+xml;base64,${Buffer.from(drawQr(text)).toString("base64")}`;

/** Returns a QR code as SVG. Scanners need a white margin, which is four dots wide. */
export function drawQr(text: string): string {
  const { data, size } = QRCode.create(text).modules;
  const dots = Array.from(data, (dark, index) =>
    dark ? `M${(index % size) + 4} ${Math.floor(index / size) + 4}h1v1h-1z` : "",
  ).join("");
  const side = size + 8;
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${side} ${side}" shape-rendering="crispEdges"><path fill="#fff" d="M0 0h${side}v${side}H0z"/><path d="${dots}"/></svg>`;
}
