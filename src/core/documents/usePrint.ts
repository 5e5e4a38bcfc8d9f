import { useEffect, useRef } from "react";
import { nameWindowForPrint } from "../text/pageTitle";
import { keepWordsTogether } from "./keepWordsTogether";
import "./document.css";
import "./usePrint.css";

/** An A4 page between its margins, in pixels. */
const PAGE_HEIGHT = (269 / 25.4) * 96;

/** The most that a page's last lines usually leave free, in pixels. */
const UNEVEN_END = 60;

/** Some browsers never tell that the dialog has been closed. */
const LONGEST_DIALOG = 120_000;

/**
 * Answers the operation that prints a document by itself, without the screen around it. Its content
 * is HTML in which every user's text is escaped. While one document prints, another can't.
 */
export function usePrint(): (title: string, content: string) => void {
  const end = useRef(() => {});
  useEffect(() => () => end.current(), []);
  return (title, content) => {
    if (!document.querySelector(".vsdoc-print-root")) end.current = print(title, content);
  };
}

/**
 * iOS renders the page again when a printer is chosen, after `afterprint`. There the document stays
 * until the user's next press.
 */
const printsLate = () => "ongesturestart" in window && navigator.maxTouchPoints > 0;

/** The document stands in a root of its own until the dialog is closed, or the answer is called. */
function print(title: string, content: string): () => void {
  const root = document.createElement("div");
  root.className = "vsdoc-print-root";
  root.translate = false;
  root.ariaHidden = "true";
  root.innerHTML = `<article class="vsdoc" lang="pl">${keepWordsTogether(content)}</article>`;
  document.body.append(root);
  fitPages(root);
  document.body.classList.add("vsdoc-printing");
  // Browsers name a saved PDF after the window.
  nameWindowForPrint(title);

  const frame = requestAnimationFrame(() => {
    try {
      window.print();
    } catch {
      end();
    }
  });
  const isLate = printsLate();
  const timer = isLate ? undefined : setTimeout(end, LONGEST_DIALOG);
  const ended = new AbortController();
  for (const event of isLate ? ["pointerdown", "keydown"] : ["afterprint"]) {
    window.addEventListener(event, end, { capture: true, signal: ended.signal });
  }
  return end;

  function end() {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
    ended.abort();
    document.body.classList.remove("vsdoc-printing");
    nameWindowForPrint("");
    root.remove();
  }
}

/** A document that is a few lines too long closes up, and needs no further page for them. */
function fitPages(root: HTMLElement): void {
  const pages = Math.ceil(root.offsetHeight / PAGE_HEIGHT);
  if (pages === 1) return;
  root.classList.add("tight");
  // What must not be cut leaves some room at the end of every page but the last.
  const room = Math.max(1, pages - 1) * PAGE_HEIGHT - (pages - 2) * UNEVEN_END;
  if (root.offsetHeight > room) root.classList.remove("tight");
}
