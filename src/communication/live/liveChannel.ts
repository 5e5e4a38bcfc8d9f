import { ApiError } from "../../core/api/apiError";
import { type LiveCounts, readFrames } from "./liveFrames";

export type LiveChannelState = "connecting" | "live" | "offline";

interface LiveChannelOptions {
  /** Requests the stream. Rejects with an `ApiError` with status 401 if the session has ended. */
  request: (signal: AbortSignal) => Promise<Response>;
  onState: (state: LiveChannelState) => void;
  /**
   * Called when something has changed on the server. `isOpening` is true for an event that comes as
   * soon as the page has connected: the screens have only just loaded their data.
   */
  onRefresh: (counts: LiveCounts | undefined, isOpening: boolean) => void;
  onExpired: () => void;
}

/** The server sends something at least this often, in milliseconds. */
const MAX_SILENCE = 25_000;
const CHECK_INTERVAL = 5000;
/**
 * Some servers greet each new connection with an event. A first event after this time reports a
 * change.
 */
const GREETING_TIME = 1000;

/**
 * Keeps one connection to the server's live stream while the page is visible and the device is
 * online, and reconnects when it is lost. Returns the function that closes the channel.
 */
export function openLiveChannel(options: LiveChannelOptions): () => void {
  const { request, onState, onRefresh, onExpired } = options;
  /** The current attempt. Events of earlier ones are ignored. */
  let current: AbortController | undefined;
  let retryTimer: ReturnType<typeof setTimeout> | undefined;
  let failures = 0;

  async function connect(isOpening = false) {
    const attempt = new AbortController();
    current = attempt;
    onState("connecting");
    let lastActivity = Date.now();
    const noteActivity = () => {
      lastActivity = Date.now();
    };
    // Also watches the request itself, which can hang just like an open connection.
    const watchdog = setInterval(() => {
      if (Date.now() - lastActivity > MAX_SILENCE) attempt.abort();
    }, CHECK_INTERVAL);
    let greetingTimer: ReturnType<typeof setTimeout> | undefined;

    try {
      const response = await request(attempt.signal);
      if (current !== attempt) return;
      if (!response.ok || !response.body) throw new Error(`live stream: ${response.status}`);
      noteActivity();
      const openingEnd = lastActivity + GREETING_TIME;
      failures = 0;
      onState("live");
      // Without a greeting, nothing else would report the changes since the last connection.
      if (!isOpening) greetingTimer = setTimeout(onRefresh, GREETING_TIME, undefined, false);
      for await (const frame of readFrames(response.body, noteActivity)) {
        if (current !== attempt) return;
        clearTimeout(greetingTimer);
        if (frame.event === "expired") {
          onExpired();
          break;
        }
        onRefresh(frame.counts, isOpening && Date.now() < openingEnd);
        isOpening = false;
      }
    } catch (failure) {
      // The session has ended while there was no connection for an `expired` event.
      if (current === attempt && failure instanceof ApiError && failure.status === 401) onExpired();
      // After any other error, only reconnect below.
    } finally {
      clearInterval(watchdog);
      clearTimeout(greetingTimer);
      attempt.abort();
    }
    if (current !== attempt) return;
    onState("offline");
    retryTimer = setTimeout(connect, 1000 * Math.min(30, 2 ** (failures + 1)));
    failures += 1;
  }

  function stop() {
    clearTimeout(retryTimer);
    current?.abort();
    current = undefined;
  }

  const isVisible = () => document.visibilityState === "visible";
  const reconnect = () => {
    stop();
    if (!navigator.onLine) onState("offline");
    else if (isVisible()) retryTimer = setTimeout(connect, 250);
  };
  document.addEventListener("visibilitychange", reconnect);
  window.addEventListener("online", reconnect);
  window.addEventListener("offline", reconnect);
  if (isVisible() && navigator.onLine) void connect(true);

  return () => {
    stop();
    document.removeEventListener("visibilitychange", reconnect);
    window.removeEventListener("online", reconnect);
    window.removeEventListener("offline", reconnect);
  };
}
