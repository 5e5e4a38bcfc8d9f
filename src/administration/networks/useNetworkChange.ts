import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { useAction } from "../../core/loading/useAction";

/** A change to send: where to, and what. */
export interface NetworkChange {
  path: string;
  method?: "PUT";
  body: object;
}

/**
 * Sends what the screen changes. The same change keeps its `requestId` until it has succeeded, even
 * where others have been sent in between: none is done twice.
 */
export function useNetworkChange() {
  const action = useAction();
  const [requestIds] = useState(() => new Map<string, string>());

  const submit = ({ path, method, body }: NetworkChange) =>
    action.run(async () => {
      const key = path + JSON.stringify(body);
      const requestId = requestIds.get(key) ?? crypto.randomUUID();
      requestIds.set(key, requestId);
      await apiSend(path, { ...body, requestId }, method);
      requestIds.delete(key);
    });

  return { ...action, submit };
}
