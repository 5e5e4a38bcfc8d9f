import { useState } from "react";
import { apiSend } from "../../core/api/client";
import { useAction } from "../../core/loading/useAction";
import { reloadAfterConflict } from "../../core/school/reloadAfterConflict";

/** A request that changes a network of schools, or who may see its figures. */
export interface NetworkChange {
  path: string;
  method?: "PUT";
  body: object;
}

/**
 * Sends changes to networks of schools. A change keeps its `requestId` until it succeeds, even if
 * others are sent in between, so that the server never applies it twice.
 */
export function useNetworkChange() {
  const action = useAction();
  const [requestIds] = useState(() => new Map<string, string>());

  const submit = ({ path, method, body }: NetworkChange) =>
    action.run(async () => {
      const key = path + JSON.stringify(body);
      const requestId = requestIds.get(key) ?? crypto.randomUUID();
      requestIds.set(key, requestId);
      await apiSend(path, { ...body, requestId }, method).catch(reloadAfterConflict);
      requestIds.delete(key);
    });

  return { ...action, submit };
}
