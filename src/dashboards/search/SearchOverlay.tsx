import { useLayoutEffect } from "react";
import { useLocation } from "react-router";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { useOpenAt } from "../../core/kit/useOpenAt";
import { SearchScreen } from "./SearchScreen";
import "./SearchOverlay.css";

/** Opens the search from every page, with a button in the top bar or a keyboard shortcut. */
export function SearchOverlay() {
  const [isOpen, setOpen] = useOpenAt(useLocation().pathname);

  // The shortcut works as soon as the button that shows it is visible.
  useLayoutEffect(() => {
    const toggle = (event: KeyboardEvent) => {
      const hasShortcutKeys = (event.ctrlKey || event.metaKey) && !event.altKey && !event.shiftKey;
      // With Caps Lock the key is "K".
      if (!hasShortcutKeys || event.key.toLowerCase() !== "k") return;
      event.preventDefault();
      // Holding the key down must not open and close the search repeatedly.
      if (!event.repeat) setOpen(!isOpen);
    };
    window.addEventListener("keydown", toggle);
    return () => window.removeEventListener("keydown", toggle);
  }, [isOpen, setOpen]);

  return (
    <>
      <button type="button" className="search-button" onClick={() => setOpen(true)}>
        <Icon name="Search" size={18} />
        <span className="visually-hidden">Otwórz wyszukiwanie</span>{" "}
        <span>Szukaj w swojej szkole…</span>
        <kbd translate="no">Ctrl K</kbd>
      </button>
      {isOpen && (
        <Modal title="Znajdź w VovazEzozer" onClose={() => setOpen(false)}>
          <SearchScreen onClose={() => setOpen(false)} />
        </Modal>
      )}
    </>
  );
}
