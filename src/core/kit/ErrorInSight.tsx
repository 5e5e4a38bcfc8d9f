import { useEffect, useRef } from "react";
import { ErrorNotice } from "./ErrorNotice";

/** An error on a long page, which scrolls into view. */
export function ErrorInSight({ error }: { error?: string }) {
  const notice = useRef<HTMLDivElement>(null);

  useEffect(() => {
    if (error) notice.current?.scrollIntoView({ block: "nearest" });
  }, [error]);

  return error ? (
    <div ref={notice}>
      <ErrorNotice error={error} />
    </div>
  ) : null;
}
