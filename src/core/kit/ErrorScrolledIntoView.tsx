import { useEffect, useRef } from "react";
import { ErrorNotice } from "./ErrorNotice";

/** An error on a long page. The page scrolls until it is visible. */
export function ErrorScrolledIntoView({ error }: { error?: string }) {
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
