/** How many notifications the server counts for the user. */
export interface LiveCounts {
  unread: number;
  /** A second counter, whose rise tells of news as well; where it is missing, the unread ones. */
  all: number;
}

export type LiveFrame = { event: "refresh"; counts?: LiveCounts } | { event: "expired" };

/** What is longer without an end is no news of a school. */
const LONGEST_TEXT = 16_384;

/** What the server tells over the stream, as it arrives; each piece of it is a sign of life. */
export async function* readFrames(
  stream: ReadableStream<Uint8Array>,
  onSign: () => void,
): AsyncGenerator<LiveFrame> {
  const reader = stream.getReader();
  const decoder = new TextDecoder();
  let text = "";
  while (true) {
    const { value, done } = await reader.read();
    if (done) return;
    onSign();
    text += decoder.decode(value, { stream: true });
    if (text.length > LONGEST_TEXT) throw new Error("live stream: a frame without an end");
    const frames = text.split("\n\n");
    text = frames.pop() ?? "";
    for (const frame of frames) {
      if (frame.startsWith("event: refresh")) yield { event: "refresh", counts: countsIn(frame) };
      if (frame.startsWith("event: expired")) yield { event: "expired" };
    }
  }
}

/** Nothing where the frame carries no readable numbers; it tells of a change all the same. */
function countsIn(frame: string): LiveCounts | undefined {
  const mark = "data: ";
  const line = frame.split("\n").find((line) => line.startsWith(mark));
  try {
    const data = JSON.parse(line?.slice(mark.length) ?? "");
    const [unread, all] = [Number(data.notifications), Number(data.notificationCount)];
    if (Number.isFinite(unread)) return { unread, all: Number.isFinite(all) ? all : unread };
  } catch {
    // Not JSON.
  }
  return undefined;
}
