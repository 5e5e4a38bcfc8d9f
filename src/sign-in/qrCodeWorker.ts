import jsQR from "jsqr";

// Runs as a worker: a phone needs a second for a large photo, and the page must not freeze.
addEventListener("message", ({ data: { data, width, height } }: MessageEvent<ImageData>) => {
  postMessage(jsQR(data, width, height, { inversionAttempts: "attemptBoth" })?.data);
});
