import { useState } from "react";
import { apiPath } from "../../core/api/apiPath";
import { apiJson } from "../../core/api/client";
import { useLoad } from "../../core/loading/useLoad";
import { useReaderPath } from "../../core/loading/useReaderPath";
import type { ReadySetDetail, SetVariant } from "./readySet";

interface Asked {
  id: string;
  variant: SetVariant;
}

export type SetPreview = ReturnType<typeof useSetPreview>;

/** The set in the preview. It stays visible until the next variant has loaded. */
export function useSetPreview(firstId: string) {
  const [asked, setAsked] = useState<Asked | undefined>(
    firstId ? { id: firstId, variant: "A" } : undefined,
  );
  const { id = "", variant = "A" } = asked ?? {};
  const path = useReaderPath(`${apiPath`/assessment/library/${id}`}?variant=${variant}`);
  const load = useLoad(asked && path, {
    read: async (signal) => ({
      variant,
      set: await apiJson<ReadySetDetail>(path, { signal }),
    }),
    keepLast: true,
    onFailure: "keep",
  });
  const shown = load.data?.set.id === asked?.id ? load.data : undefined;

  function open(id: string, variant: SetVariant = "A") {
    // The same request again after a failure.
    if (asked?.id === id && asked.variant === variant) void load.reload();
    else setAsked({ id, variant });
  }

  return {
    set: shown?.set,
    /** The variant of the visible sheet. */
    variant: shown?.variant ?? "A",
    busy: load.busy,
    error: load.error,
    open,
    reload: load.reload,
    close: () => setAsked(undefined),
  };
}
