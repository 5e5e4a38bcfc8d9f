import { type LiveCounts, readFrames } from "./liveFrames";

export type LiveChannelState = "connecting" | "live" | "offline";

interface LiveChannelOptions {
  /** Requests the stream. */
  request: (signal: AbortSignal) => Promise<Response>;
  onState: (state: LiveChannelState) => void;
  /**
   * Called when something has changed on the server. `isOpening` is true for the first event of a
   * connection that started with the page: the screens have only just loaded their data.
   */
  onRefresh: (counts: LiveCounts | undefined, isOpening: boolean) => void;
  onExpired: () => void;
}

/** The server sends something at least this often, in milliseconds. */
const LONGEST_SILENCE = 25_000;
const LOOK_EVERY = 5000;

/**
 * Keeps one connection to the server's live stream while the page is visible and the device is
 * online, and reconnects when it is lost. Returns the function that closes the channel.
 */
export function openLiveChannel(options: LiveChannelOptions): () => void {
  const { request, onState, onRefresh, onExpired } = options;
  /** The current attempt. Events of earlier ones are ignored. */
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
    // It starts with the request, since that can hang just like an open connection.
    const watchdog = setInterval(() => {
      if (Date.now() - heardAt > LONGEST_SILENCE) own.abort();
    }, LOOK_EVERY);

    try {
      const response = await request(own.signal);
      if (current !== own) return;
      // If the session ended while there was no connection, only this status tells.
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
      // Whatever the error was, reconnect below.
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
