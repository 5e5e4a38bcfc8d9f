/** The length of an MP4 clip in H.264. Undefined for any other file. */
export function clipSeconds(bytes: Buffer): number | undefined {
  if (!boxIn(bytes, "ftyp")) return undefined;
  const movie = boxIn(bytes, "moov");
  const header = movie && boxIn(movie, "mvhd");
  // `avc1` and `avc3` both mean H.264.
  const isH264 = movie && (movie.includes("avc1") || movie.includes("avc3"));
  if (!header || !isH264 || header.length < 32) return undefined;
  const [scale, length] =
    header[0] === 1
      ? [header.readUInt32BE(20), Number(header.readBigUInt64BE(24))]
      : [header.readUInt32BE(12), header.readUInt32BE(16)];
  return scale ? length / scale : undefined;
}

/** Returns the content of the first box with this name. Stops at a box with an invalid length. */
function boxIn(bytes: Buffer, name: string): Buffer | undefined {
  let at = 0;
  while (at + 8 <= bytes.length) {
    // A length of 1 means that the real one follows in 64 bits, and 0 that the box is the last one.
    const length32 = bytes.readUInt32BE(at);
    const isLong = length32 === 1 && at + 16 <= bytes.length;
    const length = isLong ? Number(bytes.readBigUInt64BE(at + 8)) : length32 || bytes.length - at;
    const head = isLong ? 16 : 8;
    if (length < head) return undefined;
    if (bytes.toString("latin1", at + 4, at + 8) === name) {
      return bytes.subarray(at + head, at + length);
    }
    at += length;
  }
  return undefined;
}
