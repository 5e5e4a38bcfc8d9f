import { createEventStreamParser } from "../../core/api/eventStream";

/** How many notifications the server counts for the user. */
export interface LiveCounts {
  unread: number;
  /** A second counter, whose rise tells of news as well; where it is missing, the unread ones. */
  all: number;
}

export type LiveFrame = { event: "refresh"; counts?: LiveCounts } | { event: "expired" };

/** Without an event in so many characters, this is no stream of a school's news. */
const LONGEST_TEXT = 16_384;

/** Yields what the server tells over the stream. `onSign` is called for each piece that arrives. */
export async function* readFrames(
  stream: ReadableStream<Uint8Array>,
  onSign: () => void,
): AsyncGenerator<LiveFrame> {
  const reader = stream.getReader();
  const decoder = new TextDecoder();
  const frames: LiveFrame[] = [];
  let unread = 0;
  const parser = createEventStreamParser(
    ({ event, data }) => {
      unread = 0;
      if (event === "refresh") frames.push({ event, counts: countsIn(data) });
      if (event === "expired") frames.push({ event });
    },
    () => {
      unread = 0;
    },
    { evenWithoutData: true },
  );
  while (true) {
    const { value, done } = await reader.read();
    if (done) return;
    onSign();
    const text = decoder.decode(value, { stream: true });
    unread += text.length;
    parser.push(text);
    yield* frames.splice(0);
    if (unread > LONGEST_TEXT) throw new Error("live stream: a frame without an end");
  }
}

/** Undefined without readable numbers; the event tells of a change all the same. */
function countsIn(text: string): LiveCounts | undefined {
  try {
    const data = JSON.parse(text);
    const [unread, all] = [Number(data.notifications), Number(data.notificationCount)];
    if (Number.isFinite(unread)) return { unread, all: Number.isFinite(all) ? all : unread };
  } catch {
    // Not JSON.
  }
  return undefined;
}
