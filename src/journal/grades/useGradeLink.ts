import type { MouseEvent } from "react";
import { useHref, useNavigate } from "react-router";

/** Returns the props of a link that opens a grade. */
export type GradeLink = (id: string) => {
  href: string;
  onClick: (event: MouseEvent) => void;
};

/**
 * Gives plain `<a>` elements the router's navigation. A class has about 600 grades, and rendering
 * the router's `Link` for each would take longer than everything else in the table.
 */
export function useGradeLink(): GradeLink {
  const gradesHref = useHref("/app/grades");
  const navigate = useNavigate();
  return (id) => {
    const query = `?open=${encodeURIComponent(id)}`;
    return {
      href: gradesHref + query,
      onClick(event) {
        const opensElsewhere = event.metaKey || event.ctrlKey || event.shiftKey || event.altKey;
        if (event.button !== 0 || opensElsewhere) return;
        event.preventDefault();
        navigate(`/app/grades${query}`);
      },
    };
  };
}
