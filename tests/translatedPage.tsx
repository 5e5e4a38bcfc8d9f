import { createElement, type ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { createTranslator } from "../src/core/translation/createTranslator";
import { translateDocument } from "../src/core/translation/translateDocument";

/**
 * A page on which React keeps rendering Polish while the document is shown in English. Whatever was
 * rendered before, it must look like a page that renders the same content for the first time.
 */
const pairs = {
  Oceny: "Grades",
  Szukaj: "Search",
  Wersja: "Version",
  "Uczeń {p0}": "Pupil {p0}",
  lekcje: "lessons",
};
const polish = Object.fromEntries(Object.keys(pairs).map((text) => [text, text]));
const translate = createTranslator(polish, pairs);

// Includes English words: a user may type one where the screen has just shown it.
const texts = ["Oceny", "Szukaj", "Wersja", "Uczeń Jan", " Oceny · 3 lekcje ", "Grades", "Jan", ""];

let seed = 1;
const random = (below: number) => {
  seed = (seed * 48271) % 2147483647;
  return seed % below;
};
const one = <T,>(list: readonly T[]) => list[random(list.length)] as T;
const some = <T,>(most: number, make: () => T) => Array.from({ length: random(most + 1) }, make);

interface Drawing {
  tag: string;
  props: Record<string, unknown>;
  parts: (Drawing | string)[];
}

const labels = () => ({
  title: one([undefined, undefined, one(texts)]),
  "aria-label": one([undefined, undefined, one(texts)]),
  translate: one([undefined, undefined, undefined, undefined, "no", "yes"]),
});

function drawing(depth: number): Drawing | string {
  if (!depth || !random(3)) return one(texts);
  const key = one([undefined, random(1e9)]);
  const tag = one(["p", "div", "div", "section", "code", "input", "select"]);
  const props = { ...labels(), key };
  if (tag === "input") return { tag, props: { ...props, placeholder: one(texts) }, parts: [] };
  if (tag === "code") return { tag, props, parts: [one(texts)] };
  if (tag === "select") return { tag, props, parts: some(3, option) };
  return { tag, props, parts: some(4, () => drawing(depth - 1)) };
}

const option = (): Drawing => ({
  tag: "option",
  props: { value: one([undefined, one(texts)]) },
  parts: [one(texts)],
});

/**
 * The same content with a few changes, so that React updates nodes instead of creating new ones.
 */
function changed(old: Drawing | string): Drawing | string {
  if (typeof old === "string") return one([old, one(texts)]);
  const parts = old.parts.map((part) => one([part, changed(part)]));
  if (old.tag === "div") {
    if (!random(4)) parts.splice(random(parts.length + 1), random(2), ...some(1, () => drawing(1)));
    if (!random(5)) parts.reverse();
  }
  const anew = old.tag === "option" ? option().props : { ...old.props, ...labels() };
  const props = one([old.props, old.props, anew]);
  return { ...old, props, parts };
}

const element = (drawn: Drawing | string): ReactNode =>
  typeof drawn === "string"
    ? drawn
    : createElement(drawn.tag, drawn.props, ...drawn.parts.map(element));

/** What a user can perceive: elements, their labels, the values of options, and texts. */
function seen(root: Element): string {
  const lines: string[] = [];
  const walker = document.createTreeWalker(root, NodeFilter.SHOW_ELEMENT | NodeFilter.SHOW_TEXT);
  while (walker.nextNode()) {
    const node = walker.currentNode;
    if (node instanceof HTMLOptionElement) lines.push(`<option> sends ${node.value}`);
    else if (node instanceof Element) {
      lines.push(
        `<${node.localName} ${["title", "aria-label", "placeholder"].map((name) => node.getAttribute(name))}>`,
      );
    } else if (node.nodeValue) lines.push(node.nodeValue);
  }
  return lines.join("\n");
}

const host = () => document.body.appendChild(document.createElement("main"));

/**
 * Renders and switches the language at random. Returns the first difference from a newly rendered
 * page.
 */
async function draw(start: number, steps: number): Promise<string | undefined> {
  seed = start;
  const old = host();
  const fresh = host();
  const root = createRoot(old);
  let drawn: Drawing = { tag: "div", props: {}, parts: some(6, () => drawing(4)) };
  let shown: ReturnType<typeof translateDocument> | undefined;
  try {
    for (let step = 0; step < steps; step++) {
      drawn = changed(drawn) as Drawing;
      flushSync(() => root.render(element(drawn)));
      // The language may change before or after the document has been translated after the last
      // render.
      if (random(2)) await null;
      if (!random(4)) {
        shown?.showPolish();
        shown = shown ? undefined : translateDocument(translate);
      }
      const first = createRoot(fresh);
      flushSync(() => first.render(element(drawn)));
      await null;
      if (seen(old) !== seen(fresh)) {
        return `seed ${start}, step ${step}, ${shown ? "English" : "Polish"}:\n${seen(old)}\n\ninstead of\n\n${seen(fresh)}`;
      }
      first.unmount();
    }
  } finally {
    shown?.showPolish();
    root.unmount();
    old.remove();
    fresh.remove();
  }
}

/**
 * Shows a page in English. Returns its English HTML, and whether switching back restores the Polish
 * one.
 */
function show(html: string): [english: string, isRestored: boolean] {
  document.body.innerHTML = html;
  const { showPolish } = translateDocument(translate);
  const english = document.body.innerHTML;
  showPolish();
  return [english, document.body.innerHTML === html];
}

Object.assign(window, { draw, show });
