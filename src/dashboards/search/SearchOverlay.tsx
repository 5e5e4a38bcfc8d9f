import { useEffect, useState } from "react";
import { Icon } from "../../core/kit/Icon";
import { Modal } from "../../core/kit/Modal";
import { SearchScreen } from "./SearchScreen";
import "./SearchOverlay.css";

/** The way into the search from every screen: a button of the top bar, and a key. */
export function SearchOverlay() {
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    const toggle = (event: KeyboardEvent) => {
      const isMeant = (event.ctrlKey || event.metaKey) && !event.shiftKey && !event.altKey;
      if (!isMeant || event.key.toLowerCase() !== "k") return;
      event.preventDefault();
      // A key that is held down would open and close it over and over.
      if (!event.repeat) setIsOpen((open) => !open);
    };
    window.addEventListener("keydown", toggle);
    return () => window.removeEventListener("keydown", toggle);
  }, []);

  return (
    <>
      <button type="button" className="search-button" onClick={() => setIsOpen(true)}>
        <Icon name="Search" size={18} />
        <span className="visually-hidden">Otwórz wyszukiwanie</span>{" "}
        <span>Szukaj w swojej szkole…</span>
        <kbd translate="no">Ctrl K</kbd>
      </button>
      {isOpen && (
        <Modal title="Znajdź w VovazEzozer" onClose={() => setIsOpen(false)}>
          <SearchScreen onClose={() => setIsOpen(false)} />
        </Modal>
      )}
    </>
  );
}
