import { apiSend } from "../../core/api/client";
import { announce } from "../../core/school/schoolEvents";

/** For links outside the list of notifications. After a failure, the notification stays unread. */
export function markAsRead(id: string): void {
  apiSend("/notifications/state", { ids: [id], action: "read" }).then(
    () => announce("vs:notifications"),
    () => {},
  );
}
