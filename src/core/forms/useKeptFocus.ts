import { type RefObject, useLayoutEffect } from "react";

/** Where the keyboard was in a form that goes away, counted from the form's end. */
let left: { keepAs: string; place: number } | undefined;

/** A form that is built anew, as after a save, has the keyboard where it was. */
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
      // Only what takes its place at once is the same form.
      queueMicrotask(() => {
        left = undefined;
      });
    };
  }, [form, keepAs]);
}
