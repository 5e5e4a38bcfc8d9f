import type { ApiModule } from "../http/api";
import type { Call } from "../http/call";
import type { DataChange, LiveHub } from "../http/liveHub";
import { runSafely } from "../http/runSafely";
import { readSignIn } from "../http/signIn";
import { mayRead } from "../journal/records/recordRights";
import { visibleTo } from "../rights";
import type { Store } from "../store/openStore";
import type { User } from "../store/users";
import { isUnread, notificationsIn } from "./notifications";

/** The client gives up on a connection after 25 seconds without data. */
const HEARTBEAT = 15_000;

/** The client keeps this connection open to learn when school data has changed. */
export const liveStream =
  (hub: LiveHub): ApiModule =>
  (api) => {
    api.get("/live", (call) => {
      let stop = () => {};
      const body = new ReadableStream<string>({
        start(stream) {
          // Ends the stream if the session has ended. Otherwise sends the frame, if there is one.
          const send = (frame?: (user: User) => string) =>
            // An uncaught error in a timer would end the whole process.
            runSafely("live stream", () => {
              // The server is stopping and will close its connections in a moment.
              if (!call.store.isOpen()) return stop();
              const signedIn = readSignIn(call.store, call.http);
              if (signedIn) {
                const text = frame?.(signedIn.user);
                if (text) stream.enqueue(text);
                return;
              }
              stop();
              stream.enqueue("event: expired\n\n");
              stream.close();
            });
          const refresh = () => send(() => refreshFrame(call));
          const heartbeat = setInterval(() => send(() => ": \n\n"), HEARTBEAT).unref();
          const lifetime = Date.parse(call.session.expiresAt) - Date.now();
          const expiry = setTimeout(send, lifetime).unref();
          const unwatch = call.store.sessions.onEnd(send);
          const unlisten = hub.listen((change) => {
            if (change.schoolId !== call.school.id) return;
            // Use the current user: their rights may have changed since the stream began.
            send((user) => (concerns(call.store, user, change) ? refreshFrame(call) : ""));
          });
          stop = () => {
            clearInterval(heartbeat);
            clearTimeout(expiry);
            unwatch();
            unlisten();
          };
          refresh();
        },
        cancel: () => stop(),
      });
      const headers = { "Content-Type": "text/event-stream" };
      return new Response(body.pipeThrough(new TextEncoderStream()), { headers });
    });
  };

function concerns(store: Store, user: User, { userIds, records }: DataChange): boolean {
  if ((!userIds && !records) || userIds?.includes(user.id)) return true;
  const visible = visibleTo(store, user);
  return records?.some((one) => one.ownerId === user.id || mayRead(user, visible, one)) ?? false;
}

function refreshFrame({ store, school, user }: Call): string {
  const inbox = notificationsIn(store).list(school.id, user.id);
  const unread = inbox.filter(({ data }) => isUnread(data)).length;
  const counts = { notifications: unread, notificationCount: inbox.length };
  return `event: refresh\ndata: ${JSON.stringify(counts)}\n\n`;
}
