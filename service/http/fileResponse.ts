import type { Call } from "./call";

interface StoredFile {
  type: string;
  bytes: Buffer;
}

/** Returns an image or video, or only the byte range that a video player requests. */
export function fileResponse({ http }: Call, { type, bytes }: StoredFile): Response {
  const headers: Record<string, string> = {
    "Content-Type": type,
    "Accept-Ranges": "bytes",
  };
  const range = http.req.header("Range");
  const [, from, to] = range?.match(/^bytes=(\d*)-(\d*)$/) ?? [];
  // A request for several ranges may get the whole file.
  if (!from && !to) return new Response(new Uint8Array(bytes), { headers });

  const size = bytes.length;
  const start = from ? Number(from) : Math.max(0, size - Number(to));
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1;
  if (start > end) {
    return new Response(null, { status: 416, headers: { "Content-Range": `bytes */${size}` } });
  }
  headers["Content-Range"] = `bytes ${start}-${end}/${size}`;
  return new Response(new Uint8Array(bytes.subarray(start, end + 1)), { status: 206, headers });
}
