import { useEffect, useRef } from "react";
import { ErrorNotice } from "./ErrorNotice";

/** An error of whatever was pressed on a long page, which comes to where the user looks. */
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
