import { type RefObject, useEffect } from "react";

/** Moves focus into the open menu, and closes the menu on Escape or a click outside. */
export function useMenuDismiss(
  isOpen: boolean,
  setOpen: (isOpen: boolean) => void,
  navigation: RefObject<HTMLElement | null>,
  button: RefObject<HTMLButtonElement | null>,
): void {
  useEffect(() => {
    if (!isOpen) return;
    navigation.current?.querySelector<HTMLElement>("a[href]")?.focus();

    const closeByKey = (event: KeyboardEvent) => {
      if (event.key !== "Escape") return;
      event.preventDefault();
      setOpen(false);
      button.current?.focus();
    };
    const closeByPress = ({ target }: PointerEvent) => {
      const isWithin = [navigation, button].some(({ current }) =>
        current?.contains(target as Node),
      );
      if (!isWithin) setOpen(false);
    };
    document.addEventListener("keydown", closeByKey);
    document.addEventListener("pointerdown", closeByPress);
    return () => {
      document.removeEventListener("keydown", closeByKey);
      document.removeEventListener("pointerdown", closeByPress);
    };
  }, [isOpen, setOpen, navigation, button]);
}
