import { type LiveCounts, readFrames } from "./liveFrames";

export type LiveChannelState = "connecting" | "live" | "offline";

interface LiveChannelOptions {
  /** Asks for the stream. */
  request: (signal: AbortSignal) => Promise<Response>;
  onState: (state: LiveChannelState) => void;
  /**
   * Something at the school has changed. `isOpening` marks the first word of a connection that was
   * made at once: what the screens show was read a moment ago.
   */
  onRefresh: (counts: LiveCounts | undefined, isOpening: boolean) => void;
  onExpired: () => void;
}

/** The server gives a sign of life more often than this. */
const LONGEST_SILENCE = 25_000;
const LOOK_EVERY = 5000;

/**
 * Holds one connection to the server's live stream while the page is seen and the device is online,
 * and makes it anew whenever it is lost. Answers the operation that closes the channel.
 */
export function openLiveChannel(options: LiveChannelOptions): () => void {
  const { request, onState, onRefresh, onExpired } = options;
  /** The attempt that counts; what an earlier one still hears is dropped. */
  let current: AbortController | undefined;
  let next: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;

  async function connect(isOpening = false) {
    const own = new AbortController();
    current = own;
    onState("connecting");
    let heardAt = Date.now();
    const hear = () => {
      heardAt = Date.now();
    };
    // From the request on, since a network may swallow that as silently as a connection.
    const watchdog = setInterval(() => {
      if (Date.now() - heardAt > LONGEST_SILENCE) own.abort();
    }, LOOK_EVERY);

    try {
      const response = await request(own.signal);
      if (current !== own) return;
      // Of a sign-in that ended while nobody listened only this answer tells.
      if (response.status === 401) onExpired();
      if (!response.ok || !response.body) throw new Error(`live stream: ${response.status}`);
      hear();
      failures = 0;
      onState("live");
      for await (const frame of readFrames(response.body, hear)) {
        if (current !== own) return;
        if (frame.event === "expired") {
          onExpired();
          break;
        }
        onRefresh(frame.counts, isOpening);
        isOpening = false;
      }
    } catch {
      // However it was lost, it is made anew.
    } finally {
      clearInterval(watchdog);
      own.abort();
    }
    if (current !== own) return;
    onState("offline");
    next = setTimeout(connect, 1000 * Math.min(30, 2 ** (failures + 1)));
    failures += 1;
  }

  function stop() {
    clearTimeout(next);
    current?.abort();
    current = undefined;
  }

  const isSeen = () => document.visibilityState === "visible";
  const follow = () => {
    stop();
    if (!navigator.onLine) onState("offline");
    else if (isSeen()) next = setTimeout(connect, 250);
  };
  document.addEventListener("visibilitychange", follow);
  window.addEventListener("online", follow);
  window.addEventListener("offline", follow);
  if (isSeen() && navigator.onLine) void connect(true);

  return () => {
    stop();
    document.removeEventListener("visibilitychange", follow);
    window.removeEventListener("online", follow);
    window.removeEventListener("offline", follow);
  };
}
