// A page on which React keeps rendering Polish while the document is shown in English. Whatever was
// rendered before, it must look like a page that renders the same content for the first time.
import { createElement, type ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { createTranslator } from "../src/core/translation/createTranslator";
import { translateDocument } from "../src/core/translation/translateDocument";

const pairs = {
  Oceny: "Grades",
  Szukaj: "Search",
  Wersja: "Version",
  "Uczeń {p0}": "Pupil {p0}",
  lekcje: "lessons",
};
const polish = Object.fromEntries(Object.keys(pairs).map((text) => [text, text]));
const translate = createTranslator(polish, pairs);

// Includes the English word "Grades": users' own texts may be the same as a translation.
const texts = ["Oceny", "Szukaj", "Wersja", "Uczeń Jan", " Oceny · 3 lekcje ", "Grades", "Jan", ""];

let seed = 1;
const random = (below: number) => {
  seed = (seed * 48271) % 2147483647;
  return seed % below;
};
const pickOne = <T,>(list: readonly T[]) => list[random(list.length)] as T;
const makeSome = <T,>(max: number, make: () => T) => Array.from({ length: random(max + 1) }, make);

interface TestNode {
  tag: string;
  props: Record<string, unknown>;
  parts: (TestNode | string)[];
}

const randomLabels = () => ({
  title: pickOne([undefined, undefined, pickOne(texts)]),
  "aria-label": pickOne([undefined, undefined, pickOne(texts)]),
  translate: pickOne([undefined, undefined, undefined, undefined, "no", "yes"]),
});

function randomNode(depth: number): TestNode | string {
  if (!depth || !random(3)) return pickOne(texts);
  const key = pickOne([undefined, random(1e9)]);
  const tag = pickOne(["p", "div", "div", "section", "code", "input", "select"]);
  const props = { ...randomLabels(), key };
  if (tag === "input") return { tag, props: { ...props, placeholder: pickOne(texts) }, parts: [] };
  if (tag === "code") return { tag, props, parts: [pickOne(texts)] };
  if (tag === "select") return { tag, props, parts: makeSome(3, randomOption) };
  return { tag, props, parts: makeSome(4, () => randomNode(depth - 1)) };
}

const randomOption = (): TestNode => ({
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
  const newProps =
    old.tag === "option" ? randomOption().props : { ...old.props, ...randomLabels() };
  const props = pickOne([old.props, old.props, newProps]);
  return { ...old, props, parts };
}

const element = (node: TestNode | string): ReactNode =>
  typeof node === "string" ? node : createElement(node.tag, node.props, ...node.parts.map(element));

/** Lists what must not differ: elements, their labels, the values of options, and texts. */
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

const addContainer = () => document.body.appendChild(document.createElement("main"));

/**
 * Renders and switches the language at random. Returns the first difference from a newly rendered
 * page.
 */
async function findDifference(firstSeed: number, steps: number): Promise<string | undefined> {
  seed = firstSeed;
  const updated = addContainer();
  const fresh = addContainer();
  const updatedRoot = createRoot(updated);
  let content: TestNode = { tag: "div", props: {}, parts: makeSome(6, () => randomNode(4)) };
  let translation: ReturnType<typeof translateDocument> | undefined;
  try {
    for (let step = 0; step < steps; step++) {
      content = changeRandomly(content) as TestNode;
      flushSync(() => updatedRoot.render(element(content)));
      // The document is translated once this function awaits something. Change the language
      // sometimes before that, sometimes after.
      if (random(2)) await null;
      if (!random(4)) {
        translation?.showPolish();
        translation = translation ? undefined : translateDocument(translate);
      }
      const freshRoot = createRoot(fresh);
      flushSync(() => freshRoot.render(element(content)));
      await null;
      if (describePage(updated) !== describePage(fresh)) {
        return `seed ${firstSeed}, step ${step}, ${translation ? "English" : "Polish"}:\n${describePage(updated)}\n\ninstead of\n\n${describePage(fresh)}`;
      }
      freshRoot.unmount();
    }
  } finally {
    translation?.showPolish();
    updatedRoot.unmount();
    updated.remove();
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
