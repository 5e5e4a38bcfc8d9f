import { useEffect, useRef } from "react";
import { setPrintTitle } from "../text/pageTitle";
import { keepWordsTogether } from "./keepWordsTogether";
import "./document.css";
import "./usePrint.css";

/** The height of an A4 page without its margins, in pixels. */
const PAGE_HEIGHT = (269 / 25.4) * 96;

/** The space that usually stays empty at the end of a full page, in pixels. */
const PAGE_END_GAP = 60;

/** In milliseconds. Some browsers never report that the print dialog was closed. */
const DIALOG_TIMEOUT = 120_000;

/**
 * Returns the function that prints a document on its own, without the screen around it. All user
 * text in its HTML must be escaped. Only one document prints at a time.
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

/**
 * Mounts the document outside the application until the print dialog closes. Returns the function
 * that removes it.
 */
function print(title: string, content: string): () => void {
  const root = document.createElement("div");
  root.className = "vsdoc-print-root";
  root.translate = false;
  root.ariaHidden = "true";
  root.innerHTML = `<article class="vsdoc" lang="pl">${keepWordsTogether(content)}</article>`;
  document.body.append(root);
  fitPages(root);
  document.body.classList.add("vsdoc-printing");
  // Browsers suggest the window's title as the name of a saved PDF.
  setPrintTitle(title);

  const frame = requestAnimationFrame(() => {
    try {
      window.print();
    } catch {
      end();
    }
  });
  const isLate = printsLate();
  const timer = isLate ? undefined : setTimeout(end, DIALOG_TIMEOUT);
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
    setPrintTitle("");
    root.remove();
  }
}

/** Tightens a document that is a few lines too long, to save a page. */
function fitPages(root: HTMLElement): void {
  const pages = Math.ceil(root.offsetHeight / PAGE_HEIGHT);
  if (pages < 2) return;
  root.classList.add("tight");
  const fewerPages = pages - 1;
  // Blocks that can't break leave a gap at the end of every page but the last.
  const availableHeight = fewerPages * PAGE_HEIGHT - (fewerPages - 1) * PAGE_END_GAP;
  if (root.offsetHeight > availableHeight) root.classList.remove("tight");
}
