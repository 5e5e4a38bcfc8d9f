import { createEventStreamParser } from "../../core/api/eventStream";

/** How many notifications the user has on the server. */
export interface LiveCounts {
  unread: number;
  /**
   * The number of all notifications. If it rises, there is a new one, even if others were read
   * meanwhile. The same as `unread` if the server does not send it.
   */
  all: number;
}

/** One event of the server's live stream. */
type LiveFrame = { event: "refresh"; counts?: LiveCounts } | { event: "expired" };

/** Without an event or a heartbeat in this many characters, the response is not a live stream. */
const MAX_EVENT_LENGTH = 16_384;

/** Yields the server's events. Calls `onChunk` for every chunk that arrives. */
export async function* readFrames(
  stream: ReadableStream<Uint8Array>,
  onChunk: () => void,
): AsyncGenerator<LiveFrame> {
  const reader = stream.getReader();
  const decoder = new TextDecoder();
  const frames: LiveFrame[] = [];
  let pendingLength = 0;
  const onHeartbeat = () => {
    pendingLength = 0;
  };
  const parser = createEventStreamParser(
    ({ event, data }) => {
      pendingLength = 0;
      if (event === "refresh") frames.push({ event, counts: parseCounts(data) });
      if (event === "expired") frames.push({ event });
    },
    onHeartbeat,
    { evenWithoutData: true },
  );
  while (true) {
    const { value, done } = await reader.read();
    if (done) return;
    onChunk();
    const text = decoder.decode(value, { stream: true });
    pendingLength += text.length;
    parser.push(text);
    yield* frames.splice(0);
    if (pendingLength > MAX_EVENT_LENGTH) throw new Error("live stream: a frame without an end");
  }
}

/** Returns undefined if the numbers can't be read. The event itself still counts. */
function parseCounts(text: string): LiveCounts | undefined {
  try {
    const data = JSON.parse(text);
    const [unread, all] = [Number(data.notifications), Number(data.notificationCount)];
    if (Number.isFinite(unread)) return { unread, all: Number.isFinite(all) ? all : unread };
  } catch {
    // Not valid JSON.
  }
  return undefined;
}
