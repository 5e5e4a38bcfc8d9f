import type { MouseEvent } from "react";
import { useHref, useNavigate } from "react-router";

/** Answers the properties of a link that opens a grade's record. */
export type GradeLink = (id: string) => {
  href: string;
  onClick: (event: MouseEvent) => void;
};

/**
 * For plain links: a class has six hundred grades, and the router's own `Link` would take more time
 * than all the rest of them.
 */
export function useGradeLink(): GradeLink {
  const records = useHref("/app/grades");
  const navigate = useNavigate();
  return (id) => {
    const query = `?open=${encodeURIComponent(id)}`;
    return {
      href: records + query,
      onClick(event) {
        const opensElsewhere = event.metaKey || event.ctrlKey || event.shiftKey || event.altKey;
        if (event.button !== 0 || opensElsewhere) return;
        event.preventDefault();
        navigate(`/app/grades${query}`);
      },
    };
  };
}
