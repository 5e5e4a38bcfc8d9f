import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { useLoad } from "../../core/loading/useLoad";
import { useLocalizedPath } from "../../core/loading/useLocalizedPath";
import type { ReadySetDetail, SetVariant } from "./readySet";

interface SetRequest {
  id: string;
  variant: SetVariant;
}

export type SetPreview = ReturnType<typeof useSetPreview>;

/** The set in the preview. It stays visible until the next variant has loaded. */
export function useSetPreview(firstId: string) {
  const [request, setRequest] = useState<SetRequest | undefined>(
    firstId ? { id: firstId, variant: "A" } : undefined,
  );
  const { id = "", variant = "A" } = request ?? {};
  const path = useLocalizedPath(`${apiPath`/assessment/library/${id}`}?variant=${variant}`);
  const load = useLoad(request && path, {
    read: async (signal) => ({
      variant,
      set: await apiJson<ReadySetDetail>(path, { signal }),
    }),
    keepLast: true,
    onFailure: "keep",
  });
  const shown = load.data?.set.id === request?.id ? load.data : undefined;

  function open(id: string, variant: SetVariant = "A") {
    // The set is opened again after a failure, so repeat the request.
    if (request?.id === id && request.variant === variant) void load.reload();
    else setRequest({ id, variant });
  }

  return {
    set: shown?.set,
    /** The variant of the visible set. */
    variant: shown?.variant ?? "A",
    busy: load.busy,
    error: load.error,
    open,
    reload: load.reload,
    close: () => setRequest(undefined),
  };
}
