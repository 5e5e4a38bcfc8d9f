/*
 * Builds the printable form of a lesson plan as a string of HTML. Small helpers turn texts, lists
 * and rows into escaped markup, and the content function joins their results in the order of the
 * page. Printing uses that content directly; the file for sharing wraps it in a full document
 * together with the stylesheet, which is imported as text for this purpose. A part without content
 * becomes an empty string and leaves no trace on the page.
 */
import { documentFile } from "../../../core/documents/documentFile";
import { escapeDocumentHtml } from "../../../core/documents/escapeDocumentHtml";
import type { LessonPlan } from "../../lessonPlans/LessonPlan";
import paperStyle from "./scenarioPaper.css?raw";

/** The plan as a complete HTML file, which the phone app can share. */
export const buildLessonScenarioHtml = (plan: LessonPlan): string =>
  documentFile(plan.title, scenarioContent(plan), paperStyle);

// untranslated: documents are in Polish, whatever language the teacher uses.
/** The printable content of the plan. */
export function scenarioContent(plan: LessonPlan): string {
  const { unit, ppRefs = [], attributions = [] } = plan;
  // The order of this array is the order on paper. The helpers escape what they are given, so the
  // plan's texts go in raw; only the title and the offline text, which are put into tags by hand,
  // are escaped here. Section headings are not escaped, so they have to remain fixed texts. The
  // unit is spread in as zero or one item, which avoids a doubled separator when there is none.
  const parts = [
    `<h1>${escapeDocumentHtml(plan.title)}</h1>`,
    meta(
      [
        plan.subject,
        `klasy ${plan.grades.join(", ")}`,
        `${plan.minutes} min`,
        ...(unit ? [`dział: ${unit}`] : []),
        "scenariusz lekcji VovazEzozer",
      ].join(" · "),
    ),
    section("Cele lekcji", list("ul", plan.goals)),
    section("Kryteria sukcesu", list("ul", plan.successCriteria)),
    section("Pomoce", list("ul", plan.materials)),
    section(
      "Przebieg lekcji",
      table(
        plan.flow.map(({ phase, minutes, activity }) => [`${phase} · ${minutes} min`, activity]),
      ),
    ),
    section("Propozycje aktywności", list("ul", plan.activities)),
    section("Karta pracy — dodatkowe zadania", list("ol", plan.worksheet)),
    section(
      "Praca domowa (trzy poziomy)",
      table(plan.homework.map(({ level, task }) => [level, task])),
    ),
    section("Różnicowanie", table(plan.differentiation.map(({ level, tip }) => [level, tip]))),
    section(
      "Źródła i licencje",
      list(
        "ul",
        attributions.map(
          ({ title, author, url, license, licenseUrl, changes }) =>
            `${title} — ${author}. ${url} · ${license}: ${licenseUrl} · ${changes}`,
        ),
      ),
    ),
    section("Bez ekranu", plan.offline && `<p>${escapeDocumentHtml(plan.offline)}</p>`),
    ppRefs.length ? meta(`Podstawa programowa: ${ppRefs.join(", ")}`) : "",
    meta("Scenariusz jest propozycją — dopasuj zakres, tempo i materiały do swojej klasy."),
  ];
  // Joined with an empty string, because the default separator would print commas between the
  // parts.
  return `<div class="scenario-paper">${parts.join("")}</div>`;
}

/**
 * Escapes the whole line, so callers must pass plain text: markup would show as text, and text
 * escaped before would be escaped twice.
 */
const meta = (text: string) => `<p class="meta">${escapeDocumentHtml(text)}</p>`;

/** A heading with its content; empty if there is no content. */
const section = (title: string, content: string) => content && `<h2>${title}</h2>${content}`;

/**
 * Returns an empty string for no items, and that makes the section drop its heading as well. A
 * plan without a worksheet therefore prints no worksheet heading.
 */
const list = (kind: "ul" | "ol", items: readonly string[]) =>
  items.length
    ? `<${kind}>${items.map((item) => `<li>${escapeDocumentHtml(item)}</li>`).join("")}</${kind}>`
    : "";

/**
 * Each row is a pair: the first text becomes the row's header cell, the second its content. Unlike
 * a list, a table without rows is still a non-empty string, so its section keeps the heading.
 */
const table = (rows: readonly (readonly [head: string, text: string])[]) =>
  `<table>${rows
    .map(
      ([head, text]) =>
        `<tr><th scope="row">${escapeDocumentHtml(head)}</th><td>${escapeDocumentHtml(text)}</td></tr>`,
    )
    .join("")}</table>`;
