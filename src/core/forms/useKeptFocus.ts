import { type RefObject, useLayoutEffect } from "react";

/** Where focus was in the removed form, counted from the form's end. */
let left: { keepAs: string; place: number } | undefined;

/** Restores focus in a form that is built anew, for example after a save. */
export function useKeptFocus(form: RefObject<HTMLFormElement | null>, keepAs: string): void {
  useLayoutEffect(() => {
    const controls = () => [...(form.current?.elements ?? [])];
    const same = left?.keepAs === keepAs ? controls().at(-left.place) : undefined;
    if (same instanceof HTMLElement) same.focus({ preventScroll: true });
    return () => {
      const places: (Element | null)[] = controls();
      const place = places.indexOf(document.activeElement);
      if (place < 0) return;
      left = { keepAs, place: places.length - place };
      // Only a form that replaces it at once is the same form.
      queueMicrotask(() => {
        left = undefined;
      });
    };
  }, [form, keepAs]);
}
