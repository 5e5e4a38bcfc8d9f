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
const pickOne = <T,>(list: readonly T[]) => list[random(list.length)] as T;
const makeSome = <T,>(most: number, make: () => T) =>
  Array.from({ length: random(most + 1) }, make);

interface TestNode {
  tag: string;
  props: Record<string, unknown>;
  parts: (TestNode | string)[];
}

const labels = () => ({
  title: pickOne([undefined, undefined, pickOne(texts)]),
  "aria-label": pickOne([undefined, undefined, pickOne(texts)]),
  translate: pickOne([undefined, undefined, undefined, undefined, "no", "yes"]),
});

function randomNode(depth: number): TestNode | string {
  if (!depth || !random(3)) return pickOne(texts);
  const key = pickOne([undefined, random(1e9)]);
  const tag = pickOne(["p", "div", "div", "section", "code", "input", "select"]);
  const props = { ...labels(), key };
  if (tag === "input") return { tag, props: { ...props, placeholder: pickOne(texts) }, parts: [] };
  if (tag === "code") return { tag, props, parts: [pickOne(texts)] };
  if (tag === "select") return { tag, props, parts: makeSome(3, option) };
  return { tag, props, parts: makeSome(4, () => randomNode(depth - 1)) };
}

const option = (): TestNode => ({
  tag: "option",
  props: { value: pickOne([undefined, pickOne(texts)]) },
  parts: [pickOne(texts)],
});

/**
 * The same content with a few changes, so that React updates nodes instead of creating new ones.
 */
function changeRandomly(old: TestNode | string): TestNode | string {
  if (typeof old === "string") return pickOne([old, pickOne(texts)]);
  const parts = old.parts.map((part) => pickOne([part, changeRandomly(part)]));
  if (old.tag === "div") {
    if (!random(4))
      parts.splice(random(parts.length + 1), random(2), ...makeSome(1, () => randomNode(1)));
    if (!random(5)) parts.reverse();
  }
  const anew = old.tag === "option" ? option().props : { ...old.props, ...labels() };
  const props = pickOne([old.props, old.props, anew]);
  return { ...old, props, parts };
}

const element = (drawn: TestNode | string): ReactNode =>
  typeof drawn === "string"
    ? drawn
    : createElement(drawn.tag, drawn.props, ...drawn.parts.map(element));

/** What a user can perceive: elements, their labels, the values of options, and texts. */
function describePage(root: Element): string {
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
async function findDifference(start: number, steps: number): Promise<string | undefined> {
  seed = start;
  const old = host();
  const fresh = host();
  const root = createRoot(old);
  let drawn: TestNode = { tag: "div", props: {}, parts: makeSome(6, () => randomNode(4)) };
  let shown: ReturnType<typeof translateDocument> | undefined;
  try {
    for (let step = 0; step < steps; step++) {
      drawn = changeRandomly(drawn) as TestNode;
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
      if (describePage(old) !== describePage(fresh)) {
        return `seed ${start}, step ${step}, ${shown ? "English" : "Polish"}:\n${describePage(old)}\n\ninstead of\n\n${describePage(fresh)}`;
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
function translateHtml(html: string): [english: string, isRestored: boolean] {
  document.body.innerHTML = html;
  const { showPolish } = translateDocument(translate);
  const english = document.body.innerHTML;
  showPolish();
  return [english, document.body.innerHTML === html];
}

Object.assign(window, { findDifference, translateHtml });
